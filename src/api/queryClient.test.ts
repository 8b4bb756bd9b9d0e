/*
 * Checks the shared query client against real observers: invalidation during a first read, what a
 * failed refetch leaves in the cache, and which queries are read again on focus. The client is
 * shared by all cases, so each uses its own key and unsubscribes at the end.
 */
import { QueryObserver } from '@tanstack/react-query'
import { AxiosError } from 'axios'
import { expect, test, vi } from 'vitest'
import { queryClient } from './queryClient'

test('a change that overtakes the first read of a key is not hidden by that read', async () => {
  const firstRead = Promise.withResolvers<string>()
  // The first read hangs on the open promise; any later one gives 'after'.
  const queryFn = vi.fn<() => Promise<string>>().mockReturnValueOnce(firstRead.promise).mockResolvedValue('after')
  const page = new QueryObserver(queryClient, { queryKey: ['application'], queryFn })
  const leave = page.subscribe(() => {})

  // Invalidated while the first read is still running, and before its old answer arrives.
  const refreshed = queryClient.invalidateQueries({ queryKey: ['application'] })
  firstRead.resolve('before')
  await refreshed

  expect(page.getCurrentResult()).toMatchObject({ status: 'success', data: 'after' })
  leave()
})

// The last column counts all reads: 2 is the first success and one failure without retry, 5 is the
// success, the failure and three retries.
test.each([
  ['a record that is gone leaves the cache at once', 404, undefined, 2],
  ['an outage leaves the last answer in place', 503, 'record', 5],
])('%s', async (name, status, data, reads) => {
  const queryFn = vi.fn<() => Promise<string>>().mockResolvedValueOnce('record')
  // A plain object is enough, as axios recognises its errors by this flag.
  queryFn.mockRejectedValue({ isAxiosError: true, response: { status } })
  const page = new QueryObserver(queryClient, { queryKey: [name], queryFn, retryDelay: 0 })
  const leave = page.subscribe(() => {})
  await vi.waitUntil(() => page.getCurrentResult().isSuccess)

  await page.refetch()
  expect(page.getCurrentResult()).toMatchObject({ status: 'error', data })
  expect(queryFn).toHaveBeenCalledTimes(reads)
  leave()
})

test.each([
  ['a read without an answer is', new AxiosError(), 2],
  ['a server fault is', { isAxiosError: true, response: { status: 503 } }, 2],
  ['a refusal is not', { isAxiosError: true, response: { status: 404 } }, 1],
  ['a read that succeeded is not', undefined, 1],
])('on return to the window, %s asked again', async (name, error, reads) => {
  const queryFn = vi.fn<() => Promise<string>>(() => (error ? Promise.reject(error) : Promise.resolve('data')))
  // Retries are off, so a second read can come only from the focus event.
  const page = new QueryObserver(queryClient, { queryKey: [name], queryFn, retry: false })
  const leave = page.subscribe(() => {})
  // Mounting connects the client to the focus manager; without it the event below would change
  // nothing.
  queryClient.mount()
  await vi.waitUntil(() => page.getCurrentResult().isFetched)

  window.dispatchEvent(new Event('focus'))
  // The client reacts to focus after a promise step, so a timer turn lets a refetch start before
  // the count.
  await new Promise((resolve) => setTimeout(resolve))

  expect(queryFn).toHaveBeenCalledTimes(reads)
  queryClient.unmount()
  leave()
})
