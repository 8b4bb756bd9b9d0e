import { type QueryKey, useMutation, useMutationState, useQueryClient } from '@tanstack/react-query'
import { applyAnswer } from '@/api/invalidation'

interface OptimisticWrite<Data, Input> {
  /** Names the writes that are sent one after the other. */
  writes: QueryKey
  /** The cached data that shows them. */
  queryKey: QueryKey
  send: (input: Input) => Promise<unknown>
  /** May be given data that has the change already, and must then leave it as it is. */
  change: (data: Data, input: Input) => Data
  onError: (error: unknown) => void
  refresh: () => void
}

/**
 * Shows changes ahead of their answers. `show` lays those still under way over the cached data: a read that arrives
 * meanwhile hides none of them, and of a refused one nothing is left.
 */
export function useOptimisticWrite<Data, Input>(options: OptimisticWrite<Data, Input>) {
  const { writes, queryKey, send, change, onError, refresh } = options
  const client = useQueryClient()

  const { mutate } = useMutation({
    mutationKey: writes,
    scope: { id: writes.join() },
    mutationFn: (input: Input) => send(input),
    onSuccess: (_answer, input) => applyAnswer<QueryKey, Data>(client, queryKey, (data) => data && change(data, input)),
    onError,
    onSettled: refresh,
  })
  const pending = useMutationState({
    filters: { mutationKey: writes, status: 'pending' },
    select: ({ state }) => state.variables as Input,
  })

  return {
    write: mutate,
    /** The cache comes first: `data` may be a render older than the list of pending writes. */
    show: (data: Data) => pending.reduce<Data>(change, client.getQueryData<Data>(queryKey) ?? data),
  }
}
