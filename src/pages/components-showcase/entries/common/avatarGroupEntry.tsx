/*
 * Describes the AvatarGroup for the showcase, building its items from letters or names. The demos
 * cover the limit, clicks, the overflow menu and sizes.
 */
import { AvatarGroup } from '@/components/AvatarGroup/AvatarGroup'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * Turns 'ABC' into three items with the texts A, B and C; an empty string gives no items.
 */
const lettered = (letters: string) => letters.split('').map((text) => ({ text }))

const NAMES = ['Alma', 'Bertil', 'Cora', 'Dagny', 'Emrys', 'Freya']

export const avatarGroupEntry: ShowcaseEntry = {
  id: 'avatar-group',
  name: 'AvatarGroup',
  category: 'common',
  description: 'Group of overlapping avatars with max limit.',
  props: [
    { name: 'items', type: 'AvatarGroupItem[]', required: true, description: 'The avatars' },
    { name: 'max', type: 'number', description: 'The rest go into a menu' },
  ],
  demos: [
    { title: 'Default', render: () => <AvatarGroup items={lettered('ABCDE')} max={3} /> },
    {
      title: 'Clickable (Tab to focus)',
      render: () => (
        <AvatarGroup items={lettered('ABC').map(({ text }) => ({ text, onClick: () => alert(`${text} clicked`) }))} />
      ),
    },
    {
      title: 'Overflow Menu (+N)',
      // Six names against a max of 3 force an overflow. The avatar shows the first letter, while
      // the tooltip and the alert carry the full name.
      render: () => (
        <AvatarGroup
          items={NAMES.map((name) => ({ text: name.charAt(0), tooltip: name, onClick: () => alert(name) }))}
          max={3}
        />
      ),
    },
    {
      title: 'Different Sizes',
      // No max is set here, so the groups differ in size alone.
      render: () => (
        <Column gap={16}>
          {(['s', 'm', 'l'] as const).map((size) => (
            <AvatarGroup key={size} items={lettered('ABC')} size={size} />
          ))}
        </Column>
      ),
    },
  ],
}
