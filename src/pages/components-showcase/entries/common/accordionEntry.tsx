/*
 * Describes the Accordion for the showcase, with a props table and three demos. The demos hand
 * over their items and keep no state of their own, so opening and closing is left to the
 * Accordion.
 */
import { Accordion } from '@/components/Accordion/Accordion'
import { IconBell } from '@/components/icons/IconBell'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconUser } from '@/components/icons/IconUser'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const accordionEntry: ShowcaseEntry = {
  id: 'accordion',
  name: 'Accordion',
  category: 'common',
  description: 'Expandable/collapsible content sections.',
  props: [
    { name: 'items', type: 'AccordionItem[]', required: true, description: 'The sections' },
    { name: 'allowMultiple', type: 'boolean', default: 'false', description: 'Lets several stay open' },
  ],
  demos: [
    {
      title: 'Default',
      // Builds three sections from their ids: '2' becomes "Section 2" with "Content for section
      // 2".
      render: () => (
        <Column>
          <Accordion
            items={['1', '2', '3'].map((id) => ({ id, title: `Section ${id}`, content: `Content for section ${id}` }))}
          />
        </Column>
      ),
    },
    {
      title: 'With Icons',
      // The icon is a field of the item, next to its title and content.
      render: () => (
        <Column>
          <Accordion
            items={[
              { id: '1', title: 'Settings', icon: <IconSettings />, content: 'Settings content' },
              { id: '2', title: 'Users', icon: <IconUser />, content: 'Users content' },
              { id: '3', title: 'Notifications', icon: <IconBell />, content: 'Notifications content' },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'Single Expand',
      // Passing false spells out what the table gives as the default, so this demo keeps its
      // meaning even if that default changes.
      render: () => (
        <Column>
          <Accordion
            allowMultiple={false}
            items={[
              { id: '1', title: 'Only one at a time', content: 'Content 1' },
              { id: '2', title: 'Click to switch', content: 'Content 2' },
              { id: '3', title: 'Previous closes', content: 'Content 3' },
            ]}
          />
        </Column>
      ),
    },
  ],
}
