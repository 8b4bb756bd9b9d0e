/*
 * Describes the Popover component for the showcase, with two buttons that each open their own
 * panel. The button is the child and the panel text is the content prop.
 */
import { Button } from '@/components/Button/Button'
import { Popover } from '@/components/Popover/Popover'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const popoverEntry: ShowcaseEntry = {
  id: 'popover',
  name: 'Popover',
  category: 'common',
  description: 'Floating content panel triggered by click.',
  props: [
    { name: 'content', type: 'ReactNode', required: true, description: 'Fills the panel' },
    { name: 'title', type: 'string', description: 'Adds a header with a close button' },
    { name: 'placement', type: 'Placement', description: 'Where it opens' },
  ],
  demos: [
    {
      title: 'Default',
      // Both share a placement, so the difference to look at is the title, which by the table adds
      // a header with a close button.
      render: () => (
        <Row>
          <Popover placement="bottom" content="This is popover content">
            <Button>Click me</Button>
          </Popover>
          <Popover placement="bottom" title="With Title" content="Popover with a title header">
            <Button>With Title</Button>
          </Popover>
        </Row>
      ),
    },
  ],
}
