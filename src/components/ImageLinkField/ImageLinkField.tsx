/*
 * Edits an image address that the owner holds: the user types it or picks it from the media
 * library. The value, together with the last address that failed to load, decides between an error
 * with a plain icon and a live preview. A usable address may also be offered for saving to the
 * library through `useSaveImageLink`. The picker is mounted just while it is open, so it starts
 * afresh each time.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconImage } from '@/components/icons/IconImage'
import { MediaLibraryPicker, type MediaLibraryPickerProps } from '@/components/MediaLibraryPicker/MediaLibraryPicker'
import { TextButton } from '@/components/TextButton/TextButton'
import { TextField, type TextFieldProps } from '@/components/TextField/TextField'
import { singleClick } from '@/utils/singleClick'
import { hasHttpProtocol } from '@/utils/validators'
import styles from './ImageLinkField.module.css'
import { useSaveImageLink } from './useSaveImageLink'

export interface ImageLinkFieldProps extends Pick<MediaLibraryPickerProps, 'boostCheckPartyId'> {
  id?: string
  /** Not shown: only part of the input's accessible name. */
  label?: string
  value: string
  onChange: (value: string) => void
  maxLength?: number
  disabled?: boolean
  size?: TextFieldProps['size']
}

/** An image address, pasted or picked from the media library. Any text is passed on: the owner's rules decide. */
export function ImageLinkField({
  id,
  label,
  value,
  onChange,
  maxLength,
  disabled,
  size,
  boostCheckPartyId,
}: ImageLinkFieldProps) {
  const { t } = useTranslation()
  // Keeps the failed address, not a flag, so a changed value counts as usable at once without a
  // reset. If ".../a.pn" fails, typing the last letter gives ".../a.png", which differs from it,
  // and the preview tries again.
  const [brokenUrl, setBrokenUrl] = useState<string>()
  const [isPicking, setPicking] = useState(false)
  // Called on every render, even for empty or half-typed text. That is harmless, because the hook
  // just compares strings until `save` runs.
  const saving = useSaveImageLink(value)

  const isLink = hasHttpProtocol(value)
  const isUsable = isLink && value !== brokenUrl
  const placeholder = t('common.file_uploader.link_placeholder')
  // Worked out for a good value too, but shown only for a non-empty one that is not usable. An
  // empty field gets the icon and no error.
  const problem = t(isLink ? 'common.file_uploader.link_broken' : 'common.file_uploader.link_invalid')

  return (
    <div className={styles.field} data-size={size}>
      <TextField
        id={id}
        size={size}
        inputMode="url"
        autoComplete="off"
        aria-label={label ? `${label}: ${placeholder}` : placeholder}
        placeholder={placeholder}
        value={value}
        maxLength={maxLength}
        disabled={disabled}
        error={value && !isUsable ? problem : undefined}
        onChange={(text) => onChange(text.trim())}
      />
      <div className={styles.preview}>
        {isUsable ? (
          <img
            key={value}
            src={value}
            alt={t('common.a11y.image_preview')}
            referrerPolicy="no-referrer"
            onError={() => setBrokenUrl(value)}
          />
        ) : (
          <IconImage size={20} aria-hidden />
        )}
      </div>
      <div className={styles.actions}>
        <TextButton size="s" disabled={disabled} onClick={() => setPicking(true)}>
          {t('common.file_uploader.from_library')}
        </TextButton>
        {isUsable && saving.isOffered && (
          <TextButton
            size="s"
            disabled={disabled || saving.isPending || saving.isSaved}
            onClick={singleClick(saving.save)}
          >
            {t(saving.isSaved ? 'common.file_uploader.saved_to_library' : 'common.file_uploader.save_to_library')}
          </TextButton>
        )}
      </div>
      {isPicking && (
        <MediaLibraryPicker
          open
          boostCheckPartyId={boostCheckPartyId}
          onSelect={onChange}
          onClose={() => setPicking(false)}
        />
      )}
    </div>
  )
}
