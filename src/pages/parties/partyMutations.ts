/*
 * Provides the hooks for saving and deleting a party. Creating sends the form's values as they
 * are; updating reads the party again and runs its values through `over` before they're sent. The
 * two key lists decide which cached queries are refreshed afterwards.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { partiesApi } from '@/api/parties'
import { partyQuery } from '@/api/queries/parties'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { Party } from '@/api/records/party'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { type PartyFormValues, toPartyFormValues, toPartyInput } from './party-form/partyFormValues'

const LIST_KEYS = [queryKeys.parties.all, queryKeys.partiesStatistics.all, queryKeys.me]
/**
 * Adds the queries that can show details of an existing party, which an update may have made
 * stale.
 */
const PARTY_KEYS = [...LIST_KEYS, queryKeys.boostCheck.all, queryKeys.boostCheckParties, queryKeys.partyManager.all]

interface PartySave extends FormSave<PartyFormValues> {
  /** None creates a new one. */
  party: Party | undefined
}

export function useSaveParty() {
  return useMutationWithToast({
    async mutationFn({ party, values, over }: PartySave) {
      if (!party) return partiesApi.create({ body: toPartyInput(values) })
      const { id } = party
      // This query answers with the party itself, so no search through a list is needed.
      const latest = await readLatest(party, partyQuery(id), (answer) => answer)
      return partiesApi.update({ params: { id }, body: toPartyInput(over(toPartyFormValues(latest))) })
    },
    // A party just created had no details to cache before, so refreshing the lists is enough.
    invalidates: ({ party }) => (party ? PARTY_KEYS : LIST_KEYS),
    success: ({ party }) => `parties.toast.${party ? 'update' : 'create'}_success`,
    failure: ({ party }) => `parties.toast.${party ? 'update' : 'create'}_error`,
  })
}

export function useDeleteParty() {
  const { t } = useTranslation()
  const client = useQueryClient()

  return useConfirmAction({
    // The whole party is the target of the confirmation, but the call needs only its id.
    action: ({ id }: Party) => partiesApi.delete({ params: { id } }),
    refresh: () => invalidateKeys(client, LIST_KEYS),
    successMessage: t('parties.toast.delete_success'),
    errorMessage: t('parties.toast.delete_error'),
  })
}
