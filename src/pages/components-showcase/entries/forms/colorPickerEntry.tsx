/*
 * Describes the ColorPicker component for the gallery. Demos that should respond go through
 * ColorDemo, which owns the current colour and passes the remaining props on to the picker. The
 * error and disabled samples use ColorPicker directly with a fixed value and noop, so their colour
 * stays the same.
 */
import { useState, type ComponentProps } from 'react'
import { ColorPicker } from '@/components/ColorPicker/ColorPicker'
import { Row } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

/**
 * The keys serve as both labels and React keys in ColorPaletteDemo, and Object.entries keeps their
 * written order, so Primary comes first.
 */
const PALETTE = { Primary: '#00f0ff', Secondary: '#ff6b35', Accent: '#9b59b6', Success: '#2ecc71', Danger: '#e74c3c' }

/**
 * Value and onChange are left out of the accepted props because this component supplies them
 * itself. Callers give start instead.
 */
function ColorDemo({
  start,
  ...rest
}: { start: string } & Omit<ComponentProps<typeof ColorPicker>, 'value' | 'onChange'>) {
  // The start colour is read on the first render only; passing a different one later doesn't reset
  // the picker.
  const [color, setColor] = useState(start)
  return <ColorPicker {...rest} value={color} onChange={setColor} />
}

/**
 * Each palette entry gets its own ColorDemo and therefore its own state, so changing Primary
 * leaves the other four as they were. The edits live in those components, and PALETTE keeps its
 * values.
 */
function ColorPaletteDemo() {
  return (
    <Row gap={16}>
      {Object.entries(PALETTE).map(([label, color]) => (
        <ColorDemo key={label} label={label} start={color} size="s" />
      ))}
    </Row>
  )
}

export const colorPickerEntry: ShowcaseEntry = {
  id: 'color-picker',
  name: 'ColorPicker',
  category: 'forms',
  description: 'Color selection input with a clickable swatch that opens the native color picker.',
  props: [
    { name: 'value', type: 'string', description: 'A hash and six hex digits' },
    { name: 'showValue', type: 'boolean', default: 'false', description: 'Writes it beside the swatch' },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
  ],
  demos: [
    {
      title: 'Interactive',
      description: 'Click the swatch to open the color picker',
      render: () => <ColorDemo label="Primary Color" start="#00f0ff" />,
    },
    {
      title: 'With Value Display',
      description: 'Shows the hex color value next to the swatch',
      render: () => <ColorDemo label="Accent Color" start="#ff6b35" showValue />,
    },
    {
      title: 'Sizes',
      description: 'Small and medium swatch sizes',
      render: () => (
        <Row gap={24} align="end">
          <ColorDemo label="Small" size="s" start="#9b59b6" showValue />
          <ColorDemo label="Medium" size="m" start="#3498db" showValue />
        </Row>
      ),
    },
    {
      title: 'States',
      description: 'Normal, error, and disabled states',
      // Only the first of the three can change colour; the other two are there to show a fixed
      // look.
      render: () => (
        <Row gap={16} align="start">
          <ColorDemo label="Normal" start="#2ecc71" showValue />
          <ColorPicker label="With Error" value="#e74c3c" error="Invalid color" showValue onChange={noop} />
          <ColorPicker label="Disabled" value="#95a5a6" disabled showValue onChange={noop} />
        </Row>
      ),
    },
    {
      title: 'With Helper Text',
      description: 'Additional guidance below the picker',
      render: () => (
        <ColorDemo label="Brand Color" start="#1abc9c" showValue helperText="Choose your brand's primary color" />
      ),
    },
    { title: 'Color Palette', description: 'Multiple color pickers for a theme', render: () => <ColorPaletteDemo /> },
  ],
}
