/*
 * Gathers the changes that can be made to a party's roster: saving a member, deleting one,
 * switching the sub leader and generating credentials. Saving and credentials run as mutations
 * with toasts, while deletion and the sub leader go through a confirmation. Each change names the
 * cached queries it makes stale, apart from credentials, which names none. Updating a member and
 * switching the sub leader first read the latest party, so that they act on its present state and
 * not on what the page loaded earlier.
 */
import { ErrorCode, MEMBER_DELETE_BLOCK_KEYS } from '@tarnwick/common'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { invalidateKeys, invalidateMemberQueries, MEMBER_KEYS } from '@/api/invalidation'
import { partiesApi } from '@/api/parties'
import { partyQuery } from '@/api/queries/parties'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { Party, PartyMember } from '@/api/records/party'
import { usersApi } from '@/api/users'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { getStoredLanguage } from '@/store/preferences'
import { downloadBlob } from '@/utils/downloadBlob'
import { latestOf } from '@/utils/records'
import { credentialsFileName } from './members'
import { type PartyMemberFormValues, toFormValues, toMemberInput } from './partyMemberForm'

/** What shows who leads a party and whether it is active. */
export const PARTY_STANDING_KEYS = [queryKeys.partyManager.all, queryKeys.membersTable.all]

/**
 * Both codes lead to one message, since either way the account is already there.
 */
const PARTY_MEMBER_CREATE_ERROR_KEYS = {
  [ErrorCode.USER_ALREADY_EXISTS]: 'my_party.toast.user_already_exists',
  [ErrorCode.LOGIN_ALREADY_TAKEN]: 'my_party.toast.user_already_exists',
} satisfies ErrorKeyTable

export interface PartyMemberSave extends FormSave<PartyMemberFormValues> {
  /** None adds one. */
  member: PartyMember | undefined
}

export function useRosterMutations(party: Party) {
  const { t } = useTranslation()
  const client = useQueryClient()
  // The query wants the language in capitals: a stored "en", or none at all, is sent as "EN".
  const [language] = useState(() => (getStoredLanguage() ?? 'en').toUpperCase())
  const paramsOf = (member: PartyMember) => ({ id: party.id, partyMemberId: member.id })

  const create = useMutationWithToast({
    mutationFn: ({ values }: PartyMemberSave) =>
      partiesApi.createMember({ params: { id: party.id }, body: toMemberInput(values) }),
    invalidates: MEMBER_KEYS,
    success: 'my_party.toast.create_success',
    failure: 'my_party.toast.create_error',
    refusals: PARTY_MEMBER_CREATE_ERROR_KEYS,
  })

  const update = useMutationWithToast({
    async mutationFn({ member, over }: PartyMemberSave & { member: PartyMember }) {
      // The party is read again and the same member is looked up in it. The form is then laid over
      // that record, so the body starts from the latest values and not from those the form opened
      // with.
      const latest = await readLatest(member, partyQuery(party.id), ({ members }) => latestOf(members, member))
      const { nickname, ...input } = toMemberInput(over(toFormValues(latest)))
      return partiesApi.updateMember({ params: paramsOf(member), body: { ...input, nickname: nickname || undefined } })
    },
    invalidates: MEMBER_KEYS,
    success: 'my_party.toast.update_success',
    failure: 'my_party.toast.update_error',
  })

  // Codes listed in MEMBER_DELETE_BLOCK_KEYS have messages of their own beside the general error.
  const deletion = useConfirmAction({
    action: (member: PartyMember) => partiesApi.deleteMember({ params: paramsOf(member) }),
    refresh: () => invalidateMemberQueries(client),
    successMessage: t('my_party.toast.delete_success'),
    errorMessage: t('my_party.toast.delete_error'),
    errorCodes: MEMBER_DELETE_BLOCK_KEYS,
  })

  const subLeader = useConfirmAction({
    // One request gives the role and takes it away. Where somebody else was first, it would undo what is asked for.
    async action(member: PartyMember) {
      const isSubLeader = ({ partySubLeaderId }: Party) => partySubLeaderId === member.userId
      const latest = await readLatest(party, partyQuery(party.id), (answer) => answer)
      // The request goes out just when the latest party and the page agree on whether this member
      // is sub leader. If the page shows member 7 without the role but 7 has it by now, the two
      // differ and nothing is sent, as a toggle would take the role away again.
      if (isSubLeader(latest) === isSubLeader(party)) await partiesApi.setSubLeader({ params: paramsOf(member) })
    },
    refresh: () => invalidateKeys(client, PARTY_STANDING_KEYS),
    successMessage: t('my_party.toast.sub_leader_success'),
    errorMessage: t('my_party.toast.sub_leader_error'),
  })

  const credentials = useMutationWithToast({
    // Answers with nothing, so that the password never reaches the mutation cache.
    mutationFn: async (member: PartyMember) => {
      // The text goes from the answer straight into the download and isn't returned or kept in
      // state.
      const { text } = await usersApi.generateFakeCredentials({
        params: { userId: member.userId },
        query: { language },
      })
      downloadBlob(text, credentialsFileName(party.title, member))
    },
    success: 'my_party.toast.credentials_success',
    failure: 'my_party.toast.credentials_error',
    refusals: {},
  })

  return {
    // With a member it updates, without one it creates. mutateAsync returns a promise that rejects
    // on failure, so the form can tell whether the save went through.
    save: ({ member, ...changes }: PartyMemberSave) =>
      member ? update.mutateAsync({ member, ...changes }) : create.mutateAsync({ member, ...changes }),
    deletion,
    subLeader,
    generateCredentials: credentials.mutate,
  }
}
