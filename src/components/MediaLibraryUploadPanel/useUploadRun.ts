import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import { useToast } from '@/components/Toast/useToast'
import type { UploadReviewItem } from './reviewItems'

export interface UploadDestination {
  sectionId: number | null
  /** The party whose share of the section is filled. */
  partyIdQuery?: string
  /** Uploads into Unsorted, whatever the section. */
  unsorted?: boolean
}

function senderFor({ sectionId, partyIdQuery, unsorted }: UploadDestination) {
  const parts = ({ file, caption }: UploadReviewItem) => ({ body: { caption }, file: { key: 'image', file } })
  if (unsorted) return (item: UploadReviewItem) => mediaLibraryApi.uploadUnsortedImage(parts(item))
  if (sectionId === null) return undefined
  return (item: UploadReviewItem) =>
    mediaLibraryApi.uploadImage({ params: { sectionId }, query: { partyId: partyIdQuery }, ...parts(item) })
}

/** Sends files one after another, and one run at a time. A failure does not stop the run. */
export function useUploadRun(destination: UploadDestination, onUploaded?: () => void) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const [isUploading, setUploading] = useState(false)
  // State would let two hand-overs through before the next drawing.
  const underWay = useRef(false)

  /** Resolves with the items that were stored. */
  async function run(items: UploadReviewItem[], onFailure: (item: UploadReviewItem) => void) {
    const send = senderFor(destination)
    if (underWay.current || !send) return []
    underWay.current = true
    setUploading(true)

    const stored: UploadReviewItem[] = []
    for (const item of items) {
      try {
        await send(item)
        stored.push(item)
      } catch {
        onFailure(item)
      }
    }

    underWay.current = false
    setUploading(false)
    const count = stored.length
    if (count > 0) {
      onUploaded?.()
      showToast(
        'success',
        count === 1 ? t('media_library.upload_success') : t('media_library.upload_success_count', { count }),
      )
    }
    return stored
  }

  return { isUploading, run }
}
