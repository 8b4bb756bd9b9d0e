/*
 * Describes NumberField for the component showcase as one data object: texts, a table of props and
 * a list of demos whose render functions build their JSX only when called. Editable fields go
 * through NumberDemo, which holds the current number in React state, so the hook runs inside a
 * component and not in a render callback. The disabled field needs no state and uses NumberField
 * directly.
 */
import { useState, type ComponentProps } from 'react'
import { IconPercent } from '@/components/icons/IconPercent'
import { NumberField } from '@/components/NumberField/NumberField'
import { Row } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

/**
 * Omitting value and onChange from the accepted props makes it a type error for a demo to pass its
 * own, and spreading rest first means the state wins in any case.
 */
function NumberDemo({
  start,
  ...rest
}: { start: number } & Omit<ComponentProps<typeof NumberField>, 'value' | 'onChange'>) {
  // React reads start on the first render only, so a later change of it would not reset the field.
  // The type admits undefined because that is how an emptied field is held, whereas 0 is a real
  // number.
  const [value, setValue] = useState<number | undefined>(start)
  return <NumberField {...rest} value={value} onChange={setValue} />
}

export const numberFieldEntry: ShowcaseEntry = {
  id: 'number-field',
  name: 'NumberField',
  category: 'forms',
  description:
    'Numeric input with increment/decrement controls. Supports min/max constraints, step values, and precision.',
  props: [
    { name: 'value', type: 'number', description: 'Empty without one' },
    { name: 'step', type: 'number', default: '1', description: 'What a control adds' },
    { name: 'precision', type: 'number', description: 'Decimal places' },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
  ],
  demos: [
    {
      title: 'Basic',
      description: 'Default number field with and without label',
      // The first field has no visible label, so aria-label gives it an accessible name.
      render: () => (
        <Row even align="end">
          <NumberDemo start={0} placeholder="0" aria-label="Number" />
          <NumberDemo start={10} label="Quantity" />
        </Row>
      ),
    },
    {
      title: 'Sizes',
      description: 'Small and medium sizes',
      render: () => (
        <Row even align="end">
          <NumberDemo start={5} label="Small" size="s" />
          <NumberDemo start={10} label="Medium" size="m" />
        </Row>
      ),
    },
    {
      title: 'With Icon & Avatar',
      description: 'Number field with start icon or avatar',
      render: () => (
        <Row even align="start">
          <NumberDemo start={50} label="Percentage" startIcon={<IconPercent />} />
          <NumberDemo start={100} label="User Score" avatar={{ text: 'US' }} />
        </Row>
      ),
    },
    {
      title: 'Min/Max & Step',
      description: 'Constrained values with custom step',
      // Steps of 0.1 are not exact in binary floating point: 0.1 + 0.2 gives 0.30000000000000004,
      // which one decimal place shows as 0.3. From 0.5, either bound is five steps away.
      render: () => (
        <Row even align="start">
          <NumberDemo start={5} label="Quantity (1-10)" min={1} max={10} helperText="Min: 1, Max: 10" />
          <NumberDemo
            start={0.5}
            label="Decimal (step 0.1)"
            step={0.1}
            precision={1}
            min={0}
            max={1}
            helperText="Step: 0.1"
          />
        </Row>
      ),
    },
    {
      title: 'Without Controls',
      description: 'Hidden increment/decrement buttons',
      render: () => (
        <Row even align="start">
          <NumberDemo start={42} label="With Controls" />
          <NumberDemo start={99} label="Without Controls" hideControls />
        </Row>
      ),
    },
    {
      title: 'States',
      description: 'Error and disabled states',
      // The error is a fixed string, not the result of a check, so it stays whatever number is
      // entered.
      render: () => (
        <Row even align="start">
          <NumberDemo start={0} label="With Error" error="Value must be positive" />
          <NumberField value={25} label="Disabled" disabled onChange={noop} />
        </Row>
      ),
    },
  ],
}
