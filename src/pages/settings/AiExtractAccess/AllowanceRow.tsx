/*
 * Draws one member's row: who it is, a switch that grants access and a field for the weekly limit.
 * Two sources feed it. The hook gives the switch position and the number in the field, which may
 * run ahead of the server, while the record itself decides whether the field is enabled and what
 * usage its suffix reports.
 */
import { useTranslation } from 'react-i18next'
import type { AiExtractPermission } from '@/api/records/extraction'
import { UserAvatar } from '@/components/Avatar/UserAvatar'
import { NumberField } from '@/components/NumberField/NumberField'
import { Switch } from '@/components/Switch/Switch'
import { Typography } from '@/components/Typography/Typography'
import { lowerCase } from '@/utils/text'
import styles from './AiExtractAccess.module.css'
import { type PendingEdits, useAllowance } from './useAllowance'

export function AllowanceRow({ member, edits }: { member: AiExtractPermission; edits: PendingEdits }) {
  const { t } = useTranslation()
  const { nickname, role, weeklyLimit, usedThisWeek } = member
  // A cleared field is passed to `change` as 0. A change that arrives without an event is passed
  // as not typed, so it is sent after a pause instead of on blur.
  const { isGranted, shownLimit, change, commit, setGranted } = useAllowance(member, edits)
  // Null means no access, while 0 is a real limit. Testing for falsiness instead would disable the
  // field for a member whose limit is 0.
  const hasLimit = weeklyLimit !== null

  return (
    <div role="group" aria-label={nickname} className={styles.row}>
      <UserAvatar user={member} size="sm" aria-hidden />
      <div className={styles.name}>
        <Typography type="m-midi" truncate>
          {nickname}
        </Typography>
        <Typography type="s-body" color="tertiary" truncate>
          {t(`common.roles.${lowerCase(role)}`)}
        </Typography>
      </div>
      <div className={styles.controls}>
        <Switch size="s" label={t('ai_extract_access.access_switch_label')} checked={isGranted} onChange={setGranted} />
        <NumberField
          size="s"
          min={0}
          step={1}
          className={styles.limit}
          aria-label={t('ai_extract_access.columns.weekly_limit')}
          disabled={!hasLimit}
          value={shownLimit}
          suffix={
            hasLimit
              ? ` · ${t('ai_extract_access.usage_format', { used: usedThisWeek, limit: weeklyLimit })}`
              : undefined
          }
          onChange={(value, event) => change(value ?? 0, event !== undefined)}
          onBlur={commit}
        />
      </div>
    </div>
  )
}
