/*
 * Describes the Button component for the showcase: a hand-written props table beside demos that
 * render real buttons in a Row. The table is plain strings, so the compiler does not compare it
 * with Button's own props, and a change there has to be copied here by hand. Demos run when their
 * render function is called, not when the module loads.
 */
import { Button } from '@/components/Button/Button'
import { IconArrow } from '@/components/icons/IconArrow'
import { IconDownload } from '@/components/icons/IconDownload'
import { IconPlus } from '@/components/icons/IconPlus'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const buttonEntry: ShowcaseEntry = {
  id: 'button',
  name: 'Button',
  category: 'common',
  description: 'Interactive button for actions.',
  props: [
    {
      name: 'variant',
      type: "'primary' | 'secondary' | 'danger' | 'success' | 'shimmer'",
      default: "'primary'",
      description: 'The look',
    },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
    { name: 'disabled', type: 'boolean', default: 'false', description: 'Ignores the user' },
  ],
  demos: [
    {
      title: 'Variants',
      render: () => (
        <Row>
          <Button variant="primary">Primary</Button>
          <Button variant="secondary">Secondary</Button>
          <Button variant="danger">Danger</Button>
          <Button variant="success">Success</Button>
        </Row>
      ),
    },
    {
      title: 'Sizes',
      render: () => (
        <Row>
          <Button size="s">Small</Button>
          <Button size="m">Medium</Button>
        </Row>
      ),
    },
    {
      title: 'With Icons',
      // Covers the icon before the text, the icon after it, and both at once, as the two slots are
      // independent props.
      render: () => (
        <Row>
          <Button startIcon={<IconPlus />}>Add Item</Button>
          <Button endIcon={<IconArrow />}>Next</Button>
          <Button startIcon={<IconDownload />} endIcon={<IconArrow />}>
            Download
          </Button>
        </Row>
      ),
    },
    {
      title: 'Disabled',
      // The first button names no variant and so shows the default, which the table gives as
      // 'primary'; the others set theirs to show how disabled combines with it.
      render: () => (
        <Row>
          <Button disabled>Primary</Button>
          <Button disabled variant="secondary">
            Secondary
          </Button>
          <Button disabled variant="danger">
            Danger
          </Button>
        </Row>
      ),
    },
  ],
}
