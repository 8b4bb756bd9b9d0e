import { useMutation } from '@tanstack/react-query'
import { partyTypesApi } from '@/api/partyTypes'
import type { PartySetup, PartySetupInput, PartyType, PartyTypeInput } from '@/api/records/party'
import { useOutcome } from '@/components/Toast/useOutcome'

export const PARTY_TYPES_KEY = ['party-types-v2'] as const

export type PartySetupDeleteTarget =
  { kind: 'partyType'; partyType: PartyType } | { kind: 'setup'; setup: PartySetup; partyTypeId: number }

interface Callbacks {
  onPartyTypeSaved: () => void
  onSetupSaved: () => void
  onDeleted: () => void
}

export function usePartySetupMutations({ onPartyTypeSaved, onSetupSaved, onDeleted }: Callbacks) {
  const outcome = useOutcome()
  const ending = (change: `${'' | 'schema_'}${'create' | 'update' | 'delete'}`, onDone: () => void) =>
    outcome({
      invalidates: [PARTY_TYPES_KEY],
      onDone,
      success: `party_setup.toast.${change}_success`,
      failure: `party_setup.toast.${change}_error`,
    })

  const createPartyTypeMutation = useMutation({
    mutationFn: (body: PartyTypeInput) => partyTypesApi.create({ body }),
    ...ending('create', onPartyTypeSaved),
  })
  const updatePartyTypeMutation = useMutation({
    mutationFn: ({ id, body }: { id: number; body: PartyTypeInput }) => partyTypesApi.update({ params: { id }, body }),
    ...ending('update', onPartyTypeSaved),
  })
  const deletePartyTypeMutation = useMutation({
    mutationFn: (id: number) => partyTypesApi.delete({ params: { id } }),
    ...ending('delete', onDeleted),
  })
  const createSetupMutation = useMutation({
    mutationFn: ({ body, ...params }: { partyTypeId: number; body: PartySetupInput }) =>
      partyTypesApi.createSetup({ params, body }),
    ...ending('schema_create', onSetupSaved),
  })
  const updateSetupMutation = useMutation({
    mutationFn: ({ body, ...params }: { partyTypeId: number; id: number; body: PartySetupInput }) =>
      partyTypesApi.updateSetup({ params, body }),
    ...ending('schema_update', onSetupSaved),
  })
  const deleteSetupMutation = useMutation({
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
