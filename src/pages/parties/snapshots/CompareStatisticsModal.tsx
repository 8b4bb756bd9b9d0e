/*
 * Sets two saved snapshots side by side in a dialog: their titles and periods, the roster
 * differences, the members' figures for one metric and a weekly chart for each. Both tables
 * receive the pair as it came, with A as the first side and B as the second. The dialog itself
 * keeps just the two chosen metrics, and the tabs above a section change that section alone.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Modal } from '@/components/Modal/Modal'
import { Typography } from '@/components/Typography/Typography'
import { MEMBER_METRICS, type MemberMetric, WEEKLY_METRICS, type WeeklyMetric } from '../statistics/metrics'
import { MetricTabs } from '../statistics/MetricTabs'
import { WeeklyChart } from '../statistics/WeeklyChart'
import styles from './CompareStatisticsModal.module.css'
import { snapshotPeriodLabel } from './comparison'
import { MemberTable, RosterTable, type SnapshotPair } from './ComparisonTables'

/**
 * The two snapshots must have different ids, because the ids serve as keys in the heading and
 * among the charts.
 */
interface CompareStatisticsModalProps extends SnapshotPair {
  open: boolean
  onClose: () => void
}

/**
 * The rest of the props is exactly the pair, which lets it be spread into both tables.
 */
export function CompareStatisticsModal({ open, onClose, ...pair }: CompareStatisticsModalProps) {
  const { t } = useTranslation()
  // Two separate states, because members and weeks offer their own lists of metrics. Closing
  // through open doesn't reset them while the component stays mounted, so a reopened dialog shows
  // the metrics chosen last.
  const [memberMetric, setMemberMetric] = useState<MemberMetric>('kills')
  const [weeklyMetric, setWeeklyMetric] = useState<WeeklyMetric>('kills')
  // A comes first here, and the headings and the charts both map over this array, so a chart
  // stands in the same place as the heading of its snapshot.
  const snapshots = [pair.snapshotA, pair.snapshotB]

  return (
    <Modal open={open} onClose={onClose} size="l" title={t('my_party.compare_statistics.title')}>
      <div className={styles.sections}>
        <div className={styles.pair}>
          {snapshots.map((snapshot) => (
            <div key={snapshot.id} className={styles.snapshot}>
              <Typography type="m-strong" truncate>
                {snapshot.title}
              </Typography>
              {snapshot.description && (
                <Typography type="s-body" color="secondary">
                  {snapshot.description}
                </Typography>
              )}
              <Typography type="xs-body" color="tertiary">
                {snapshotPeriodLabel(snapshot, t)}
              </Typography>
            </div>
          ))}
        </div>
        <section className={styles.section}>
          <Typography tag="h3" type="m-strong">
            {t('my_party.compare_statistics.roster_diff')}
          </Typography>
          <RosterTable {...pair} />
        </section>
        <section className={styles.section}>
          <Typography tag="h3" type="m-strong">
            {t('my_party.compare_statistics.member_stats')}
          </Typography>
          <MetricTabs withIcons metrics={MEMBER_METRICS} value={memberMetric} onChange={setMemberMetric} />
          <MemberTable {...pair} metric={memberMetric} />
        </section>
        <section className={styles.section}>
          <Typography tag="h3" type="m-strong">
            {t('my_party.compare_statistics.weekly_dynamics')}
          </Typography>
          <MetricTabs withIcons metrics={WEEKLY_METRICS} value={weeklyMetric} onChange={setWeeklyMetric} />
          <div className={styles.pair}>
            {snapshots.map(({ id, title, weeklyStats }) => (
              <WeeklyChart key={id} title={title} weeks={weeklyStats} metric={weeklyMetric} height={220} />
            ))}
          </div>
        </section>
      </div>
    </Modal>
  )
}
