/*
 * Checks the two endings of useMutationWithToast with a real query client and real toasts. The
 * first test holds the follow-up open to look at the state in between; the table then compares the
 * texts chosen for refused requests.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, screen, waitFor } from '@testing-library/react'
import { ErrorCode } from '@tarnwick/common'
import { AxiosError } from 'axios'
import { expect, test } from 'vitest'
import { i18n } from '@/locales/i18n'
import { ToastProvider } from './ToastProvider'
import { useMutationWithToast } from './useMutationWithToast'

/**
 * Mounts the hook and sends the input 7. It returns the result holder and not its content, so that
 * current gives the latest state at each reading.
 */
function send(settings: Parameters<typeof useMutationWithToast<unknown, number>>[0], client = new QueryClient()) {
  const { result } = renderHook(() => useMutationWithToast(settings), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>
        <ToastProvider>{children}</ToastProvider>
      </QueryClientProvider>
    ),
  })
  act(() => result.current.mutate(7))
  return result
}

test('a success is announced and its keys go stale at once, while the follow-up keeps it pending', async () => {
  const client = new QueryClient()
  // Without an entry in the cache there would be no query state to find invalidated.
  client.setQueryData(['event', 7], 'old')
  const followUp = Promise.withResolvers<void>()
  const mutation = send(
    {
      mutationFn: async () => {},
      invalidates: (id) => [['event', id]],
      // The hook returns this promise from onSuccess, so the mutation cannot finish before
      // followUp is resolved.
      onDone: () => followUp.promise,
      success: 'events.modal.update_success',
      failure: 'events.modal.update_error',
    },
    client,
  )

  await screen.findByText(i18n.t('events.modal.update_success'))
  expect(client.getQueryState(['event', 7])?.isInvalidated).toBe(true)
  expect(mutation.current.isPending).toBe(true)

  followUp.resolve()
  await waitFor(() => expect(mutation.current.isSuccess).toBe(true))
})

const REFUSALS = { [ErrorCode.CLAN_EVENT_ALREADY_EXISTS]: 'events.modal.event_already_exists' } as const

// A code outside the table gets the general failure text. The last two rows differ only in the
// table: an empty one names the busy server, none at all does not.
test.each([
  [409, ErrorCode.CLAN_EVENT_ALREADY_EXISTS, REFUSALS, 'events.modal.event_already_exists'],
  [403, ErrorCode.FORBIDDEN, REFUSALS, 'events.modal.create_error'],
  [429, ErrorCode.SIGN_IN_BUSY, {}, 'common.server_busy'],
  [429, ErrorCode.SIGN_IN_BUSY, undefined, 'events.modal.create_error'],
] as const)('%i %s with the table %j is worded %s', async (status, message, refusals, key) => {
  const error = Object.assign(new AxiosError(), { response: { status, data: { message } } })
  send({ mutationFn: () => Promise.reject(error), failure: 'events.modal.create_error', refusals })

  await screen.findByText(i18n.t(key))
})
