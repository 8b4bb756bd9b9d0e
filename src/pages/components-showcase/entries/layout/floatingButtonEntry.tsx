/*
 * Describes the floating button for the showcase: its identity, a short property table and a run
 * of demos. The demos go from the icon alone at each size to an icon with a label, then to the
 * disabled look and other icons. Icon-only buttons carry an aria-label, while labelled ones rely
 * on their visible text. No demo keeps state or handles a click, so the render functions return
 * their buttons directly.
 */
import { FloatingButton } from '@/components/FloatingButton/FloatingButton'
import { IconArrow } from '@/components/icons/IconArrow'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconPlus } from '@/components/icons/IconPlus'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * Shared by the icon-only demos. One icon element may stand in several buttons because React
 * elements are immutable descriptions. It is spread first, so a prop written after it wins.
 */
const ADD = { icon: <IconPlus />, 'aria-label': 'Add' }

export const floatingButtonEntry: ShowcaseEntry = {
  id: 'floating-button',
  name: 'FloatingButton',
  category: 'layout',
  description: 'Floating action button for primary actions. Supports icon-only and icon with label variants.',
  props: [
    { name: 'icon', type: 'ReactNode', required: true, description: 'The icon' },
    { name: 'label', type: 'string', description: 'Turns it into a pill' },
    { name: 'size', type: "'s' | 'm' | 'l'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Size M (Default)',
      // No size is passed, so the component's own default applies, listed as 'm' in the table
      // above.
      render: () => (
        <Row gap={16}>
          <FloatingButton {...ADD} />
        </Row>
      ),
    },
    {
      title: 'Size S',
      render: () => (
        <Row gap={16}>
          <FloatingButton {...ADD} size="s" />
        </Row>
      ),
    },
    {
      title: 'Size L',
      render: () => (
        <Row gap={16}>
          <FloatingButton {...ADD} size="l" />
        </Row>
      ),
    },
    {
      title: 'All Sizes Comparison',
      render: () => (
        <Row gap={16}>
          <FloatingButton {...ADD} size="s" />
          <FloatingButton {...ADD} size="m" />
          <FloatingButton {...ADD} size="l" />
        </Row>
      ),
    },
    {
      title: 'With Label - Size M',
      // The visible label takes the place of the aria-label in ADD, so the icon is passed on its
      // own here.
      render: () => (
        <Row gap={16}>
          <FloatingButton icon={<IconPlus />} label="Add Item" />
        </Row>
      ),
    },
    {
      title: 'With Label - Size S',
      render: () => (
        <Row gap={16}>
          <FloatingButton icon={<IconPlus />} label="Add" size="s" />
        </Row>
      ),
    },
    {
      title: 'With Label - Size L',
      render: () => (
        <Row gap={16}>
          <FloatingButton icon={<IconPlus />} label="Create New" size="l" />
        </Row>
      ),
    },
    {
      title: 'With Label - All Sizes',
      render: () => (
        <Row gap={16}>
          <FloatingButton icon={<IconEdit />} label="Edit" size="s" />
          <FloatingButton icon={<IconCheck />} label="Save" size="m" />
          <FloatingButton icon={<IconArrow direction="up" />} label="Scroll to Top" size="l" />
        </Row>
      ),
    },
    {
      title: 'Disabled',
      render: () => (
        <Row gap={16}>
          <FloatingButton {...ADD} disabled />
          <FloatingButton icon={<IconPlus />} label="Disabled" disabled />
        </Row>
      ),
    },
    {
      title: 'Different Icons',
      // Each icon needs an aria-label that fits it, so ADD serves the first button only; spread
      // into the others it would name them all "Add".
      render: () => (
        <Row gap={16}>
          <FloatingButton {...ADD} />
          <FloatingButton icon={<IconEdit />} aria-label="Edit" />
          <FloatingButton icon={<IconCheck />} aria-label="Save" />
          <FloatingButton icon={<IconArrow direction="up" />} aria-label="Scroll to Top" />
        </Row>
      ),
    },
  ],
}
