/*
 * Builds the queries behind the rankings, the list of events and the trend of a single entry. The
 * member, party and trend queries share one scope, which goes into both the request and the cache
 * key, so a change of events or dates leads to a separate cache entry.
 */
import type { CharacterClass } from '@tarnwick/common'
import { keepPreviousData, queryOptions } from '@tanstack/react-query'
import { clanEventsApi } from '@/api/clanEvents'
import { leadershipApi, type LeadershipQuery } from '@/api/leadership'
import { queryKeys } from '@/api/queryKeys'
import type { RankingView } from './ranking'

/** The events that count: an empty list of ids stands for all of them. */
export interface RankingScope {
  eventIds: string[]
  startDate?: string
  endDate?: string
}

/**
 * An empty list is left out of the request altogether, which is how it comes to mean all events.
 */
const toQuery = ({ eventIds, startDate, endDate }: RankingScope): LeadershipQuery => ({
  event_ids: eventIds.length > 0 ? eventIds : undefined,
  start_date: startDate,
  end_date: endDate,
})

export const rankedEventsQuery = queryOptions({
  queryKey: ['leadership-events'],
  queryFn: () => clanEventsApi.getList({ query: { limit: '200', order: 'desc' } }),
})

/**
 * While a new scope or class loads, the previous ranking is kept as placeholder data instead of
 * dropping to a loading state.
 */
export const memberRankingQuery = (scope: RankingScope, characterClass: CharacterClass | undefined) =>
  queryOptions({
    queryKey: queryKeys.leadershipMembers.list({ ...scope, characterClass }),
    queryFn: () => leadershipApi.getMembers({ query: { ...toQuery(scope), character_class: characterClass } }),
    placeholderData: keepPreviousData,
  })

export const partyRankingQuery = (scope: RankingScope) =>
  queryOptions({
    queryKey: ['leadership-parties', scope.eventIds, scope.startDate, scope.endDate],
    queryFn: () => leadershipApi.getParties({ query: toQuery(scope) }),
    placeholderData: keepPreviousData,
  })

/**
 * The kind is part of the key because a member and a party may have the same id; it also decides
 * which parameter carries that id.
 */
export const trendQuery = (kind: RankingView, id: string, scope: RankingScope) =>
  queryOptions({
    queryKey: ['leadership-race', kind, id, scope.eventIds, scope.startDate, scope.endDate],
    queryFn: () =>
      leadershipApi.getTrend({ query: { ...toQuery(scope), [kind === 'members' ? 'user_id' : 'party_id']: id } }),
  })
