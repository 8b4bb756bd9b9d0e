/*
 * Checks that only the first read of the user counts as loading, with a real query client around
 * the hook and a faked `usersApi.me`.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { usersApi } from '@/api/users'
import { setToken } from '@/store/session'
import { useLayoutUser } from './useLayoutUser'

test('after a failed first read of the user, further attempts no longer hide the page', async () => {
  setToken('token')
  // The first call fails and later ones never settle, so the second read is still under way at the
  // last check.
  const me = vi
    .spyOn(usersApi, 'me')
    .mockRejectedValueOnce(new Error('offline'))
    .mockReturnValue(new Promise(() => {}))
  // A retry by the client itself would delay the error and use up the second answer.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } })
  const { result, rerender } = renderHook(() => useLayoutUser(true), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  })

  expect(result.current.isMeLoading).toBe(true)
  await waitFor(() => expect(result.current.isMeLoading).toBe(false))

  act(() => void client.refetchQueries())
  await waitFor(() => expect(me).toHaveBeenCalledTimes(2))
  // Makes sure that the value checked next was computed during the second read.
  rerender()
  expect(result.current.isMeLoading).toBe(false)
})
