/*
 * Describes the Breadcrumbs component for the showcase as one data object: a props table to read
 * and demos whose render functions build live examples. The trails are made by crumb, except for
 * the last item, which is written by hand without an href.
 */
import { Breadcrumbs } from '@/components/Breadcrumbs/Breadcrumbs'
import { IconHome } from '@/components/icons/IconHome'
import { IconSettings } from '@/components/icons/IconSettings'
import type { ShowcaseEntry } from '../../types'

/**
 * Gives every linked step the same '#' target, so crumb('Home') becomes { label: 'Home', href: '#'
 * } and a click leads to no other page.
 */
const crumb = (label: string) => ({ label, href: '#' })

export const breadcrumbsEntry: ShowcaseEntry = {
  id: 'breadcrumbs',
  name: 'Breadcrumbs',
  category: 'common',
  description: 'Navigation breadcrumbs trail.',
  props: [
    { name: 'items', type: 'BreadcrumbItem[]', required: true, description: 'The last is the current page' },
    { name: 'separator', type: "'chevron' | 'slash'", default: "'chevron'", description: 'Stands between items' },
  ],
  demos: [
    {
      title: 'Chevron Separator (Default)',
      render: () => (
        <Breadcrumbs items={[crumb('Home'), crumb('Products'), crumb('Category'), { label: 'Current Page' }]} />
      ),
    },
    {
      title: 'Slash Separator',
      render: () => (
        <Breadcrumbs separator="slash" items={[crumb('Home'), crumb('Products'), { label: 'Current Page' }]} />
      ),
    },
    {
      title: 'With Icons',
      // Spreads the crumb first and then adds the icon, since crumb itself takes a label alone.
      render: () => (
        <Breadcrumbs
          items={[
            { ...crumb('Home'), icon: <IconHome /> },
            { ...crumb('Settings'), icon: <IconSettings /> },
            { label: 'Profile' },
          ]}
        />
      ),
    },
  ],
}
