/*
 * Shows a schema as a searchable, draggable tree of sections, attributes and options under one
 * root. The records are mapped to tree nodes whose string ids carry type and number, and
 * `locateNode` turns such an id back into a record's place on a click. Selection and moves are
 * only reported to the parent, which holds the data.
 */
import { memo, useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { BoostCheckAttribute, BoostCheckSection } from '@/api/records/boostCheck'
import { IconPlus } from '@/components/icons/IconPlus'
import { Tree } from '@/components/Tree/Tree'
import type { TreeNodeData } from '@/components/Tree/types'
import { useLanguage } from '@/hooks/useLanguage'
import { pickLocalized } from '@/utils/text'
import { ItemPicture } from '../ItemPicture'
import type { NodeMove } from './moves'
import {
  locateNode,
  newChildOf,
  ROOT_NODE_ID,
  treeIdOf,
  type SchemaNodeRecord,
  type SchemaNodeType,
  type SelectedSchemaNode,
} from './nodes'

interface SchemaTreeProps {
  schemaName: string | undefined
  sections: BoostCheckSection[] | undefined
  selectedItem: SelectedSchemaNode | undefined
  /** Gets a stored node on a click, and a node to be added on a plus. */
  onSelectItem: (node: SelectedSchemaNode) => void
  onNodeMove: (move: NodeMove) => void
}

/** The root, every section and every attribute with options. */
function expandedAtFirst(node: TreeNodeData, depth = 0): string[] {
  const children = node.children ?? []
  // The root (depth 0) and sections (depth 1) are listed even when empty. An attribute (depth 2)
  // needs options to be listed, and the options themselves have no children and drop out.
  if (depth > 1 && children.length === 0) return []
  return [node.id, ...children.flatMap((child) => expandedAtFirst(child, depth + 1))]
}

/**
 * `memo` skips a render only while the props keep their identity, so the parent should pass stable
 * callbacks.
 */
export const SchemaTree = memo(function SchemaTree({
  schemaName,
  sections,
  selectedItem,
  onSelectItem,
  onNodeMove,
}: SchemaTreeProps) {
  const { t } = useTranslation()
  const { currentLanguage } = useLanguage()

  const nodes = useMemo((): TreeNodeData[] => {
    function line(type: SchemaNodeType, record: SchemaNodeRecord): TreeNodeData {
      const label = pickLocalized(record.title, currentLanguage) || t(`boost_check_constructor.tree.untitled_${type}`)
      return {
        id: treeIdOf({ type, id: record.id }),
        label,
        avatar: 'url' in record && <ItemPicture url={record.url} title={label} />,
      }
    }
    // A `BOOLEAN` attribute gets no plus, so no option can be added to it from the tree.
    const attributeNode = (attribute: BoostCheckAttribute) => ({
      ...line('attribute', attribute),
      iconRight: attribute.field !== 'BOOLEAN' && <IconPlus />,
      children: attribute.options?.map((option) => line('option', option)),
    })
    const children = sections?.map((section) => ({
      ...line('section', section),
      iconRight: <IconPlus />,
      children: section.attributes?.map(attributeNode),
    }))
    return [
      {
        id: ROOT_NODE_ID,
        label: schemaName || t('boost_check_constructor.tree.untitled_schema'),
        iconRight: <IconPlus />,
        children,
      },
    ]
  }, [schemaName, sections, currentLanguage, t])

  function select(treeId: string) {
    const located = locateNode(sections, treeId)
    // The root is not a located node, so clicking it selects nothing. Its plus does work, because
    // `newChildOf` takes a missing parent as the root and makes a section.
    if (located) onSelectItem(located.node)
  }

  return (
    <Tree
      aria-label={schemaName}
      nodes={nodes}
      showSearch
      searchPlaceholder={t('boost_check_constructor.tree.search')}
      draggable
      defaultExpanded={nodes.flatMap((root) => expandedAtFirst(root))}
      activeNodeId={selectedItem && treeIdOf(selectedItem)}
      onNodeClick={select}
      onIconRightClick={(treeId) => onSelectItem(newChildOf(locateNode(sections, treeId)?.node))}
      onNodeMove={onNodeMove}
    />
  )
})
