/*
 * Describes the Tooltip component for a component gallery: identifying text, a table of its main
 * props and a list of demos. Everything is plain data except the render functions, which build
 * their elements when called. The demos hold no state of their own, since each one wraps buttons
 * in a Tooltip and leaves showing and hiding to that component.
 */
import { Button } from '@/components/Button/Button'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconTrash } from '@/components/icons/IconTrash'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const tooltipEntry: ShowcaseEntry = {
  id: 'tooltip',
  name: 'Tooltip',
  category: 'common',
  description: 'Hover tooltip with automatic viewport boundary detection.',
  props: [
    { name: 'content', type: 'ReactNode', required: true, description: 'The text' },
    { name: 'position', type: "'top' | 'bottom' | 'left' | 'right'", default: "'top'", description: 'The side' },
    { name: 'delay', type: 'number', default: '200', description: 'Milliseconds before it shows' },
  ],
  demos: [
    {
      title: 'Positions',
      // Each side is named explicitly, even top, which the props table gives as the default, so
      // the demo keeps showing four distinct sides if that default changes.
      render: () => (
        <Row>
          <Tooltip content="Top tooltip" position="top">
            <Button>Top</Button>
          </Tooltip>
          <Tooltip content="Bottom tooltip" position="bottom">
            <Button>Bottom</Button>
          </Tooltip>
          <Tooltip content="Left tooltip" position="left">
            <Button>Left</Button>
          </Tooltip>
          <Tooltip content="Right tooltip" position="right">
            <Button>Right</Button>
          </Tooltip>
        </Row>
      ),
    },
    {
      title: 'On Icons',
      // An icon-only button has no text for a screen reader to announce, so each one carries an
      // aria-label. It repeats the tooltip's wording, so change the two together.
      render: () => (
        <Row>
          <Tooltip content="Settings">
            <IconButton aria-label="Settings" icon={<IconSettings />} />
          </Tooltip>
          <Tooltip content="Edit">
            <IconButton aria-label="Edit" icon={<IconEdit />} />
          </Tooltip>
          <Tooltip content="Delete">
            <IconButton aria-label="Delete" icon={<IconTrash />} />
          </Tooltip>
        </Row>
      ),
    },
    {
      title: 'Custom Delay',
      // The zero has to be written out, because leaving delay off would mean the 200 ms default
      // from the props table.
      render: () => (
        <Row>
          <Tooltip content="No delay" delay={0}>
            <Button variant="secondary">Instant</Button>
          </Tooltip>
          <Tooltip content="Default delay (200ms)" delay={200}>
            <Button variant="secondary">Default</Button>
          </Tooltip>
          <Tooltip content="Long delay" delay={500}>
            <Button variant="secondary">500ms</Button>
          </Tooltip>
        </Row>
      ),
    },
  ],
}
