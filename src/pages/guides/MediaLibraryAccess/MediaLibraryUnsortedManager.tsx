/*
 * Lists the images that have no section yet, each with a preview, a select to move it into a
 * section and a delete button. A move updates the image's section and invalidates the unsorted
 * query, and the row goes when the refetched list no longer has the image. Deletion runs through
 * the shared image dialogs, which call the refresh given to them.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import { mediaSectionsQuery, unsortedImagesQuery } from '@/api/mediaQueries'
import type { MediaSection } from '@/api/records/media'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconImage } from '@/components/icons/IconImage'
import { mediaSectionIcon } from '@/components/icons/mediaSectionIcon'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { sectionTree } from '@/components/MediaImages/library'
import { SelectField, type SelectOption } from '@/components/SelectField/SelectField'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import styles from './MediaLibraryAccess.module.css'
import { PreviewButton } from './PreviewButton'
import { useImageDialogs } from './useImageDialogs'

/**
 * Select values are strings, so the id becomes text here and is turned back with Number when an
 * image is moved. A subsection titled Maps is labelled "— Maps", which sets it off from the
 * top-level sections.
 */
function toOption({ id, title, icon, parentId }: MediaSection): SelectOption {
  return { value: String(id), label: parentId === null ? title : `— ${title}`, startIcon: mediaSectionIcon(icon) }
}

export function MediaLibraryUnsortedManager() {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  // Sections aren't waited for: until they arrive the rows are drawn with an empty list of
  // options.
  const { data: sections = [] } = useQuery(mediaSectionsQuery)
  const { data: images = [], isLoading } = useQuery(unsortedImagesQuery)
  const refresh = () => void queryClient.invalidateQueries({ queryKey: unsortedImagesQuery.queryKey })
  const { preview, requestDelete, dialogs } = useImageDialogs(refresh)

  // One mutation serves all rows, so while a move is pending the select in every row is disabled.
  const { mutate: move, isPending: isMoving } = useMutationWithToast({
    mutationFn: ({ id, sectionId }: { id: number; sectionId: number }) =>
      mediaLibraryApi.updateImage({ params: { id }, body: { sectionId } }),
    invalidates: [unsortedImagesQuery.queryKey],
    success: 'media_library_access.unsorted_move_success',
    failure: 'media_library_access.unsorted_move_error',
  })

  // This return has to stay below the hooks, since React needs the same hooks to run in the same
  // order on each render.
  if (isLoading) return <LoadingState title={t('common.states.loading')} />
  // Puts each section directly before its own subsections. Section A with B and C, followed by D,
  // gives the options A, B, C, D.
  const options = sectionTree(sections).flatMap(({ section, subsections }) => [section, ...subsections].map(toOption))

  // The caption falls back to the untitled label when it is empty as well as when it is missing.
  // The select starts a move as soon as a section is picked, and an empty choice is ignored.
  const rows = images.map((image) => (
    <li key={image.id} className={styles.unsortedRow}>
      <PreviewButton image={image} onClick={() => preview(image)} />
      <div className={styles.texts}>
        <Typography type="m-midi" truncate>
          {image.caption || t('media_library.untitled')}
        </Typography>
        <Typography type="xs-body" color="tertiary" truncate>
          {image.uploadedByNickname}
        </Typography>
      </div>
      <SelectField
        size="s"
        className={styles.move}
        placeholder={t('media_library_access.move_to_placeholder')}
        options={options}
        disabled={isMoving}
        onChange={(sectionId) => sectionId && move({ id: image.id, sectionId: Number(sectionId) })}
      />
      <RemoveButton onClick={() => requestDelete(image)} />
    </li>
  ))

  return (
    <>
      {rows.length > 0 ? (
        <ul className={styles.unsorted}>{rows}</ul>
      ) : (
        <EmptyState icon={<IconImage />} title={t('media_library_access.no_unsorted')} />
      )}
      {dialogs}
    </>
  )
}
