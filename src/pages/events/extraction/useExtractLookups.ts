import { useQuery } from '@tanstack/react-query'
import { isClanLeadershipRole, UserStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { clanUsersQuery } from '@/api/queries/clanUsers'
import { partiesListQuery } from '@/api/queries/parties'
import type { BorrowedMemberInput } from '@/api/records/activity'
import type { SelectOption } from '@/components/SelectField/SelectField'
import { memberToOption, partyToOption } from '@/utils/options'
import { eventWithDivisionsQuery } from './queries'
import { type ExtractReviewItem, parsePartyKey, partyKey } from './reviewItems'

/** What the review needs to know of the event's parties and the clan's members. */
export function useExtractLookups(
  eventId: number | undefined,
  isPartyLeadership: boolean,
  ownPartyId: number | undefined,
) {
  const { t } = useTranslation()
  const event = useQuery(eventWithDivisionsQuery(eventId))
  const clanUsers = useQuery(clanUsersQuery)
  const divisions = event.data?.divisions ?? []
  const parties = useQuery(partiesListQuery({})).data?.data ?? []
  const users = clanUsers.data?.data ?? []

  const userById = new Map(users.map((user) => [user.id, user]))
  const places = divisions.flatMap(
    (division) => division.parties?.map((place) => ({ ...place, key: partyKey(division.id, place.partyId) })) ?? [],
  )
  /** A party's leadership reports for its own party only, whichever else is on the screenshots. */
  const openPlaces = places.filter(({ partyId }) => !isPartyLeadership || partyId === ownPartyId)

  /** Leads a key to the same party's place in this event. Until the event is read, which saving awaits, it stays. */
  function keyInEvent(key: string): string {
    if (eventId !== undefined && !event.data) return key
    const { partyId } = parsePartyKey(key)
    const place = openPlaces.find((each) => each.key === key) ?? openPlaces.find((each) => each.partyId === partyId)
    return place?.key ?? ''
  }

  const partyAssignOptions = openPlaces.flatMap(({ key, partyId, party }): SelectOption[] => {
    if (!party) return []
    const icon = (parties.find(({ id }) => id === partyId) ?? party).partyType?.icon
    return [{ ...partyToOption({ id: partyId, title: party.title, icon }), value: key }]
  })

  function getMemberOptions(partyId: number): SelectOption[] {
    const own = users.filter(({ party }) => party?.id === partyId).map(memberToOption)
    const others = users
      .filter(({ party }) => party?.id !== partyId)
      .map(({ party, ...user }) => ({
        ...memberToOption(user),
        label: party ? `${user.nickname} (${party.shortName || party.title})` : user.nickname,
        badge: party || isClanLeadershipRole(user.role) ? undefined : t('activities.party_setup.solo_guest'),
      }))
    return [...own, ...others]
  }

  /** The clan's leadership may play with any party without being borrowed by it or its guest. */
  const rankAndFileOf = ({ members }: ExtractReviewItem) =>
    members.flatMap(({ matchedUserId }) => {
      const user = matchedUserId === null ? undefined : userById.get(matchedUserId)
      return user && !isClanLeadershipRole(user.role) ? [user] : []
    })

  function getBorrowableMembers(item: ExtractReviewItem): BorrowedMemberInput[] {
    const { partyId } = parsePartyKey(item.assignedKey)
    return rankAndFileOf(item).flatMap(({ id, party }) =>
      party && party.id !== partyId ? [{ userId: id, sourcePartyId: party.id }] : [],
    )
  }

  const getSoloGuestIds = (item: ExtractReviewItem) =>
    rankAndFileOf(item)
      .filter(({ party, status }) => !party && status === UserStatus.ACTIVE)
      .map(({ id }) => id)

  /** Without the members a report would lose its guests, and without the event nobody is warned of overwriting one. */
  const needed = [event, clanUsers]
  const lost = needed.filter(({ isError }) => isError)

  return {
    isReading: needed.some(({ isFetching }) => isFetching),
    isIncomplete: lost.length > 0,
    readAgain: () => lost.forEach(({ refetch }) => void refetch()),
    userById,
    keyInEvent,
    partyAssignOptions,
    activityStatusByKey: new Map(places.map(({ key, status }) => [key, status])),
    getMemberOptions,
    getBorrowableMembers,
    getSoloGuestIds,
  }
}

export type ExtractLookups = ReturnType<typeof useExtractLookups>
