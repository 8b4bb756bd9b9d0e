/*
 * Describes RadioGroup for the showcase: directions, sizes and two ways of disabling. Live groups
 * sit inside Stateful, which takes an initial value and passes its child function a field object
 * that is spread into the group. The fully disabled group has nothing to track, so it gets a fixed
 * value and a handler that does nothing.
 */
import { RadioGroup } from '@/components/Radio/RadioGroup'
import { Row } from '../../demo/layout'
import { noop } from '../../demo/noop'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

/**
 * The props table is written by hand and not derived from the component's types, so a changed prop
 * or default has to be updated here as well. Inner quotes in a default, as in "'vertical'", make
 * it read as a string literal.
 */
export const radioGroupEntry: ShowcaseEntry = {
  id: 'radio-group',
  name: 'RadioGroup',
  category: 'forms',
  description: 'Group of radio buttons for single selection.',
  props: [
    { name: 'name', type: 'string', required: true, description: 'Unique on the page' },
    { name: 'options', type: 'RadioOption[]', required: true, description: 'The choices' },
    { name: 'direction', type: "'vertical' | 'horizontal'", default: "'vertical'", description: 'How they line up' },
  ],
  demos: [
    {
      title: 'Directions',
      description: 'Vertical and horizontal layouts',
      // The initial value must match an option's value, not its label. In the horizontal group
      // 'Yes' is lowercased to the value 'yes', which is what initial names; 'Yes' would select
      // nothing. In the vertical group '1' becomes the value '1' with the label 'Option 1'.
      render: () => (
        <Row gap={48} align="start">
          <Stateful initial="1">
            {(field) => (
              <RadioGroup
                {...field}
                name="rg-vertical"
                options={['1', '2', '3'].map((value) => ({ value, label: `Option ${value}` }))}
              />
            )}
          </Stateful>
          <Stateful initial="yes">
            {(field) => (
              <RadioGroup
                {...field}
                name="rg-horizontal"
                direction="horizontal"
                options={['Yes', 'No', 'Maybe'].map((label) => ({ value: label.toLowerCase(), label }))}
              />
            )}
          </Stateful>
        </Row>
      ),
    },
    {
      title: 'Sizes',
      description: 'Small and medium group sizes',
      // Both groups use the values 'a' and 'b', so only the different names keep their radios
      // apart in the browser.
      render: () => (
        <Row gap={48} align="start">
          <Stateful initial="a">
            {(field) => (
              <RadioGroup
                {...field}
                name="rg-small"
                size="s"
                options={[
                  { value: 'a', label: 'Small A' },
                  { value: 'b', label: 'Small B' },
                ]}
              />
            )}
          </Stateful>
          <Stateful initial="a">
            {(field) => (
              <RadioGroup
                {...field}
                name="rg-medium"
                size="m"
                options={[
                  { value: 'a', label: 'Medium A' },
                  { value: 'b', label: 'Medium B' },
                ]}
              />
            )}
          </Stateful>
        </Row>
      ),
    },
    {
      title: 'Disabled',
      description: 'Disabled group and individual options',
      // The first group is disabled as a whole by one flag. In the second, the flag sits on a
      // single option, so the other two stay selectable, and the selection starts on one of those.
      render: () => (
        <Row gap={48} align="start">
          <RadioGroup
            name="rg-disabled-all"
            disabled
            value="1"
            onChange={noop}
            options={['1', '2'].map((value) => ({ value, label: 'All disabled' }))}
          />
          <Stateful initial="enabled">
            {(field) => (
              <RadioGroup
                {...field}
                name="rg-disabled-option"
                options={[
                  { value: 'enabled', label: 'Enabled option' },
                  { value: 'disabled', label: 'Disabled option', disabled: true },
                  { value: 'another', label: 'Another option' },
                ]}
              />
            )}
          </Stateful>
        </Row>
      ),
    },
  ],
}
