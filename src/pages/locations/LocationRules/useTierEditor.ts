/*
 * Drives the editing of spot tiers: it keeps a draft of fields per tier, compares it with the
 * loaded list, and sends additions, moves, saves and deletions. Text edits stay in the draft until
 * save, whereas adding and moving go to the server at once, based on a freshly read list. After an
 * answer the cached list is brought up to date where possible and the tier and spot queries are
 * invalidated. A failure shows a message and refreshes as well.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { applyAnswer, invalidateKeys } from '@/api/invalidation'
import { mapSpotsApi } from '@/api/mapSpots'
import type { DataList } from '@/api/paging'
import { readNow } from '@/api/readLatest'
import type { SpotTier } from '@/api/records/spot'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useToast } from '@/components/Toast/useToast'
import { useDraft } from '@/hooks/useDraft'
import { changeListed, inTierOrder, mapKeys, spotTiersQuery, useSpotTiers } from '../queries'
import { useFailureToast } from '../useFailureToast'
import { MAX_TIERS, nextTierLetter, tierChanges, type TierEdit } from './tierRules'

const ERROR_KEYS = {
  [ErrorCode.MAP_SPOT_TIER_NAME_TAKEN]: 'locations.errors.tierNameTaken',
} satisfies ErrorKeyTable

/**
 * Must fill the fields the way the form edits them: a null description becomes empty text, which
 * tierChanges turns back into null, so an untouched tier yields no change.
 */
const fieldsOf = ({ name, color, description }: SpotTier): TierEdit => ({
  name,
  color: color ?? undefined,
  description: description ?? '',
})

export function useTierEditor() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const { tiers } = useSpotTiers()
  const { values: fields, draft } = useDraft<Record<number, TierEdit | undefined>>(
    Object.fromEntries(tiers.map((tier) => [tier.id, fieldsOf(tier)])),
  )
  const showFailure = useFailureToast(ERROR_KEYS, {
    [ErrorCode.MAP_SPOT_TIERS_LIMIT]: t('locations.errors.tiersLimit', { max: MAX_TIERS }),
  })
  const refresh = () => invalidateKeys(client, [mapKeys.tiers, mapKeys.spots])
  /** Does not wait for the read that follows, which may fail. */
  async function show(id: number, change: (tier: SpotTier) => SpotTier | undefined) {
    // The cached list is changed before the refresh, so the result stays visible even if the new
    // read fails.
    await changeListed(client, mapKeys.tiers, id, change)
    refresh()
  }
  /** Another leader may have added or moved classes since the list was shown. */
  const readTiers = async () => inTierOrder((await readNow(spotTiersQuery)).data)

  function onError(error: unknown) {
    showFailure(error)
    refresh()
  }

  // Worked out anew on each render from the loaded tiers and the draft. It decides both whether
  // saving is possible and what is sent.
  const changed = tiers
    .map((tier) => ({ tier, body: tierChanges(tier, fields[tier.id]) }))
    .filter(({ body }) => Object.keys(body).length > 0)

  const add = useMutation({
    // The letter is chosen from the list as just read, because the one on screen may lack a letter
    // that is taken by now.
    mutationFn: async () => mapSpotsApi.createTier({ body: { name: nextTierLetter(await readTiers()) } }),
    onSuccess: refresh,
    onError,
  })
  const reorder = useMutation({
    async mutationFn({ id, step }: { id: number; step: 1 | -1 }) {
      const ids = (await readTiers()).map((tier) => tier.id)
      const index = ids.indexOf(id)
      // The inner splice runs first and takes the tier out; the outer one puts it back one place
      // on. In [A, B, C], moving B by 1 leaves [A, C] and inserts at 2, giving [A, C, B]. The
      // lower bound of 0 matters because splice would count a negative index from the end. Past
      // the end it simply appends. An id no longer listed leaves the order as read.
      if (index >= 0) ids.splice(Math.max(index + step, 0), 0, ...ids.splice(index, 1))
      await mapSpotsApi.reorderTiers({ body: { ids } })
      return ids
    },
    async onSuccess(ids) {
      // Numbers the positions from 0 in the order just sent, so the list shows the move before the
      // refresh arrives.
      const inPlace = (tier: SpotTier) => ({ ...tier, position: ids.indexOf(tier.id) })
      await applyAnswer(client, mapKeys.tiers, (list?: DataList<SpotTier>) => list && { data: list.data.map(inPlace) })
      refresh()
    },
    onError,
  })

  const save = useMutation({
    async mutationFn() {
      // Sends one tier after another. If one is refused, the loop stops there: the tiers before it
      // stay saved and the later ones keep their drafts.
      for (const { tier, body } of changed) {
        await mapSpotsApi.updateTier({ params: { tierId: tier.id }, body })
        await show(tier.id, (latest) => {
          // The draft takes over the saved values only if it is still the same object as when
          // saving began.
          const saved = { ...latest, ...body }
          // What has been typed since the press is another edit.
          if (draft.read().values[tier.id] === fields[tier.id]) draft.setAt(String(tier.id), fieldsOf(saved))
          return saved
        })
      }
    },
    onSuccess: () => showToast('success', t('locations.rulesSaved')),
    onError,
  })

  const removal = useConfirmAction({
    action: ({ id }: SpotTier) => mapSpotsApi.deleteTier({ params: { tierId: id } }),
    onSuccess: (_answer, { id }) => show(id, () => undefined),
    onError,
  })

  return {
    tiers,
    fields,
    // Addresses one field inside the draft by path, such as "3.name" for the tier with id 3.
    edit: ({ id }: SpotTier, field: keyof TierEdit, value: string) => draft.setAt(`${id}.${field}`, value),
    isRearranging: add.isPending || reorder.isPending,
    canSave: changed.length > 0 && !save.isPending,
    add: () => add.mutate(),
    save: () => save.mutate(),
    move: ({ id }: SpotTier, step: 1 | -1) => reorder.mutate({ id, step }),
    removal,
  }
}
