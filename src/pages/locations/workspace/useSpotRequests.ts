/*
 * Holds the mutations that change a location's spots and claims, and patches the cached list to
 * match. A claim or rotation goes from actionsFor through sendBooking to the server. Success adds
 * its claims to the list, while a broken booking rule is kept as the violation, so that override
 * can send the same request with force. Other failures end in a toast. Each patch is followed by a
 * refresh, so what is worked out here stands only until the server's data arrives.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { SpotRole } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mapSpotsApi } from '@/api/mapSpots'
import { readLatest } from '@/api/readLatest'
import type { MapSpot, SpotClaim, SpotInput, SpotUpdate } from '@/api/records/spot'
import type { FormSave } from '@/components/form/types'
import { useSingleFlight } from '@/hooks/useSingleFlight'
import { latestOf } from '@/utils/records'
import { addBookedClaims } from '../booking/bookedClaims'
import { currentClaim } from '../booking/claims'
import { BOOKING_ERROR_CODES, brokenRule } from '../booking/ruleTexts'
import type { Booking, RuleViolation, SpotActions } from '../booking/types'
import { addListed, changeListed, refreshSpotViews, spotsQuery, useSpotSettings, useSpotUpdate } from '../queries'
import { useFailureToast } from '../useFailureToast'
import { type SpotFormValues, toSpotFormValues, toSpotUpdate } from './spotForm'
import type { Booker } from './useBooker'

/** A claim or a rotation that can be sent again. It carries its spot, since the user may select another meanwhile. */
interface BookingRequest {
  spotId: number
  booking: Booking
  /**
   * Runs a second time for an override, so force comes in as an argument and is not fixed when the
   * request is built.
   */
  send: (extra: { force?: true }) => Promise<unknown>
}

interface ClaimChange {
  spotId: number
  send: () => Promise<unknown>
  /** What it does to the spot's claims. */
  change: (claims: SpotClaim[]) => SpotClaim[]
}

interface SpotEdit extends FormSave<SpotFormValues> {
  spot: MapSpot
  mirrors: readonly string[]
}

/** Every success shows at once: the read that follows may be slow, or fail. */
export function useSpotRequests(locationId: number, booker: Booker, now: number) {
  const client = useQueryClient()
  const { t } = useTranslation()
  const updated = useSpotUpdate()
  const showFailure = useFailureToast(BOOKING_ERROR_CODES, {
    MAP_SPOT_BOOKING_TOO_FAR: t('locations.rulesView.daysAheadExplain', { count: useSpotSettings().bookingDaysAhead }),
  })
  const [violation, setViolation] = useState<BookingRequest & RuleViolation>()
  const { queryKey } = spotsQuery(locationId)

  // The change returns the new spot, or undefined to take it out of the list, as remove does. The
  // patch is awaited before the refresh, so that it cannot land on top of newer data.
  async function showSpot(id: number, change: (spot: MapSpot) => MapSpot | undefined) {
    await changeListed(client, queryKey, id, change)
    refreshSpotViews(client)
  }
  const showClaims = (id: number, change: (claims: SpotClaim[]) => SpotClaim[]) =>
    showSpot(id, (spot) => ({ ...spot, claims: change(spot.claims ?? []) }))

  // A refusal can mean that the list on screen is out of date, so failures refresh it too.
  function onError(error: unknown) {
    showFailure(error)
    refreshSpotViews(client)
  }

  const book = useMutation({
    mutationFn: ({ send, force }: BookingRequest & { force?: true }) => send({ force }),
    // The previous violation goes as soon as a new attempt starts, so the card does not show it
    // beside a request under way.
    onMutate: () => setViolation(undefined),
    onSuccess: (_answer, { spotId, booking, force }) =>
      showClaims(spotId, (claims) => addBookedClaims(claims, { ...booking, force }, booker, now)),
    onError(error, { spotId, booking, send }) {
      // Only an error that brokenRule recognises becomes a violation. It is stored with its send
      // function for the override and causes neither a toast nor a refresh.
      const code = brokenRule(error)
      if (code) setViolation({ spotId, booking, send, code })
      else onError(error)
    },
  })

  const changeClaim = useMutation({
    mutationFn: ({ send }: ClaimChange) => send(),
    onSuccess(_answer, { spotId, change }) {
      // A change to the claims may settle the broken rule, so the violation is dropped. The
      // returned promise keeps the mutation pending, and with it isBusy, until the list is
      // patched.
      setViolation(undefined)
      return showClaims(spotId, change)
    },
    onError: (error) => onError(error),
  })

  const create = useMutation({
    async mutationFn(fields: Omit<SpotInput, 'locationId'>) {
      const body = { ...fields, locationId }
      // The answer is spread last, so the server's values win over the fields that were sent.
      return { ...body, ...(await mapSpotsApi.create({ body })) }
    },
    // It must be in the list before it is selected, or it would count as deleted.
    async onSuccess(spot) {
      await addListed(client, queryKey, spot)
      refreshSpotViews(client)
    },
    onError,
  })

  const update = useMutation({
    mutationFn: ({ id, body }: { id: number; body: SpotUpdate }) => mapSpotsApi.update({ params: { id }, body }),
    onSuccess: (_answer, { id, body }) => showSpot(id, (spot) => updated(spot, body)),
    onError,
  })

  const edit = useMutation({
    async mutationFn({ spot, mirrors, over }: SpotEdit) {
      // Reads the spot again and applies over to values built from that, not from the spot the
      // dialog opened with, so that changes made by others meanwhile can be kept.
      const latest = await readLatest(spot, spotsQuery(locationId), ({ data }) => latestOf(data, spot))
      const body = toSpotUpdate(over(toSpotFormValues(latest, mirrors)))
      await mapSpotsApi.update({ params: { id: spot.id }, body })
      // Returned so that onSuccess patches the list with exactly what was sent.
      return body
    },
    onSuccess: (body, { spot }) => showSpot(spot.id, (stored) => updated(stored, body)),
    onError,
  })

  const reassign = useMutation({
    mutationFn: ({ id, partyId }: { id: number; partyId: number }) =>
      mapSpotsApi.reassign({ params: { id }, body: { partyId } }),
    onSuccess: (_answer, { id, partyId }) =>
      showClaims(id, (claims) => {
        const running = currentClaim({ claims }, now)
        // Nothing is replaced if no claim is running or the chosen party already holds it.
        if (!running || running.partyId === partyId) return claims
        // The new party's claim takes over the old end: if party 4 holds the spot until 18:00 and
        // 9 is chosen, 4's claim is taken out and one for 9 until 18:00 is added. The other claims
        // are passed along.
        const others = claims.filter((claim) => claim !== running)
        return addBookedClaims(others, { endsAt: running.endsAt, partyId }, booker, now)
      }),
    onError,
  })

  const remove = useMutation({
    mutationFn: (id: number) => mapSpotsApi.delete({ params: { id } }),
    onSuccess: (_answer, id) => showSpot(id, () => undefined),
    onError,
  })

  const { mutate: sendBooking } = useSingleFlight(book)
  const { mutate: sendChange } = useSingleFlight(changeClaim)

  const actionsFor = (id: number): SpotActions => ({
    claim(body) {
      // The body stays enclosed in send, so an override repeats the same booking with only force
      // added.
      const send: BookingRequest['send'] = (extra) => mapSpotsApi.claim({ params: { id }, body: { ...body, ...extra } })
      sendBooking({ spotId: id, booking: body, send })
    },
    rotate(body) {
      const send: BookingRequest['send'] = (extra) =>
        mapSpotsApi.createRotation({ params: { id }, body: { ...body, ...extra } })
      sendBooking({ spotId: id, booking: body, send })
    },
    confirm: (claimId) =>
      sendChange({
        spotId: id,
        send: () => mapSpotsApi.confirmClaim({ params: { id, claimId } }),
        // The time is stamped from now and not from the device's clock.
        change: (claims) =>
          claims.map((claim) =>
            claim.id === claimId ? { ...claim, confirmedAt: new Date(now).toISOString() } : claim,
          ),
      }),
    cancelBooking: (claimId) =>
      sendChange({
        spotId: id,
        send: () => mapSpotsApi.cancelBooking({ params: { id, claimId } }),
        change: (claims) => claims.filter((claim) => claim.id !== claimId),
      }),
  })

  return {
    create,
    update,
    edit,
    reassign,
    remove,
    actionsFor,
    /** The running farm claim needs no id. */
    release: (id: number, ended: SpotClaim) =>
      sendChange({
        spotId: id,
        send: () =>
          mapSpotsApi.release({
            params: { id },
            body: { claimId: ended.role === SpotRole.FARM ? undefined : ended.id },
          }),
        // The claim leaves the list by its id, even where the request was sent without one.
        change: (claims) => claims.filter((claim) => claim.id !== ended.id),
      }),
    /** The last booking that was sent has gone through. */
    isBooked: book.isSuccess,
    isBusy: book.isPending || changeClaim.isPending || reassign.isPending,
    violation,
    // The stored violation brings its own spot, booking and send function, so the override reaches
    // the spot where the rule was broken even if another is selected. Without a violation nothing
    // is sent.
    override: () => violation && sendBooking({ ...violation, force: true }),
    // Known from the moment of asking: the live event can outrun the answer.
    deletedByUserId: remove.isError ? undefined : remove.variables,
  }
}
