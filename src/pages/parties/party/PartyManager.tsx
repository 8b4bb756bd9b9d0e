/*
 * Loads a party and chooses between the loading state, the empty state and the full page. The
 * loaded part owns the dialogs: callbacks from `PartyContent` open the member form or request a
 * confirmation, and `useRosterMutations` supplies the operations behind them.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partyQuery } from '@/api/queries/parties'
import type { PartyMember, PartyWithMembers } from '@/api/records/party'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { latestOf } from '@/utils/records'
import { memberName } from '../roster/members'
import { PartyMemberFormSideModal } from '../roster/PartyMemberFormSideModal'
import { useRosterMutations } from '../roster/useRosterMutations'
import { NoParty } from './NoParty'
import { PartyContent } from './PartyContent'

/** The body of a party's page. `partyId` may be "own"; every change goes to the id that the answer gives. */
export function PartyManager({ partyId }: { partyId: string }) {
  const { t } = useTranslation()
  const { data: party, isLoading } = useQuery(partyQuery(partyId))
  if (isLoading) return <LoadingState page title={t('common.states.loading')} />
  // The key remounts `LoadedParty` when the id changes, so an open form or a pending confirmation
  // can't carry over to another party.
  return party ? <LoadedParty key={party.id} party={party} /> : <NoParty />
}

function LoadedParty({ party }: { party: PartyWithMembers }) {
  const { t } = useTranslation()
  // Undefined means closed, an empty object means adding, and an object with a member means
  // editing. That is why `open` tests the object itself and not its member.
  const [form, setForm] = useState<{ member?: PartyMember }>()
  const { save, deletion, subLeader, generateCredentials } = useRosterMutations(party)
  // Choosing the member who already is sub-leader means removing them, so one request and one
  // dialog cover both cases.
  const change = subLeader.target?.userId === party.partySubLeaderId ? 'unset' : 'set'

  // The form's member is looked up in the current roster on each render, so that a refetch can
  // replace the copy stored on click. The count of main members includes the one being edited, if
  // that member is a main.
  return (
    <>
      <PartyContent
        party={party}
        onAddMember={() => setForm({})}
        onEditMember={(member) => setForm({ member })}
        onDeleteMember={deletion.request}
        onSetSubLeader={subLeader.request}
        onGenerateCredentials={generateCredentials}
      />
      <PartyMemberFormSideModal
        open={form !== undefined}
        onClose={() => setForm(undefined)}
        member={latestOf(party.members, form?.member)}
        mainMembersCount={party.members.filter((member) => member.isMain).length}
        onSave={save}
      />
      <ConfirmModal
        {...deletion.modalProps}
        variant="danger"
        title={t('my_party.modal.delete_title')}
        message={t('my_party.modal.delete_message', { member: memberName(deletion.target) })}
        confirmLabel={t('common.actions.delete')}
      />
      <ConfirmModal
        {...subLeader.modalProps}
        title={t(`my_party.modal.${change}_sub_leader_title`)}
        message={t(`my_party.modal.${change}_sub_leader_message`, { member: memberName(subLeader.target) })}
        confirmLabel={t('common.actions.confirm')}
      />
    </>
  )
}
