/*
 * Describes the Typography component for the gallery, covering its sizes, weights, colours, tags,
 * alignment and modifiers. Two module-level tables, SCALE and COLORS, drive the demos that walk
 * through a whole range, while the other demos spell out their samples. Nothing here holds state,
 * so each render function gives the same elements whenever it is called.
 */
import { Typography } from '@/components/Typography/Typography'
import { Column, Captioned } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'
import styles from './cards.module.css'

/**
 * Pairs of a type value and its sample text, shown in this order from largest to smallest. The "as
 * const" keeps each first item a literal such as '3xl-strong'; without it the items would widen to
 * string and no longer fit the narrower type prop. The pixel sizes are only words in the text, so
 * they must be kept in step with the real styles by hand.
 */
const SCALE = [
  ['3xl-strong', '3XL - Display (32px)'],
  ['2xl-strong', '2XL - Page Heading (24px)'],
  ['xl-strong', 'XL - Section Heading (18px)'],
  ['l-strong', 'L - Subheading (16px)'],
  ['m-strong', 'M - Body Strong (14px)'],
  ['s-strong', 'S - Small Strong (13px)'],
  ['xs-strong', 'XS - Smallest (11px)'],
] as const
/**
 * Built like SCALE: the literal types let the first item of each pair go straight into the color
 * prop, and the second is what the reader sees.
 */
const COLORS = [
  ['primary', 'Primary - Main text color'],
  ['secondary', 'Secondary - Subdued text'],
  ['tertiary', 'Tertiary - Muted/hint text'],
  ['disabled', 'Disabled - Inactive text'],
  ['success', 'Success - Positive feedback'],
  ['warning', 'Warning - Caution feedback'],
  ['danger', 'Danger - Error/destructive'],
  ['accent', 'Accent - Brand highlight'],
] as const

export const typographyEntry: ShowcaseEntry = {
  id: 'typography',
  name: 'Typography',
  category: 'common',
  description: 'Consistent text styling with size/weight combinations and color variants.',
  props: [
    { name: 'type', type: 'TypographyType', default: "'m-body'", description: 'Size and weight' },
    { name: 'color', type: 'TypographyColor', default: "'primary'", description: 'The colour' },
    { name: 'truncate', type: 'boolean', default: 'false', description: 'Ends in an ellipsis' },
  ],
  demos: [
    {
      title: 'Size Scale',
      fullWidth: true,
      // The type value doubles as the React key, so a value may appear only once in SCALE.
      render: () => (
        <Column>
          {SCALE.map(([type, text]) => (
            <Typography key={type} type={type}>
              {text}
            </Typography>
          ))}
        </Column>
      ),
    },
    {
      title: 'Weight Variants',
      fullWidth: true,
      // All three lines share the size l and differ only in the suffix, so weight is the one thing
      // that changes between them.
      render: () => (
        <Column>
          <Typography type="l-body">Body (400) - Regular reading text</Typography>
          <Typography type="l-midi">Midi (500) - Slightly emphasized</Typography>
          <Typography type="l-strong">Strong (600) - Bold, headings</Typography>
        </Column>
      ),
    },
    {
      title: 'Colors',
      fullWidth: true,
      // Type is fixed at m-midi so that the samples differ in colour alone. The colour name is
      // also the key and must stay unique within COLORS.
      render: () => (
        <Column>
          {COLORS.map(([color, text]) => (
            <Typography key={color} type="m-midi" color={color}>
              {text}
            </Typography>
          ))}
        </Column>
      ),
    },
    {
      title: 'HTML Tags',
      fullWidth: true,
      // Looks and meaning are set separately: type picks the size and weight, while tag picks the
      // HTML element. The h2 sample, for instance, uses xl-strong, but another type would leave it
      // an h2.
      render: () => (
        <Column>
          <Typography type="2xl-strong" tag="h1">
            H1 - Page Title
          </Typography>
          <Typography type="xl-strong" tag="h2">
            H2 - Section Title
          </Typography>
          <Typography type="l-strong" tag="h3">
            H3 - Subsection
          </Typography>
          <Typography type="m-body" tag="p">
            Paragraph - Body text rendered as a p element for proper document structure.
          </Typography>
          <Typography type="s-body" color="secondary" tag="label">
            Label - Form field label
          </Typography>
        </Column>
      ),
    },
    {
      title: 'Alignment',
      fullWidth: true,
      // An inline box is only as wide as its text, which leaves no room for alignment to show. The
      // div tag gives each sample a block-level box instead.
      render: () => (
        <Column>
          <Typography type="m-midi" tag="div" align="left">
            Left aligned text (default)
          </Typography>
          <Typography type="m-midi" tag="div" align="center">
            Center aligned text
          </Typography>
          <Typography type="m-midi" tag="div" align="right">
            Right aligned text
          </Typography>
        </Column>
      ),
    },
    {
      title: 'Modifiers',
      fullWidth: true,
      // The last two samples sit in narrowBox because their effect appears only when the text is
      // wider than its container. Truncate also asks for a div, since the CSS ellipsis works on
      // block containers and not on inline boxes.
      render: () => (
        <Column>
          <Captioned caption="Uppercase">
            <Typography type="s-strong" uppercase>
              Uppercase text with letter spacing
            </Typography>
          </Captioned>
          <Captioned caption="No Wrap">
            <div className={styles.narrowBox}>
              <Typography type="m-body" noWrap>
                This text will not wrap and will overflow the container
              </Typography>
            </div>
          </Captioned>
          <Captioned caption="Truncate">
            <div className={styles.narrowBox}>
              <Typography type="m-body" tag="div" truncate>
                This text will be truncated with an ellipsis when it overflows
              </Typography>
            </div>
          </Captioned>
        </Column>
      ),
    },
    {
      title: 'Common Combinations',
      fullWidth: true,
      // The inner columns use a gap of 4 to hold a title close to its supporting text, so that
      // each group reads as one unit within the outer column.
      render: () => (
        <Column>
          <Typography type="xs-strong" color="tertiary" uppercase>
            Badge / Tag Label
          </Typography>
          <Column gap={4}>
            <Typography type="2xl-strong" tag="h1">
              Page Title
            </Typography>
            <Typography type="m-body" color="secondary">
              Description text that provides additional context about the page content.
            </Typography>
          </Column>
          <Column gap={4}>
            <Typography type="m-strong">List Item Title</Typography>
            <Typography type="s-body" color="secondary">
              Secondary information or metadata
            </Typography>
            <Typography type="xs-body" color="tertiary">
              Timestamp or tertiary info
            </Typography>
          </Column>
        </Column>
      ),
    },
  ],
}
