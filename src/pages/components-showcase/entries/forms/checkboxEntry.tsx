/*
 * Describes the Checkbox component for the gallery. The checkboxes are controlled: they show the
 * checked value they are given and report clicks through onChange. Demos that should react to
 * clicks keep that value in Stateful or SelectAllCheckboxDemo, and those that show a fixed look
 * pass noop, so their state stays put.
 */
import { useState } from 'react'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { Row, Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

/**
 * The parent box has no state of its own; both of its flags are worked out from items on each
 * render, so it can't drift from its children. The starting list [true, false, true] gives
 * allChecked false and some true, hence indeterminate. Clicking the parent writes its new value to
 * each item, and the children then follow.
 */
function SelectAllCheckboxDemo() {
  const [items, setItems] = useState([true, false, true])
  // On an empty list every returns true, so the parent would show as checked if items could ever
  // have no entries. Here the length stays at three, because both handlers keep it. The child
  // handler uses with, which returns a changed copy; writing into the existing array would keep
  // the same reference, and React would skip the update.
  const allChecked = items.every(Boolean)
  return (
    <Column>
      <Checkbox
        label="Select All"
        checked={allChecked}
        indeterminate={!allChecked && items.some(Boolean)}
        onChange={(checked) => setItems(items.map(() => checked))}
      />
      <Column padding="0 0 0 24px">
        {items.map((item, index) => (
          <Checkbox
            key={index}
            label={`Item ${index + 1}`}
            checked={item}
            onChange={(checked) => setItems(items.with(index, checked))}
          />
        ))}
      </Column>
    </Column>
  )
}

export const checkboxEntry: ShowcaseEntry = {
  id: 'checkbox',
  name: 'Checkbox',
  category: 'forms',
  description: 'Checkbox input for boolean selection. Supports indeterminate state for partial selection.',
  props: [
    { name: 'checked', type: 'boolean', description: 'Whether it is ticked' },
    { name: 'indeterminate', type: 'boolean', default: 'false', description: 'Shows the partial mark' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Interactive',
      description: 'Click to toggle checkbox state',
      render: () => (
        <Stateful initial={false}>
          {({ value, onChange }) => (
            <Checkbox label="Accept terms and conditions" checked={value} onChange={onChange} />
          )}
        </Stateful>
      ),
    },
    {
      title: 'States',
      description: 'Different visual states',
      // Fixed values paired with noop keep each box in the state its label names.
      render: () => (
        <Column>
          <Checkbox label="Unchecked" checked={false} onChange={noop} />
          <Checkbox label="Checked" checked onChange={noop} />
          <Checkbox label="Disabled" checked={false} disabled onChange={noop} />
          <Checkbox label="Disabled Checked" checked disabled onChange={noop} />
        </Column>
      ),
    },
    {
      title: 'Indeterminate',
      description: 'Used for "select all" when only some items are selected',
      render: () => <SelectAllCheckboxDemo />,
    },
    {
      title: 'Sizes',
      description: 'Small and medium sizes',
      render: () => (
        <Row gap={16}>
          <Checkbox label="Small" size="s" checked onChange={noop} />
          <Checkbox label="Medium" size="m" checked onChange={noop} />
        </Row>
      ),
    },
    {
      title: 'Without Label',
      description: 'Checkbox without visible label',
      render: () => (
        <Row gap={16}>
          <Checkbox aria-label="Unchecked" checked={false} onChange={noop} />
          <Checkbox aria-label="Checked" checked onChange={noop} />
          <Checkbox aria-label="Partly checked" indeterminate onChange={noop} />
        </Row>
      ),
    },
  ],
}
