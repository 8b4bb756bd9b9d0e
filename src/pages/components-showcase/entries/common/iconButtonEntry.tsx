/*
 * Describes the IconButton component for the showcase. Demos about the look of the button reuse
 * one set of props, SETTINGS, and loop over VARIANTS, while the colour demo goes through ColorRow
 * to show a colour in two variants side by side. As the buttons have no text, all of them carry an
 * aria-label.
 */
import type { ComponentProps } from 'react'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconTrash } from '@/components/icons/IconTrash'
import { Typography } from '@/components/Typography/Typography'
import { Row, Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * The const assertion keeps the literal types; as plain strings the values would not fit a variant
 * prop that accepts certain words. The values are also the React keys, so they must not repeat.
 */
const VARIANTS = ['primary', 'secondary', 'ghost'] as const
/**
 * Holds the two props the table marks as required, so a demo can spread them and add just what it
 * is showing.
 */
const SETTINGS = { 'aria-label': 'Settings', icon: <IconSettings /> }

/**
 * Takes caption out and forwards the rest, so the caption does not reach IconButton. The second
 * button sets variant after the spread, which makes 'ghost' win even if the caller passed a
 * variant; the first keeps the caller's choice or the default.
 */
function ColorRow({ caption, ...button }: { caption: string } & ComponentProps<typeof IconButton>) {
  return (
    <Row>
      <Column width={80}>
        <Typography color="secondary">{caption}</Typography>
      </Column>
      <IconButton {...button} />
      <IconButton {...button} variant="ghost" />
    </Row>
  )
}

export const iconButtonEntry: ShowcaseEntry = {
  id: 'icon-button',
  name: 'IconButton',
  category: 'common',
  description: 'Button containing only an icon.',
  props: [
    { name: 'icon', type: 'ReactNode', required: true, description: 'The icon' },
    { name: 'aria-label', type: 'string', required: true, description: 'Names the button' },
    {
      name: 'variant',
      type: "'primary' | 'secondary' | 'outline' | 'ghost'",
      default: "'primary'",
      description: 'The look',
    },
  ],
  demos: [
    {
      title: 'Variants',
      render: () => (
        <Row>
          {VARIANTS.map((variant) => (
            <IconButton key={variant} {...SETTINGS} variant={variant} />
          ))}
        </Row>
      ),
    },
    {
      title: 'Sizes',
      render: () => (
        <Row>
          <IconButton {...SETTINGS} size="s" />
          <IconButton {...SETTINGS} size="m" />
        </Row>
      ),
    },
    {
      title: 'Disabled',
      render: () => (
        <Row>
          {VARIANTS.map((variant) => (
            <IconButton key={variant} {...SETTINGS} variant={variant} disabled />
          ))}
        </Row>
      ),
    },
    {
      title: 'Colors',
      description: 'Success and danger color variants',
      render: () => (
        <Column>
          <ColorRow caption="Success:" aria-label="Add" icon={<IconPlus />} color="success" />
          <ColorRow caption="Danger:" aria-label="Delete" icon={<IconTrash />} color="danger" />
        </Column>
      ),
    },
  ],
}
