/*
 * Describes the CombinedSelect component, a dropdown joined to a text input, for the gallery.
 * ChoiceAndTextDemo keeps both halves in state, while DollarsDemo keeps only the typed amount. In
 * each, the caller's props are spread first and the component's own come after, so the local state
 * wins over a prop of the same name. The error and disabled samples use fixed values with noop.
 */
import { useState, type ComponentProps } from 'react'
import { CombinedSelect, type CombinedSelectOption } from '@/components/CombinedSelect/CombinedSelect'
import { Row, Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

const USD = { value: 'usd', label: 'USD', avatar: { text: '$' } }
const EUR = { value: 'eur', label: 'EUR', avatar: { text: '€' } }
const GBP = { value: 'gbp', label: 'GBP', avatar: { text: '£' } }
/**
 * Each unit's text is both value and label, so 'kg' becomes { value: 'kg', label: 'kg' }. There is
 * no avatar here, and the unit demo turns showAvatar off to match.
 */
const UNITS: CombinedSelectOption[] = ['kg', 'lb', 'oz'].map((value) => ({ value, label: value }))

/**
 * CombinedSelect is generic, so its type parameter is fixed to string before the props are
 * extracted. The option values in these demos are all strings.
 */
type DemoProps = ComponentProps<typeof CombinedSelect<string>>

/**
 * Starts on the first option, so [USD, EUR, GBP] opens on 'usd'. With an empty list the optional
 * chaining gives undefined, meaning nothing is chosen. The guard in onSelectChange skips falsy
 * values, so the last real choice stays if the dropdown reports none.
 */
function ChoiceAndTextDemo(props: DemoProps) {
  const [choice, setChoice] = useState(props.options[0]?.value)
  const [text, setText] = useState('')
  return (
    <CombinedSelect
      {...props}
      selectValue={choice}
      onSelectChange={(chosen) => chosen && setChoice(chosen)}
      inputValue={text}
      onInputChange={setText}
    />
  )
}

/**
 * Options are omitted from the props because the list is set here. The amount is held as a string,
 * which lets half-typed input such as "12." survive between keystrokes.
 */
function DollarsDemo(props: Omit<DemoProps, 'options'>) {
  const [amount, setAmount] = useState('')
  return (
    <CombinedSelect
      {...props}
      options={[USD, EUR]}
      selectValue="usd"
      inputValue={amount}
      onInputChange={setAmount}
      inputPlaceholder="0.00"
    />
  )
}

/**
 * The boxes differ in height and width, so align="end" lines them up along the bottom edge. Each
 * keeps its own amount.
 */
function CombinedSelectSizesDemo() {
  return (
    <Row gap={16} align="end">
      <Column width={200}>
        <DollarsDemo label="Small" size="s" />
      </Column>
      <Column width={240}>
        <DollarsDemo label="Medium" size="m" />
      </Column>
    </Row>
  )
}

export const combinedSelectEntry: ShowcaseEntry = {
  id: 'combined-select',
  name: 'CombinedSelect',
  category: 'forms',
  description:
    'Select dropdown combined with text/number input. Useful for currency, unit selection, and similar use cases.',
  props: [
    { name: 'options', type: 'CombinedSelectOption[]', required: true, description: 'The choices' },
    { name: 'inputValue', type: 'string', description: 'The text beside them' },
    { name: 'formatNumber', type: 'boolean', default: 'false', description: 'Groups digits by threes' },
  ],
  demos: [
    {
      title: 'Currency Input',
      description: 'Select currency with formatted number input',
      render: () => (
        <Column width={300}>
          <ChoiceAndTextDemo label="Amount" options={[USD, EUR, GBP]} formatNumber inputPlaceholder="0.00" />
        </Column>
      ),
    },
    {
      title: 'Unit Selection',
      description: 'Select unit with text input',
      render: () => (
        <Column width={280}>
          <ChoiceAndTextDemo label="Weight" options={UNITS} showAvatar={false} inputPlaceholder="Enter weight" />
        </Column>
      ),
    },
    { title: 'Sizes', description: 'Small and medium sizes', render: () => <CombinedSelectSizesDemo /> },
    {
      title: 'States',
      description: 'Error and disabled states',
      // Both samples give a literal inputValue and a handler that does nothing, so the text stays
      // at 0 and 500 and keeps matching the state on show.
      render: () => (
        <Row align="start">
          <Column width={260}>
            <CombinedSelect
              label="With Error"
              options={[USD]}
              selectValue="usd"
              inputValue="0"
              onInputChange={noop}
              error="Amount must be greater than 0"
            />
          </Column>
          <Column width={260}>
            <CombinedSelect
              label="Disabled"
              options={[USD]}
              selectValue="usd"
              inputValue="500"
              onInputChange={noop}
              disabled
            />
          </Column>
        </Row>
      ),
    },
    {
      title: 'With Helper Text',
      description: 'Additional guidance below the input',
      render: () => (
        <Column width={300}>
          <DollarsDemo label="Transfer Amount" formatNumber helperText="Minimum transfer amount is $10" />
        </Column>
      ),
    },
  ],
}
