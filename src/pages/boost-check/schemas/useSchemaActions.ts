/*
 * Wraps the server calls for boost check schemas in hooks that report the outcome and refresh the
 * cached queries they affect. Publishing, saving and importing go through `useMutationWithToast`
 * with the keys to invalidate, while activation and deletion go through `useConfirmAction` and
 * share one refresh. Exporting only fetches sections and downloads a file, so it names no keys.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { boostCheckApi } from '@/api/boostCheck'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { BoostCheckSchema, BoostCheckSchemaInput } from '@/api/records/boostCheck'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { downloadBlob } from '@/utils/downloadBlob'
import { latestOf } from '@/utils/records'
import { SCHEMAS_KEY, schemasQuery } from '../queries'
import { toSchemaFile } from './schemaFile'

export function usePublishSchema(schemaId: number | string) {
  return useMutationWithToast({
    mutationFn: () => boostCheckApi.publishSchema({ params: { schemaId } }),
    invalidates: [SCHEMAS_KEY, queryKeys.boostCheckSchema(schemaId)],
    success: 'boost_check_schemas.toast.published',
    failure: 'boost_check_schemas.toast.publish_error',
  })
}

export function useExportSchema(schema: BoostCheckSchema) {
  return useMutationWithToast({
    // The sections are fetched at the time of the export, while name and description come from the
    // `schema` passed in. If the fetch fails, no file is downloaded.
    mutationFn: async () => {
      const { text, fileName } = toSchemaFile(
        schema,
        await boostCheckApi.getSections({ params: { schemaId: schema.id } }),
      )
      downloadBlob(text, fileName, 'application/json')
    },
    success: 'boost_check_schemas.toast.exported',
    failure: 'boost_check_schemas.toast.export_error',
  })
}

interface SchemaSave extends FormSave<BoostCheckSchemaInput> {
  /** Absent while creating. */
  schema: BoostCheckSchema | undefined
}

/**
 * Gives absent fields an empty value, so the input has a string or a list in each place.
 */
export const toSchemaInput = (schema: BoostCheckSchema): BoostCheckSchemaInput => ({
  name: schema.name ?? '',
  description: schema.description ?? '',
  allowedEditorRoles: schema.allowedEditorRoles ?? [],
})

export function useSaveSchema(partyId: string | undefined) {
  return useMutationWithToast({
    async mutationFn({ schema, values, over }: SchemaSave) {
      if (!schema) return boostCheckApi.createSchema({ query: { partyId }, body: values })
      // An update doesn't send `values` as creation does: its body is what `over` makes of the
      // schema that `readLatest` returns.
      const latest = await readLatest(schema, schemasQuery(partyId), (schemas) => latestOf(schemas, schema))
      return boostCheckApi.updateSchema({ params: { schemaId: schema.id }, body: over(toSchemaInput(latest)) })
    },
    invalidates: [SCHEMAS_KEY],
    // The presence of `schema` picks the message: with one the key ends in `updated`, without one
    // in `created`. The failure keys follow the same rule.
    success: ({ schema }) => `boost_check_schemas.toast.${schema ? 'updated' : 'created'}`,
    failure: ({ schema }) => `boost_check_schemas.toast.${schema ? 'update' : 'create'}_error`,
  })
}

export function useImportSchema(partyId: string | undefined) {
  return useMutationWithToast({
    mutationFn: (body: object) => boostCheckApi.importSchema({ query: { partyId }, body }),
    invalidates: [SCHEMAS_KEY],
    success: 'boost_check_schemas.toast.imported',
    failure: 'boost_check_schemas.toast.import_error',
  })
}

export function useSchemaConfirmations() {
  const { t } = useTranslation()
  const client = useQueryClient()
  // Reaches further than the refresh after a save, which names the schema list alone.
  const refresh = () => invalidateKeys(client, [SCHEMAS_KEY, queryKeys.boostCheck.all])

  const activation = useConfirmAction({
    action: ({ id }: BoostCheckSchema) => boostCheckApi.activateSchema({ params: { schemaId: id } }),
    refresh,
    successMessage: t('boost_check_schemas.toast.activated'),
    errorMessage: t('boost_check_schemas.toast.activate_error'),
  })

  const deletion = useConfirmAction({
    action: ({ id }: BoostCheckSchema) => boostCheckApi.deleteSchema({ params: { schemaId: id } }),
    refresh,
    successMessage: t('boost_check_schemas.toast.deleted'),
    errorMessage: t('boost_check_schemas.toast.delete_error'),
  })

  return { activation, deletion }
}
