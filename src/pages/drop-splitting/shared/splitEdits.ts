import type { QueryClient } from '@tanstack/react-query'

/** Marks the saves that change a split: a period shared while one is on its way might be stored without it. */
export const SPLIT_EDIT_KEY = ['drop-split-edit']

/** Waits for the saves that are on their way, and fails with the first that does. */
export function splitEditsDone(client: QueryClient) {
  const edits = client.getMutationCache().findAll({ mutationKey: SPLIT_EDIT_KEY, status: 'pending' })
  // Continuing one that already runs only gives its promise.
  return Promise.all(edits.map((edit) => edit.continue()))
}
