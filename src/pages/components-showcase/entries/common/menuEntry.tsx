/*
 * Describes the Menu component for the showcase, with a Button as the child that opens it and the
 * choices passed as data.
 */
import { Button } from '@/components/Button/Button'
import { IconCopy } from '@/components/icons/IconCopy'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconTrash } from '@/components/icons/IconTrash'
import { Menu } from '@/components/Menu/Menu'
import type { ShowcaseEntry } from '../../types'

/**
 * Kept at module level, so both demos share one array that is not rebuilt on each render. The
 * items carry a label and an icon but no handler, so choosing one runs no action defined here.
 */
const ITEMS = [
  { label: 'Edit', startIcon: <IconEdit /> },
  { label: 'Copy', startIcon: <IconCopy /> },
  { label: 'Delete', startIcon: <IconTrash /> },
]

export const menuEntry: ShowcaseEntry = {
  id: 'menu',
  name: 'Menu',
  category: 'common',
  description: 'Dropdown menu with items.',
  props: [
    { name: 'items', type: 'MenuItemData[]', required: true, description: 'The choices' },
    { name: 'position', type: 'Placement', default: "'bottom-start'", description: 'Where it opens' },
  ],
  demos: [
    {
      title: 'Default',
      render: () => (
        <Menu items={ITEMS}>
          <Button>Open Menu</Button>
        </Menu>
      ),
    },
    {
      title: 'With Dividers',
      render: () => (
        <Menu items={ITEMS}>
          <Button>With Divider</Button>
        </Menu>
      ),
    },
  ],
}
