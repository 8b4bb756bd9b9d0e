/*
 * Builds the sample data for tree demos from short nested outlines. Each outline goes through
 * numbered, which walks it recursively and gives every node an id taken from its position, so the
 * samples themselves carry no ids. The branch and person helpers shorten the two most repeated
 * node shapes. All trees are built once, when the module loads.
 */
import { Avatar } from '@/components/Avatar/Avatar'
import { IconBell } from '@/components/icons/IconBell'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconEye } from '@/components/icons/IconEye'
import { IconHome } from '@/components/icons/IconHome'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconStar } from '@/components/icons/IconStar'
import { IconTrash } from '@/components/icons/IconTrash'
import { IconUser } from '@/components/icons/IconUser'
import type { TreeNodeData } from '@/components/Tree/types'

/**
 * An outline item is either a bare label or a node without its id; children are outlines too, so
 * both forms can mix at any depth.
 */
type Outline = string | (Omit<TreeNodeData, 'id' | 'children'> & { children?: Outline[] })

/** Numbers an outline by position: "1", "1-1", "1-2", "2"… */
function numbered(outline: Outline[], prefix = ''): TreeNodeData[] {
  return outline.map((item, index) => {
    // Positions count from 1 while index counts from 0. In files, Photos is the second root and
    // gets "2", and its second child 2023 gets "2-2".
    const id = `${prefix}${index + 1}`
    if (typeof item === 'string') return { id, label: item }
    // The id and children come after the spread so that the numbered children replace the raw
    // outline ones. A node without children keeps undefined here instead of gaining an empty list.
    return { ...item, id, children: item.children && numbered(item.children, `${id}-`) }
  })
}

const branch = (label: string, ...children: Outline[]): Outline => ({ label, children })
/**
 * The avatar is hidden from assistive technology because its text repeats the label beside it.
 */
const person = (label: string): Outline => ({ label, avatar: <Avatar size="xs" text={label} aria-hidden /> })

/**
 * Ids are unique only within one tree, since each numbered call starts again at "1". Inserting an
 * item shifts the ids of its later siblings and everything beneath them.
 */
export const SAMPLE_TREES = {
  files: numbered([branch('Documents', 'Work', 'Personal'), branch('Photos', '2024', '2023'), 'Downloads']),
  icons: numbered([
    {
      label: 'Settings',
      icon: <IconSettings />,
      children: [
        { label: 'General', icon: <IconHome /> },
        { label: 'Notifications', icon: <IconBell /> },
        { label: 'Users', icon: <IconUser /> },
      ],
    },
    {
      label: 'Content',
      icon: <IconStar />,
      children: [
        { label: 'Articles', icon: <IconEdit /> },
        { label: 'Media', icon: <IconEye /> },
      ],
    },
  ]),
  teams: numbered([
    branch('Team Alpha', person('Alma Reed'), person('Bertil Stone'), person('Cora Vale')),
    branch('Team Beta', person('Dagny Holt'), person('Emrys Finch')),
  ]),
  projects: numbered([
    {
      label: 'Projects',
      iconRight: <IconPlus />,
      children: ['Website Redesign', 'Mobile App', 'API Integration'].map((label) => ({
        label,
        iconRight: <IconEdit />,
      })),
    },
    { label: 'Archived', iconRight: <IconTrash />, children: [{ label: 'Old Project', iconRight: <IconTrash /> }] },
  ]),
  features: numbered([
    branch('Features', 'Dashboard', 'Reports', 'Analytics'),
    branch('Settings', 'General', 'Security'),
  ]),
  food: numbered([
    branch('Fruits', 'Apple', 'Banana', 'Orange', 'Mango'),
    branch('Vegetables', 'Carrot', 'Broccoli', 'Spinach'),
    branch('Dairy', 'Milk', 'Cheese'),
  ]),
  navigation: numbered([
    {
      label: 'Navigation',
      icon: <IconHome />,
      children: [
        { label: 'Home', icon: <IconHome /> },
        { label: 'Dashboard', icon: <IconStar /> },
        { label: 'Settings', icon: <IconSettings /> },
      ],
    },
  ]),
  restricted: numbered([
    branch('Available', 'Option A', 'Option B'),
    {
      label: 'Restricted',
      disabled: true,
      children: [
        { label: 'Locked Item', disabled: true },
        { label: 'Premium Feature', disabled: true },
      ],
    },
  ]),
  deep: numbered([
    branch(
      'Root',
      branch('Level 1', branch('Level 2', branch('Level 3', 'Level 4 - Leaf'))),
      branch('Another Branch', 'Nested Item'),
    ),
  ]),
  categories: numbered([branch('Category A', 'Item 1', 'Item 2'), branch('Category B', 'Item 3'), 'Category C']),
}
