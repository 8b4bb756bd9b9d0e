/*
 * Drives the forms as a user would, typing and clicking, and checks what is shown, what reaches
 * `onSubmit`, when a panel closes and where the focus goes. Two tests call the controller hook
 * directly, to set read times or values of unusual kinds. The panel tests share one schema and one
 * filled record, and hold a save open with a promise that they settle themselves.
 */
import { act, render, renderHook, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useEffect } from 'react'
import { expect, test, vi } from 'vitest'
import { TextField } from '@/components/TextField/TextField'
import { BoundCheckbox } from './BoundCheckbox'
import { BoundNumberField } from './BoundNumberField'
import { BoundTextField } from './BoundTextField'
import { Form } from './Form'
import { FormSideModal, type FormSideModalProps } from './FormSideModal'
import { each, minLength, required, shape } from './rules'
import type { FormSchema } from './schema'
import type { FormState, Submission } from './types'
import { useFormController } from './useFormController'
import { useFormState, useHoldSubmit } from './useFormState'

interface Values {
  title: string
  level?: number
  /**
   * Keyed by number, so a path such as "members.12.note" goes through a record and not a list.
   */
  members: Record<number, { note: string; present?: boolean }>
  secret?: string
}

/**
 * `level` and `secret` have no rules, so a record without them can still be submitted.
 */
const schema: FormSchema<Values> = {
  title: [required(), minLength(2)],
  members: [each(shape({ note: [required()] }))],
}
/**
 * A function, so that each call gives fresh nested objects and one test's edits can't reach
 * another's.
 */
const filled = (): Values => ({ title: 'Raid', level: 40, members: { 12: { note: 'tank' } }, secret: 'kept' })

/**
 * Props from a test come after the defaults and replace them.
 */
function Panel(props: Partial<FormSideModalProps<Values>>) {
  return (
    <FormSideModal
      open
      onClose={vi.fn()}
      onSubmit={vi.fn(async () => {})}
      initialValues={filled()}
      validationSchema={schema}
      {...props}
    >
      <BoundTextField name="title" label="Title" />
      <BoundNumberField name="level" label="Level" />
      <BoundTextField name="members.12.note" label="Note" />
      <BoundCheckbox name="members.12.present" label="Present" />
      <BoundTextField name="secret" label="Secret" disabled />
    </FormSideModal>
  )
}

const field = (label: string) => screen.getByLabelText(label)
/**
 * Finds the button by its idle label, so it throws while the button reads "Loading...".
 */
const submit = () => userEvent.click(screen.getByRole('button', { name: 'Submit' }))

test('errors wait for a visit or for Submit, which also reveals nested ones and sends nothing', async () => {
  const onSubmit = vi.fn()
  render(<Panel onSubmit={onSubmit} initialValues={{ title: '', members: { 12: { note: '' } } }} />)
  // "R" is already too short, but no error may show while the field still has the focus.
  await userEvent.type(field('Title'), 'R')
  expect(screen.queryByRole('alert')).toBeNull()
  // Leaving Title reveals its own error only. The empty Note breaks a rule too, but has not been
  // visited.
  await userEvent.tab()
  expect(field('Title')).toHaveAccessibleDescription('Minimum 2 characters')
  expect(field('Note')).toBeValid()

  // Title becomes "Raid" and passes, which leaves Note as the one reason for the refusal.
  await userEvent.type(field('Title'), 'aid')
  await submit()
  expect(field('Note')).toHaveAccessibleDescription('Required field')
  expect(onSubmit).not.toHaveBeenCalled()
})

test('a refused submit leads the keyboard to its reason, past a field that is marked for another', async () => {
  // Cover comes first and is marked invalid, but its message is not among the form's errors, so
  // the focus has to pass it by.
  render(
    <Form initialValues={{ title: '' }} validationSchema={{ title: [required()] }} onSubmit={vi.fn()}>
      <TextField label="Cover" error="This picture does not load" />
      <BoundTextField name="title" label="Title" />
      <button>Send</button>
    </Form>,
  )
  // Pressed by keyboard because Form moves the focus only while focus is visible.
  screen.getByRole('button', { name: 'Send' }).focus()
  await userEvent.keyboard('{Enter}')
  expect(field('Title')).toHaveFocus()
})

test('sends what the form holds: an emptied number, a disabled field, a record keyed by id', async () => {
  const onSubmit = vi.fn()
  const initialValues = filled()
  render(<Panel onSubmit={onSubmit} initialValues={initialValues} />)
  await userEvent.clear(field('Level'))
  await userEvent.click(field('Present'))
  expect(field('Level')).toHaveValue('')
  await submit()
  // toEqual treats an undefined `level` like a missing one, while null or 0 would fail here.
  expect(onSubmit.mock.calls[0]?.[0]).toEqual({
    title: 'Raid',
    members: { 12: { note: 'tank', present: true } },
    secret: 'kept',
  })
  // The edits must not have been written into the caller's own object.
  expect(initialValues).toEqual(filled())
})

test('Enter does not submit, a pending save is not repeated, and a failed one can be', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  const save = Promise.withResolvers()
  // Only the first call gets the pending promise; the second returns undefined and is over at
  // once.
  const onSubmit = vi.fn().mockReturnValueOnce(save.promise)
  render(<Panel onSubmit={onSubmit} />)
  await userEvent.type(field('Title'), '{Enter}')
  expect(onSubmit).not.toHaveBeenCalled()
  await submit()
  // The busy button is disabled, so this click must not start a second save.
  await userEvent.click(screen.getByRole('button', { name: 'Loading...' }))
  expect(onSubmit).toHaveBeenCalledOnce()

  // act lets the rejection settle and the button come back before it is pressed again.
  await act(async () => save.reject(new Error('refused')))
  await submit()
  expect(onSubmit).toHaveBeenCalledTimes(2)
  warn.mockRestore()
})

test('a changed field stays, the others follow new initial values, and a new opening starts over', async () => {
  const onSubmit = vi.fn(async () => {})
  const { rerender } = render(<Panel onSubmit={onSubmit} />)
  await userEvent.type(field('Title'), 's')
  // Title was edited and keeps "Raids". Level, the note and member 13 come from the new record,
  // and `secret`, which that record lacks, goes with the old one.
  rerender(
    <Panel
      onSubmit={onSubmit}
      initialValues={{ title: 'Siege', level: 60, members: { 12: { note: 'healer' }, 13: { note: 'new' } } }}
    />,
  )
  await submit()
  expect(onSubmit).toHaveBeenCalledWith(
    { title: 'Raids', level: 60, members: { 12: { note: 'healer' }, 13: { note: 'new' } } },
    expect.anything(),
  )

  // Closing and opening again must discard the typed "s".
  rerender(<Panel open={false} />)
  rerender(<Panel />)
  expect(field('Title')).toHaveValue('Raid')
})

test('a form opened again waits for the save under way, which does not close it', async () => {
  const onClose = vi.fn()
  const save = Promise.withResolvers()
  // The first save stays pending until the test resolves it; later ones finish by themselves.
  const onSubmit = vi.fn(async () => {}).mockReturnValueOnce(save.promise as Promise<void>)
  const panel = (open: boolean) => <Panel onSubmit={onSubmit} onClose={onClose} open={open} />
  const { rerender } = render(panel(true))
  await submit()
  rerender(panel(false))
  rerender(panel(true))
  expect(screen.getByRole('button', { name: 'Loading...' })).toBeDisabled()
  // Neither may close the panel: Escape comes while it is busy, and the save that then ends
  // belongs to the earlier opening.
  await userEvent.keyboard('{Escape}')
  await act(async () => save.resolve(null))
  expect(onClose).not.toHaveBeenCalled()
  await submit()
  expect(onSubmit).toHaveBeenCalledTimes(2)
  // The one call comes from the second save, which was started in this opening.
  expect(onClose).toHaveBeenCalledOnce()
})

test('a save gets what the form held at the press, and can lay the changes over a newer record', async () => {
  const save = Promise.withResolvers()
  const onSubmit = vi.fn(() => save.promise)
  const { rerender } = render(<Panel onSubmit={onSubmit} />)
  await userEvent.type(field('Title'), 's')
  await submit()
  // Typed after the press, so it must show up neither in the submitted values nor in `over`.
  await userEvent.type(field('Title'), ' tonight')
  rerender(<Panel onSubmit={onSubmit} initialValues={{ ...filled(), level: 50 }} />)

  const [values, { over }] = onSubmit.mock.calls[0] as unknown as [Values, Submission<Values>]
  expect(values.title).toBe('Raids')
  // Title was changed before the press, so "Raids" wins over "Siege". Level was not, so the newer
  // record's 60 stays.
  expect(over({ ...filled(), title: 'Siege', level: 60 })).toEqual({ ...filled(), title: 'Raids', level: 60 })
  // Laid over the record the form started from, the changes give exactly what was submitted.
  expect(over(filled())).toEqual(values)
})

test('a form that stays open keeps what is typed during its save, and follows the reads after it', async () => {
  const save = Promise.withResolvers()
  const props = { validationSchema: schema, onSubmit: () => save.promise }
  const { result, rerender } = renderHook(useFormController<Values>, {
    initialProps: { ...props, initialValues: filled(), readAt: 0 },
  })
  // Taken from the first render and used after later ones, so they must work on the form's current
  // values.
  const { setFieldValue, submitForm } = result.current
  act(() => setFieldValue('title', 'Raids '))
  act(() => void submitForm())
  // Typed while the save runs, so it was not sent and must still count as a change afterwards.
  act(() => setFieldValue('secret', 'new'))
  // The level is new but the read time is not, so the "Raid" in this record must not undo the
  // title being saved.
  rerender({ ...props, initialValues: { ...filled(), level: 60 }, readAt: 0 })
  await act(async () => save.resolve(null))
  expect(result.current).toMatchObject({ dirty: true, values: { title: 'Raids ', level: 60, secret: 'new' } })

  // The server has put the title back to what it was, which only the time of the read tells.
  rerender({ ...props, initialValues: { ...filled(), level: 60 }, readAt: 1 })
  expect(result.current.values).toMatchObject({ title: 'Raid', secret: 'new' })
  // Matches the record again, and title and level already follow it, so nothing is left to save.
  act(() => setFieldValue('secret', 'kept'))
  expect(result.current.dirty).toBe(false)
})

test('while loading only the header button closes the panel', async () => {
  const onClose = vi.fn()
  render(<Panel isLoading onClose={onClose} />)
  // No save is running here: the caller's `isLoading` alone disables the button and changes its
  // label.
  expect(screen.getByRole('button', { name: 'Loading...' })).toBeDisabled()
  await userEvent.keyboard('{Escape}')
  expect(onClose).not.toHaveBeenCalled()
  await userEvent.click(screen.getByRole('button', { name: 'Close' }))
  expect(onClose).toHaveBeenCalledOnce()
})

test('an inline form tracks dirtiness, keeps untouched values identical, submits on Enter and resets', async () => {
  // Collects the state of each render, so that the first can be compared with the latest.
  const states: FormState<Values>[] = []
  const onSubmit = vi.fn()
  render(
    <Form
      initialValues={filled()}
      onSubmit={async (values, { resetForm }) => {
        onSubmit(values.title)
        // Runs before the submit has ended, yet the form must finish with no submit counted and
        // none under way.
        resetForm()
      }}
    >
      {(form) => {
        states.push(form)
        return <BoundTextField name="title" label="Title" format={(text) => text.toUpperCase()} />
      }}
    </Form>,
  )
  // The formatter gets the whole text, "Raids", so the form stores "RAIDS".
  await userEvent.type(field('Title'), 's')
  expect(states.at(-1)?.dirty).toBe(true)
  // toBe asks for the same object: editing the title must not copy the members.
  expect(states.at(-1)?.values.members).toBe(states[0]?.values.members)
  // With a single text input and no button, Enter submits the form by HTML's own rule.
  await userEvent.keyboard('{Enter}')
  expect(onSubmit).toHaveBeenCalledWith('RAIDS')
  expect(states.at(-1)).toMatchObject({ values: filled(), dirty: false, submitCount: 0, isSubmitting: false })
})

test('a part of the form can set values as it mounts, and replace or empty a whole list or record', async () => {
  interface Lists {
    ids: number[]
    shares: Record<number, number>
  }
  function Editor() {
    const { values, setFieldValue } = useFormState<Lists>()
    // React runs a child's effects before its parent's, so what is set here has to survive any
    // effect of the surrounding form.
    useEffect(() => {
      // The list is shorter and the record below has another key: merging with the old values
      // would leave the 9 or the 3 behind.
      setFieldValue('ids', [1, 2])
      setFieldValue('shares', { 7: 50 })
    }, [setFieldValue])
    function empty() {
      setFieldValue('ids', [])
      setFieldValue('shares', {})
    }
    return (
      <button type="button" onClick={empty}>
        {JSON.stringify(values)}
      </button>
    )
  }
  render(
    <Form<Lists> initialValues={{ ids: [7, 8, 9], shares: { 3: 100 } }} onSubmit={vi.fn()}>
      <Editor />
    </Form>,
  )
  // Finding this text already proves that the values set on mount replaced the initial ones.
  await userEvent.click(screen.getByText('{"ids":[1,2],"shares":{"7":50}}'))
  expect(screen.getByRole('button')).toHaveTextContent('{"ids":[],"shares":{}}')
})

test('a field holds each value it is given, however like the one before', () => {
  const { result } = renderHook(() =>
    useFormController<{ held: unknown }>({ initialValues: { held: 'first' }, onSubmit: vi.fn() }),
  )
  const [first, second] = [new File(['a'], 'a.png'), new File(['b'], 'b.png')]
  // Neighbours here are easily taken for equal: null and undefined, the falsy values, or two
  // dates, which have no enumerable properties to compare.
  for (const value of [null, undefined, '', 0, false, new Date(1), new Date(2), { start: null }, [{}], []]) {
    act(() => result.current.setFieldValue('held', value))
    expect(result.current.values.held).toStrictEqual(value)
  }
  for (const file of [first, second]) {
    act(() => result.current.setFieldValue('held', [file]))
    // toContain compares by identity, so the form must hold this very File and not a copy.
    expect(result.current.values.held).toContain(file)
  }
})

test('a field that is still getting its value holds the submit', async () => {
  const onSubmit = vi.fn(async () => {})
  function Upload({ isPending }: { isPending: boolean }) {
    // Holds the form's submit for as long as the flag, set by the test, is true.
    useHoldSubmit(isPending)
    return <BoundTextField name="title" label="Title" />
  }
  const form = (isPending: boolean) => (
    <Form initialValues={filled()} onSubmit={onSubmit}>
      <Upload isPending={isPending} />
    </Form>
  )
  const { rerender } = render(form(true))
  await userEvent.type(field('Title'), '{Enter}')
  expect(onSubmit).not.toHaveBeenCalled()
  // Releasing the hold must not send the earlier Enter after all: the single call comes from the
  // second one.
  rerender(form(false))
  await userEvent.type(field('Title'), '{Enter}')
  expect(onSubmit).toHaveBeenCalledOnce()
})
