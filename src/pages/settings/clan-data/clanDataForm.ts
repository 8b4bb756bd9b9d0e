/*
 * Holds the rules for the clan data form and converts its values in both directions. Inputs need
 * strings, so a missing value becomes '' on the way in, and a blank optional one becomes null on
 * the way out.
 */
import type { ClanDataMeta } from '@/api/records/setting'
import { check, maxLength, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { hasHttpProtocol } from '@/utils/validators'

export type ClanDataValues = Record<keyof ClanDataMeta, string>

export const GOLD_NAME_MAX_LENGTH = 30

/**
 * A blank link passes, which keeps both pictures optional. Outer spaces are ignored here because
 * `toClanData` trims them later.
 */
const imageLinkRule = check(
  (link: string) => !link.trim() || hasHttpProtocol(link.trim()),
  'common.file_uploader.link_invalid',
)

export const CLAN_DATA_RULES: FormSchema<ClanDataValues> = {
  clanName: [trimmed(required())],
  clanLogo: [imageLinkRule],
  goldName: [maxLength(GOLD_NAME_MAX_LENGTH)],
  goldIcon: [imageLinkRule],
}

export const toFormValues = ({ clanName, clanLogo, goldName, goldIcon }: ClanDataMeta): ClanDataValues => ({
  clanName: clanName ?? '',
  clanLogo: clanLogo ?? '',
  goldName: goldName ?? '',
  goldIcon: goldIcon ?? '',
})

export const toClanData = ({ clanName, clanLogo, goldName, goldIcon }: ClanDataValues): Required<ClanDataMeta> => ({
  clanName,
  clanLogo: clanLogo.trim() || null,
  goldName: goldName.trim() || null,
  goldIcon: goldIcon.trim() || null,
})
