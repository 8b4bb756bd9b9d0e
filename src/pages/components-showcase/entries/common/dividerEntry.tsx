/*
 * Describes the Divider component for the showcase, placing lines between short texts so that
 * their direction, margin and label can be seen. The surrounding Column or Row is given a gap of 0
 * throughout, which leaves the divider's own spacing as the thing that sets the distance.
 */
import { Divider } from '@/components/Divider/Divider'
import { Row, Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const dividerEntry: ShowcaseEntry = {
  id: 'divider',
  name: 'Divider',
  category: 'common',
  description: 'Visual separator line.',
  props: [
    {
      name: 'orientation',
      type: "'horizontal' | 'vertical'",
      default: "'horizontal'",
      description: 'Which way it runs',
    },
    { name: 'spacing', type: "'s' | 'm' | 'l'", description: 'The margin on both sides' },
    { name: 'label', type: 'string', description: 'Set into the line' },
  ],
  demos: [
    {
      title: 'Horizontal',
      render: () => (
        <Column width={300} gap={0}>
          <span>Content above</span>
          <Divider />
          <span>Content below</span>
        </Column>
      ),
    },
    {
      title: 'With Spacing',
      // Each caption names the divider right below it, so a caption and its line have to be moved
      // together. The first divider omits spacing, which has no default in the table.
      render: () => (
        <Column width={300} gap={0}>
          <span>No spacing</span>
          <Divider />
          <span>Small spacing</span>
          <Divider spacing="s" />
          <span>Medium spacing</span>
          <Divider spacing="m" />
          <span>Large spacing</span>
          <Divider spacing="l" />
          <span>End</span>
        </Column>
      ),
    },
    {
      title: 'With Label',
      render: () => (
        <Column width={300} gap={0}>
          <span>Content above</span>
          <Divider label="Or" spacing="m" />
          <span>Content below</span>
        </Column>
      ),
    },
    {
      title: 'Vertical',
      // The fixed height of 40 gives the vertical line an extent to run along, beyond that of the
      // short texts.
      render: () => (
        <Row height={40} gap={0}>
          <span>Left</span>
          <Divider orientation="vertical" spacing="m" />
          <span>Right</span>
        </Row>
      ),
    },
  ],
}
