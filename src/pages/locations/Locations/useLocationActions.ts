/*
 * Bundles the requests that change map locations with what must follow them: a message, the cached
 * list and a refresh. After success the known change is written into the cached list first and the
 * query is invalidated next, so the page need not wait for a new read. Failures show a message and
 * refresh too.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { mapLocationsApi } from '@/api/mapLocations'
import type { MapLocation, NormalizedPoint } from '@/api/records/location'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useToast } from '@/components/Toast/useToast'
import { type LocationFormValues, toLocationInput } from '../location/locationForm'
import { pictureUpload } from '../location/pictures'
import { addListed, changeListed, mapKeys } from '../queries'
import { useFailureToast } from '../useFailureToast'

export function useLocationActions() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const showFailure = useFailureToast()
  const refresh = () => invalidateKeys(client, [mapKeys.locations])

  async function show(id: number, change: (location: MapLocation) => MapLocation | undefined) {
    // The change is applied before the refresh; the other way round, the fresh data could be
    // overwritten by an older copy with the change on top.
    await changeListed(client, mapKeys.locations, id, change)
    refresh()
  }

  /** What was refused may have been changed by somebody else. */
  function onError(error: unknown) {
    showFailure(error)
    refresh()
  }

  const create = useMutation({
    // A failed upload is caught inside, so the mutation still counts as successful and its caller
    // can close the form. Only a failed creation rejects.
    async mutationFn({ values, position }: { values: LocationFormValues; position: NormalizedPoint }) {
      const body = { ...toLocationInput(values), position }
      const location = await mapLocationsApi.create({ body })
      // The answer may hold no more than the new id.
      await addListed(client, mapKeys.locations, { ...body, ...location })
      // The location exists from here on: a form left open by a failed upload would create it a second time.
      try {
        // Uploads at most one picture, the first; without a file the creation is already complete.
        const [preview] = values.files
        if (preview) await mapLocationsApi.uploadPreview(pictureUpload(location.id, preview))
        showToast('success', t('locations.created'))
      } catch (error) {
        onError(error)
      }
    },
    onSuccess: refresh,
    onError,
  })

  const move = useMutation({
    mutationFn: ({ id, position }: Pick<MapLocation, 'id' | 'position'>) =>
      mapLocationsApi.update({ params: { id }, body: { position } }),
    // Returning the promise keeps the mutation pending until the cached list holds the new
    // position. The page's own success callback, which ends the move, runs after that.
    onSuccess(_answer, { id, position }) {
      showToast('success', t('locations.moved'))
      return show(id, (location) => ({ ...location, position }))
    },
    onError,
  })

  // The request and the cached list both use the opposite of the state passed in, not of the
  // latest one, so both agree on the same target even if the list changed meanwhile.
  const toggleHidden = useMutation({
    mutationFn: ({ id, isHidden }: MapLocation) =>
      mapLocationsApi.update({ params: { id }, body: { isHidden: !isHidden } }),
    onSuccess: (_answer, { id, isHidden }) => show(id, (location) => ({ ...location, isHidden: !isHidden })),
    onError,
  })

  // The catch stands last, so it covers a failure in updating the list as well as a refused
  // deletion. The action therefore resolves either way.
  const removal = useConfirmAction({
    // A failure is reported and closes the question too.
    action: ({ id }: MapLocation) =>
      mapLocationsApi
        .delete({ params: { id } })
        .then(() => show(id, () => undefined))
        .catch(onError),
  })

  return { refresh, create, move, toggleHidden, removal }
}
