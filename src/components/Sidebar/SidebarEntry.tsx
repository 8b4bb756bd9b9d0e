/*
 * Draws one sidebar entry as a button and, for a group, its children below it by rendering itself
 * one level deeper. The props that are the same for the whole tree travel on as one bundle, while
 * depth and the closed state are worked out at each level. It holds no state of its own: clicks go
 * to onChoose, and openIds decides which groups are open.
 */
import type { CSSProperties } from 'react'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconLock } from '@/components/icons/IconLock'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import type { SidebarItem } from './types'
import styles from './Sidebar.module.css'

interface SidebarEntryProps {
  item: SidebarItem
  activeId: string | undefined
  openIds: string[]
  collapsed: boolean
  onChoose: (item: SidebarItem) => void
  depth?: number
  /**
   * True once any group above is closed. The children of a closed group stay in the DOM, so this
   * takes their buttons out of the tab order, and an open group inside a closed one is skipped as
   * well.
   */
  inClosedGroup?: boolean
}

export function SidebarEntry({ item, depth = 0, inClosedGroup = false, ...shared }: SidebarEntryProps) {
  const { activeId, openIds, collapsed, onChoose } = shared
  const isActive = item.id === activeId
  const isOpen = openIds.includes(item.id)
  // A collapsed column has no place for children, so a group there gets neither a chevron nor
  // aria-expanded.
  const showsChildren = !collapsed && Boolean(item.children?.length)
  // A hint counts only while the item is disabled, and it then takes the place of the label as the
  // tooltip.
  const hint = item.disabled ? item.disabledHint : undefined

  return (
    <>
      <button
        type="button"
        className={cx(styles.item, isActive && styles.active)}
        style={{ '--depth': depth } as CSSProperties}
        // A truly disabled button would show no tooltip.
        disabled={item.disabled && !hint}
        aria-disabled={item.disabled || undefined}
        aria-current={isActive ? 'page' : undefined}
        aria-expanded={showsChildren ? isOpen : undefined}
        aria-label={collapsed ? item.label : undefined}
        title={hint ?? (collapsed ? item.label : undefined)}
        tabIndex={collapsed || inClosedGroup ? -1 : undefined}
        onClick={() => onChoose(item)}
      >
        <IconWrapper icon={item.icon} className={styles.icon} aria-hidden />
        {!collapsed && (
          <Typography type="m-midi" color="inherit" truncate className={styles.label}>
            {item.label}
          </Typography>
        )}
        {!collapsed && hint && <IconLock size={14} className={styles.mark} aria-hidden />}
        {showsChildren && (
          <IconChevron direction={isOpen ? 'down' : 'right'} size={16} className={styles.mark} aria-hidden />
        )}
      </button>
      {showsChildren && (
        <div className={cx(styles.group, isOpen && styles.groupOpen)}>
          <div className={styles.groupItems}>
            {item.children?.map((child) => (
              <SidebarEntry
                key={child.id}
                item={child}
                depth={depth + 1}
                inClosedGroup={inClosedGroup || !isOpen}
                {...shared}
              />
            ))}
          </div>
        </div>
      )}
    </>
  )
}
