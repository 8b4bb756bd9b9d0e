/*
 * Describes the Tree component for the gallery, with demos that each feed it a different sample
 * from SAMPLE_TREES. The ids in defaultExpanded, the starting selection and the active node refer
 * to nodes in those samples, so renaming an id there means changing it here too. Demos that must
 * remember something get their state from TreeSelectableDemo or from Stateful, because render is a
 * plain function and React hooks belong in components.
 */
import { useState } from 'react'
import { Tree } from '@/components/Tree/Tree'
import type { TreeNodeMoveEvent } from '@/components/Tree/types'
import { Typography } from '@/components/Typography/Typography'
import { Column } from '../../demo/layout'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'
import { SAMPLE_TREES } from './sampleTrees'

/**
 * Keeps the selected ids outside the tree so that the caption can show them. The tree takes them
 * as defaultSelected and reports through onSelectChange, whose argument replaces the whole array.
 * Ids 1-1 and 1-2 give "Selected: 1-1, 1-2"; with no ids, join returns an empty string, which is
 * falsy, so the caption falls back to "None".
 */
function TreeSelectableDemo() {
  const [selected, setSelected] = useState(['1-1'])
  return (
    <>
      <Tree
        nodes={SAMPLE_TREES.features}
        selectable
        defaultExpanded={['1', '2']}
        defaultSelected={selected}
        onSelectChange={setSelected}
      />
      <Typography type="xs-body" color="secondary">
        Selected: {selected.join(', ') || 'None'}
      </Typography>
    </>
  )
}

/**
 * Only reports the move: it reads three fields of the event and leaves the sample nodes untouched.
 * It needs no component state, so it can live at module level and keep one identity across
 * renders.
 */
function alertTreeMove({ draggedNodeId, position, targetNodeId }: TreeNodeMoveEvent) {
  alert(`Moved "${draggedNodeId}" to position "${position}" of "${targetNodeId}"`)
}

export const treeEntry: ShowcaseEntry = {
  id: 'tree',
  name: 'Tree',
  category: 'common',
  description: 'Hierarchical tree view with support for selection, drag & drop, search, icons, and avatars.',
  props: [
    { name: 'nodes', type: 'TreeNodeData[]', required: true, description: 'The top level' },
    { name: 'selectable', type: 'boolean', default: 'false', description: 'Adds check boxes' },
    { name: 'onNodeMove', type: '(event: TreeNodeMoveEvent) => void', description: 'Reports a drop' },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      render: () => (
        <Column width={350}>
          <Tree nodes={SAMPLE_TREES.files} defaultExpanded={['1', '2']} />
        </Column>
      ),
    },
    {
      title: 'With Icons',
      fullWidth: true,
      render: () => (
        <Column width={350}>
          <Tree nodes={SAMPLE_TREES.icons} defaultExpanded={['1', '2']} />
        </Column>
      ),
    },
    {
      title: 'With Avatars',
      fullWidth: true,
      render: () => (
        <Column width={350}>
          <Tree nodes={SAMPLE_TREES.teams} defaultExpanded={['1', '2']} />
        </Column>
      ),
    },
    {
      title: 'With Action Icons (iconRight)',
      fullWidth: true,
      render: () => (
        <Column width={350}>
          <Tree
            nodes={SAMPLE_TREES.projects}
            defaultExpanded={['1']}
            onIconRightClick={(id) => alert(`Action clicked on: ${id}`)}
          />
        </Column>
      ),
    },
    {
      title: 'Selectable (Checkboxes)',
      fullWidth: true,
      render: () => (
        <Column width={350}>
          <TreeSelectableDemo />
        </Column>
      ),
    },
    {
      title: 'With Search',
      fullWidth: true,
      render: () => (
        <Column width={350} height={300}>
          <Tree
            nodes={SAMPLE_TREES.food}
            showSearch
            searchPlaceholder="Search items..."
            defaultExpanded={['1', '2', '3']}
          />
        </Column>
      ),
    },
    {
      title: 'Active Node',
      fullWidth: true,
      // Stateful closes the loop here: a click passes the node's id to onChange, and the new value
      // comes back as activeNodeId. The start value 1-2 sits under node 1 going by its id, which
      // is why 1 is expanded from the outset.
      render: () => (
        <Column width={350}>
          <Stateful initial="1-2">
            {({ value, onChange }) => (
              <Tree
                nodes={SAMPLE_TREES.navigation}
                defaultExpanded={['1']}
                activeNodeId={value}
                onNodeClick={onChange}
              />
            )}
          </Stateful>
        </Column>
      ),
    },
    {
      title: 'With Disabled Nodes',
      fullWidth: true,
      render: () => (
        <Column width={350}>
          <Tree nodes={SAMPLE_TREES.restricted} selectable defaultExpanded={['1', '2']} />
        </Column>
      ),
    },
    {
      title: 'Deep Nesting',
      fullWidth: true,
      // A nested node shows only if its whole chain of ancestors is open, so each level is listed:
      // 1, then 1-1, 1-1-1 and 1-1-1-1. Dropping one from the middle would hide everything below
      // it.
      render: () => (
        <Column width={400}>
          <Tree nodes={SAMPLE_TREES.deep} defaultExpanded={['1', '1-1', '1-1-1', '1-1-1-1', '1-2']} />
        </Column>
      ),
    },
    {
      title: 'Draggable',
      fullWidth: true,
      render: () => (
        <Column width={350}>
          <Tree nodes={SAMPLE_TREES.categories} defaultExpanded={['1', '2']} draggable onNodeMove={alertTreeMove} />
          <Typography type="xs-body" color="secondary">
            Drag nodes to reorder (drop before, after, or inside other nodes)
          </Typography>
        </Column>
      ),
    },
  ],
}
