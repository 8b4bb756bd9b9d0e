/*
 * Tests the ask-then-act hook and the two dialogs that wait for typed text. The hook runs without
 * a dialog: a helper renders it inside the query client and toast provider it depends on, asks
 * about a target, and the tests then call the handlers it offers for the modal. Outcomes are read
 * from the toasts on screen and from the hook's current target. The dialogs are rendered alone
 * with mocked callbacks and operated as a user would.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, render, renderHook, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { AxiosError } from 'axios'
import { expect, test, vi } from 'vitest'
import { RejectModal } from '@/components/RejectModal/RejectModal'
import { ToastProvider } from '@/components/Toast/ToastProvider'
import { ConfirmModal } from './ConfirmModal'
import { useConfirmAction, type ConfirmActionSettings } from './useConfirmAction'

/**
 * Hands back the result holder, not its current value. The hook makes a new confirm handler on
 * each render, so a test must read `current` again after every step or it would call one that
 * knows an older question.
 */
function askAbout(target: number, settings: ConfirmActionSettings<number, unknown>) {
  const client = new QueryClient()
  const { result } = renderHook(() => useConfirmAction(settings), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <ToastProvider>{children}</ToastProvider>
      </QueryClientProvider>
    ),
  })
  act(() => result.current.request(target))
  return result
}

// The target 0 is falsy, so this also shows that the hook asks whether a question is open and not
// whether its target is truthy.
test('a double confirm acts once, and a throwing onSuccess still ends in the toast', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  const action = vi.fn(async () => {})
  const onSuccess = () => {
    throw new Error('broken')
  }
  const flow = askAbout(0, { action, onSuccess, successMessage: (id) => `Deleted ${id}` })
  // Both calls share one `act`, so nothing renders between them: the second still finds the
  // question open and no pending state, and must be dropped all the same.
  act(() => {
    flow.current.modalProps.onConfirm()
    flow.current.modalProps.onConfirm()
  })
  await screen.findByText('Deleted 0')
  expect(action).toHaveBeenCalledOnce()
  expect(flow.current.modalProps.open).toBe(false)
  expect(log).toHaveBeenCalledWith('useConfirmAction: onSuccess failed', expect.any(Error))
  log.mockRestore()
})

test('a failure leaves the dialog open for another try, even if the target seems to be gone', async () => {
  // The first try rejects with a 404 and the second resolves, so one open question sees both
  // outcomes.
  const gone = Object.assign(new AxiosError('gone'), { response: { status: 404 } })
  const action = vi.fn().mockRejectedValueOnce(gone).mockResolvedValue(null)
  const flow = askAbout(7, { action, errorMessage: 'Could not delete' })
  act(() => flow.current.modalProps.onConfirm())
  await screen.findByText('Could not delete')
  expect(flow.current.target).toBe(7)
  act(() => flow.current.modalProps.onConfirm())
  await waitFor(() => expect(flow.current.target).toBeNull())
})

test('a late success does not close the question about another target', async () => {
  // The promise is settled by hand, which lets the second question arrive while the first action
  // is still running.
  const answer = Promise.withResolvers<null>()
  const flow = askAbout(1, { action: () => answer.promise, successMessage: 'Deleted' })
  act(() => flow.current.modalProps.onConfirm())
  // This replaces the asked object, so the success of target 1 no longer finds its own request and
  // leaves target 2 open.
  act(() => flow.current.request(2))
  answer.resolve(null)
  await screen.findByText('Deleted')
  expect(flow.current.target).toBe(2)
})

test('a typed confirmation ignores blanks, minds case and starts empty again', async () => {
  const dialog = (open: boolean) => (
    <ConfirmModal
      open={open}
      onClose={vi.fn()}
      onConfirm={vi.fn()}
      title="Delete"
      message="Sure?"
      confirmText={{ label: 'Name', value: 'Aden' }}
    />
  )
  const { rerender } = render(dialog(true))
  await userEvent.type(screen.getByLabelText('Name'), 'aden')
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled()
  // The component stays mounted while closed. Had "aden" survived, the next typing would give
  // "aden Aden", which does not match, and the button would stay disabled.
  rerender(dialog(false))
  rerender(dialog(true))
  await userEvent.type(screen.getByLabelText('Name'), ' Aden ')
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled()
})

test('a rejection needs a reason, which is handed over as typed', async () => {
  const onConfirm = vi.fn()
  render(<RejectModal open onClose={vi.fn()} onConfirm={onConfirm} title="Why?" message="Tell them." />)
  await userEvent.type(screen.getByLabelText('Reason'), '  ')
  await userEvent.click(screen.getByRole('button', { name: 'Reject' }))
  expect(screen.getByText('Required field')).toBeVisible()
  // Typing appends to the two blanks already there, hence "  late" below. The exact call count
  // also proves that the first click handed over nothing.
  await userEvent.type(screen.getByLabelText('Reason'), 'late')
  expect(screen.queryByText('Required field')).toBeNull()
  await userEvent.click(screen.getByRole('button', { name: 'Reject' }))
  expect(onConfirm).toHaveBeenCalledExactlyOnceWith('  late')
})
