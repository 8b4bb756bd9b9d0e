/*
 * Previews one party's weekly statistics for the week that contains today. One query brings the
 * members' figures for that week and another the party's list of weeks. The last few of those
 * weeks then get a members query each, from which the trend is built. The post shows the totals, a
 * table of members and the trend, or a notice when the current week is not in the list.
 */
import { useQueries, useQuery } from '@tanstack/react-query'
import { safeRatio, type BotLanguage } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { Party } from '@/api/records/party'
import { IconBalance } from '@/components/icons/IconBalance'
import { IconSkullAndCrossbones } from '@/components/icons/IconSkullAndCrossbones'
import { IconSmallFire } from '@/components/icons/IconSmallFire'
import { IconSwords } from '@/components/icons/IconSwords'
import { todayIso } from '@/utils/dates'
import { formatCompact } from '@/utils/numbers'
import { BotPost } from './BotPost'
import { formatPeriod, weekOf, weekTotals, type PvpStats } from './figures'
import styles from './post.module.css'
import { MemberName, PairTable, PostHeading } from './postParts'
import { partyWeeksQuery, weekMembersQuery } from './queries'
import { StatsTable, TrendTable } from './StatsTable'

/**
 * Limits the rows only. The totals are still worked out from all the members, so they can exceed
 * the sum of the rows shown.
 */
const LISTED_MEMBERS = 15
/**
 * Also sets how many extra member queries are made, one for each week of the trend.
 */
const TREND_WEEKS = 4

export function TelegramWeeklyStatsPreview({ party, language }: { party: Party; language: BotLanguage }) {
  const week = weekOf(todayIso())
  const memberStats = useQuery(weekMembersQuery(party.id, week))
  const statistics = useQuery(partyWeeksQuery(party.id))
  // An empty list until the answer comes, which keeps the code below free of checks while BotPost
  // shows its placeholder.
  const members = memberStats.data?.data ?? []
  const weeks = statistics.data?.weeklyStats ?? []
  // Weeks are identified by the date of their Monday, so this compares plain strings. It is
  // undefined when the current week has no entry, and the notice is shown.
  const thisWeek = weeks.find((entry) => entry.week === week.monday)

  // Takes the end of the list as it arrives, without sorting, so the trend's rows keep the order
  // of the answer. With fewer than four weeks it takes them all.
  const recentWeeks = weeks.slice(-TREND_WEEKS)
  // The number of weeks varies, and calling useQuery in a loop would break the rule that hooks run
  // in the same number on each render.
  const recentMembers = useQueries({
    queries: recentWeeks.map((entry) => weekMembersQuery(party.id, weekOf(entry.week))),
  })
  // Results come back in the order of the queries, so the index pairs each week with its members.
  // While a week's members are still loading, weekTotals gets undefined for them along with the
  // week's own totals.
  const trend = recentWeeks.map((entry, index) => ({
    monday: entry.week,
    ...weekTotals(recentMembers[index]?.data?.data, entry.totals),
  }))

  // Waits for the current week's members and the list of weeks, but not for the trend's queries,
  // so the trend's figures can still change after the post appears.
  return (
    <BotPost language={language} isLoading={memberStats.isLoading || statistics.isLoading}>
      {(t) => (
        <>
          <PostHeading
            subject={party.title}
            partyIconClass={party.partyType?.icon}
            topic={t('settings.telegram_bot_unified.weekly_stats_preview_heading')}
          />
          <p className={styles.period}>{formatPeriod(week.monday, week.sunday)}</p>
          {thisWeek ? (
            <>
              <Totals t={t} {...weekTotals(members, thisWeek.totals)} />
              <StatsTable
                t={t}
                title={t('settings.telegram_bot_unified.weekly_stats_preview_members_title')}
                header={t('settings.telegram_bot_unified.weekly_stats_preview_metric')}
                rows={members
                  .slice(0, LISTED_MEMBERS)
                  .map((member) => ({ ...member, label: <MemberName member={member} /> }))}
              />
              <TrendTable t={t} weeks={trend} />
            </>
          ) : (
            <p>{t('settings.telegram_bot_unified.weekly_stats_preview_no_data')}</p>
          )}
        </>
      )}
    </BotPost>
  )
}

/**
 * Sets the week's sums out as pairs of name and value, one metric to a row.
 */
function Totals({ t, kills, deaths, pvpDamage }: { t: TFunction } & PvpStats) {
  // The ratio is derived here from the kills and deaths, as it is not part of the stats. The
  // constant names complete the translation keys below, so they have to match the keys exactly.
  const metrics = [
    { name: 'kills', Icon: IconSwords, value: kills },
    { name: 'deaths', Icon: IconSkullAndCrossbones, value: deaths },
    { name: 'kd', Icon: IconBalance, value: safeRatio(kills, deaths) },
    { name: 'pvp_damage', Icon: IconSmallFire, value: formatCompact(pvpDamage) },
  ] as const

  return (
    <PairTable
      headers={[
        t('settings.telegram_bot_unified.weekly_stats_preview_metric'),
        t('settings.telegram_bot_unified.weekly_stats_preview_value'),
      ]}
      rows={metrics.map(({ name, Icon, value }) => ({
        label: (
          <span className={styles.named}>
            <Icon size={14} aria-hidden />
            {t(`settings.telegram_bot_unified.weekly_stats_preview_${name}`)}
          </span>
        ),
        value: <strong>{value}</strong>,
      }))}
    />
  )
}
