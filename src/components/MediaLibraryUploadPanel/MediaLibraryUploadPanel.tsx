/*
 * Takes chosen or dropped images and sends them through one upload run. Files enter by `take`,
 * which starts the run at once for clan leadership and otherwise adds them to the grid held in
 * state. Cards edit or remove grid items by id, and the grid's button sends them together. Stored
 * items then leave the grid, while failed ones stay with an error and can be sent again.
 */
import { isClanLeadershipRole } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { IconUpload } from '@/components/icons/IconUpload'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { useMe } from '@/hooks/useMe'
import { cx } from '@/utils/cx'
import styles from './MediaLibraryUploadPanel.module.css'
import { toUploadItem, withNewItems, type UploadReviewItem } from './reviewItems'
import { UploadReviewCard } from './UploadReviewCard'
import { useUploadRun, type UploadDestination } from './useUploadRun'

const IMAGE_TYPES = 'image/jpeg,image/png,image/gif,image/webp'

export interface MediaLibraryUploadPanelProps extends UploadDestination {
  /** Called once per run that stored something. */
  onUploaded?: () => void
  triggerClassName?: string
  reviewClassName?: string
}

/**
 * Clan leadership uploads at once; everybody else first names the files in a grid. Trigger and grid are siblings, so
 * that the host can place each.
 */
export function MediaLibraryUploadPanel({
  onUploaded,
  triggerClassName,
  reviewClassName,
  ...destination
}: MediaLibraryUploadPanelProps) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  // Until the role is known this is false, so files picked that early go to the grid.
  const isDirect = isClanLeadershipRole(useMe().data?.role)
  const [items, setItems] = useState<UploadReviewItem[]>([])
  const { isUploading, run } = useUploadRun(destination, onUploaded)
  const { isDragging, openChooser, inputProps, dropProps } = useFileIntake(take)
  // Only direct uploads block the trigger. The grid can still take files during a run, because the
  // run works on the array it was given.
  const isBlocked = isDirect && isUploading

  // Direct items never enter the state, so a failure has no card to appear on and is shown as a
  // toast, one for each failed file.
  function take(files: File[]) {
    const added = files.map(toUploadItem)
    if (isDirect) void run(added, () => showToast('danger', t('media_library.upload_error')))
    else setItems((current) => withNewItems(current, added))
  }

  // Failures arrive while a run is still going, so the change is applied to the current list and
  // not to the one this render saw.
  function update(id: string, change: Partial<UploadReviewItem>) {
    setItems((current) => current.map((item) => (item.id === id ? { ...item, ...change } : item)))
  }

  // Compares ids and not objects, since `update` replaces the object of an item that it changes.
  function remove(leaving: UploadReviewItem[]) {
    setItems((current) => current.filter((item) => !leaving.some(({ id }) => id === item.id)))
  }

  // Files added after the click are not part of this run and stay in the grid. A refused run
  // resolves with an empty list, which removes nothing.
  async function uploadGrid() {
    remove(await run(items, ({ id }) => update(id, { error: t('media_library.upload_error') })))
  }

  return (
    <>
      <div className={cx(styles.trigger, isDragging && styles.dragging, triggerClassName)} {...dropProps}>
        <input {...inputProps} accept={IMAGE_TYPES} multiple />
        <Button variant="secondary" size="s" startIcon={<IconUpload />} disabled={isBlocked} onClick={openChooser}>
          {t(isBlocked ? 'media_library.uploading' : 'media_library.upload_action')}
        </Button>
      </div>
      {items.length > 0 && (
        <div className={cx(styles.review, reviewClassName)}>
          <ul className={styles.grid}>
            {items.map((item) => (
              <UploadReviewCard
                key={item.id}
                item={item}
                onCaptionChange={(caption) => update(item.id, { caption })}
                onRemove={() => remove([item])}
              />
            ))}
          </ul>
          <div className={styles.actions}>
            <Typography type="xs-body" color="tertiary">
              {t('media_library.latin_only_hint')}
            </Typography>
            <Button size="s" startIcon={<IconUpload />} disabled={isUploading} onClick={() => void uploadGrid()}>
              {isUploading
                ? t('media_library.uploading')
                : t('media_library.upload_action_count', { count: items.length })}
            </Button>
          </div>
        </div>
      )}
    </>
  )
}
