/*
 * Resolves the chosen event types and dates into a scope, fetches both rankings for it and returns
 * the entries of the view on show. The event list has to arrive first when types are chosen,
 * because the rankings are asked for by event id. The scope is returned too, so that other queries
 * can cover the same events.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { toIsoDate } from '@/utils/dates'
import { memberRankingQuery, partyRankingQuery, rankedEventsQuery, type RankingScope } from './queries'
import { memberEntity, partyEntity, type RankingView } from './ranking'

interface RankingFilter {
  range: { start: Date | null; end: Date | null }
  typeIds: string[]
  characterClass: CharacterClass | undefined
}

/** The entries of one view. Both rankings are fetched, so that switching the view never waits. */
export function useRanking(view: RankingView, { range: { start, end }, typeIds, characterClass }: RankingFilter) {
  const { t } = useTranslation()
  const events = useQuery(rankedEventsQuery)
  // With no types chosen no event matches, and the empty list then stands for all events. Dates
  // count only when both ends are set.
  const scope: RankingScope = {
    eventIds: (events.data?.data ?? [])
      .filter(({ clanEventTypeId }) => typeIds.includes(String(clanEventTypeId)))
      .map(({ id }) => String(id)),
    ...(start && end && { startDate: toIsoDate(start), endDate: toIsoDate(end) }),
  }

  // Asked without ids, the server would rank over every event instead of over none.
  const hasEvents = typeIds.length === 0 || scope.eventIds.length > 0
  const members = useQuery({ ...memberRankingQuery(scope, characterClass), enabled: hasEvents })
  const parties = useQuery({ ...partyRankingQuery(scope), enabled: hasEvents })

  const entries = useMemo(() => {
    // The queries may still hold rows of an earlier scope, so a filter without events has to be
    // answered here.
    if (!hasEvents) return []
    const rows =
      view === 'members' ? members.data?.data.map((row) => memberEntity(row, t)) : parties.data?.data.map(partyEntity)
    return rows ?? []
  }, [hasEvents, view, members.data, parties.data, t])

  const shown = view === 'members' ? members : parties
  // A disabled query without data stays pending, so without events the wait is for the event list
  // alone. Once that has loaded without a match, the result is empty and no longer loading.
  return { entries, scope, isLoading: hasEvents ? shown.isPending : events.isPending }
}
