/*
 * Draws a navigation column with an optional header, sections of entries and an optional collapse
 * button. The sections are filtered by role first, and both the open groups and the drawing work
 * from the filtered result, so a group hidden from the user is not opened for the active entry. A
 * click on an entry at any depth comes back to one function here, which either opens or closes a
 * group or runs the item's action. Whether the column is collapsed belongs to the parent: this
 * code asks for a change and draws the prop it is given.
 */
import { useMemo, type Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { IconChevron } from '@/components/icons/IconChevron'
import { Picture } from '@/components/Picture/Picture'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { filterSectionsByRole } from './roleFilter'
import { SidebarEntry } from './SidebarEntry'
import type { SidebarHeader, SidebarItem, SidebarSection } from './types'
import { useOpenGroups } from './useOpenGroups'
import styles from './Sidebar.module.css'

interface SidebarProps {
  sections: SidebarSection[]
  header?: SidebarHeader
  activeId?: string
  /**
   * Controlled by the parent, so the collapse button has no effect unless onCollapseChange leads
   * to a new value here.
   */
  collapsed?: boolean
  collapsible?: boolean
  onCollapseChange?: (collapsed: boolean) => void
  onItemClick?: (item: SidebarItem) => void
  /**
   * Without a role, only sections and items that name no roles or list "ALL" are shown.
   */
  userRole?: string
  className?: string
  ref?: Ref<HTMLElement>
}

export function Sidebar({
  sections,
  header,
  activeId,
  collapsed = false,
  collapsible = false,
  onCollapseChange,
  onItemClick,
  userRole,
  className,
  ref,
}: SidebarProps) {
  const { t } = useTranslation()
  // The memo helps only while the parent passes the same sections array; a new one on each render
  // runs the filter again.
  const shownSections = useMemo(() => filterSectionsByRole(sections, userRole), [sections, userRole])
  const { openIds, openGroup, closeGroup } = useOpenGroups(shownSections, activeId)

  // A disabled item with a hint still has a clickable button, as SidebarEntry then sets only
  // aria-disabled, so the check here is what stops its action.
  function choose(item: SidebarItem) {
    if (item.disabled) return
    // A group leaves here, so neither its own onClick nor onItemClick runs. An empty children
    // array has length 0 and counts as an ordinary entry.
    if (item.children?.length) return chooseGroup(item.id)
    item.onClick?.()
    onItemClick?.(item)
  }

  function chooseGroup(id: string) {
    // A collapsed column draws no children even for ids in openIds, so a click there must not
    // close the group. With openIds ['a'] and collapsed true, choosing 'a' keeps it open and asks
    // the parent to expand.
    if (!collapsed && openIds.includes(id)) return closeGroup(id)
    openGroup(id)
    // The icons alone have no room for a group's entries.
    if (collapsed) onCollapseChange?.(false)
  }

  return (
    <nav
      ref={ref}
      className={cx(styles.sidebar, collapsed && styles.collapsed, className)}
      aria-label={t('sidebar.menu')}
    >
      {header && <Header header={header} collapsed={collapsed} />}
      <div className={styles.sections}>
        {shownSections.map((section, index) => (
          <div key={index} className={styles.section}>
            {section.title && !collapsed && (
              <Typography type="s-strong" color="tertiary" uppercase className={styles.sectionTitle}>
                {section.title}
              </Typography>
            )}
            {section.items.map((item) => (
              <SidebarEntry
                key={item.id}
                item={item}
                activeId={activeId}
                openIds={openIds}
                collapsed={collapsed}
                onChoose={choose}
              />
            ))}
          </div>
        ))}
      </div>
      {collapsible && (
        <div className={styles.footer}>
          <button
            type="button"
            className={styles.item}
            aria-label={t(collapsed ? 'common.sidebar.expand' : 'common.sidebar.collapse')}
            onClick={() => onCollapseChange?.(!collapsed)}
          >
            <IconChevron direction={collapsed ? 'right' : 'left'} size={20} className={styles.mark} aria-hidden />
            {!collapsed && (
              <Typography type="s-midi" color="inherit">
                {t('common.sidebar.collapse')}
              </Typography>
            )}
          </button>
        </div>
      )}
    </nav>
  )
}

/**
 * Collapsed, only the logo remains. The block of names is left out when both texts are missing,
 * and the subtitle's icon needs a subtitle to appear.
 */
function Header({ header, collapsed }: { header: SidebarHeader; collapsed: boolean }) {
  const { logo, appName, subtitle, subtitleIcon } = header

  return (
    <div className={styles.header}>
      {logo && <div className={styles.logo}>{logo}</div>}
      {!collapsed && (appName || subtitle) && (
        <div className={styles.names}>
          {appName && (
            <Typography type="l-strong" truncate>
              {appName}
            </Typography>
          )}
          {subtitle && (
            <div className={styles.subtitle}>
              <Typography color="secondary" truncate className={styles.subtitleText}>
                {subtitle}
              </Typography>
              {subtitleIcon && <Picture src={subtitleIcon} fallback={null} alt="" className={styles.subtitleIcon} />}
            </div>
          )}
        </div>
      )}
    </div>
  )
}
