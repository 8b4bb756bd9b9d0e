/*
 * Previews the clan's weekly statistics for the week that contains today. Three queries bring the
 * parties, the members and the trend points, and rankClanWeek turns the first two into an ordered
 * list of parties, the winners and the totals. Those feed the lines at the top and the party
 * table, while the trend has a table of its own. If there are no parties, the heading and the
 * dates remain and a notice replaces the figures.
 */
import { useQuery } from '@tanstack/react-query'
import { safeRatio, TelegramMessageKind, type BotLanguage } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ReactNode } from 'react'
import type { LeadershipPartyEntry } from '@/api/leadership'
import { IconChartUp } from '@/components/icons/IconChartUp'
import { IconSmallFire } from '@/components/icons/IconSmallFire'
import { IconSwords } from '@/components/icons/IconSwords'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { todayIso } from '@/utils/dates'
import { formatCompact } from '@/utils/numbers'
import { BotPost } from './BotPost'
import { clanTrend, formatPeriod, rankClanWeek, weekOf } from './figures'
import styles from './post.module.css'
import { MemberName, PartyName, PostHeading } from './postParts'
import { clanWeekQueries } from './queries'
import { StatsTable, TrendTable } from './StatsTable'
import { TelegramBotPictures } from './TelegramBotPictures'

/**
 * Shared by the party table and the lines at the top, so a party looks the same in both.
 */
const partyName = (party: LeadershipPartyEntry) => <PartyName title={party.title} icon={party.partyTypeIcon} />

export function TelegramClanStatsPreview({ language }: { language: BotLanguage }) {
  // Worked out anew on each render, so the queries follow the date when a render falls in a new
  // week.
  const week = weekOf(todayIso())
  const queries = clanWeekQueries(week)
  const parties = useQuery(queries.parties)
  const members = useQuery(queries.members)
  const trend = useQuery(queries.trend)

  // Lists that have not arrived count as empty, so the ranking can be computed on every render.
  // The best player can be missing at first and appear once the members have loaded.
  const ranking = rankClanWeek(parties.data?.data ?? [], members.data?.data ?? [])
  // Parties alone decide this. A failed request for them looks the same as a week without any.
  const hasData = ranking.parties.length > 0

  // Only the parties hold the post back. The members and the trend fill in when they come, and the
  // trend table stays away until clanTrend has points from two different weeks.
  return (
    <BotPost language={language} isLoading={parties.isLoading}>
      {(t) => (
        <>
          {hasData && <TelegramBotPictures kind={TelegramMessageKind.STATS} language={language} />}
          <PostHeading
            subject={t('settings.telegram_bot_unified.weekly_stats_preview_clan_title')}
            topic={t('settings.telegram_bot_unified.weekly_stats_preview_heading')}
          />
          <p className={styles.period}>{formatPeriod(week.monday, week.sunday)}</p>
          {hasData ? (
            <>
              <TopOfTheWeek t={t} {...ranking} />
              <StatsTable
                t={t}
                title={t('settings.telegram_bot_unified.clan_stats_preview_parties')}
                header={t('settings.telegram_bot_unified.clan_stats_preview_party')}
                rows={ranking.parties.map((party) => ({ ...party, label: partyName(party) }))}
                total={{ ...ranking.totals, label: t('settings.telegram_bot_unified.clan_stats_preview_total') }}
              />
              <TrendTable t={t} weeks={clanTrend(trend.data?.data ?? [], week)} />
            </>
          ) : (
            <p>{t('settings.telegram_bot_unified.weekly_stats_preview_clan_no_data')}</p>
          )}
        </>
      )}
    </BotPost>
  )
}

/**
 * The props are whatever rankClanWeek returns, so a change to its result shows up here as a type
 * error.
 */
function TopOfTheWeek({
  t,
  bestPlayer,
  bestKd,
  mostDamage,
  totals,
}: { t: TFunction } & ReturnType<typeof rankClanWeek>) {
  // With a subject the line reads like 'label: Owls — 12', and without one like 'label: 12', with
  // no dash. The name completes a translation key, which is why it is limited to four values.
  const line = (
    name: 'best_player' | 'best_kd' | 'most_damage' | 'clan_kd',
    icon: ReactNode,
    value: ReactNode,
    subject?: ReactNode,
  ) => (
    <p className={styles.line}>
      <IconWrapper icon={icon} aria-hidden />
      <strong>{t(`settings.telegram_bot_unified.clan_stats_preview_${name}`)}:</strong> {subject}
      {subject && ' — '}
      {value}
    </p>
  )

  // A title that nobody earned is undefined and its line is left out, as when no party has a kill
  // or any damage. The clan's own ratio comes from the totals and is shown regardless.
  return (
    <>
      <p className={styles.subheading}>{t('settings.telegram_bot_unified.clan_stats_preview_top')}</p>
      {bestPlayer && line('best_player', <IconSwords />, bestPlayer.kills, <MemberName member={bestPlayer} />)}
      {bestKd && line('best_kd', <IconChartUp />, bestKd.kda, partyName(bestKd))}
      {mostDamage && line('most_damage', <IconSmallFire />, formatCompact(mostDamage.pvpDamage), partyName(mostDamage))}
      {line('clan_kd', <IconChartUp />, safeRatio(totals.kills, totals.deaths))}
    </>
  )
}
