import { useQueryClient } from '@tanstack/react-query'
import { invalidateKeys } from '@/api/invalidation'
import { partiesApi } from '@/api/parties'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { DISCHARGE_GROUP_COLORS_KEY, dischargeGroupColorsQuery } from '@/hooks/useDischargeGroupColors'
import { dischargeGroupColor } from '@/utils/dischargeGroupColor'

export function useSaveGroupColor() {
  const client = useQueryClient()

  return useMutationWithToast({
    mutationFn: async ({ group, color }: { group: number; color: string }) => {
      // The request replaces the whole map: sent before the map is known, it would wipe the other groups' colours.
      const { colors } = await client.ensureQueryData({ ...dischargeGroupColorsQuery, retry: false })
      if (dischargeGroupColor(colors, group).toLowerCase() === color.toLowerCase()) return
      await partiesApi.updateDischargeGroupColors({ body: { colors: { ...colors, [group]: color } } })
      invalidateKeys(client, [DISCHARGE_GROUP_COLORS_KEY])
    },
    failure: 'parties.discharge_group.color_error',
  })
}
