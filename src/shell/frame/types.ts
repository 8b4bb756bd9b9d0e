/*
 * Narrows a sidebar entry to what the bottom bar draws, without children.
 */
import type { SidebarItem } from '@/components/Sidebar/types'

export type MobileNavItem = Pick<SidebarItem, 'id' | 'label' | 'icon'>
