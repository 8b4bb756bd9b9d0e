import type { ReactElement } from 'react'

export interface SidebarItem {
  id: string
  label: string
  icon: ReactElement
  /** An item with children is a group: it opens and closes, and leads nowhere. */
  children?: SidebarItem[]
  onClick?: () => void
  disabled?: boolean
  disabledHint?: string
  /** The lowest roles admitted, or "ALL". */
  roles?: string[]
}

export interface SidebarSection {
  title?: string
  items: SidebarItem[]
  roles?: string[]
}

export interface SidebarHeader {
  logo?: ReactElement
  appName?: string
  subtitle?: string
  /** The address of a picture shown after the subtitle. */
  subtitleIcon?: string
}
