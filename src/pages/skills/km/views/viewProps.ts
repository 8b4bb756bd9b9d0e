/*
 * Holds the props common to both layouts and the lookup of the shortcuts shown on skill pictures.
 */
import type { ClanEventDivision } from '@/api/records/event'
import type { ClanSkill } from '@/api/records/skill'
import { getStoredUser } from '@/store/session'
import { getClanSkillShortcuts } from '@/store/shortcuts'
import type { StyleWithVariables } from '@/utils/cssLength'

/** What both views of the KM window take. */
export interface KmViewProps {
  division: ClanEventDivision
  skills: readonly ClanSkill[]
  style?: StyleWithVariables
  showAvatar?: boolean
  showShortcutHint?: boolean
  showDischargeGroup?: boolean
}

/**
 * With hints off the empty object makes each lookup by type undefined, so callers need no check of
 * their own.
 */
export const hintedShortcuts = (showHints: boolean) => (showHints ? getClanSkillShortcuts(getStoredUser()?.id) : {})
