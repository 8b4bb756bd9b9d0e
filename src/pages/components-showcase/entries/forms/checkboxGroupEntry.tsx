/*
 * Describes the CheckboxGroup component for the gallery. Each demo wraps the group in Stateful,
 * which supplies the array of ticked values and the handler that replaces it; spreading field
 * passes both on in one step. The strings in each initial array must equal the value of an option,
 * not its label, for that option to start ticked.
 */
import { CheckboxGroup } from '@/components/Checkbox/CheckboxGroup'
import { Stateful } from '../../demo/Stateful'
import type { ShowcaseEntry } from '../../types'

export const checkboxGroupEntry: ShowcaseEntry = {
  id: 'checkbox-group',
  name: 'CheckboxGroup',
  category: 'forms',
  description: 'Group of checkboxes for multi-select from a list of options.',
  props: [
    { name: 'options', type: 'CheckboxOption[]', required: true, description: 'The choices' },
    { name: 'value', type: 'string[]', required: true, description: 'The ticked ones' },
    { name: 'direction', type: "'vertical' | 'horizontal'", default: "'vertical'", description: 'How they line up' },
  ],
  demos: [
    {
      title: 'Vertical',
      description: 'Default vertical layout',
      // The single starting value, notifications, matches the first option, so the group opens
      // with one box ticked and two clear.
      render: () => (
        <Stateful initial={['notifications']}>
          {(field) => (
            <CheckboxGroup
              {...field}
              options={[
                { value: 'notifications', label: 'Email notifications' },
                { value: 'updates', label: 'Product updates' },
                { value: 'newsletter', label: 'Newsletter' },
              ]}
            />
          )}
        </Stateful>
      ),
    },
    {
      title: 'Horizontal',
      description: 'Horizontal layout for compact forms',
      // Options are derived from the day names: 'Mon' becomes value 'mon' with label 'Mon'. That
      // is why the initial array is in lower case; 'Mon' there would match no option.
      render: () => (
        <Stateful initial={['mon', 'wed', 'fri']}>
          {(field) => (
            <CheckboxGroup
              {...field}
              direction="horizontal"
              options={['Mon', 'Tue', 'Wed', 'Thu', 'Fri'].map((label) => ({ value: label.toLowerCase(), label }))}
            />
          )}
        </Stateful>
      ),
    },
    {
      title: 'With Disabled Options',
      description: 'Individual options can be disabled',
      // The disabled flag belongs to a single option, so the other two plans can still be changed.
      render: () => (
        <Stateful initial={['basic']}>
          {(field) => (
            <CheckboxGroup
              {...field}
              options={[
                { value: 'basic', label: 'Basic Plan' },
                { value: 'pro', label: 'Pro Plan' },
                { value: 'enterprise', label: 'Enterprise (Coming soon)', disabled: true },
              ]}
            />
          )}
        </Stateful>
      ),
    },
    {
      title: 'Small Size',
      description: 'Compact checkbox group',
      // The type argument is needed because an empty array literal gives TypeScript no element
      // type to infer, while the group works with strings. The options are built from their
      // values, so 'b' becomes the label 'Option B'.
      render: () => (
        <Stateful<string[]> initial={[]}>
          {(field) => (
            <CheckboxGroup
              {...field}
              size="s"
              options={['a', 'b', 'c'].map((value) => ({ value, label: `Option ${value.toUpperCase()}` }))}
            />
          )}
        </Stateful>
      ),
    },
  ],
}
