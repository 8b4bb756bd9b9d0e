/*
 * Gathers the writes on one location: its form, preview, map image and pictures. Most of them put
 * their result in the cached location as soon as the server accepts it, and all share a follow-up
 * that reports failures and invalidates both this location and the list of locations. Size limits
 * are checked in the returned functions, before a mutation starts.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { applyAnswer, invalidateKeys } from '@/api/invalidation'
import { mapLocationsApi } from '@/api/mapLocations'
import { readLatest } from '@/api/readLatest'
import type { MapLocationDetail } from '@/api/records/location'
import type { FormSave } from '@/components/form/types'
import { useToast } from '@/components/Toast/useToast'
import { type LocationFormValues, toLocationFormValues, toLocationUpdate } from '../location/locationForm'
import { LOCATION_IMAGE_MAX_BYTES, pictureUpload } from '../location/pictures'
import { locationQuery, mapKeys } from '../queries'
import { useFailureToast } from '../useFailureToast'

interface LocationEdit extends FormSave<LocationFormValues> {
  location: MapLocationDetail
}

/** What follows every request on a location. A failure refetches too: part of a request may have gone through. */
export function useLocationFollowUp(id: number) {
  const client = useQueryClient()
  return {
    onError: useFailureToast(),
    // The list is refreshed along with the location, so that both show the same data after a
    // change.
    onSettled: () => invalidateKeys(client, [locationQuery(id).queryKey, mapKeys.locations]),
  }
}

export function useLocationEdits(id: number) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const followUp = useLocationFollowUp(id)
  /** Does not wait for the read that follows, which may fail. */
  const showChange = (change: (location: MapLocationDetail) => Partial<MapLocationDetail>) =>
    applyAnswer(client, locationQuery(id).queryKey, (location) => location && { ...location, ...change(location) })

  const save = useMutation({
    async mutationFn({ location, values, over }: LocationEdit) {
      // The form may have been open for a while, so the update is built on the newest record: over
      // gets that record's form values, and its result is what is sent.
      const latest = await readLatest(location, locationQuery(id))
      const body = toLocationUpdate(over(toLocationFormValues(latest)))
      await mapLocationsApi.update({ params: { id }, body })
      // Shown before the preview is uploaded, so the saved fields stay visible even if the upload
      // then fails.
      await showChange(() => body)
      // At most one file is used; with none the save ends here.
      const [preview] = values.files
      if (preview) await mapLocationsApi.uploadPreview(pictureUpload(id, preview))
    },
    ...followUp,
  })
  const resetPreview = useMutation({
    mutationFn: () => mapLocationsApi.deletePreview({ params: { id } }),
    onSuccess: () => showChange(() => ({ previewUrl: null })),
    ...followUp,
  })
  const uploadMap = useMutation({
    mutationFn: (file: File) => mapLocationsApi.uploadMapImage(pictureUpload(id, file)),
    ...followUp,
  })

  const addImages = useMutation({
    async mutationFn(files: File[]) {
      let lastId: number | undefined
      // One at a time, in the order given. If the third of three fails, the first two are already
      // saved and shown, and the rest are not sent.
      for (const file of files) {
        const added = await mapLocationsApi.uploadImage(pictureUpload(id, file))
        // Any entry with the same id is dropped first, so a picture that a refetch already brought
        // in is not listed twice.
        await showChange(({ images }) => ({ images: [...images.filter((image) => image.id !== added.id), added] }))
        lastId = added.id
      }
      return lastId
    },
    ...followUp,
  })
  const deleteImage = useMutation({
    mutationFn: (imageId: number) => mapLocationsApi.deleteImage({ params: { id, imageId } }),
    onSuccess: (_answer, imageId) =>
      showChange(({ images }) => ({ images: images.filter((image) => image.id !== imageId) })),
    ...followUp,
  })

  /** One toast covers all the files left out. */
  function smallEnough(files: File[]): File[] {
    // A file of exactly the limit is accepted.
    const accepted = files.filter(({ size }) => size <= LOCATION_IMAGE_MAX_BYTES)
    if (accepted.length < files.length) showToast('danger', t('locations.imageTooLarge'))
    return accepted
  }

  return {
    save,
    resetPreview,
    deleteImage,
    isUploadingMap: uploadMap.isPending,
    isAddingImages: addImages.isPending,
    uploadMap(file: File) {
      if (smallEnough([file]).length > 0) uploadMap.mutate(file)
    },
    // The files within the limit go up even when others were too large. onAdded runs once, with
    // the id of the last picture, and only if every upload succeeded.
    addImages(files: File[], onAdded: (lastId: number) => void) {
      const accepted = smallEnough(files)
      if (accepted.length > 0) addImages.mutate(accepted, { onSuccess: (lastId) => lastId && onAdded(lastId) })
    },
  }
}
