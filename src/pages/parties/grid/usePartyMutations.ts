/*
 * Bundles the writes for parties: one save that creates or updates, one flag for either being in
 * flight, and a deletion that asks for confirmation first. Each write names the cached queries it
 * makes stale, so lists reload without the caller's help.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import type { Party, PartyInput } from '@/api/records/party'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

/**
 * Shared by all three writes. A query that depends on which parties exist belongs here, or it
 * stays stale after one of them.
 */
const LIST_KEYS = [queryKeys.parties.all, queryKeys.partiesStatistics.all, queryKeys.me]

export function usePartyMutations() {
  const { t } = useTranslation()
  const client = useQueryClient()

  const create = useMutationWithToast({
    mutationFn: (body: PartyInput) => partiesApi.create({ body }),
    invalidates: LIST_KEYS,
    success: 'parties.toast.create_success',
    failure: 'parties.toast.create_error',
  })

  // An edit touches more caches than a creation, as the boost check and party manager queries are
  // refreshed too.
  const update = useMutationWithToast({
    mutationFn: ({ id, body }: { id: number; body: PartyInput }) => partiesApi.update({ params: { id }, body }),
    invalidates: [...LIST_KEYS, queryKeys.boostCheck.all, queryKeys.boostCheckParties, queryKeys.partyManager.all],
    success: 'parties.toast.update_success',
    failure: 'parties.toast.update_error',
  })

  const deletion = useConfirmAction({
    action: ({ id }: Party) => partiesApi.delete({ params: { id } }),
    refresh: () => invalidateKeys(client, LIST_KEYS),
    successMessage: t('parties.toast.delete_success'),
    errorMessage: t('parties.toast.delete_error'),
  })

  return {
    // Passing a party selects the update and takes the id from it; leaving it out creates a new
    // one.
    save: (body: PartyInput, party?: Party) =>
      party ? update.mutateAsync({ id: party.id, body }) : create.mutateAsync(body),
    isSaving: create.isPending || update.isPending,
    deletion,
  }
}
