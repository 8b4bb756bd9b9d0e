/*
 * Lets a user pick files through a chooser or a drop, or give a picture link instead. Both file
 * routes lead through `useFileIntake` to `take`, which screens the files and reports the accepted
 * ones through `onChange`; the owner holds the list, and only the latest refusal is kept here.
 * Files and link shut each other out: a link locks the zone, and chosen files take the place of
 * the link field.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Field, type FieldProps } from '@/components/Field/Field'
import { useFieldIds } from '@/components/Field/useFieldIds'
import { IconUpload } from '@/components/icons/IconUpload'
import { ImageLinkField } from '@/components/ImageLinkField/ImageLinkField'
import { Typography } from '@/components/Typography/Typography'
import { onActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import { ChosenFiles } from './ChosenFiles'
import { formatFileSize, screenFiles, type FileLimits } from './fileRules'
import styles from './FileUploader.module.css'
import { useFileIntake } from './useFileIntake'

export interface FileUploaderProps extends FieldProps, FileLimits {
  value?: File[]
  onChange: (files: File[]) => void
  /** Without it a new choice replaces the list. */
  multiple?: boolean
  link?: string
  /** Offers a picture link as the alternative to a file. */
  onLinkChange?: (link: string) => void
  linkMaxLength?: number
}

/** Only chooses files; the owner uploads them. */
export function FileUploader({
  value = [],
  onChange,
  label,
  helperText,
  error: givenError,
  accept,
  multiple = false,
  maxSize,
  maxFiles,
  size = 'm',
  disabled = false,
  className,
  link = '',
  onLinkChange,
  linkMaxLength,
}: FileUploaderProps) {
  const { t } = useTranslation()
  const [ownError, setOwnError] = useState<string>()
  // The owner's error covers the refusal kept here, which shows again if the owner's error goes
  // first.
  const error = givenError || ownError
  const { ids, controlProps } = useFieldIds({ error, helperText })
  // A link locks the file side only. The link field gets `disabled` instead, or a link once
  // entered could not be cleared.
  const locked = disabled || link !== ''
  const { isDragging, openChooser, inputProps, dropProps } = useFileIntake(take, { locked })

  // One choice can both add files and show an error, since the valid files are kept when others
  // are refused. A choice without refusals clears the earlier error.
  function take(incoming: File[]) {
    const { files, error: refusal } = screenFiles(incoming, value.length, { accept, maxFiles, maxSize }, t)
    setOwnError(refusal)
    // With a.png in the list and b.png and c.png accepted, `multiple` gives all three, and without
    // it b.png alone replaces a.png. If nothing was accepted the owner is not called, so the list
    // stays as it was.
    if (files.length > 0) onChange(multiple ? [...value, ...files] : files.slice(0, 1))
  }

  function remove(index: number) {
    // `toSpliced` returns a copy, which leaves the owner's array unchanged and gives React a new
    // reference to notice.
    onChange(value.toSpliced(index, 1))
    setOwnError(undefined)
  }

  // The zone is named after what a press does, not after what the file is for.
  const describedBy = [label && ids.label, controlProps['aria-describedby']].filter(Boolean).join(' ')
  // A missing limit drops out together with its separator. Without any limits the hint is an empty
  // string and its line is not drawn.
  const hint = [
    accept && `${t('common.file_uploader.accepted')}: ${accept}`,
    maxSize && `${t('common.file_uploader.max_size')}: ${formatFileSize(maxSize)}`,
  ]
    .filter(Boolean)
    .join(' • ')

  // The file input stands beside the zone, not in it, so the click that `openChooser` sends to it
  // does not bubble back into the zone's own handler. A div has no native disabled state, so the
  // zone leaves the tab order and says so through aria, while `useFileIntake` does the actual
  // blocking.
  return (
    <Field {...{ ids, label, error, helperText, size, className }} disabled={locked}>
      <input {...inputProps} {...controlProps} accept={accept} multiple={multiple} disabled={locked} />
      <div
        role="button"
        tabIndex={locked ? -1 : 0}
        aria-disabled={locked || undefined}
        aria-describedby={describedBy || undefined}
        className={cx(
          styles.zone,
          size === 's' && styles.small,
          error && styles.invalid,
          isDragging && styles.dragging,
        )}
        onClick={openChooser}
        onKeyDown={onActivationKey(openChooser)}
        {...dropProps}
      >
        <IconUpload size={size === 's' ? 24 : 32} className={styles.icon} aria-hidden />
        <Typography type="s-midi" color="secondary">
          {t(isDragging ? 'common.file_uploader.drop_here' : 'common.file_uploader.drag_drop')}
        </Typography>
        {hint && (
          <Typography type="xs-body" color="tertiary">
            {hint}
          </Typography>
        )}
      </div>
      {value.length > 0 ? (
        <ChosenFiles files={value} disabled={locked} onRemove={remove} />
      ) : (
        onLinkChange && (
          <ImageLinkField
            label={typeof label === 'string' ? label : label?.text}
            value={link}
            onChange={onLinkChange}
            maxLength={linkMaxLength}
            disabled={disabled}
          />
        )
      )}
    </Field>
  )
}
