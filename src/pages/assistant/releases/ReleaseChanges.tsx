/*
 * Lists a release's changes grouped by type, each group under a coloured title with an icon. The
 * groups follow a fixed order, whatever the order of the changes, and each change becomes a row
 * with its text in the current language. A change with items of its own is drawn as a topic, with
 * the items below it.
 */
import { useTranslation } from 'react-i18next'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { type Tone, toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { getReleaseText, RELEASE_CHANGE_ICONS, type ReleaseChange, ReleaseChangeType } from './release-history'
import styles from './ReleaseChanges.module.css'

/**
 * The order here is the order on the screen. A change whose type is not listed is not drawn at
 * all, so a new type needs a line here.
 */
const GROUPS: { type: ReleaseChangeType; tone: Tone }[] = [
  { type: ReleaseChangeType.BREAKING, tone: 'warning' },
  { type: ReleaseChangeType.FEATURE, tone: 'success' },
  { type: ReleaseChangeType.IMPROVEMENT, tone: 'info' },
  { type: ReleaseChangeType.FIX, tone: 'danger' },
]

interface ReleaseChangesProps {
  changes: readonly ReleaseChange[]
  /** In a wide window, give each type a column of its own. */
  columns?: boolean
}

export function ReleaseChanges({ changes, columns = false }: ReleaseChangesProps) {
  const { t } = useTranslation()
  return (
    <div className={cx(styles.groups, columns && styles.columns)}>
      {GROUPS.map(({ type, tone }) => {
        // Within a group the changes keep their given order: fix A, feature B, fix C come out as B
        // under features, then A and C under fixes.
        const ofType = changes.filter((change) => change.type === type)
        // A type without changes gets no title either.
        if (ofType.length === 0) return null
        return (
          <div key={type} data-type={type} className={toneClass(tone)}>
            <div className={styles.groupTitle}>
              <IconWrapper icon={RELEASE_CHANGE_ICONS[type].icon} aria-hidden />
              <Typography type="xs-strong" color="inherit" uppercase>
                {t(`changelog_page.types.${type}`)}
              </Typography>
            </div>
            <ul className={styles.changes}>
              {ofType.map((change, index) => (
                <ChangeRow key={index} change={change} />
              ))}
            </ul>
          </div>
        )
      })}
    </div>
  )
}

function ChangeRow({ change: { description, items = [] } }: { change: ReleaseChange }) {
  // Taken from the hook and not from a global, so the row is drawn again when the language
  // changes.
  const { language } = useTranslation().i18n
  // Only a description with items below it serves as a heading and is set in bold; a change on its
  // own reads as plain text.
  const isTopic = items.length > 0
  return (
    <li className={styles.change}>
      <Typography tag="p" type={isTopic ? 's-strong' : 's-body'} color={isTopic ? 'primary' : 'secondary'}>
        {getReleaseText(description, language)}
      </Typography>
      {items.map((item, index) => (
        <Typography key={index} tag="p" type="s-body" color="secondary" className={styles.item}>
          {getReleaseText(item, language)}
        </Typography>
      ))}
    </li>
  )
}
