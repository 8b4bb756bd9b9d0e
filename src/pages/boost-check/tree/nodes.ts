import type { BoostCheckAttribute, BoostCheckOption, BoostCheckSection } from '@/api/records/boostCheck'

export type SchemaNodeType = 'section' | 'attribute' | 'option'

export type SchemaNodeRecord = BoostCheckSection | BoostCheckAttribute | BoostCheckOption

export interface SelectedSchemaNode {
  type: SchemaNodeType
  /** Below zero for a node that is being added. */
  id: number
  /** An attribute's section, or an option's attribute. */
  parentId?: number
  /** An option's section. */
  grandParentId?: number
}

export const ROOT_NODE_ID = 'schema-root'

export const treeIdOf = ({ type, id }: SelectedSchemaNode) => `${type}-${id}`

export const isSameNode = (a: SelectedSchemaNode, b: SelectedSchemaNode) => treeIdOf(a) === treeIdOf(b)

export const isNewNode = ({ id }: SelectedSchemaNode) => id < 0

/** Whether both come from the same plus. */
export const isAddedBeside = (a: SelectedSchemaNode, b: SelectedSchemaNode) =>
  isNewNode(a) && isNewNode(b) && a.type === b.type && a.parentId === b.parentId

/** A stored node, with its place in the tree. */
export interface LocatedNode {
  node: SelectedSchemaNode
  record: SchemaNodeRecord
  /** Itself included, in display order. */
  siblings: readonly SchemaNodeRecord[]
}

function* walk(sections: readonly BoostCheckSection[]): Generator<LocatedNode> {
  for (const section of sections) {
    yield { node: { type: 'section', id: section.id }, record: section, siblings: sections }
    const attributes = section.attributes ?? []
    for (const attribute of attributes) {
      yield {
        node: { type: 'attribute', id: attribute.id, parentId: section.id },
        record: attribute,
        siblings: attributes,
      }
      const options = attribute.options ?? []
      for (const option of options) {
        yield {
          node: { type: 'option', id: option.id, parentId: attribute.id, grandParentId: section.id },
          record: option,
          siblings: options,
        }
      }
    }
  }
}

export function locateNode(
  sections: readonly BoostCheckSection[] | undefined,
  treeId: string,
): LocatedNode | undefined {
  return [...walk(sections ?? [])].find(({ node }) => treeIdOf(node) === treeId)
}

let lastNewId = 0

/**
 * The node that a plus adds: a section on the root, which has no `parent`, and below it the next level. Each has an id of
 * its own, as the one before may still be on its way to the server.
 */
export function newChildOf(parent: SelectedSchemaNode | undefined): SelectedSchemaNode {
  const id = --lastNewId
  if (!parent) return { type: 'section', id }
  return {
    type: parent.type === 'section' ? 'attribute' : 'option',
    id,
    parentId: parent.id,
    grandParentId: parent.parentId,
  }
}
