/*
 * Renders one audit log entry: who made the change and when, then a row for each changed field
 * with its old and new value. Log texts are read in the current language, and each missing text
 * has its own fallback, so a row is never left blank.
 */
import { useTranslation } from 'react-i18next'
import type { BoostCheckAuditEntry, BoostCheckChange, LogText } from '@/api/records/boostCheck'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Typography } from '@/components/Typography/Typography'
import { useLanguage } from '@/hooks/useLanguage'
import { ItemPicture } from '../ItemPicture'
import styles from './AuditLog.module.css'
import { formatLogDate, readLogText } from './logTexts'

/**
 * An empty name counts as missing too, giving '?' on the avatar and the unknown user label beside
 * it. The rows are keyed by field, which relies on a field appearing once per entry.
 */
export function AuditLogItem({ entry }: { entry: BoostCheckAuditEntry }) {
  const { t } = useTranslation()
  const { currentLanguage } = useLanguage()
  return (
    <article className={styles.entry}>
      <div className={styles.author}>
        <ClassAvatar size="s" icon={entry.performedByClass} text={entry.performedByName || '?'} />
        <Typography type="s-strong" truncate>
          {entry.performedByName || t('common.states.unknown_user')}
        </Typography>
        <Typography type="xs-body" color="tertiary" noWrap className={styles.date}>
          {formatLogDate(entry.performedAt, currentLanguage)}
        </Typography>
      </div>
      <ul>
        {entry.difference.map((change) => (
          <ChangeItem key={change.field} change={change} />
        ))}
      </ul>
    </article>
  )
}

function ChangeItem({ change }: { change: BoostCheckChange }) {
  const { t } = useTranslation()
  const { currentLanguage } = useLanguage()
  // Without a readable name the raw field identifier is shown, and the picture gets the same
  // title.
  const name = readLogText(change.fieldName, currentLanguage) || change.field
  // Used for both sides of the arrow, so a value set for the first time reads as the empty wording
  // followed by the new text.
  const valueText = (text: LogText | undefined) =>
    readLogText(text, currentLanguage) || t('boost_check.audit_log.empty_value')

  return (
    <li className={styles.change}>
      <div className={styles.field}>
        <ItemPicture url={change.fieldIcon} title={name} />
        <Typography type="s-body" color="secondary">
          {name}
        </Typography>
      </div>
      <div className={styles.values}>
        <Typography type="s-body" color="tertiary">
          {valueText(change.prevFormatted)} →{' '}
        </Typography>
        <Typography type="s-body" color="success">
          {valueText(change.newFormatted)}
        </Typography>
      </div>
    </li>
  )
}
