/*
 * Drives SelectField through the keyboard and the pointer as a user would, and compares the exact
 * onChange calls. The `value` props stay fixed throughout, so each action starts from the same
 * choice and not from the result of the one before.
 */
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { SelectField } from './SelectField'

const options = [
  { value: 'a', label: 'Aden' },
  { value: 'd', label: 'Dion', disabled: true },
  { value: 'g', label: 'Giran' },
  { value: 'o', label: 'Goddard' },
]
const trigger = () => screen.getByRole('combobox', { name: 'Castle' })

test('the keyboard searches, wraps around, chooses, and gets the focus back', async () => {
  const onChange = vi.fn()
  const onBlur = vi.fn()
  render(<SelectField label="Castle" searchable options={options} onChange={onChange} onBlur={onBlur} />)
  await userEvent.tab()
  await userEvent.keyboard('{Enter}g')
  expect(screen.getAllByRole('option').map((option) => option.textContent)).toEqual(['Giran', 'Goddard'])
  // With two options left, Up wraps from Giran to Goddard and Down wraps back, so Enter takes
  // Giran.
  await userEvent.keyboard('{ArrowUp}{ArrowDown}{Enter}')
  expect(onChange).toHaveBeenCalledExactlyOnceWith('g')
  expect(trigger()).toHaveFocus()
  // Moving between the trigger and the search box does not count as leaving the field.
  expect(onBlur).not.toHaveBeenCalled()
  // The list stays in the page for a moment while it closes, hence the wait.
  await waitFor(() => expect(screen.queryByRole('listbox')).toBeNull())
})

test('a multiple choice toggles, stays open and skips disabled options', async () => {
  const onChange = vi.fn()
  render(
    <SelectField
      label="Castle"
      multiple
      maxVisibleChips={1}
      options={options}
      value={['o', 'a']}
      onChange={onChange}
    />,
  )
  // Chips follow the order of the options, so Aden comes first although the value starts with "o".
  expect(trigger()).toHaveTextContent('Aden+1')
  await userEvent.click(screen.getByText('Castle'))
  for (const name of ['Giran', 'Dion', 'Aden']) await userEvent.click(screen.getByRole('option', { name }))
  // Giran is added to ['o', 'a'], the disabled Dion reports nothing, and Aden is taken out of
  // ['o', 'a'] again.
  expect(onChange.mock.calls).toEqual([[['o', 'a', 'g']], [['o']]])
})

test('removing a counted chip and clearing leave the list closed', async () => {
  const onChange = vi.fn()
  render(
    <SelectField
      label="Castle"
      multiple
      allowDuplicates
      clearable
      options={options}
      value={['a', 'g', 'a']}
      onChange={onChange}
    />,
  )
  expect(trigger()).toHaveTextContent('Aden (2)Giran')
  for (const button of screen.getAllByRole('button')) await userEvent.click(button)
  // The buttons are those of the Aden chip, the Giran chip and the clearing. From ['a', 'g', 'a']
  // the first takes just the last "a".
  expect(onChange.mock.calls).toEqual([[['a', 'g']], [['a', 'a']], [[]]])
  expect(screen.queryByRole('listbox')).toBeNull()
})
