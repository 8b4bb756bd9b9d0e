/*
 * Checks that a letter removed through `useOptimisticWrite` stays hidden from the click until the
 * cache itself has lost it. `Page` reads 'abc' from the query cache and hands it to `Letters`,
 * which records what `show` gives on each render. The button's title holds the raw cached data and
 * its text the shown data, so the test can wait for either one separately.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query'
import { act, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useOptimisticWrite } from './useOptimisticWrite'

test('what a write has removed does not flash up when its answer arrives', async () => {
  const client = new QueryClient()
  const queryKey = ['letters']
  // Holds the request open, so the write stays pending until the test resolves it.
  const answer = Promise.withResolvers<void>()
  const shown: string[] = []

  function Letters({ letters }: { letters: string }) {
    const { write, show } = useOptimisticWrite<string, string>({
      writes: ['letter-removal'],
      queryKey,
      send: () => answer.promise,
      change: (all, letter) => all.replace(letter, ''),
      onError: () => {},
      refresh: () => {},
    })
    shown.push(show(letters))
    return (
      <button title={letters} onClick={() => write('b')}>
        {show(letters)}
      </button>
    )
  }
  function Page() {
    const { data } = useQuery({ queryKey, queryFn: () => 'abc' })
    return data && <Letters letters={data} />
  }

  render(<Page />, { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> })
  const button = await screen.findByRole('button', { name: 'abc' })
  act(() => button.click())
  await screen.findByRole('button', { name: 'ac' })

  // Renders before the click rightly showed 'abc', so the record is emptied and covers just the
  // time from the answer on.
  shown.length = 0
  answer.resolve()
  // Another write wakes whatever lists the pending ones, ahead of whatever shows the data.
  await act(() =>
    client
      .getMutationCache()
      .build(client, { mutationFn: async () => {} })
      .execute(undefined),
  )
  // The title turns to 'ac' once the changed cache has reached the component as its prop, which
  // ends the span being watched.
  await screen.findByTitle('ac')
  expect(shown).not.toContain('abc')
})
