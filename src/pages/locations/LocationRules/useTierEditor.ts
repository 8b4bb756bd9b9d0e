import { useMutation, useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { mapSpotsApi } from '@/api/mapSpots'
import type { SpotTier } from '@/api/records/spot'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useToast } from '@/components/Toast/useToast'
import { mapKeys, useSpotTiers } from '../queries'
import { useFailureToast } from '../useFailureToast'
import { MAX_TIERS, nextTierLetter, tierChanges, type TierEdit } from './tierRules'

const ERROR_KEYS = {
  [ErrorCode.MAP_SPOT_TIER_NAME_TAKEN]: 'locations.errors.tierNameTaken',
} satisfies ErrorKeyTable

export function useTierEditor() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const { tiers } = useSpotTiers()
  const [edits, setEdits] = useState<Record<number, TierEdit | undefined>>({})
  const showFailure = useFailureToast(ERROR_KEYS, {
    [ErrorCode.MAP_SPOT_TIERS_LIMIT]: t('locations.errors.tiersLimit', { max: MAX_TIERS }),
  })
  // Awaited, so that the next move or new letter is worked out from the new list.
  const refresh = () =>
    Promise.all([mapKeys.tiers, mapKeys.spots].map((queryKey) => client.invalidateQueries({ queryKey })))

  function onError(error: unknown) {
    showFailure(error)
    // Not awaited: in an outage the reads fail too, and their retries would keep the buttons busy.
    void refresh()
  }

  const changed = tiers
    .map((tier) => ({ tierId: tier.id, body: tierChanges(tier, edits[tier.id]) }))
    .filter(({ body }) => Object.keys(body).length > 0)

  const add = useMutation({
    mutationFn: () => mapSpotsApi.createTier({ body: { name: nextTierLetter(tiers) } }),
    onSuccess: refresh,
    onError,
  })
  const reorder = useMutation({
    mutationFn: (ids: number[]) => mapSpotsApi.reorderTiers({ body: { ids } }),
    onSuccess: refresh,
    onError,
  })

  const save = useMutation({
    async mutationFn() {
      for (const { tierId, body } of changed) {
        await mapSpotsApi.updateTier({ params: { tierId }, body }).then(refresh)
        setEdits((current) => ({ ...current, [tierId]: undefined }))
      }
    },
    onSuccess: () => showToast('success', t('locations.rulesSaved')),
    onError,
  })

  const removal = useConfirmAction({
    action: ({ id }: SpotTier) => mapSpotsApi.deleteTier({ params: { tierId: id } }).then(refresh),
    onError,
  })

  function move({ id }: SpotTier, step: 1 | -1) {
    const ids = tiers.map((tier) => tier.id)
    const index = ids.indexOf(id)
    reorder.mutate(ids.toSpliced(index, 1).toSpliced(index + step, 0, id))
  }

  return {
    tiers,
    edits,
    edit: ({ id }: SpotTier, fields: TierEdit) =>
      setEdits((current) => ({ ...current, [id]: { ...current[id], ...fields } })),
    isRearranging: add.isPending || reorder.isPending,
    canSave: changed.length > 0 && !save.isPending,
    add: () => add.mutate(),
    save: () => save.mutate(),
    move,
    removal,
  }
}
