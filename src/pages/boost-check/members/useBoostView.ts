/*
 * Holds the chosen scope and party and derives from them what the page may show. The party list is
 * fetched for clan leadership only.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { BoostCheckScope } from '@/api/records/boostCheck'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { partyToOption } from '@/utils/options'
import { boostCheckPartiesQuery } from '../queries'

export type BoostView = ReturnType<typeof useBoostView>

/** Which party the page shows, and against whose checklist. Only the clan's leadership chooses a party. */
export function useBoostView() {
  const leadsClan = isClanLeadership()
  const ownPartyId = useCurrentUser().user?.party?.id
  const [scope, setScope] = useState<BoostCheckScope>('clan')
  const [chosenPartyId, chooseParty] = useState<number>()

  const list = useQuery({ ...boostCheckPartiesQuery, enabled: leadsClan })
  const parties = leadsClan ? (list.data?.data ?? []) : []
  // A clan leader with a party sees that party alone in party scope, whatever was chosen before.
  const isLocked = leadsClan && scope === 'party' && ownPartyId !== undefined
  const partyId = isLocked ? ownPartyId : (chosenPartyId ?? parties[0]?.id)

  function changeScope(next: BoostCheckScope) {
    setScope(next)
    // The choice outlives the lock: back in clan scope, the leader's own party stays selected.
    if (leadsClan && next === 'party') chooseParty(ownPartyId)
  }

  // Outside clan leadership the list is empty and `partyId` stays undefined unless `chooseParty`
  // is called, so `hasParty` tests the user's own party instead.
  return {
    scope,
    changeScope,
    partyId,
    chooseParty,
    isLocked,
    partyOptions: parties.map(({ id, title, partyType }) => partyToOption({ id, title, icon: partyType?.icon })),
    isLoadingParties: list.isLoading,
    hasParty: (leadsClan ? partyId : ownPartyId) !== undefined,
    canViewParty: !leadsClan || ownPartyId !== undefined,
    managesSchemas: leadsClan || (scope === 'party' && isPartyLeadership()),
  }
}
