/*
 * Gathers the writes for party types and their setups: create, update and delete, each with its
 * toast texts and a refresh of the cached party types. Saving goes through four mutations hidden
 * behind two functions, which choose between create and update by whether an existing record is
 * passed. Deleting runs separately through a confirmation that remembers its target.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { partyTypesApi } from '@/api/partyTypes'
import type { PartySetup, PartySetupInput, PartyType, PartyTypeInput } from '@/api/records/party'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

/**
 * Setups are refreshed under this key too, so a change to a setup reloads the party types.
 */
export const PARTY_TYPES_KEY = ['party-types-v2'] as const

/**
 * A setup is deleted through its party type, so its target has to carry that type's id as well.
 */
export type PartySetupDeleteTarget =
  { kind: 'partyType'; partyType: PartyType } | { kind: 'setup'; setup: PartySetup; partyTypeId: number }

export function usePartySetupMutations() {
  const { t } = useTranslation()
  const client = useQueryClient()
  // Builds the shared part of a mutation from one word: schema_create gives
  // party_setup.toast.schema_create_success and the matching _error key.
  const ending = (change: `${'' | 'schema_'}${'create' | 'update'}`) =>
    ({
      invalidates: [PARTY_TYPES_KEY],
      success: `party_setup.toast.${change}_success`,
      failure: `party_setup.toast.${change}_error`,
    }) as const

  const createPartyTypeMutation = useMutationWithToast({
    mutationFn: (body: PartyTypeInput) => partyTypesApi.create({ body }),
    ...ending('create'),
  })
  const updatePartyTypeMutation = useMutationWithToast({
    mutationFn: ({ id, body }: { id: number; body: PartyTypeInput }) => partyTypesApi.update({ params: { id }, body }),
    ...ending('update'),
  })
  const createSetupMutation = useMutationWithToast({
    // The rest pattern gathers everything but the body into params, so the ids end up in the path
    // parameters and not in the payload.
    mutationFn: ({ body, ...params }: { partyTypeId: number; body: PartySetupInput }) =>
      partyTypesApi.createSetup({ params, body }),
    ...ending('schema_create'),
  })
  const updateSetupMutation = useMutationWithToast({
    mutationFn: ({ body, ...params }: { partyTypeId: number; id: number; body: PartySetupInput }) =>
      partyTypesApi.updateSetup({ params, body }),
    ...ending('schema_update'),
  })
  // Called first with the outcome and later with the target, because the target is known only once
  // a deletion is requested. A setup with success gives party_setup.toast.schema_delete_success.
  const toastOfDeletion = (ending: 'success' | 'error') => (target: PartySetupDeleteTarget) =>
    t(`party_setup.toast.${target.kind === 'setup' ? 'schema_delete' : 'delete'}_${ending}`)
  const deletion = useConfirmAction({
    action: (target: PartySetupDeleteTarget) =>
      target.kind === 'partyType'
        ? partyTypesApi.delete({ params: { id: target.partyType.id } })
        : partyTypesApi.deleteSetup({ params: { partyTypeId: target.partyTypeId, id: target.setup.id } }),
    refresh: () => invalidateKeys(client, [PARTY_TYPES_KEY]),
    successMessage: toastOfDeletion('success'),
    errorMessage: toastOfDeletion('error'),
  })

  return {
    // mutateAsync returns a promise, so the caller can wait for the save and notices when it
    // fails.
    savePartyType: (body: PartyTypeInput, type?: PartyType) =>
      type ? updatePartyTypeMutation.mutateAsync({ id: type.id, body }) : createPartyTypeMutation.mutateAsync(body),
    saveSetup: (body: PartySetupInput, partyTypeId: number, setup?: PartySetup) =>
      setup
        ? updateSetupMutation.mutateAsync({ partyTypeId, id: setup.id, body })
        : createSetupMutation.mutateAsync({ partyTypeId, body }),
    deletion,
    isSaving: [createPartyTypeMutation, updatePartyTypeMutation, createSetupMutation, updateSetupMutation].some(
      ({ isPending }) => isPending,
    ),
  }
}
