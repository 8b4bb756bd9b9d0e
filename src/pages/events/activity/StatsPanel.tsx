/*
 * Shows an activity's people, kills, deaths, damage and score as a list with icons and translated
 * labels. It keeps no state: the figures come in as props, and one that is null or undefined
 * appears as a dash, while a real 0 stays 0.
 */
import { useTranslation } from 'react-i18next'
import { statIcon } from '@/components/icons/statIcon'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { formatAbbreviated } from '@/utils/numbers'
import styles from './StatsPanel.module.css'

type Figure = number | null | undefined

interface StatsPanelProps {
  people: Figure
  kills: Figure
  deaths: Figure
  pvpDamage: Figure
  score: Figure
  horizontal?: boolean
}

export function StatsPanel({ people, kills, deaths, pvpDamage, score, horizontal }: StatsPanelProps) {
  const { t } = useTranslation()
  // The first element of a pair does four jobs: React key, CSS class, icon name and the tail of
  // the translation key. Renaming 'damage' therefore also needs a matching style, icon and
  // message.
  const items = [
    ['people', people],
    ['kills', kills],
    ['deaths', deaths],
    ['damage', formatAbbreviated(pvpDamage, 1)],
    ['score', score],
  ] as const

  return (
    <ul aria-label={t('activities.stats.title')} className={cx(styles.panel, horizontal && styles.horizontal)}>
      {items.map(([stat, value]) => (
        <li key={stat} className={cx(styles.item, styles[stat])}>
          <span className={styles.icon} aria-hidden>
            {statIcon(stat)}
          </span>
          <div className={styles.text}>
            <Typography type="xl-strong" truncate>
              {value ?? '-'}
            </Typography>
            <Typography type="xs-body" color="tertiary" truncate>
              {t(`activities.stats.${stat}`)}
            </Typography>
          </div>
        </li>
      ))}
    </ul>
  )
}
