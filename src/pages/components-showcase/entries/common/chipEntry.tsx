/*
 * Describes the Chip component for the showcase, with demos for its sizes, states, colours,
 * callbacks and icons. The chips are fixed examples: no state is kept here, so selected is
 * whatever the markup says and a click does not change it. Callbacks are filled with the shared
 * noop.
 */
import { Chip } from '@/components/Chip/Chip'
import { IconStar } from '@/components/icons/IconStar'
import { IconUser } from '@/components/icons/IconUser'
import { Row } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

export const chipEntry: ShowcaseEntry = {
  id: 'chip',
  name: 'Chip',
  category: 'common',
  description: 'Compact element for tags or selections.',
  props: [
    { name: 'selected', type: 'boolean', default: 'false', description: 'Shows the colour' },
    { name: 'onSelect', type: '() => void', description: 'Makes it pressable' },
    { name: 'onRemove', type: '() => void', description: 'Adds a remove button' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Sizes',
      render: () => (
        <Row gap={8}>
          <Chip size="s">Small</Chip>
          <Chip size="m">Medium</Chip>
        </Row>
      ),
    },
    {
      title: 'States',
      // The three states are set by separate props, and the first chip passes neither to serve as
      // the baseline.
      render: () => (
        <Row gap={8}>
          <Chip>Default</Chip>
          <Chip selected>Selected</Chip>
          <Chip disabled>Disabled</Chip>
        </Row>
      ),
    },
    {
      title: 'Colors (Selected)',
      // Every chip here is selected because, by the props table, the colour shows in that state;
      // without it the six would not display what the demo is about.
      render: () => (
        <Row gap={8}>
          <Chip selected color="default">
            Default
          </Chip>
          <Chip selected color="accent">
            Accent
          </Chip>
          <Chip selected color="success">
            Success
          </Chip>
          <Chip selected color="warning">
            Warning
          </Chip>
          <Chip selected color="danger">
            Danger
          </Chip>
          <Chip selected color="info">
            Info
          </Chip>
        </Row>
      ),
    },
    {
      title: 'Interactive',
      // Passing a callback is what switches the behaviour on: onSelect makes the chip pressable,
      // onRemove adds the remove button, and the last chip has both. Dropping the noop would
      // therefore change what is drawn.
      render: () => (
        <Row gap={8}>
          <Chip onSelect={noop}>Clickable</Chip>
          <Chip onRemove={noop}>Removable</Chip>
          <Chip onSelect={noop} onRemove={noop}>
            Both
          </Chip>
        </Row>
      ),
    },
    {
      title: 'With Icon',
      render: () => (
        <Row gap={8}>
          <Chip startIcon={<IconUser />}>User</Chip>
          <Chip startIcon={<IconStar />} selected>
            Favorite
          </Chip>
          <Chip startIcon={<IconUser />} size="s">
            Small
          </Chip>
        </Row>
      ),
    },
  ],
}
