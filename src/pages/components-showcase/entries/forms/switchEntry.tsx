/*
 * Describes Switch for the showcase. Apart from the last demo, the switches get a fixed checked
 * value and a handler that does nothing, so each keeps showing the state its title names. The last
 * one is driven by Stateful and can be flipped.
 */
import { Switch } from '@/components/Switch/Switch'
import { Row } from '../../demo/layout'
import { noop } from '../../demo/noop'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

export const switchEntry: ShowcaseEntry = {
  id: 'switch',
  name: 'Switch',
  category: 'forms',
  description: 'Toggle switch for on/off states.',
  props: [
    { name: 'checked', type: 'boolean', description: 'Whether it is on' },
    { name: 'onChange', type: '(checked: boolean) => void', description: 'Reports a flip' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    { title: 'Size M (Default)', render: () => <Switch label="Enable notifications" checked onChange={noop} /> },
    { title: 'Size S', render: () => <Switch label="Enable notifications" size="s" checked onChange={noop} /> },
    { title: 'Unchecked', render: () => <Switch label="Dark mode" checked={false} onChange={noop} /> },
    { title: 'Checked', render: () => <Switch label="Dark mode" checked onChange={noop} /> },
    {
      title: 'Disabled Unchecked',
      render: () => <Switch label="Premium feature" checked={false} disabled onChange={noop} />,
    },
    { title: 'Disabled Checked', render: () => <Switch label="Always enabled" checked disabled onChange={noop} /> },
    {
      title: 'Without Label',
      // With no visible label, the aria-label is what tells assistive technology the two switches
      // apart.
      render: () => (
        <Row gap={16}>
          <Switch aria-label="Off" checked={false} onChange={noop} />
          <Switch aria-label="On" checked onChange={noop} />
        </Row>
      ),
    },
    {
      title: 'Interactive',
      // Value and onChange are unpacked here instead of spread, because Switch takes its state as
      // checked, not value. The label follows the same state: it starts as 'Disabled' for false
      // and reads 'Enabled' after one flip.
      render: () => (
        <Stateful initial={false}>
          {({ value, onChange }) => (
            <Switch label={value ? 'Enabled' : 'Disabled'} checked={value} onChange={onChange} />
          )}
        </Stateful>
      ),
    },
  ],
}
