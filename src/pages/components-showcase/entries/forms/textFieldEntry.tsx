/*
 * Describes TextField for the showcase, one variation per demo: sizes, label forms, messages,
 * icons, avatar and disabled states. The enabled fields are given no value, so each keeps its own
 * text and no wrapper with state is needed. The disabled ones show a fixed value together with a
 * handler that does nothing.
 */
import { IconPercent } from '@/components/icons/IconPercent'
import { IconSearch } from '@/components/icons/IconSearch'
import { TextField } from '@/components/TextField/TextField'
import { Column } from '../../demo/layout'
import { noop } from '../../demo/noop'
import type { ShowcaseEntry } from '../../types'

/**
 * The props table is plain text kept by hand. It covers a selection only; the demos also use type,
 * placeholder, helperText and others that have no row.
 */
export const textFieldEntry: ShowcaseEntry = {
  id: 'text-field',
  name: 'TextField',
  category: 'forms',
  description: 'Single-line text input.',
  props: [
    { name: 'value', type: 'string', description: 'Without it the field keeps its own' },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
    { name: 'error', type: 'string', description: 'Shown in place of the helper text' },
    { name: 'size', type: "'s' | 'm'", default: "'m'", description: 'How large it is drawn' },
  ],
  demos: [
    {
      title: 'Size M (Default)',
      // Size 'm' is also the default; writing it out makes the contrast with the next demo
      // explicit.
      render: () => (
        <Column>
          <TextField label="Username" placeholder="Enter username" size="m" />
        </Column>
      ),
    },
    {
      title: 'Size S',
      render: () => (
        <Column>
          <TextField label="Username" placeholder="Enter username" size="s" />
        </Column>
      ),
    },
    {
      title: 'With Required Label',
      // The label takes an object when it needs more than text. Here it carries the required flag,
      // while type is a separate prop on the field itself.
      render: () => (
        <Column>
          <TextField label={{ text: 'Email', required: true }} placeholder="Enter email" type="email" />
        </Column>
      ),
    },
    {
      title: 'With Optional Label',
      // Optional is a flag of its own, not the same as leaving required out: a plain string label
      // sets neither.
      render: () => (
        <Column>
          <TextField label={{ text: 'Nickname', optional: true }} placeholder="Enter nickname" />
        </Column>
      ),
    },
    {
      title: 'With Helper Text',
      // The helper text is only displayed; no length rule is set on the field.
      render: () => (
        <Column>
          <TextField label="Password" placeholder="Enter password" type="password" helperText="Minimum 8 characters" />
        </Column>
      ),
    },
    {
      title: 'With Error',
      // The error is a constant and does not depend on what is typed, so even a well-formed
      // address leaves it in place.
      render: () => (
        <Column>
          <TextField label="Email" placeholder="Enter email" error="Invalid email address" />
        </Column>
      ),
    },
    {
      title: 'With Start Icon',
      render: () => (
        <Column>
          <TextField label="Search" placeholder="Search..." startIcon={<IconSearch />} />
        </Column>
      ),
    },
    {
      title: 'With End Icon',
      render: () => (
        <Column>
          <TextField label="Discount" placeholder="Enter discount" endIcon={<IconPercent />} />
        </Column>
      ),
    },
    {
      title: 'Password with Toggle',
      // The toggle is a separate flag on top of type="password"; the helper text demo above uses
      // the same type without it.
      render: () => (
        <Column>
          <TextField label="Password" placeholder="Enter password" type="password" withPasswordToggle />
        </Column>
      ),
    },
    {
      title: 'With Avatar',
      render: () => (
        <Column>
          <TextField label="Character" placeholder="Character name" avatar={{ text: 'AR' }} />
        </Column>
      ),
    },
    {
      title: 'Disabled',
      render: () => (
        <Column>
          <TextField label="Username" value="almareed" disabled onChange={noop} />
        </Column>
      ),
    },
    {
      title: 'Disabled with Error',
      // Shows that error and disabled can be set together, since neither prop excludes the other.
      render: () => (
        <Column>
          <TextField label="Email" value="invalid" disabled error="Invalid email" onChange={noop} />
        </Column>
      ),
    },
  ],
}
