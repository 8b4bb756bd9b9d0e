/*
 * Lets the user add files to a feedback request by choosing, dropping or pasting them, and lists
 * the picked ones with their upload state. All the state lives in `uploads`, which the owner
 * passes in: new files go to its `add`, and each row calls its `retry` or `remove`. The component
 * only draws the entries and the latest problem, so it changes when `uploads` does.
 */
import { useTranslation } from 'react-i18next'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconClose } from '@/components/icons/IconClose'
import { IconImage } from '@/components/icons/IconImage'
import { IconPaperclip } from '@/components/icons/IconPaperclip'
import { IconRefresh } from '@/components/icons/IconRefresh'
import { Picture } from '@/components/Picture/Picture'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { useObjectUrl } from '@/hooks/useObjectUrl'
import { usePastedFiles } from '@/hooks/usePastedFiles'
import { cx } from '@/utils/cx'
import styles from './AttachmentPicker.module.css'
import { FEEDBACK_ATTACHMENT_ACCEPT, FEEDBACK_MAX_ATTACHMENTS, formatFileSize, isPicture } from './attachmentRules'
import type { AttachmentUploads, PickedAttachment } from './useAttachmentUploads'

export function AttachmentPicker({ uploads }: { uploads: AttachmentUploads }) {
  const { t } = useTranslation()
  // `problem.reason` becomes part of a translation key, so every reason needs a text under
  // `feedback.attachments`.
  const { entries, problem } = uploads
  const { isDragging, openChooser, inputProps, dropProps } = useFileIntake(uploads.add)
  // Pasted files take the same way in as chosen and dropped ones. The button below is disabled
  // once the list is full, but pasting does not go through that button, so a limit on the number
  // of files cannot rest on it alone.
  usePastedFiles(uploads.add)

  return (
    <div className={styles.picker}>
      <div {...dropProps} className={cx(styles.zone, isDragging && styles.dragging)}>
        <IconPaperclip size={20} aria-hidden />
        <div className={styles.prompt}>
          <Typography type="s-body" color="secondary">
            {t('feedback.attachments.drop')}
          </Typography>
          <TextButton disabled={entries.length >= FEEDBACK_MAX_ATTACHMENTS} onClick={openChooser}>
            {t('feedback.attachments.pick')}
          </TextButton>
        </div>
        <Typography type="xs-body" color="tertiary">
          {t('feedback.attachments.hint', { count: FEEDBACK_MAX_ATTACHMENTS })}
        </Typography>
        <input {...inputProps} multiple accept={FEEDBACK_ATTACHMENT_ACCEPT} />
      </div>
      {problem && (
        <p role="alert" className={styles.problem}>
          {t(`feedback.attachments.${problem.reason}`, { name: problem.name, count: FEEDBACK_MAX_ATTACHMENTS })}
        </p>
      )}
      {entries.length > 0 && (
        <ul aria-label={t('feedback.attachments.title')} className={styles.files}>
          {entries.map((entry) => (
            <PickedFile key={entry.id} entry={entry} uploads={uploads} />
          ))}
        </ul>
      )}
    </div>
  )
}

/**
 * A row is in one of three states: failed, with a retry button; finished, with `result` set and
 * the file size shown; or under way, with a percentage and a bar. It can be removed in each of
 * them.
 */
function PickedFile({ entry, uploads }: { entry: PickedAttachment; uploads: AttachmentUploads }) {
  const { t } = useTranslation()
  const { file, failed, result } = entry
  // Only pictures get a preview; other files show an icon. The hook is called with undefined for
  // those, because a hook may not be skipped from one render to the next.
  const preview = useObjectUrl(isPicture(file) ? file : undefined)
  // `progress` is a fraction of 1: 0.456 becomes 46, which serves both as the number in the text
  // and as the width of the bar.
  const percent = Math.round(entry.progress * 100)
  // Shown only while `failed` is not set, as the failure text takes its place in the markup below.
  // The size appears once there is a `result`, not when the percentage reaches 100, so a row can
  // stand at 100% for a while.
  const progressText = result ? formatFileSize(file.size) : t('feedback.attachments.uploading', { percent })

  return (
    <li className={styles.file}>
      <span className={styles.thumbnail}>
        {preview ? <Picture src={preview} alt="" /> : <IconImage size={20} aria-hidden />}
      </span>
      <div className={styles.facts}>
        <Typography type="s-midi" truncate>
          {file.name}
        </Typography>
        <Typography type="xs-body" color={failed ? 'danger' : 'tertiary'}>
          {failed ? t('feedback.attachments.failed') : progressText}
        </Typography>
      </div>
      {failed && (
        <IconButton
          variant="ghost"
          size="s"
          icon={<IconRefresh />}
          aria-label={t('feedback.attachments.retry')}
          onClick={() => void uploads.retry(entry)}
        />
      )}
      <IconButton
        variant="ghost"
        size="s"
        icon={<IconClose />}
        aria-label={t('feedback.attachments.remove', { name: file.name })}
        onClick={() => uploads.remove(entry.id)}
      />
      {!failed && !result && <span className={styles.progress} style={{ width: `${percent}%` }} />}
    </li>
  )
}
