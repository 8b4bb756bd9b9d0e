/*
 * Renders a searchable hierarchy and owns which branches are open, which ids are selected and,
 * unless the page supplies it, the search text. Nodes are filtered by that text and passed to the
 * recursive levels together with two bundles: one with the shared settings and actions, one with
 * the expansion and selection marks. Lines call back through the actions, which update the state
 * here and then tell the page. An empty result message replaces the tree only when there is search
 * text.
 */
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { SearchField } from '@/components/SearchField/SearchField'
import { Typography } from '@/components/Typography/Typography'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { cx } from '@/utils/cx'
import { branchesHoldingMatches, filterNodes, toggleSelection } from './hierarchy'
import styles from './Tree.module.css'
import type { TreeView } from './TreeLine'
import { TreeLevel } from './TreeNode'
import type { TreeNodeData, TreeNodeMoveEvent } from './types'
import { useTreeDrag } from './useTreeDrag'

interface TreeProps {
  nodes: readonly TreeNodeData[]
  selectable?: boolean
  draggable?: boolean
  showSearch?: boolean
  searchPlaceholder?: string
  searchQuery?: string
  onSearchChange?: (text: string) => void
  defaultExpanded?: readonly string[]
  defaultSelected?: readonly string[]
  activeNodeId?: string | null
  onExpandChange?: (ids: string[]) => void
  onSelectChange?: (ids: string[]) => void
  onNodeClick?: (id: string) => void
  /** Turns the end icons into buttons. */
  onIconRightClick?: (id: string) => void
  iconRightLabel?: string
  onNodeMove?: (event: TreeNodeMoveEvent) => void
  'aria-label'?: string
  className?: string
}

/** Never changes the nodes it is given: it reports clicks and moves, and the page passes the result back. */
export function Tree(props: TreeProps) {
  const { nodes, selectable = false, draggable = false, activeNodeId } = props
  const { t } = useTranslation()
  // The defaults seed the state on the first render, so later changes to those props have no
  // effect.
  const [expanded, setExpanded] = useState(() => new Set(props.defaultExpanded))
  const [selected, setSelected] = useState(() => new Set(props.defaultSelected))
  const [ownSearch, setOwnSearch] = useState('')
  // A supplied query wins even when it is an empty string, since only null and undefined fall back
  // to the tree's own text.
  const search = props.searchQuery ?? ownSearch
  const shownNodes = useMemo(() => filterNodes(nodes, search), [nodes, search])
  const drag = useTreeDrag(nodes, props.onNodeMove)

  const [revealed, setRevealed] = useState({ nodes, search: '' })
  // Adjusting state during render makes React render again before it draws the children, so
  // matches don't first appear in closed branches. Recording the search and nodes ends the loop.
  // Because this runs on a change and not on each render, a branch the user closes during a search
  // stays closed. Opening branches this way does not call onExpandChange.
  if (revealed.search !== search || (search && revealed.nodes !== nodes)) {
    setRevealed({ nodes, search })
    setExpanded(new Set([...expanded, ...branchesHoldingMatches(nodes, search)]))
  }

  const actions = useStableHandlers<TreeView['actions']>({
    activate(node) {
      props.onNodeClick?.(node.id)
      // A disabled node still reports its click above; it is just the selection that stops here.
      if (!selectable || node.disabled) return
      const ids = toggleSelection(node, selected)
      setSelected(ids)
      props.onSelectChange?.([...ids])
    },
    toggle({ id }) {
      const ids = new Set(expanded)
      // Set.delete returns true when the id was present, so one call both closes an open branch
      // and detects a closed one.
      if (!ids.delete(id)) ids.add(id)
      setExpanded(ids)
      props.onExpandChange?.([...ids])
    },
    pressEndIcon: ({ id }) => props.onIconRightClick?.(id),
  })

  const endIconLabel = props.onIconRightClick && (props.iconRightLabel ?? t('common.actions.title'))
  // Kept apart from the marks so that selecting or expanding leaves this object as it was, and
  // memoized leaves can skip drawing.
  const view = useMemo<TreeView>(
    () => ({ search, selectable, endIconLabel, actions, drag: draggable ? drag : undefined }),
    [search, selectable, endIconLabel, actions, draggable, drag],
  )
  const marks = useMemo(() => ({ expanded, selected, activeNodeId }), [expanded, selected, activeNodeId])

  function changeSearch(text: string) {
    setOwnSearch(text)
    props.onSearchChange?.(text)
  }

  return (
    <div className={cx(styles.root, props.className)}>
      {props.showSearch && (
        <SearchField
          size="s"
          placeholder={props.searchPlaceholder}
          value={search}
          onChange={changeSearch}
          className={styles.search}
        />
      )}
      {search && shownNodes.length === 0 ? (
        <Typography tag="p" type="s-body" color="tertiary" align="center" className={styles.noResults}>
          {t('common.states.no_results')}
        </Typography>
      ) : (
        <div role="tree" aria-label={props['aria-label']} aria-multiselectable={selectable} className={styles.lines}>
          <TreeLevel nodes={shownNodes} depth={0} view={view} marks={marks} />
        </div>
      )}
    </div>
  )
}
