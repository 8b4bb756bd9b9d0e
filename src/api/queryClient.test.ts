import { QueryObserver } from '@tanstack/react-query'
import { expect, test, vi } from 'vitest'
import { queryClient } from './queryClient'

test('a change that overtakes the first read of a key is not hidden by that read', async () => {
  const firstRead = Promise.withResolvers<string>()
  const queryFn = vi.fn<() => Promise<string>>().mockReturnValueOnce(firstRead.promise).mockResolvedValue('after')
  const page = new QueryObserver(queryClient, { queryKey: ['application'], queryFn })
  const leave = page.subscribe(() => {})

  const refreshed = queryClient.invalidateQueries({ queryKey: ['application'] })
  firstRead.resolve('before')
  await refreshed

  expect(page.getCurrentResult()).toMatchObject({ status: 'success', data: 'after' })
  leave()
})
