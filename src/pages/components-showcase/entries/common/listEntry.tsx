/*
 * Describes the List and ListItem components for the showcase together, since an item is shown
 * inside its list. Options for the whole list, such as dividers, go on List, while text, slots and
 * states go on the single item. The Column limits the width to 300 so that rows keep a realistic
 * length.
 */
import { IconUser } from '@/components/icons/IconUser'
import { List } from '@/components/List/List'
import { ListItem } from '@/components/List/ListItem'
import { Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

export const listEntry: ShowcaseEntry = {
  id: 'list',
  name: 'List',
  category: 'common',
  description: 'List container with ListItem children.',
  props: [
    { name: 'dividers', type: 'boolean', default: 'false', description: 'A line between items' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Default',
      render: () => (
        <Column width={300}>
          <List>
            <ListItem label="List Item 1" />
            <ListItem label="List Item 2" secondaryText="With secondary text" />
            <ListItem label="List Item 3" startSlot={<IconUser />} />
          </List>
        </Column>
      ),
    },
    {
      title: 'With Dividers',
      render: () => (
        <Column width={300}>
          <List dividers>
            <ListItem label="Item One" />
            <ListItem label="Item Two" />
            <ListItem label="Item Three" />
          </List>
        </Column>
      ),
    },
    {
      title: 'Interactive',
      // All three rows get the same handler, so what differs between them comes from selected and
      // disabled. Selected is a fixed prop, so clicking another row does not move the selection.
      render: () => (
        <Column width={300}>
          <List>
            <ListItem label="Clickable Item" onClick={noop} />
            <ListItem label="Selected Item" onClick={noop} selected />
            <ListItem label="Disabled Item" onClick={noop} disabled />
          </List>
        </Column>
      ),
    },
  ],
}
