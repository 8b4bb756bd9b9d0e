import { useState } from 'react'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { Page } from '@/components/Page/Page'
import { getStoredUser } from '@/store/session'
import { NoParty } from '../party/NoParty'
import { PartyManager } from '../party/PartyManager'

export function MyParty() {
  const [hasParty] = useState(() => Boolean(getStoredUser()?.party?.id))
  return <Page>{hasParty ? <PartyManager partyId={OWN_PARTY_ID} /> : <NoParty />}</Page>
}
