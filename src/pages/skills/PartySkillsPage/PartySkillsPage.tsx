/*
 * Picks the view for the user's party skills: loading, no party, the overlay in place or the
 * normal list. The overlay flag lives here, so the list switches it on and the overlay's back
 * action switches it off.
 */
import { LEADERSHIP_ROLES } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { PartySkillList } from './PartySkillList'
import { PartySkillsWindow } from './PartySkillsWindow'

export function PartySkillsPage() {
  const { t } = useTranslation()
  const { user, isConfirmed } = useCurrentUser()
  const [isOverlay, setOverlay] = useState(false)

  // Without a party the user record may still be unconfirmed, so "no party" waits for
  // confirmation. A party that is already known skips the wait.
  if (!user?.party && !isConfirmed) return <LoadingState page title={t('common.states.loading')} />
  if (!user?.party) return <EmptyState title={t('my_party.no_party')} description={t('my_party.no_party_message')} />
  if (isOverlay) return <PartySkillsWindow user={user} onBack={() => setOverlay(false)} />
  return <PartySkillList canManage={LEADERSHIP_ROLES.includes(user.role)} onEnterOverlay={() => setOverlay(true)} />
}
