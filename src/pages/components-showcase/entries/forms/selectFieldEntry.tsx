/*
 * Describes SelectField for the showcase, with a demo for each variation in size, label, icon,
 * avatar, selection mode or message. SingleSelectDemo and MultiSelectDemo hold the selection in
 * state and pass the remaining props through, so a demo states only what sets it apart. Both fall
 * back to the same sample options unless a demo brings its own.
 */
import { useState } from 'react'
import { IconSearch } from '@/components/icons/IconSearch'
import { SelectField, type SelectOption, type SelectFieldProps } from '@/components/SelectField/SelectField'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'

/**
 * Each string becomes a value and a label, so '2' gives the value '2' and the label 'Option 2'.
 * The array is built once when the module loads and is shared by the demos, so it must not be
 * changed in place.
 */
const SAMPLE_OPTIONS: SelectOption[] = ['1', '2', '3'].map((value) => ({ value, label: `Option ${value}` }))
/**
 * These options carry avatar initials as well, for the demo that sets showAvatar. Values must stay
 * unique, since the selection is stored by value and not by label.
 */
const PEOPLE: SelectOption[] = [
  { value: '1', label: 'Alma Reed', avatar: { text: 'AR' } },
  { value: '2', label: 'Bertil Stone', avatar: { text: 'BS' } },
  { value: '3', label: 'Cora Vale', avatar: { text: 'CV' } },
]

/**
 * Lists the props a demo may set. Value, onChange and multiple are left out because the wrappers
 * below supply them, and Partial makes options optional so that the sample list can stand in. A
 * demo that needs another prop must have it added here first.
 */
type DemoProps = Partial<
  Pick<
    SelectFieldProps,
    | 'options'
    | 'label'
    | 'placeholder'
    | 'size'
    | 'searchable'
    | 'clearable'
    | 'startIcon'
    | 'showAvatar'
    | 'error'
    | 'helperText'
  >
>

/**
 * The default for options applies only when the prop is missing or undefined; an empty array would
 * be passed on as it is.
 */
function SingleSelectDemo({ options = SAMPLE_OPTIONS, ...rest }: DemoProps) {
  // With no argument the state starts as undefined, meaning nothing is chosen yet.
  const [value, setValue] = useState<string>()
  return <SelectField {...rest} options={options} value={value} onChange={setValue} />
}

/**
 * Kept apart from the single variant because with multiple the value is a list of strings, so both
 * the state and the change handler have another type.
 */
function MultiSelectDemo({ options = SAMPLE_OPTIONS, ...rest }: DemoProps) {
  // Nothing chosen is an empty list here, not undefined as in the single variant.
  const [values, setValues] = useState<string[]>([])
  return <SelectField {...rest} options={options} multiple value={values} onChange={setValues} />
}

export const selectFieldEntry: ShowcaseEntry = {
  id: 'select-field',
  name: 'SelectField',
  category: 'forms',
  description: 'Dropdown selection input.',
  props: [
    { name: 'options', type: 'SelectOption[]', required: true, description: 'The choices' },
    { name: 'multiple', type: 'boolean', default: 'false', description: 'Holds a list of values' },
    { name: 'searchable', type: 'boolean', default: 'false', description: 'Adds a search field' },
    { name: 'label', type: 'string | LabelConfig', description: 'Names the field' },
  ],
  demos: [
    {
      title: 'Size M (Default)',
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select option..." />
        </Column>
      ),
    },
    {
      title: 'Size S',
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select option..." size="s" />
        </Column>
      ),
    },
    {
      title: 'Single Select',
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select one..." />
        </Column>
      ),
    },
    {
      title: 'Multi Select',
      render: () => (
        <Column>
          <MultiSelectDemo placeholder="Select multiple..." />
        </Column>
      ),
    },
    {
      title: 'Searchable',
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Type to search..." searchable />
        </Column>
      ),
    },
    {
      title: 'Clearable',
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select..." clearable />
        </Column>
      ),
    },
    {
      title: 'With Label',
      render: () => (
        <Column>
          <SingleSelectDemo label="Category" placeholder="Select category..." />
        </Column>
      ),
    },
    {
      title: 'With Label (Size S)',
      render: () => (
        <Column>
          <SingleSelectDemo label="Category" placeholder="Select category..." size="s" />
        </Column>
      ),
    },
    {
      title: 'With Start Icon',
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select category..." startIcon={<IconSearch />} />
        </Column>
      ),
    },
    {
      title: 'With Avatars',
      // Passing options replaces the sample list, whose entries have no avatar to show.
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select user..." showAvatar options={PEOPLE} />
        </Column>
      ),
    },
    {
      title: 'Normal',
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select option..." />
        </Column>
      ),
    },
    {
      title: 'With Error',
      // The message is constant, so choosing an option does not remove it.
      render: () => (
        <Column>
          <SingleSelectDemo placeholder="Select option..." error="This field is required" />
        </Column>
      ),
    },
    {
      title: 'Disabled',
      // Uses SelectField directly, since disabled is not among the DemoProps and no selection has
      // to be stored.
      render: () => (
        <Column>
          <SelectField options={SAMPLE_OPTIONS} placeholder="Select option..." disabled />
        </Column>
      ),
    },
    {
      title: 'With Helper Text',
      render: () => (
        <Column>
          <SingleSelectDemo
            label="Priority"
            placeholder="Select priority..."
            helperText="Choose the task priority level"
          />
        </Column>
      ),
    },
  ],
}
