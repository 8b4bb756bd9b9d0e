import { useQuery } from '@tanstack/react-query'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { spotPartiesQuery, spotPartyTypesQuery } from '../queries'

export type Booker = ReturnType<typeof useBooker>

/** Who the user is to the spots, and the parties and types that their forms offer. */
export function useBooker() {
  const { user } = useCurrentUser()
  const party = user?.party
  const canClaimAny = isClanLeadership()
  const ownPartyId = isPartyLeadership() ? party?.id : undefined
  const enabled = canClaimAny || ownPartyId !== undefined
  const parties = useQuery({ ...spotPartiesQuery, enabled })
  const partyTypes = useQuery({ ...spotPartyTypesQuery, enabled })

  return {
    nickname: user?.nickname ?? '',
    canClaimAny,
    ownPartyId,
    ownPartyTypeId: party?.partyTypeId,
    /** Whatever the role: it only colours the spots. */
    memberOfPartyId: party?.id,
    parties: (parties.data?.data ?? []).filter(({ isActive }) => isActive !== false),
    partyTypes: partyTypes.data?.data ?? [],
  }
}
