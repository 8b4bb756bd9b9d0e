import { partyTypesApi } from '@/api/partyTypes'
import type { PartySetup, PartySetupInput, PartyType, PartyTypeInput } from '@/api/records/party'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

export const PARTY_TYPES_KEY = ['party-types-v2'] as const

export type PartySetupDeleteTarget =
  { kind: 'partyType'; partyType: PartyType } | { kind: 'setup'; setup: PartySetup; partyTypeId: number }

interface Callbacks {
  onPartyTypeSaved: () => void
  onSetupSaved: () => void
  onDeleted: () => void
}

export function usePartySetupMutations({ onPartyTypeSaved, onSetupSaved, onDeleted }: Callbacks) {
  const ending = (change: `${'' | 'schema_'}${'create' | 'update' | 'delete'}`, onDone: () => void) =>
    ({
      invalidates: [PARTY_TYPES_KEY],
      onDone,
      success: `party_setup.toast.${change}_success`,
      failure: `party_setup.toast.${change}_error`,
    }) as const

  const createPartyTypeMutation = useMutationWithToast({
    mutationFn: (body: PartyTypeInput) => partyTypesApi.create({ body }),
    ...ending('create', onPartyTypeSaved),
  })
  const updatePartyTypeMutation = useMutationWithToast({
    mutationFn: ({ id, body }: { id: number; body: PartyTypeInput }) => partyTypesApi.update({ params: { id }, body }),
    ...ending('update', onPartyTypeSaved),
  })
  const deletePartyTypeMutation = useMutationWithToast({
    mutationFn: (id: number) => partyTypesApi.delete({ params: { id } }),
    ...ending('delete', onDeleted),
  })
  const createSetupMutation = useMutationWithToast({
    mutationFn: ({ body, ...params }: { partyTypeId: number; body: PartySetupInput }) =>
      partyTypesApi.createSetup({ params, body }),
    ...ending('schema_create', onSetupSaved),
  })
  const updateSetupMutation = useMutationWithToast({
    mutationFn: ({ body, ...params }: { partyTypeId: number; id: number; body: PartySetupInput }) =>
      partyTypesApi.updateSetup({ params, body }),
    ...ending('schema_update', onSetupSaved),
  })
  const deleteSetupMutation = useMutationWithToast({
    mutationFn: (params: { partyTypeId: number; id: number }) => partyTypesApi.deleteSetup({ params }),
    ...ending('schema_delete', onDeleted),
  })

  return {
    savePartyType: (body: PartyTypeInput, type?: PartyType) =>
      type ? updatePartyTypeMutation.mutate({ id: type.id, body }) : createPartyTypeMutation.mutate(body),
    saveSetup: (body: PartySetupInput, partyTypeId: number, setup?: PartySetup) =>
      setup
        ? updateSetupMutation.mutate({ partyTypeId, id: setup.id, body })
        : createSetupMutation.mutate({ partyTypeId, body }),
    remove: (target: PartySetupDeleteTarget) =>
      target.kind === 'partyType'
        ? deletePartyTypeMutation.mutate(target.partyType.id)
        : deleteSetupMutation.mutate({ partyTypeId: target.partyTypeId, id: target.setup.id }),
    isSaving: [createPartyTypeMutation, updatePartyTypeMutation, createSetupMutation, updateSetupMutation].some(
      ({ isPending }) => isPending,
    ),
    isDeleting: deletePartyTypeMutation.isPending || deleteSetupMutation.isPending,
  }
}
