/*
 * Shows a section's images as a grid of cards that can be previewed, deleted and renamed in place.
 * The search filters by caption before drawing. Renames and deletions are reported through
 * onChanged, and the new images then come back in as props from the owner of the query.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { MediaImage } from '@/api/records/media'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconImage } from '@/components/icons/IconImage'
import { filterByCaption } from '@/components/MediaImages/library'
import gridStyles from '@/components/MediaImages/MediaImages.module.css'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { CaptionEditor } from './CaptionEditor'
import styles from './MediaLibrarySectionPanel.module.css'
import { PreviewButton } from './PreviewButton'
import { useImageDialogs } from './useImageDialogs'

interface SectionImagesProps {
  images: readonly MediaImage[]
  search: string
  onChanged: () => void
}

export function SectionImages({ images, search, onChanged }: SectionImagesProps) {
  const { t } = useTranslation()
  // A single id, so at most one caption is being edited. If image 5 ends its renaming after the
  // user has opened image 8, the id is 8 and stays 8, because ending 5 clears the state just when
  // it still holds 5.
  const [renamedId, setRenamedId] = useState<number>()
  const { preview, requestDelete, dialogs } = useImageDialogs(onChanged)
  const shown = filterByCaption(images, search)

  // An answer may come after the user has gone on to the next caption.
  const endRenaming = (id: number) => setRenamedId((current) => (current === id ? undefined : current))

  // The caption is a button until it is clicked; then the editor takes its place on that card
  // alone.
  const drawCard = (image: MediaImage) => (
    <li key={image.id} className={cx(gridStyles.card, styles.card)}>
      <PreviewButton image={image} onClick={() => preview(image)} />
      <RemoveButton size="xs" className={styles.delete} onClick={() => requestDelete(image)} />
      {image.id === renamedId ? (
        <CaptionEditor image={image} onRenamed={onChanged} onEnd={() => endRenaming(image.id)} />
      ) : (
        <button
          type="button"
          title={t('common.actions.edit')}
          className={styles.caption}
          onClick={() => setRenamedId(image.id)}
        >
          <Typography type="xs-midi" color="inherit" truncate>
            {image.caption || t('media_library.untitled')}
          </Typography>
        </button>
      )}
    </li>
  )

  // With no card to show, the title depends on the unfiltered list: if it has images, the search
  // hid them all, otherwise the section is empty. The dialogs stand outside this choice, so they
  // stay mounted when the last card goes.
  return (
    <>
      {shown.length > 0 ? (
        <ul className={gridStyles.grid}>{shown.map(drawCard)}</ul>
      ) : (
        <EmptyState
          icon={<IconImage />}
          className={styles.empty}
          title={t(images.length > 0 ? 'media_library_access.search_no_results' : 'media_library.empty')}
        />
      )}
      {dialogs}
    </>
  )
}
