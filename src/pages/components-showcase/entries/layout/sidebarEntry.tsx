/*
 * Shows the sidebar in a working demo, fed with fixed sections and a fixed header. SidebarDemo
 * owns the collapsed flag and the active item; the sidebar gets both as props and reports changes
 * through callbacks, which write the state and so redraw it. The two demos differ only in the
 * state they start from.
 */
import { useState } from 'react'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconHome } from '@/components/icons/IconHome'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconStar } from '@/components/icons/IconStar'
import { IconUser } from '@/components/icons/IconUser'
import { Sidebar } from '@/components/Sidebar/Sidebar'
import type { SidebarSection, SidebarHeader } from '@/components/Sidebar/types'
import type { ShowcaseEntry } from '../../types'
import styles from './sidebarEntry.module.css'

/**
 * Ids must be unique across sections and nested children, because a single activeId marks the
 * current item among them all.
 */
const SIDEBAR_DEMO_SECTIONS: SidebarSection[] = [
  {
    title: 'Main',
    items: [
      { id: 'home', label: 'Home', icon: <IconHome /> },
      { id: 'profile', label: 'Profile', icon: <IconUser /> },
      { id: 'favorites', label: 'Favorites', icon: <IconStar /> },
    ],
  },
  {
    title: 'Settings',
    items: [
      { id: 'settings', label: 'Settings', icon: <IconSettings /> },
      {
        id: 'advanced',
        label: 'Advanced',
        icon: <IconSettings />,
        children: [
          { id: 'privacy', label: 'Privacy', icon: <IconUser /> },
          { id: 'security', label: 'Security', icon: <IconCheck /> },
        ],
      },
    ],
  },
]

const SIDEBAR_DEMO_HEADER: SidebarHeader = { logo: <IconStar />, appName: 'My App', subtitle: 'Dashboard' }

function SidebarDemo({ collapsed: startsCollapsed = false }: { collapsed?: boolean }) {
  // The prop gives the starting value only, hence its rename; afterwards onCollapseChange decides,
  // and a later change of the prop would have no effect.
  const [collapsed, setCollapsed] = useState(startsCollapsed)
  // Has to equal an id in the sections for an item to be active before the first click.
  const [activeId, setActiveId] = useState('home')
  return (
    <div className={styles.frame}>
      <Sidebar
        sections={SIDEBAR_DEMO_SECTIONS}
        header={SIDEBAR_DEMO_HEADER}
        activeId={activeId}
        collapsed={collapsed}
        collapsible
        onCollapseChange={setCollapsed}
        onItemClick={(item) => setActiveId(item.id)}
      />
    </div>
  )
}

/**
 * Both demos return SidebarDemo as an element, which gives each its own state: collapsing one
 * leaves the other alone.
 */
export const sidebarEntry: ShowcaseEntry = {
  id: 'sidebar',
  name: 'Sidebar',
  category: 'layout',
  description: 'Navigation sidebar with collapsible sections, nested items, and role-based filtering.',
  props: [
    { name: 'sections', type: 'SidebarSection[]', required: true, description: 'The items, in groups' },
    { name: 'activeId', type: 'string', description: 'The current place' },
    { name: 'collapsed', type: 'boolean', default: 'false', description: 'Icons only' },
  ],
  demos: [
    { title: 'Default (Expanded)', fullWidth: true, render: () => <SidebarDemo /> },
    { title: 'Collapsed', fullWidth: true, render: () => <SidebarDemo collapsed /> },
  ],
}
