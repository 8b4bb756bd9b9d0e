import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { boostCheckApi as api } from '@/api/boostCheck'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import { useToast } from '@/components/Toast/useToast'
import { toAttributeInput, toOptionInput, toSectionInput, type SchemaNodeFormData } from '../detail/nodeForm'
import type { Reordering } from '../tree/moves'
import { NEW_NODE_ID, type SchemaNodeType, type SelectedSchemaNode } from '../tree/nodes'

type Request = Promise<unknown>

interface NodeRequests {
  create: (parentId: number | string, values: SchemaNodeFormData) => Request
  update: (id: number, values: SchemaNodeFormData) => Request
  delete: (id: number) => Request
  reorder: (parentId: number | string, ids: number[]) => Request
}

const REQUESTS: Record<SchemaNodeType, NodeRequests> = {
  section: {
    create: (schemaId, values) => api.createSection({ params: { schemaId }, body: toSectionInput(values) }),
    update: (sectionId, values) => api.updateSection({ params: { sectionId }, body: toSectionInput(values) }),
    delete: (sectionId) => api.deleteSection({ params: { sectionId } }),
    reorder: (schemaId, ids) => api.reorderSections({ params: { schemaId }, body: { ids } }),
  },
  attribute: {
    create: (sectionId, values) => api.createAttribute({ params: { sectionId }, body: toAttributeInput(values) }),
    update: (attributeId, values) => api.updateAttribute({ params: { attributeId }, body: toAttributeInput(values) }),
    delete: (attributeId) => api.deleteAttribute({ params: { attributeId } }),
    reorder: (sectionId, ids) => api.reorderAttributes({ params: { sectionId }, body: { ids } }),
  },
  option: {
    create: (attributeId, values) => api.createOption({ params: { attributeId }, body: toOptionInput(values) }),
    update: (optionId, values) => api.updateOption({ params: { optionId }, body: toOptionInput(values) }),
    delete: (optionId) => api.deleteOption({ params: { optionId } }),
    reorder: (attributeId, ids) => api.reorderOptions({ params: { attributeId }, body: { ids } }),
  },
}

interface Edit {
  type: SchemaNodeType
  action: keyof NodeRequests
  /** The place of a node that is being created. */
  added?: SelectedSchemaNode
  send: (requests: NodeRequests) => Request
}

/** Every change of the tree. `onStructureChange` follows each node that was added or deleted. */
export function useSchemaMutations(schemaId: string, onStructureChange: (added?: SelectedSchemaNode) => void) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const mutationKey = queryKeys.boostCheckSections(schemaId)

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: ({ type, send }: Edit) => send(REQUESTS[type]),
    onSuccess: (_, { type, action, added }) => {
      invalidateKeys(client, [queryKeys.boostCheckSections(schemaId), queryKeys.boostCheckSchema(schemaId)])
      if (action === 'create' || action === 'delete') onStructureChange(added)
      if (action !== 'reorder') showToast('success', t(`boost_check_constructor.toasts.${type}_${action}d`))
    },
    onError: (_, { type, action }) =>
      showToast(
        'danger',
        t(
          action === 'reorder'
            ? 'boost_check_constructor.toasts.reorder_error'
            : `boost_check_constructor.toasts.${type}_${action}_error`,
        ),
      ),
  })

  // A section has no parent node: it belongs to the schema itself.
  return {
    // A drop may overlap a save, and the mutation's own flag knows only the latest of them.
    isPending: useIsMutating({ mutationKey }) > 0,
    save(node: SelectedSchemaNode, values: SchemaNodeFormData) {
      const { type, id, parentId } = node
      if (id === NEW_NODE_ID)
        mutate({ type, action: 'create', added: node, send: ({ create }) => create(parentId ?? schemaId, values) })
      else mutate({ type, action: 'update', send: ({ update }) => update(id, values) })
    },
    remove: ({ type, id }: SelectedSchemaNode) =>
      mutate({ type, action: 'delete', send: (requests) => requests.delete(id) }),
    reorder: ({ type, parentId, ids }: Reordering) =>
      mutate({ type, action: 'reorder', send: ({ reorder }) => reorder(parentId ?? schemaId, ids) }),
  }
}
