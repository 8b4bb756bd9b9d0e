/*
 * Presents the text button in the showcase through its colours, sizes, icon positions and disabled
 * state. The demos are static rows: no button has a click handler, so pressing one changes nothing
 * in the showcase.
 */
import { IconArrow } from '@/components/icons/IconArrow'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconPlus } from '@/components/icons/IconPlus'
import { TextButton } from '@/components/TextButton/TextButton'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

export const textButtonEntry: ShowcaseEntry = {
  id: 'text-button',
  name: 'TextButton',
  category: 'common',
  description: 'Text-styled button without background.',
  props: [
    {
      name: 'variant',
      type: "'default' | 'danger' | 'success' | 'muted'",
      default: "'default'",
      description: 'The colour',
    },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
    { name: 'disabled', type: 'boolean', default: 'false', description: 'Ignores the user' },
  ],
  demos: [
    {
      title: 'Variants',
      // The first button passes no variant and so shows the listed default.
      render: () => (
        <Row gap={16}>
          <TextButton>Default</TextButton>
          <TextButton variant="success">Success</TextButton>
          <TextButton variant="danger">Danger</TextButton>
        </Row>
      ),
    },
    {
      title: 'Sizes',
      render: () => (
        <Row gap={16}>
          <TextButton size="s">Small</TextButton>
          <TextButton size="m">Medium</TextButton>
        </Row>
      ),
    },
    {
      title: 'With Icons',
      // Icons go in as elements through startIcon and endIcon, apart from the text. The two are
      // independent, and the Edit button uses both at once.
      render: () => (
        <Row gap={16}>
          <TextButton startIcon={<IconPlus />}>Add Item</TextButton>
          <TextButton endIcon={<IconArrow />}>Next</TextButton>
          <TextButton startIcon={<IconEdit />} endIcon={<IconArrow />}>
            Edit
          </TextButton>
        </Row>
      ),
    },
    {
      title: 'Disabled',
      // The second button adds an icon, showing how the disabled look applies to the icon as well
      // as the text.
      render: () => (
        <Row gap={16}>
          <TextButton disabled>Disabled</TextButton>
          <TextButton disabled startIcon={<IconPlus />}>
            With Icon
          </TextButton>
        </Row>
      ),
    },
  ],
}
