/*
 * Presents the status badge in the showcase across its fills, dots, icons and pill shape. Two
 * shared lists of colour and text pairs feed the demos that repeat one badge per tone, so a pair
 * added there appears in each of them. Demos whose wording differs by tone write their badges out
 * by hand.
 */
import { IconCheck } from '@/components/icons/IconCheck'
import { IconInfo } from '@/components/icons/IconInfo'
import { IconStar } from '@/components/icons/IconStar'
import { IconTrash } from '@/components/icons/IconTrash'
import { Status } from '@/components/Status/Status'
import { Row } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * The as const keeps each pair a tuple of literals. Without it color would widen to string and
 * lose the exact tone names that the color prop is typed by.
 */
const TONES = [
  ['success', 'Success'],
  ['warning', 'Warning'],
  ['danger', 'Danger'],
  ['info', 'Info'],
] as const
/**
 * Wraps the four tones with a default and an accent, making six pairs. The first has an undefined
 * color, which React treats like a prop left out, so the badge uses its own default.
 */
const PILLS = [[undefined, 'Default'], ...TONES, ['accent', 'Accent']] as const

export const statusEntry: ShowcaseEntry = {
  id: 'status',
  name: 'Status',
  category: 'common',
  description: 'Status indicator badge with optional dot and icon.',
  props: [
    { name: 'color', type: 'StatusColor', default: "'default'", description: 'The tone' },
    { name: 'variant', type: "'solid' | 'filled' | 'outline'", default: "'solid'", description: 'The fill' },
    { name: 'dot', type: 'boolean', default: 'false', description: 'A dot before the text' },
  ],
  demos: [
    {
      title: 'Solid Variant (Default)',
      // TONES has no default tone, so that badge is added by hand after the mapped ones.
      render: () => (
        <Row gap={8}>
          {TONES.map(([color, text]) => (
            <Status key={text} color={color}>
              {text}
            </Status>
          ))}
          <Status color="default">Default</Status>
        </Row>
      ),
    },
    {
      title: 'Filled Variant',
      // The same tones as the solid demo; only the variant and the text of the last badge differ.
      render: () => (
        <Row gap={8}>
          {TONES.map(([color, text]) => (
            <Status key={text} variant="filled" color={color}>
              {text}
            </Status>
          ))}
          <Status variant="filled" color="default">
            Neutral
          </Status>
        </Row>
      ),
    },
    {
      title: 'With Dot',
      render: () => (
        <Row gap={8}>
          <Status dot color="success">
            Online
          </Status>
          <Status dot color="warning">
            Away
          </Status>
          <Status dot color="danger">
            Offline
          </Status>
          <Status dot color="info">
            Busy
          </Status>
          <Status dot color="default">
            Unknown
          </Status>
        </Row>
      ),
    },
    {
      title: 'With Icon',
      // The icon goes in through startIcon as an element, separate from the text children.
      render: () => (
        <Row gap={8}>
          <Status startIcon={<IconCheck />} color="success">
            Completed
          </Status>
          <Status startIcon={<IconInfo />} color="warning">
            Pending
          </Status>
          <Status startIcon={<IconTrash />} color="danger">
            Deleted
          </Status>
          <Status startIcon={<IconStar />} color="info">
            Featured
          </Status>
        </Row>
      ),
    },
    {
      title: 'Filled with Dot',
      render: () => (
        <Row gap={8}>
          <Status variant="filled" dot color="success">
            Active
          </Status>
          <Status variant="filled" dot color="warning">
            Idle
          </Status>
          <Status variant="filled" dot color="danger">
            Error
          </Status>
        </Row>
      ),
    },
    {
      title: 'Pill (Badge)',
      // Keys come from the text because the first pair has no color to use as one.
      render: () => (
        <Row gap={8}>
          {PILLS.map(([color, text]) => (
            <Status key={text} pill variant="filled" color={color}>
              {text}
            </Status>
          ))}
        </Row>
      ),
    },
    {
      title: 'Pill Outline',
      render: () => (
        <Row gap={8}>
          {PILLS.map(([color, text]) => (
            <Status key={text} pill variant="outline" color={color}>
              {text}
            </Status>
          ))}
        </Row>
      ),
    },
    {
      title: 'Lone Dots',
      // No children are passed, so just the dot is left to draw; here text serves only as the key.
      render: () => (
        <Row gap={8}>
          {PILLS.map(([color, text]) => (
            <Status key={text} dot color={color} />
          ))}
        </Row>
      ),
    },
  ],
}
