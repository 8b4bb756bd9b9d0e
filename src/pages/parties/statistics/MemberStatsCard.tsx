/*
 * Shows a party's members as bars for a chosen metric and date range. `MemberStatsCard` holds both
 * choices: the range becomes days that key the member query, while the metric only reorders and
 * rescales figures already loaded. `EventRangeField` reports a new range to it and runs two
 * queries of its own, one for the days to mark in the visible month and one for the span shown as
 * placeholder.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type DateRange, EMPTY_RANGE, firstOfMonth } from '@/components/DatepickerField/calendar'
import { DatepickerField } from '@/components/DatepickerField/DatepickerField'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Typography } from '@/components/Typography/Typography'
import { useDateQuickRanges } from '@/hooks/useDateQuickRanges'
import { addDays, currentDate, formatDate } from '@/utils/dates'
import { toDayRange } from '../dayRange'
import styles from './MemberStatsCard.module.css'
import { formatMemberMetric, MEMBER_METRICS, memberBars, type MemberMetric, snapshotMemberKey } from './metrics'
import { MetricTabs } from './MetricTabs'
import { allEventDatesQuery, eventDatesQuery, memberStatsQuery } from './queries'
import { SnapshotMemberCell } from './SnapshotMemberCell'
import { StatisticsCard, StatisticsCardSkeleton } from './StatisticsCard'

export function MemberStatsCard({ partyId }: { partyId: string }) {
  const { t } = useTranslation()
  const [metric, setMetric] = useState<MemberMetric>('kills')
  const [range, setRange] = useState(EMPTY_RANGE)
  const days = toDayRange(range)
  const { data, isLoading } = useQuery(memberStatsQuery(partyId, days))
  // True only while a fetch runs with nothing to show. `memberStatsQuery` keeps the previous data
  // as a placeholder, so a new range leaves the old bars up; showing the skeleton then would
  // unmount the date field and lose its visible month.
  if (isLoading) return <StatisticsCardSkeleton height={160} />

  const bars = memberBars(data?.data ?? [], metric)
  const title = t('party_detail.member_stats.title')

  return (
    <StatisticsCard
      title={title}
      description={t('party_detail.member_stats.description')}
      actions={
        <>
          <MetricTabs metrics={MEMBER_METRICS} value={metric} onChange={setMetric} />
          <EventRangeField partyId={partyId} range={range} onChange={setRange} />
        </>
      }
    >
      {bars.length === 0 ? (
        <EmptyState
          title={t(days.minDate ? 'party_detail.member_stats.calendar_empty_stats' : 'party_detail.member_stats.empty')}
        />
      ) : (
        <ul aria-label={title} className={styles.bars}>
          {bars.map(({ member, value, percent }) => (
            <li key={snapshotMemberKey(member)} className={styles.bar}>
              <SnapshotMemberCell nickname={member.nickname} characterClass={member.class} />
              <Typography type="s-strong" align="right">
                {formatMemberMetric(value, metric)}
              </Typography>
              <span className={styles.track}>
                <span className={styles.fill} style={{ width: `${percent}%` }} />
              </span>
            </li>
          ))}
        </ul>
      )}
    </StatisticsCard>
  )
}

interface EventRangeFieldProps {
  partyId: string
  range: DateRange
  onChange: (range: DateRange) => void
}

/** A date range whose calendar marks the days on which the party fought. */
function EventRangeField({ partyId, range, onChange }: EventRangeFieldProps) {
  const { t } = useTranslation()
  const presets = useDateQuickRanges(onChange)
  // The visible month is stored as its first day, and the initialiser reads the current date only
  // on mount.
  const [month, setMonth] = useState(() => firstOfMonth(currentDate()))
  // The end is the day before the first of the following month, which avoids counting month
  // lengths: for April it is 1 May less one day, 30 April.
  const monthDays = toDayRange({ start: month, end: addDays(firstOfMonth(month, 1), -1) })
  // While another month loads this still holds the days of the previous one, and before the first
  // answer nothing is marked.
  const marked = useQuery(eventDatesQuery(partyId, monthDays)).data?.data
  // The first entry is taken as the earliest day, which relies on the dates arriving in ascending
  // order. Without it the placeholder falls back to the label.
  const firstDay = useQuery(allEventDatesQuery(partyId)).data?.data[0]?.date
  const label = t('party_detail.member_stats.calendar_toggle')

  return (
    <DatepickerField
      range
      clearable
      size="s"
      className={styles.range}
      aria-label={label}
      placeholder={firstDay ? `${formatDate(firstDay)} - ${formatDate(currentDate())}` : label}
      value={range}
      onChange={onChange}
      presets={presets}
      highlightedDates={new Set(marked?.map(({ date }) => date))}
      onMonthChange={setMonth}
    />
  )
}
