import { useMutation, useQueryClient } from '@tanstack/react-query'
import type { SpotRuleCode } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mapSpotsApi } from '@/api/mapSpots'
import type { SpotInput, SpotUpdate } from '@/api/records/spot'
import { BOOKING_ERROR_CODES, brokenRule } from '../booking/ruleTexts'
import type { SpotActions } from '../booking/types'
import { refreshSpotViews, spotsQuery, useSpotSettings } from '../queries'
import { useFailureToast } from '../useFailureToast'

/** A claim or a rotation that can be sent again. It carries its spot, since the user may select another meanwhile. */
interface Booking {
  spotId: number
  send: (extra: { force?: true }) => Promise<unknown>
}

export function useSpotRequests(locationId: number) {
  const client = useQueryClient()
  const { t } = useTranslation()
  const showFailure = useFailureToast(BOOKING_ERROR_CODES, {
    MAP_SPOT_BOOKING_TOO_FAR: t('locations.rulesView.daysAheadExplain', { count: useSpotSettings().bookingDaysAhead }),
  })
  const [violation, setViolation] = useState<Booking & { code: SpotRuleCode }>()

  const refresh = () => refreshSpotViews(client)
  function onError(error: unknown) {
    showFailure(error)
    refresh()
  }
  const followUp = { onSuccess: refresh, onError }

  const book = useMutation({
    mutationFn: ({ send, force }: Booking & { force?: true }) => send({ force }),
    onMutate: () => setViolation(undefined),
    onSuccess: refresh,
    onError(error, { spotId, send }) {
      const code = brokenRule(error)
      if (code) setViolation({ spotId, send, code })
      else onError(error)
    },
  })

  const changeClaim = useMutation({
    mutationFn: (send: () => Promise<unknown>) => send(),
    onSuccess() {
      setViolation(undefined)
      refresh()
    },
    onError,
  })

  const create = useMutation({
    async mutationFn(body: Omit<SpotInput, 'locationId'>) {
      const spot = await mapSpotsApi.create({ body: { ...body, locationId } })
      // It must be in the list before it is selected, or it would count as deleted.
      await client.refetchQueries({ queryKey: spotsQuery(locationId).queryKey })
      return spot
    },
    ...followUp,
  })

  const update = useMutation({
    mutationFn: ({ id, body }: { id: number; body: SpotUpdate }) => mapSpotsApi.update({ params: { id }, body }),
    ...followUp,
  })

  const reassign = useMutation({
    mutationFn: ({ id, partyId }: { id: number; partyId: number }) =>
      mapSpotsApi.reassign({ params: { id }, body: { partyId } }),
    ...followUp,
  })

  const remove = useMutation({ mutationFn: (id: number) => mapSpotsApi.delete({ params: { id } }), ...followUp })

  const actionsFor = (id: number): SpotActions => ({
    claim: (body) =>
      book.mutate({ spotId: id, send: (extra) => mapSpotsApi.claim({ params: { id }, body: { ...body, ...extra } }) }),
    rotate: (body) =>
      book.mutate({
        spotId: id,
        send: (extra) => mapSpotsApi.createRotation({ params: { id }, body: { ...body, ...extra } }),
      }),
    confirm: (claimId) => changeClaim.mutate(() => mapSpotsApi.confirmClaim({ params: { id, claimId } })),
    cancelBooking: (claimId) => changeClaim.mutate(() => mapSpotsApi.cancelBooking({ params: { id, claimId } })),
  })

  return {
    create,
    update,
    reassign,
    remove,
    actionsFor,
    /** Without a claim id it ends the running farm claim. */
    release: (id: number, claimId?: number) =>
      changeClaim.mutate(() => mapSpotsApi.release({ params: { id }, body: { claimId } })),
    isBusy: book.isPending || changeClaim.isPending || reassign.isPending,
    violation,
    override: () => violation && book.mutate({ ...violation, force: true }),
    // Known from the moment of asking: the live event can outrun the answer.
    deletedByUserId: remove.isError ? undefined : remove.variables,
  }
}
