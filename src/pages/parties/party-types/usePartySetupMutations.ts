/*
 * Gathers the create, update and delete calls for party types and their setups in one hook. A
 * create sends the form's values directly. An update first reads the record again, turns it into
 * form values, passes those through the form's `over` and converts the result to API input.
 * Successful or not, each operation picks its toast by what was being done, and all of them
 * refresh the same list.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { partyTypesApi } from '@/api/partyTypes'
import { partyTypesQuery } from '@/api/queries/partyTypes'
import { readLatest } from '@/api/readLatest'
import type { PartySetup, PartyType } from '@/api/records/party'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { latestOf } from '@/utils/records'
import {
  type PartyTypeFormValues,
  type SetupFormValues,
  toPartyTypeFormValues,
  toPartyTypeInput,
  toSetupFormValues,
  toSetupInput,
} from './formValues'

/**
 * The list's query and the invalidations below share this key; with different keys a save would
 * leave the shown list stale.
 */
export const PARTY_TYPES_KEY = ['party-types-v2'] as const

/** A type that somebody has renamed or deactivated may have left the list that the page shows. */
const everyTypeQuery = partyTypesQuery(PARTY_TYPES_KEY)

export interface PartyTypeSave extends FormSave<PartyTypeFormValues> {
  /** None creates a new one. */
  partyType: PartyType | undefined
}

export interface SetupSave extends FormSave<SetupFormValues> {
  /**
   * The API addresses a setup through its parent, so the parent's id is needed for creating as
   * well as updating.
   */
  partyTypeId: number
  /** None creates a new one. */
  setup: PartySetup | undefined
}

/**
 * `kind` selects both the delete call and the wording of the toast. A setup carries its parent's
 * id because the record alone isn't enough for the call.
 */
export type PartySetupDeleteTarget =
  { kind: 'partyType'; partyType: PartyType } | { kind: 'setup'; setup: PartySetup; partyTypeId: number }

export function usePartySetupMutations() {
  const { t } = useTranslation()
  const client = useQueryClient()

  const partyTypeSave = useMutationWithToast({
    async mutationFn({ partyType, values, over }: PartyTypeSave) {
      if (!partyType) return partyTypesApi.create({ body: toPartyTypeInput(values) })
      // The body holds the whole form, not just what changed. Starting from the values that the
      // form was opened with would write old values over fields that somebody else has edited
      // since.
      const latest = await readLatest(partyType, everyTypeQuery, ({ data }) => latestOf(data, partyType))
      const body = toPartyTypeInput(over(toPartyTypeFormValues(latest)))
      return partyTypesApi.update({ params: { id: partyType.id }, body })
    },
    invalidates: [PARTY_TYPES_KEY],
    // With a `partyType` the key ends in `update_success`, without one in `create_success`.
    success: ({ partyType }) => `party_setup.toast.${partyType ? 'update' : 'create'}_success`,
    failure: ({ partyType }) => `party_setup.toast.${partyType ? 'update' : 'create'}_error`,
  })

  const setupSave = useMutationWithToast({
    async mutationFn({ partyTypeId, setup, values, over }: SetupSave) {
      if (!setup) return partyTypesApi.createSetup({ params: { partyTypeId }, body: toSetupInput(values) })
      // Setups are nested in their type, so the parent is found first. If it's no longer in the
      // answer, `latestOf` gets undefined in place of a list.
      const latest = await readLatest(setup, everyTypeQuery, ({ data }) =>
        latestOf(data.find(({ id }) => id === partyTypeId)?.setups, setup),
      )
      const body = toSetupInput(over(toSetupFormValues(latest)))
      return partyTypesApi.updateSetup({ params: { partyTypeId, id: setup.id }, body })
    },
    invalidates: [PARTY_TYPES_KEY],
    success: ({ setup }) => `party_setup.toast.schema_${setup ? 'update' : 'create'}_success`,
    failure: ({ setup }) => `party_setup.toast.schema_${setup ? 'update' : 'create'}_error`,
  })

  // The first call fixes the ending and the second reads the target: 'error' with a setup gives
  // `party_setup.toast.schema_delete_error`.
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

  // The saves are exposed as `mutateAsync` because the forms return the promise from `onSubmit`.
  // `isBusy` is true while a save or a deletion is pending, whichever record it concerns.
  return {
    savePartyType: partyTypeSave.mutateAsync,
    saveSetup: setupSave.mutateAsync,
    deletion,
    isBusy: partyTypeSave.isPending || setupSave.isPending || deletion.isPending,
  }
}
