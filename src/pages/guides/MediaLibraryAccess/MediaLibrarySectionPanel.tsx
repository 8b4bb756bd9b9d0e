/*
 * Draws one section: its heading, an upload control, the images awaiting review and the image
 * grid, followed by its subsections as nested panels of the same kind. Each panel runs its own two
 * queries under keys that hold the section's id. Uploads, reviews and image changes all end in one
 * refresh of both queries.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { fetchPendingImages, fetchSectionImages } from '@/api/mediaQueries'
import type { MediaSection } from '@/api/records/media'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { PendingImages } from '@/components/MediaImages/PendingImages'
import { MediaLibraryUploadPanel } from '@/components/MediaLibraryUploadPanel/MediaLibraryUploadPanel'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './MediaLibrarySectionPanel.module.css'
import { SectionHeading, type SectionActions } from './SectionHeading'
import { SectionImages } from './SectionImages'

interface MediaLibrarySectionPanelProps extends SectionActions {
  section: MediaSection
  search: string
  subsections?: readonly MediaSection[]
  isSubsection?: boolean
}

/**
 * onAddSubsection is taken out of the rest so that `actions` doesn't carry it into the nested
 * panels. Without it their headings show no add button, which keeps the tree at two levels. Nested
 * panels get no subsections either, so the recursion stops there.
 */
export function MediaLibrarySectionPanel({
  section,
  search,
  subsections = [],
  isSubsection = false,
  onAddSubsection,
  ...actions
}: MediaLibrarySectionPanelProps) {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  // The id in the key keeps the sections apart in the cache; with a shared key they would show
  // each other's images.
  const imagesKey = ['media-library-manager-images', section.id]
  const pendingKey = ['media-library-manager-pending', section.id]
  const { data: images = [], isLoading } = useQuery({
    queryKey: imagesKey,
    queryFn: () => fetchSectionImages(section.id),
  })
  // This query has no loading state of its own: the pending block simply appears once the list has
  // entries.
  const { data: pending = [] } = useQuery({ queryKey: pendingKey, queryFn: () => fetchPendingImages(section.id) })
  // Both lists are refreshed together, as an upload or a review may change either. The promise is
  // dropped, so callers don't wait for the refetch.
  const refresh = () => void invalidateKeys(queryClient, [imagesKey, pendingKey])

  return (
    <div
      role="group"
      aria-label={section.title}
      className={cx(styles.panel, isSubsection ? styles.subsection : styles.topLevel)}
    >
      <div className={styles.header}>
        <SectionHeading section={section} isSubsection={isSubsection} onAddSubsection={onAddSubsection} {...actions} />
        <MediaLibraryUploadPanel
          sectionId={section.id}
          triggerClassName={styles.upload}
          reviewClassName={styles.review}
          onUploaded={refresh}
        />
      </div>
      {pending.length > 0 && (
        <div className={styles.pending}>
          <Typography type="xs-strong" color="warning" uppercase>
            {t('media_library.pending_toggle', { count: pending.length })}
          </Typography>
          <PendingImages images={pending} onReviewed={refresh} />
        </div>
      )}
      {isLoading ? (
        <LoadingState title={t('common.states.loading')} />
      ) : (
        <SectionImages images={images} search={search} onChanged={refresh} />
      )}
      {subsections.map((subsection) => (
        <MediaLibrarySectionPanel key={subsection.id} section={subsection} search={search} isSubsection {...actions} />
      ))}
    </div>
  )
}
