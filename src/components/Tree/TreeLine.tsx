/*
 * Draws one line of the tree and turns clicks, keys and drag events on it into the shared actions.
 * It holds no state: the open, checked and active marks come in as props, and the drag state comes
 * through the view. Arrow keys find the next line in the DOM rather than in the data, so movement
 * follows what is on screen. The buttons inside a line keep their clicks and keys from also
 * activating it.
 */
import type { KeyboardEvent, MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { isActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import { matchIndex } from './hierarchy'
import styles from './Tree.module.css'
import type { CheckState, TreeNodeData } from './types'
import type { TreeDrag } from './useTreeDrag'

/** What every line of one tree shares. */
export interface TreeView {
  search: string
  selectable: boolean
  /** Present when end icons act as buttons. */
  endIconLabel?: string
  /**
   * The actions take the node as an argument, so the same three functions serve the lines at every
   * depth.
   */
  actions: Record<'activate' | 'toggle' | 'pressEndIcon', (node: TreeNodeData) => void>
  /**
   * Absent when dragging is off, in which case the line gets no drag handlers.
   */
  drag?: TreeDrag
}

export interface TreeLineProps {
  node: TreeNodeData
  /**
   * Zero for a root. It sets the number of indent guides, and aria-level is one higher because
   * ARIA counts from 1.
   */
  depth: number
  view: TreeView
  isActive: boolean
  checkState: CheckState
  /**
   * Absent for a leaf, which then gets an empty spacer instead of the chevron and ignores the left
   * and right arrows.
   */
  branch?: { isExpanded: boolean; groupId: string }
}

const CHECK_ICONS = { checked: <IconCheck />, indeterminate: <IconMinus />, unchecked: undefined }

function focusNeighbour(line: HTMLElement, step: number) {
  const all = line.closest('[role="tree"]')?.querySelectorAll<HTMLElement>('[role="treeitem"]') ?? []
  // Collapsed groups stay in the DOM, so lines under a hidden ancestor must be filtered out, as
  // must disabled ones. The current line is kept regardless: a disabled line can still take focus
  // from a click, and without it indexOf would give -1 and a step down would jump to the first
  // line.
  const lines = [...all].filter((other) => other === line || (other.tabIndex === 0 && !other.closest('[hidden]')))
  // Past either end the index finds nothing and focus stays where it is.
  lines[lines.indexOf(line) + step]?.focus()
}

export function TreeLine({ node, depth, view, isActive, checkState, branch }: TreeLineProps) {
  const { t } = useTranslation()
  const { search, selectable, endIconLabel, actions, drag } = view
  // Shared by the whole tree, so the line compares the target's id with its own before showing a
  // drop mark.
  const dropTarget = drag?.state?.target

  function handleKey(event: KeyboardEvent<HTMLElement>) {
    // Key presses on the buttons inside bubble up to here. Without this check, Enter on the end
    // icon would also activate the line.
    if (event.target !== event.currentTarget) return
    if (isActivationKey(event)) actions.activate(node)
    else if (event.key === 'ArrowDown') focusNeighbour(event.currentTarget, 1)
    else if (event.key === 'ArrowUp') focusNeighbour(event.currentTarget, -1)
    else if (branch && event.key === (branch.isExpanded ? 'ArrowLeft' : 'ArrowRight')) actions.toggle(node)
    else return
    // Reached only for handled keys. It stops the arrows from scrolling the page, while other keys
    // keep their normal effect.
    event.preventDefault()
  }

  // Wraps an action for a button inside the line. Without stopPropagation the click would go on to
  // the line's own handler and activate the node as well.
  const ownClick = (action: (node: TreeNodeData) => void) => (event: MouseEvent) => {
    event.stopPropagation()
    action(node)
  }

  return (
    <div
      role="treeitem"
      aria-label={node.label}
      aria-level={depth + 1}
      aria-expanded={branch?.isExpanded}
      aria-owns={branch?.groupId}
      aria-selected={selectable ? checkState === 'checked' : isActive}
      aria-disabled={node.disabled}
      tabIndex={node.disabled ? -1 : 0}
      data-drop={dropTarget?.id === node.id ? dropTarget.mark : undefined}
      className={cx(
        styles.line,
        isActive && styles.active,
        checkState === 'checked' && styles.selected,
        node.disabled && styles.disabled,
        drag?.state?.draggedId === node.id && styles.dragged,
      )}
      onClick={() => actions.activate(node)}
      onKeyDown={handleKey}
      {...drag?.lineProps(node)}
    >
      {Array.from({ length: depth }, (_, level) => (
        <span key={level} className={styles.guide} />
      ))}
      {branch ? (
        <button
          type="button"
          tabIndex={-1}
          aria-label={t(branch.isExpanded ? 'common.actions.collapse' : 'common.actions.expand')}
          className={styles.control}
          onClick={ownClick(actions.toggle)}
        >
          <IconChevron direction={branch.isExpanded ? 'down' : 'right'} size={12} aria-hidden />
        </button>
      ) : (
        <span className={styles.control} />
      )}
      <span className={styles.content}>
        {selectable && (
          <span aria-hidden data-state={checkState} className={styles.check}>
            <IconWrapper icon={CHECK_ICONS[checkState]} />
          </span>
        )}
        {node.avatar}
        <IconWrapper icon={node.icon} aria-hidden />
        <Typography type="s-midi" color="inherit" truncate>
          <Highlighted label={node.label} search={search} />
        </Typography>
      </span>
      {node.iconRight &&
        (endIconLabel === undefined ? (
          <span aria-hidden className={styles.control}>
            <IconWrapper icon={node.iconRight} />
          </span>
        ) : (
          <button
            type="button"
            aria-label={node.iconRightLabel ?? endIconLabel}
            className={styles.control}
            onClick={ownClick(actions.pressEndIcon)}
          >
            <IconWrapper icon={node.iconRight} aria-hidden />
          </button>
        ))}
    </div>
  )
}

function Highlighted({ label, search }: { label: string; search: string }) {
  // An empty search has to be ruled out first, because indexOf finds an empty string at 0 and
  // would produce an empty mark.
  const start = search ? matchIndex(label, search) : -1
  if (start < 0) return label
  // For the label "Abc" and the search "BC", start is 1 and end is 3, which splits the label into
  // "A", the marked "bc" and an empty rest.
  const end = start + search.length
  return (
    <>
      {label.slice(0, start)}
      <mark className={styles.match}>{label.slice(start, end)}</mark>
      {label.slice(end)}
    </>
  )
}
