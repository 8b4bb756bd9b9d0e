/*
 * Saves the colour of one discharge group by reading the stored map, changing one entry and
 * sending the whole map back.
 */
import { useQueryClient } from '@tanstack/react-query'
import { invalidateKeys } from '@/api/invalidation'
import { partiesApi } from '@/api/parties'
import { readNow } from '@/api/readLatest'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { DISCHARGE_GROUP_COLORS_KEY, dischargeGroupColorsQuery } from '@/hooks/useDischargeGroupColors'
import { dischargeGroupColor } from '@/utils/dischargeGroupColor'

export function useSaveGroupColor() {
  const client = useQueryClient()

  // TanStack Query runs mutations with the same scope id one after another. Without that, two
  // overlapping saves could start from the same map and the later one would drop the earlier
  // colour.
  return useMutationWithToast({
    mutationFn: async ({ group, color }: { group: number; color: string }) => {
      // The request replaces the whole map, so it starts from the one that is stored now.
      const { colors } = await readNow(dischargeGroupColorsQuery)
      // Compared without regard to case, so #FFAA00 over #ffaa00 sends nothing.
      if (dischargeGroupColor(colors, group).toLowerCase() === color.toLowerCase()) return
      await partiesApi.updateDischargeGroupColors({ body: { colors: { ...colors, [group]: color } } })
      invalidateKeys(client, [DISCHARGE_GROUP_COLORS_KEY])
    },
    scope: { id: 'discharge-group-colors' },
    failure: 'parties.discharge_group.color_error',
  })
}
