/*
 * Provides the two picture controls of the item form: a preview, and a choice between uploading a
 * file and typing a link. Both work on the form's `icon` and `iconLink` values, so a change made
 * in `IconSource` shows up in `IconPreview` without passing props between them. Setting one source
 * clears the other, which leaves a single picture to save.
 */
import { isHttpUrl } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { isAcceptedFile } from '@/components/FileUploader/fileRules'
import { useFileIntake } from '@/components/FileUploader/useFileIntake'
import { useField } from '@/components/form/useField'
import { useFormState } from '@/components/form/useFormState'
import { IconImage } from '@/components/icons/IconImage'
import { IconUpload } from '@/components/icons/IconUpload'
import { Label } from '@/components/Label/Label'
import { Picture } from '@/components/Picture/Picture'
import { TextField } from '@/components/TextField/TextField'
import { useToast } from '@/components/Toast/useToast'
import { useObjectUrl } from '@/hooks/useObjectUrl'
import type { ItemIconValues } from './itemIconForm'
import styles from './ItemIconFormModal.module.css'

const ITEM_ICON_TYPES = 'image/png,image/jpeg,image/webp,image/gif'
/**
 * One mebibyte, 1,048,576 bytes. A file of exactly this size is accepted, since the check refuses
 * only larger ones.
 */
const ITEM_ICON_MAX_BYTES = 1024 * 1024
const LINK_MAX_LENGTH = 500

export function IconPreview({ currentUrl }: { currentUrl?: string }) {
  const { t } = useTranslation()
  const { values } = useFormState<ItemIconValues>()
  const link = values.iconLink.trim()
  // The chosen file comes first, then a link that is a valid HTTP address, then the item's current
  // picture. A half-typed link therefore leaves the current picture in view.
  const src = useObjectUrl(values.icon[0]) ?? (isHttpUrl(link) ? link : currentUrl)
  const title = t('admin.item_icons.form.preview')
  return (
    <div title={title} className={styles.preview}>
      {src ? <Picture src={src} alt={title} /> : <IconImage aria-hidden />}
    </div>
  )
}

/** A file or a link, never both: the one given last wins. */
export function IconSource({ hint }: { hint?: string }) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const icon = useField<File[]>('icon')
  const link = useField<string>('iconLink')
  const chosen = icon.value?.[0]

  // Takes the first file and does nothing when none was given. The type is checked here as well
  // because `accept` on an input merely guides the file dialog and does not enforce the type. A
  // refused file shows a toast and leaves the earlier file or link as it was.
  const { openChooser, inputProps } = useFileIntake(([file]) => {
    if (!file) return
    if (!isAcceptedFile(file, ITEM_ICON_TYPES)) showToast('danger', t('admin.item_icons.form.icon_type'))
    else if (file.size > ITEM_ICON_MAX_BYTES) showToast('danger', t('admin.item_icons.form.icon_size'))
    else {
      icon.setValue([file])
      link.setValue('')
    }
  })

  function changeLink(text: string) {
    link.setValue(text)
    // Only non-empty text drops the file, so an emptied link field does not discard a file that
    // was chosen.
    if (text && chosen) icon.setValue([])
  }

  return (
    <div role="group" aria-label={t('admin.item_icons.form.icon')} className={styles.source}>
      <Label description={hint}>{t('admin.item_icons.form.icon')}</Label>
      <div className={styles.choices}>
        <input {...inputProps} accept={ITEM_ICON_TYPES} />
        <Button variant="secondary" startIcon={<IconUpload />} className={styles.upload} onClick={openChooser}>
          <span className={styles.fileName}>{chosen?.name ?? t('admin.item_icons.form.upload')}</span>
        </Button>
        <TextField
          name={link.name}
          aria-label={t('admin.item_icons.form.link_placeholder')}
          placeholder={t('admin.item_icons.form.link_placeholder')}
          maxLength={LINK_MAX_LENGTH}
          className={styles.link}
          value={link.value}
          error={link.error}
          onChange={changeLink}
          onBlur={link.onBlur}
        />
      </div>
      {icon.error && (
        <p role="alert" className={styles.error}>
          {icon.error}
        </p>
      )}
    </div>
  )
}
