/*
 * Sends each change of a schema's tree to the server and names the queries that it makes outdated.
 * A table maps every node type to its requests; creating, updating and deleting share one
 * mutation, while reordering has another. Both use the key of the sections query as their mutation
 * key, which is how pending work is counted. Updates and moves read the stored tree first, so they
 * build on its present state and not on what the page last showed.
 */
import { useIsMutating, useQueryClient } from '@tanstack/react-query'
import { boostCheckApi as api } from '@/api/boostCheck'
import { queryKeys } from '@/api/queryKeys'
import { readNow } from '@/api/readLatest'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { rebase } from '@/utils/records'
import {
  toAttributeInput,
  toOptionInput,
  toSchemaNodeForm,
  toSectionInput,
  type SchemaNodeFormData,
} from '../detail/nodeForm'
import { sectionsQuery } from '../queries'
import { type NodeMove, reorderingOf } from '../tree/moves'
import {
  isNewNode,
  locateNode,
  treeIdOf,
  type SchemaNodeRecord,
  type SchemaNodeType,
  type SelectedSchemaNode,
} from '../tree/nodes'

/**
 * Nothing here uses the replies, so their type stays open.
 */
type Request = Promise<unknown>

interface NodeRequests {
  /**
   * The parent is the schema's id for a section, and the id of the node above for the other types.
   */
  create: (parentId: number | string, values: SchemaNodeFormData) => Request
  /**
   * `stored` is the record as just read from the server, or undefined if the node was not found
   * there.
   */
  update: (id: number, values: SchemaNodeFormData, stored: SchemaNodeRecord | undefined) => Request
  delete: (id: number) => Request
  reorder: (parentId: number | string, ids: number[]) => Request
}

/**
 * The `Record` type demands an entry for each node type, so a new type does not compile until its
 * requests are added.
 */
const REQUESTS: Record<SchemaNodeType, NodeRequests> = {
  section: {
    create: (schemaId, values) => api.createSection({ params: { schemaId }, body: toSectionInput(values) }),
    update: (sectionId, values, stored) =>
      api.updateSection({ params: { sectionId }, body: toSectionInput(values, stored) }),
    delete: (sectionId) => api.deleteSection({ params: { sectionId } }),
    reorder: (schemaId, ids) => api.reorderSections({ params: { schemaId }, body: { ids } }),
  },
  attribute: {
    create: (sectionId, values) => api.createAttribute({ params: { sectionId }, body: toAttributeInput(values) }),
    update: (attributeId, values, stored) =>
      api.updateAttribute({ params: { attributeId }, body: toAttributeInput(values, stored) }),
    delete: (attributeId) => api.deleteAttribute({ params: { attributeId } }),
    reorder: (sectionId, ids) => api.reorderAttributes({ params: { sectionId }, body: { ids } }),
  },
  option: {
    create: (attributeId, values) => api.createOption({ params: { attributeId }, body: toOptionInput(values) }),
    update: (optionId, values, stored) =>
      api.updateOption({ params: { optionId }, body: toOptionInput(values, stored) }),
    delete: (optionId) => api.deleteOption({ params: { optionId } }),
    reorder: (attributeId, ids) => api.reorderOptions({ params: { attributeId }, body: { ids } }),
  },
}

interface Edit {
  node: SelectedSchemaNode
  action: 'create' | 'update' | 'delete'
  /**
   * Receives the requests for the node's type from the mutation, so `save` and `remove` need not
   * look at the type themselves.
   */
  send: (requests: NodeRequests) => Request
}

/** Every change of the tree. `onFinished` follows each node that was added or deleted. */
export function useSchemaMutations(schemaId: string, onFinished: (node: SelectedSchemaNode) => void) {
  const client = useQueryClient()
  const { queryKey } = sectionsQuery(schemaId)
  const shared = { mutationKey: queryKey, invalidates: [queryKey, queryKeys.boostCheckSchema(schemaId)] }

  const { mutate: edit } = useMutationWithToast({
    ...shared,
    mutationFn: ({ node, send }: Edit) => send(REQUESTS[node.type]),
    onDone: (_, { node, action }) => {
      // An updated node still exists under the same id, so its form can stay open. A draft that
      // was created or a node that was deleted has nothing left to edit.
      if (action !== 'update') onFinished(node)
    },
    // All three actions end in "e", so a "d" makes the past tense: deleting an option gives
    // `option_deleted`, and its failure `option_delete_error`.
    success: ({ node, action }) => `boost_check_constructor.toasts.${node.type}_${action}d`,
    failure: ({ node, action }) => `boost_check_constructor.toasts.${node.type}_${action}_error`,
  })

  // Mutations with the same scope id run one after another, so a second move waits for the first
  // and then reads the order that it left.
  const { mutate: reorder } = useMutationWithToast({
    ...shared,
    scope: { id: queryKey.join() },
    // The siblings go back whole, so a move starts from their stored order, which an earlier one may just have changed.
    mutationFn: async (move: NodeMove) => {
      const stored = await readNow(sectionsQuery(schemaId))
      // If the stored tree gives no reordering for the move, nothing is sent and the mutation
      // still ends without an error.
      const order = reorderingOf(stored, move)
      // A section has no parent node: it belongs to the schema itself.
      if (order) await REQUESTS[order.type].reorder(order.parentId ?? schemaId, order.ids)
    },
    failure: 'boost_check_constructor.toasts.reorder_error',
  })

  return {
    // A drop may overlap a save, and the mutation's own flag knows only the latest of them.
    isPending: useIsMutating({ mutationKey: queryKey }) > 0,
    // Asks the mutation cache at the moment of the call, so the answer is current even inside a
    // state updater. Nodes are compared by reference: a copy of the node being sent does not
    // count.
    isSending: (node: SelectedSchemaNode) =>
      client.isMutating({
        mutationKey: queryKey,
        predicate: ({ state }) => (state.variables as Partial<Edit>).node === node,
      }) > 0,
    /** `loaded` is what the form began with. */
    save(node: SelectedSchemaNode, values: SchemaNodeFormData, loaded: SchemaNodeFormData) {
      const { id, parentId } = node
      async function updateLatest({ update }: NodeRequests) {
        // Not through the cache: a node found changed starts its form over, and a failed save must keep what was typed.
        const stored = locateNode(await api.getSections({ params: { schemaId } }), treeIdOf(node))?.record
        // `rebase` gets three versions: what the form began with, what it holds now and what is
        // stored. For a node that is no longer in the tree, the update goes out with the typed
        // values alone.
        await update(id, stored ? rebase(loaded, values, toSchemaNodeForm(stored)) : values, stored)
      }
      if (isNewNode(node)) edit({ node, action: 'create', send: ({ create }) => create(parentId ?? schemaId, values) })
      else edit({ node, action: 'update', send: updateLatest })
    },
    remove: (node: SelectedSchemaNode) =>
      edit({ node, action: 'delete', send: (requests) => requests.delete(node.id) }),
    reorder,
  }
}
