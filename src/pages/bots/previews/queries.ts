/*
 * Query options for the data behind the message previews; nothing is requested until a caller
 * hands them to React Query. Each key carries the arguments that its request depends on, so
 * another week, party or language reads its own cache entry. Filters that are fixed in the request
 * are mostly left out of the key.
 */
import { queryOptions } from '@tanstack/react-query'
import type { BotLanguage, TelegramMessageKind } from '@tarnwick/common'
import { clanBotApi } from '@/api/clanBot'
import { clanEventPeriodsApi } from '@/api/clanEventPeriods'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import { leadershipApi } from '@/api/leadership'
import { partiesApi } from '@/api/parties'
import { CLAN_PERIODS_KEY } from '@/api/queries/clanEventPeriods'
import { queryKeys } from '@/api/queryKeys'
import { trendMondays, type Week } from './figures'

export const samplePicturesQuery = (kind: TelegramMessageKind, language: BotLanguage) =>
  queryOptions({
    queryKey: ['clan-bot-preview-images', kind, language],
    queryFn: () => clanBotApi.getPreviewImages({ query: { kind, language } }),
    meta: { isOptional: true },
  })

export function clanWeekQueries(week: Week) {
  // One object serves as both key and request, so the two cannot drift apart.
  const query = { start_date: week.monday, end_date: week.sunday }
  // Reaches four weeks further back, the span that clanTrend makes rows for: the week of
  // 2024-05-27 asks for 2024-04-29 to 2024-06-02.
  const trendQuery = { start_date: trendMondays(week)[0], end_date: week.sunday }
  return {
    parties: queryOptions({
      queryKey: ['leadership-parties', query],
      queryFn: () => leadershipApi.getParties({ query }),
    }),
    members: queryOptions({
      queryKey: queryKeys.leadershipMembers.list(query),
      queryFn: () => leadershipApi.getMembers({ query }),
    }),
    trend: queryOptions({
      queryKey: ['clan-wide-trend', trendQuery.start_date, trendQuery.end_date],
      queryFn: () => leadershipApi.getTrend({ query: trendQuery }),
    }),
  }
}

export const weekMembersQuery = (id: number, { monday, sunday }: Week) =>
  queryOptions({
    queryKey: queryKeys.partyMemberStats.list(id, { minDate: monday, maxDate: sunday, approvedOnly: true }),
    // The key holds approvedOnly as a boolean while the request sends the text 'true'; a change to
    // one needs the same change to the other.
    queryFn: () =>
      partiesApi.getMemberStats({
        params: { id },
        query: { min_date: monday, max_date: sunday, approved_only: 'true' },
      }),
  })

export const partyWeeksQuery = (id: number) =>
  queryOptions({
    queryKey: queryKeys.partyWeeklyStatistics.byParty(id),
    // The two months are not part of the key, so another query under the same key would share this
    // result.
    queryFn: () => partiesApi.getStatistics({ params: { id }, query: { months: '2' } }),
  })

/**
 * The suffix keeps this page of 50 apart from other lists, while invalidating by CLAN_PERIODS_KEY
 * alone still reaches it, as keys match by prefix.
 */
export const recentClanPeriodsQuery = queryOptions({
  queryKey: [CLAN_PERIODS_KEY, 'telegram-preview'],
  queryFn: () => clanEventPeriodsApi.getList({ query: { page: '1', limit: '50' } }),
})

export const publishedPartyPeriodsQuery = (partyId: number) =>
  queryOptions({
    queryKey: ['drop-split-periods', 'party', partyId],
    queryFn: () =>
      inPartyDropSplittingApi.getPeriods({
        query: { partyId: String(partyId), isPublished: 'true', page: '1', limit: '5' },
      }),
  })
