import { useTranslation } from 'react-i18next'
import { settingsQuery } from '@/api/queries/settings'
import { queryKeys } from '@/api/queryKeys'
import type { ClanDataMeta, ClanSetting } from '@/api/records/setting'
import { settingsApi } from '@/api/settings'
import { BoundMediaLibraryImageField } from '@/components/form/BoundMediaLibraryImageField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FormSideModal } from '@/components/form/FormSideModal'
import { check, maxLength, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import type { FormRead } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { hasHttpProtocol } from '@/utils/validators'
import styles from './clanData.module.css'
import { ClanLogoField } from './ClanLogoField'

type ClanDataValues = Record<keyof ClanDataMeta, string>

const GOLD_NAME_MAX_LENGTH = 30

const imageLinkRule = check(
  (link: string) => !link.trim() || hasHttpProtocol(link.trim()),
  'common.file_uploader.link_invalid',
)

const clanDataSchema: FormSchema<ClanDataValues> = {
  clanName: [required()],
  clanLogo: [imageLinkRule],
  goldName: [maxLength(GOLD_NAME_MAX_LENGTH)],
  goldIcon: [imageLinkRule],
}

interface ClanDataModalProps {
  open: boolean
  onClose: () => void
  setting: ClanSetting<'CLAN_DATA'>
  read: FormRead
}

export function ClanDataModal({ open, onClose, setting: { id, meta }, read }: ClanDataModalProps) {
  const { t } = useTranslation()

  const save = useMutationWithToast({
    mutationFn: ({ clanName, clanLogo, goldName, goldIcon }: ClanDataValues) =>
      settingsApi.update({
        params: { id },
        body: {
          meta: {
            ...meta,
            clanName,
            clanLogo: clanLogo.trim() || null,
            goldName: goldName.trim() || null,
            goldIcon: goldIcon.trim() || null,
          },
        },
      }),
    invalidates: [settingsQuery.queryKey, queryKeys.me],
    success: 'settings.clan_data.update_success',
    failure: 'settings.clan_data.update_error',
  })

  const initialValues: ClanDataValues = {
    clanName: meta.clanName ?? '',
    clanLogo: meta.clanLogo ?? '',
    goldName: meta.goldName ?? '',
    goldIcon: meta.goldIcon ?? '',
  }

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="m"
      title={t('settings.clan_data.modal_title')}
      submitLabel={t('common.actions.save')}
      initialValues={initialValues}
      reads={[read]}
      validationSchema={clanDataSchema}
      isLoading={save.isPending}
      onSubmit={(values) => save.mutateAsync(values)}
    >
      <BoundTextField
        name="clanName"
        label={t('settings.clan_data.fields.clan_name')}
        placeholder={t('settings.clan_data.placeholders.clan_name')}
      />
      <ClanLogoField name="clanLogo" label={t('settings.clan_data.fields.clan_logo')} />
      <div className={styles.currency}>
        <Typography tag="h3" type="m-strong">
          {t('settings.clan_data.currency_title')}
        </Typography>
        <Typography tag="p" type="s-body" color="tertiary">
          {t('settings.clan_data.currency_hint')}
        </Typography>
        <div className={styles.currencyFields}>
          <BoundMediaLibraryImageField name="goldIcon" label={t('settings.clan_data.fields.gold_icon')} />
          <BoundTextField
            name="goldName"
            label={t('settings.clan_data.fields.gold_name')}
            placeholder="Gold"
            maxLength={GOLD_NAME_MAX_LENGTH}
          />
        </div>
      </div>
    </FormSideModal>
  )
}
