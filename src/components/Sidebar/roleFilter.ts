/*
 * Cuts sections and nested items down to what a role may see, comparing roles by level, and leaves
 * its input unchanged.
 */
import type { UserRole } from '@tarnwick/common'
import type { SidebarItem, SidebarSection } from './types'

const ROLE_LEVELS: Partial<Record<string, number>> = {
  MEMBER: 1,
  PL: 2,
  PSL: 2,
  CCL: 3,
  CL: 3,
} satisfies Record<UserRole, number>

const levelOf = (role: string) => ROLE_LEVELS[role] ?? 0

export function hasRequiredRole(role: string | undefined, roles: string[] | undefined): boolean {
  if (!roles?.length || roles.includes('ALL')) return true
  if (!role) return false
  // One match is enough: for ['CCL', 'PL'] a PSL passes on the second, as 2 >= 2, while a MEMBER
  // with 1 passes neither.
  return roles.some((lowest) => levelOf(role) >= levelOf(lowest))
}

export function filterItemsByRole(items: SidebarItem[], role: string | undefined): SidebarItem[] {
  return items.flatMap((item) => {
    if (!hasRequiredRole(role, item.roles)) return []
    if (!item.children?.length) return [item]
    const children = filterItemsByRole(item.children, role)
    // A group whose children are all filtered out goes too, even if the role admits the group
    // itself.
    return children.length > 0 ? [{ ...item, children }] : []
  })
}

export function filterSectionsByRole(sections: SidebarSection[], role: string | undefined): SidebarSection[] {
  return sections
    .filter((section) => hasRequiredRole(role, section.roles))
    .map((section) => ({ ...section, items: filterItemsByRole(section.items, role) }))
    .filter((section) => section.items.length > 0)
}
