import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { boostCheckApi } from '@/api/boostCheck'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { BoostCheckSchema, BoostCheckSchemaInput } from '@/api/records/boostCheck'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { downloadBlob } from '@/utils/downloadBlob'
import { SCHEMAS_KEY } from '../queries'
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

/** Creates, updates or imports. `edited` is absent while creating. */
export function useSaveSchema(partyId: string | undefined, edited: BoostCheckSchema | undefined) {
  const save = useMutationWithToast({
    mutationFn: (body: BoostCheckSchemaInput) =>
      edited
        ? boostCheckApi.updateSchema({ params: { schemaId: edited.id }, body })
        : boostCheckApi.createSchema({ query: { partyId }, body }),
    invalidates: [SCHEMAS_KEY],
    success: `boost_check_schemas.toast.${edited ? 'updated' : 'created'}`,
    failure: `boost_check_schemas.toast.${edited ? 'update' : 'create'}_error`,
  })

  const upload = useMutationWithToast({
    mutationFn: (body: object) => boostCheckApi.importSchema({ query: { partyId }, body }),
    invalidates: [SCHEMAS_KEY],
    success: 'boost_check_schemas.toast.imported',
    failure: 'boost_check_schemas.toast.import_error',
  })

  return { save: save.mutateAsync, importSchema: upload.mutate, isBusy: save.isPending || upload.isPending }
}

export function useSchemaConfirmations() {
  const { t } = useTranslation()
  const client = useQueryClient()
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
