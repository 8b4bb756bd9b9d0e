/*
 * Shows the signed-in user's party in the manager. Without a party, the no-party view waits until
 * the user is confirmed; before that a loading state shows, so an unfinished check never reads as
 * "no party".
 */
import { useTranslation } from 'react-i18next'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { NoParty } from '../party/NoParty'
import { PartyManager } from '../party/PartyManager'

export function MyParty() {
  const { t } = useTranslation()
  const { user, isConfirmed } = useCurrentUser()

  function content() {
    if (user?.party) return <PartyManager partyId={OWN_PARTY_ID} />
    return isConfirmed ? <NoParty /> : <LoadingState page title={t('common.states.loading')} />
  }

  return <Page>{content()}</Page>
}
