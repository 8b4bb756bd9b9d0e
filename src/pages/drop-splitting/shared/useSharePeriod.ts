import { useMutation, useQueryClient } from '@tanstack/react-query'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import { filtersToBody } from './filters'
import { useKeyToast } from './useKeyToast'
import { useSingleFlight } from './useSingleFlight'

/** "Share Drop": stores the split of the filters as a period of the list cached under `periodsKey`. */
export function useSharePeriod(
  periodsKey: string,
  create: (body: ReturnType<typeof filtersToBody>) => Promise<unknown>,
) {
  const client = useQueryClient()
  const toast = useKeyToast()
  const sharing = useMutation({
    mutationFn: (filters: DropSplitFilterValue) => create(filtersToBody(filters)),
    onSuccess: () => {
      toast('success', 'drop_splitting.toast_success')
      // Pending until the list has moved the range on: a second press would share the same days again.
      return client.invalidateQueries({ queryKey: [periodsKey] })
    },
    onError: () => toast('danger', 'drop_splitting.create_period_error'),
  })
  return useSingleFlight(sharing)
}
