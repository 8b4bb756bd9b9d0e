/*
 * A dialog for choosing an image from the media library, with search, a section filter, images
 * waiting for review and an upload panel. The filters live here and go into `usePickerLibrary`,
 * which returns the lists and rights to render. Uploads and reviews both end in `library.refresh`,
 * and a clicked row ends in `pick`.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconClock } from '@/components/icons/IconClock'
import { IconInfo } from '@/components/icons/IconInfo'
import { LibrarySearch } from '@/components/MediaImages/LibrarySearch'
import { PendingImages } from '@/components/MediaImages/PendingImages'
import { MediaLibraryUploadPanel } from '@/components/MediaLibraryUploadPanel/MediaLibraryUploadPanel'
import { Modal } from '@/components/Modal/Modal'
import { TextButton } from '@/components/TextButton/TextButton'
import styles from './MediaLibraryPicker.module.css'
import { PickerImageList } from './PickerImageList'
import { SectionMenu } from './SectionMenu'
import { usePickerLibrary } from './usePickerLibrary'

export interface MediaLibraryPickerProps {
  open: boolean
  onClose: () => void
  /** Gets the clicked image's address; `onClose` follows. */
  onSelect: (url: string) => void
  /** The party whose share of the party-scoped sections is listed and filled. */
  boostCheckPartyId?: number | string | null
}

export function MediaLibraryPicker({ open, onClose, onSelect, boostCheckPartyId }: MediaLibraryPickerProps) {
  const { t } = useTranslation()
  // Undefined means all sections. The hint, the menu and the upload target follow the `section`
  // that the hook returns, not this id.
  const [sectionId, setSectionId] = useState<number>()
  const [search, setSearch] = useState('')
  // Stays set when the last pending image is gone, so images that turn up later show unfolded
  // until another section is chosen.
  const [showsPending, setShowsPending] = useState(false)
  const library = usePickerLibrary({ open, sectionId, search, boostCheckPartyId })
  const { section, pendingImages } = library

  function choose(id: number | undefined) {
    setSectionId(id)
    // Folds the pending list, so each newly chosen section starts with its images in view.
    setShowsPending(false)
  }

  function pick(url: string) {
    // The rows stay on screen while the dialog fades out.
    if (!open) return
    // Goes before `onClose`, so the owner has the address before it closes or unmounts the dialog.
    onSelect(url)
    onClose()
  }

  // Has to name the same destination as the upload panel below: the chosen section, or Unsorted
  // when there is none.
  const hint = section
    ? t('media_library.upload_destination_hint', { title: section.title })
    : t('media_library.upload_unsorted_hint')
  // With section 7 chosen the panel gets `sectionId` 7 and `unsorted` false; with all sections it
  // gets null and true. The footer reaches the dialog only if the library allows uploads.
  const footer = (
    <div className={styles.footer}>
      <MediaLibraryUploadPanel
        sectionId={section?.id ?? null}
        unsorted={!section}
        partyIdQuery={library.partyScope}
        reviewClassName={styles.review}
        onUploaded={library.refresh}
      />
      <ActionButton icon={<IconInfo />} label={hint} />
    </div>
  )

  return (
    <Modal
      open={open}
      onClose={onClose}
      title={t('media_library.picker_title')}
      size="l"
      className={styles.modal}
      footer={library.canUpload ? footer : undefined}
    >
      <div className={styles.body}>
        <div className={styles.filters}>
          <LibrarySearch className={styles.search} value={search} onChange={setSearch} />
          <SectionMenu sections={library.sections} chosen={section} onChoose={choose} />
        </div>
        {pendingImages.length > 0 && (
          <>
            <TextButton
              variant="muted"
              size="s"
              startIcon={<IconClock />}
              className={styles.pendingToggle}
              aria-expanded={showsPending}
              onClick={() => setShowsPending(!showsPending)}
            >
              {t('media_library.pending_toggle', { count: pendingImages.length })}
            </TextButton>
            {showsPending && <PendingImages images={pendingImages} onReviewed={library.refresh} />}
          </>
        )}
        <PickerImageList
          images={library.images}
          isLoading={library.isLoading}
          isSearching={library.isSearching}
          showsSections={library.isCombined}
          onPick={pick}
        />
      </div>
    </Modal>
  )
}
