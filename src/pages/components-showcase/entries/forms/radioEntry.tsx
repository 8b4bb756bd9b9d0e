/*
 * Describes Radio for the showcase, with static demos of its states and sizes and one demo that
 * reacts to clicks. The static radios get a fixed checked value, while RadioSelectionDemo keeps
 * the chosen value in state and derives each radio's checked flag from it.
 */
import { useState } from 'react'
import { Radio } from '@/components/Radio/Radio'
import { Row, Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * One string holds the selection for all four radios, so choosing one unchecks the former choice
 * without further code. The initial 'option1' has to equal a value built below, or nothing would
 * start out checked.
 */
function RadioSelectionDemo() {
  const [selected, setSelected] = useState('option1')
  // Builds value and label from the number: 3 gives 'option3' and 'Option 3'. The value doubles as
  // the React key, so numbers must not repeat within a list. Array.map also passes an index, which
  // this function ignores.
  const radio = (number: number) => {
    const value = `option${number}`
    return (
      <Radio
        key={value}
        name="interactive"
        value={value}
        label={`Option ${number}`}
        checked={selected === value}
        onChange={() => setSelected(value)}
      />
    )
  }
  // The fragment adds no element of its own, so both columns land directly in the Row around this
  // demo. The shared name keeps the radios one group across the columns.
  return (
    <>
      <Column width="auto">{[1, 2].map(radio)}</Column>
      <Column width="auto">{[3, 4].map(radio)}</Column>
    </>
  )
}

export const radioEntry: ShowcaseEntry = {
  id: 'radio',
  name: 'Radio',
  category: 'forms',
  description: 'Radio button for single selection from group.',
  props: [
    { name: 'checked', type: 'boolean', description: 'Whether it is chosen' },
    { name: 'name', type: 'string', description: 'Radios of one name form a group' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'States',
      description: 'Unchecked, checked, and disabled states',
      // Each radio has its own name because a browser allows one checked radio per name. Under a
      // shared name the two checked samples would compete and one would lose its mark.
      render: () => (
        <Row gap={48}>
          <Column width="auto">
            <Radio name="r1" value="1" label="Unselected" checked={false} />
            <Radio name="r2" value="1" label="Selected" checked />
          </Column>
          <Column width="auto">
            <Radio name="r3" value="1" label="Disabled" checked={false} disabled />
            <Radio name="r4" value="1" label="Disabled Selected" checked disabled />
          </Column>
        </Row>
      ),
    },
    {
      title: 'Sizes',
      description: 'Small and medium sizes',
      render: () => (
        <Row gap={48}>
          <Column width="auto">
            <Radio name="rs1" value="1" size="s" label="Small unchecked" checked={false} />
            <Radio name="rs2" value="1" size="s" label="Small checked" checked />
          </Column>
          <Column width="auto">
            <Radio name="rm1" value="1" size="m" label="Medium unchecked" checked={false} />
            <Radio name="rm2" value="1" size="m" label="Medium checked" checked />
          </Column>
        </Row>
      ),
    },
    {
      title: 'Interactive',
      description: 'Click to select an option',
      render: () => (
        <Row gap={48}>
          <RadioSelectionDemo />
        </Row>
      ),
    },
  ],
}
