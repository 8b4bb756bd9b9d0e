/*
 * Describes SearchField for the showcase. SearchDemo and DebouncedSearchDemo each keep the
 * reported text in state and feed it back as the field's value; the second also prints that text,
 * which makes the delay visible. The disabled samples need no state and use SearchField directly.
 */
import { useState } from 'react'
import { SearchField } from '@/components/SearchField/SearchField'
import { Typography } from '@/components/Typography/Typography'
import { Row, Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

/**
 * Start and width are taken out for the wrapper's own use, and the remaining props go on to
 * SearchField. Start seeds the state on the first render only.
 */
function SearchDemo({
  start = '',
  width = 240,
  ...rest
}: {
  start?: string
  width?: number
  placeholder?: string
  size?: 's' | 'm'
}) {
  const [text, setText] = useState(start)
  return (
    <Column width={width}>
      <SearchField {...rest} value={text} onChange={setText} />
    </Column>
  )
}

/**
 * The state changes when the field reports, not on each key press. With a debounce of 300, typing
 * three letters 100 ms apart leads to one report, about 300 ms after the last, and the text beside
 * the field changes then. An empty string is falsy, so '(empty)' is printed in its place.
 */
function DebouncedSearchDemo() {
  const [text, setText] = useState('')
  return (
    <Row align="start">
      <Column width={240}>
        <SearchField value={text} onChange={setText} debounce={300} placeholder="Type to search..." />
      </Column>
      <Column width="auto" padding="10px 0">
        <Typography type="m-body" color="secondary">
          Debounced: {text || '(empty)'}
        </Typography>
      </Column>
    </Row>
  )
}

export const searchFieldEntry: ShowcaseEntry = {
  id: 'search-field',
  name: 'SearchField',
  category: 'forms',
  description: 'Search input with icon and clear button. Supports debounce for optimized search performance.',
  props: [
    { name: 'onChange', type: '(text: string) => void', description: 'Reports the text' },
    { name: 'debounce', type: 'number', default: '0', description: 'Milliseconds of quiet before it reports' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Basic',
      description: 'Default search field with clear button',
      render: () => (
        <Row>
          <SearchDemo />
          <SearchDemo start="Search term" placeholder="With value" />
        </Row>
      ),
    },
    {
      title: 'Sizes',
      description: 'Small and medium sizes',
      // The small field is narrowed to 200, while the medium one falls back to the default width
      // of 240.
      render: () => (
        <Row>
          <SearchDemo width={200} placeholder="Small" size="s" />
          <SearchDemo placeholder="Medium" size="m" />
        </Row>
      ),
    },
    { title: 'With Debounce', description: 'Debounced search (300ms delay)', render: () => <DebouncedSearchDemo /> },
    {
      title: 'Disabled',
      description: 'Disabled state',
      // The first field is given no value at all; the second has a fixed one, paired with a
      // handler that does nothing.
      render: () => (
        <Row>
          <Column width={240}>
            <SearchField placeholder="Disabled empty" disabled />
          </Column>
          <Column width={240}>
            <SearchField value="Disabled with value" disabled onChange={noop} />
          </Column>
        </Row>
      ),
    },
  ],
}
