import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { getStoredUser } from '@/store/session'
import { spotPartiesQuery, spotPartyTypesQuery } from '../queries'

/** Who the user is to the spots, and the parties and types that their forms offer. */
export function useBooker() {
  const [user] = useState(() => {
    const party = getStoredUser()?.party
    return {
      canClaimAny: isClanLeadership(),
      ownPartyId: isPartyLeadership() ? party?.id : undefined,
      ownPartyTypeId: party?.partyTypeId,
      /** Whatever the role: it only colours the spots. */
      memberOfPartyId: party?.id,
    }
  })
  const parties = useQuery({ ...spotPartiesQuery, enabled: user.canClaimAny || user.ownPartyId !== undefined })
  const partyTypes = useQuery({ ...spotPartyTypesQuery, enabled: user.canClaimAny })

  return {
    ...user,
    parties: (parties.data?.data ?? []).filter(({ isActive }) => isActive !== false),
    partyTypes: partyTypes.data?.data ?? [],
  }
}
