import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { mapLocationsApi } from '@/api/mapLocations'
import type { MapLocation, NormalizedPoint } from '@/api/records/location'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useToast } from '@/components/Toast/useToast'
import type { LocationFormValues } from '../location/LocationFormModal'
import { pictureUpload } from '../location/pictures'
import { mapKeys } from '../queries'
import { useFailureToast } from '../useFailureToast'

export function useLocationActions() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const onError = useFailureToast()
  const refresh = () => invalidateKeys(client, [mapKeys.locations])

  const create = useMutation({
    async mutationFn({ preview, ...body }: LocationFormValues & { position: NormalizedPoint }) {
      const { id } = await mapLocationsApi.create({ body })
      // The location exists from here on: a form left open by a failed upload would create it a second time.
      try {
        if (preview) await mapLocationsApi.uploadPreview(pictureUpload(id, preview))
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
    onSuccess() {
      showToast('success', t('locations.moved'))
      refresh()
    },
    onError,
  })

  const toggleHidden = useMutation({
    mutationFn: ({ id, isHidden }: MapLocation) =>
      mapLocationsApi.update({ params: { id }, body: { isHidden: !isHidden } }),
    onSuccess: refresh,
    onError,
  })

  const removal = useConfirmAction({
    action: ({ id }: MapLocation) => mapLocationsApi.delete({ params: { id } }),
    onSuccess: refresh,
    onError(error): void {
      removal.close()
      onError(error)
    },
  })

  return { refresh, create, move, toggleHidden, removal }
}
