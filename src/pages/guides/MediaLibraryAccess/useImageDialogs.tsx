/*
 * Keeps the state of two dialogs for a list of images and hands back the functions that open them
 * together with their markup. A deletion runs after confirmation and is given the caller's
 * refresh, since the list belongs to the caller.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import type { MediaImage } from '@/api/records/media'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { ImagePreviewModal } from '@/components/ImagePreviewModal/ImagePreviewModal'
import { DeleteDialog } from './DeleteDialog'

/** The preview and the delete confirmation of a list of images. The caller draws `dialogs`. */
export function useImageDialogs(refresh: () => void) {
  const { t } = useTranslation()
  // The previewed image doubles as the open flag: undefined means closed.
  const [previewed, setPreviewed] = useState<MediaImage>()
  const deletion = useConfirmAction({
    action: ({ id }: MediaImage) => mediaLibraryApi.deleteImage({ params: { id } }),
    refresh,
    successMessage: t('media_library_access.image_delete_success'),
    errorMessage: t('media_library_access.image_delete_error'),
  })

  // The title falls back from the caption to the section's title; an empty string is skipped too,
  // and with neither the modal gets undefined.
  const dialogs = (
    <>
      <ImagePreviewModal
        open={previewed !== undefined}
        onClose={() => setPreviewed(undefined)}
        imageUrl={previewed?.url ?? ''}
        title={previewed?.caption || previewed?.sectionTitle || undefined}
      />
      <DeleteDialog
        {...deletion.modalProps}
        title={t('media_library_access.delete_image')}
        message={t('media_library_access.delete_image_message')}
      />
    </>
  )

  return { preview: setPreviewed, requestDelete: deletion.request, dialogs }
}
