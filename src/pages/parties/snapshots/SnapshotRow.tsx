/*
 * Renders one saved snapshot as a list item, with a checkbox, title, period and optional
 * description on one side and four totals on the other. It keeps no state: whether the row is
 * ticked or disabled comes from the parent, and a tick is only reported back through `onChange`.
 */
import { useTranslation } from 'react-i18next'
import type { StatSnapshot } from '@/api/records/partyStatistics'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { formatCompact } from '@/utils/numbers'
import { snapshotPeriodLabel } from './comparison'
import styles from './SnapshotRow.module.css'

interface SnapshotRowProps {
  snapshot: StatSnapshot
  checked: boolean
  disabled: boolean
  onChange: (checked: boolean) => void
}

/**
 * The rest pattern gathers `checked`, `disabled` and `onChange` and spreads them onto the Checkbox
 * untouched, so a prop added to the interface lands there too unless it is destructured here.
 */
export function SnapshotRow({ snapshot, ...checkbox }: SnapshotRowProps) {
  const { t } = useTranslation()
  // Each name serves as React key and as the last part of the translation key, so it has to exist
  // under `my_party.stats`. Damage is rounded before it is shortened; the counts are printed in
  // full.
  const figures = [
    ['kills', snapshot.kills.toLocaleString()],
    ['deaths', snapshot.deaths.toLocaleString()],
    ['pvp_damage', formatCompact(Math.round(snapshot.pvpDamage))],
    ['total_activities', snapshot.eventCount.toLocaleString()],
  ] as const

  return (
    <li className={cx(styles.row, checkbox.checked && styles.checked)}>
      <div className={styles.lead}>
        <Checkbox aria-label={snapshot.title} {...checkbox} />
        <div className={styles.text}>
          <Typography type="m-strong" truncate>
            {snapshot.title}
          </Typography>
          <Typography type="xs-body" color="tertiary">
            {snapshotPeriodLabel(snapshot, t)}
          </Typography>
          {snapshot.description && (
            <Typography type="s-body" color="secondary">
              {snapshot.description}
            </Typography>
          )}
        </div>
      </div>
      <div className={styles.figures}>
        {figures.map(([name, value]) => (
          <div key={name} className={styles.text}>
            <Typography type="xs-body" color="tertiary">
              {t(`my_party.stats.${name}`)}
            </Typography>
            <Typography type="m-strong">{value}</Typography>
          </div>
        ))}
      </div>
    </li>
  )
}
