/*
 * Lets the user pick, preview and remove a clan logo, and keeps the logo's address in the form
 * field `name`. A chosen file is first read for its size: one that is already 2:1 is uploaded as
 * it is, any other waits in `fileToCrop` for the crop modal, which hands its result to the same
 * `send`. The field takes the new address after the upload succeeds, so a failed or abandoned
 * attempt leaves the old logo in place. Reading and uploading report their failures through one
 * toast.
 */
import { useMutation } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { type ChangeEvent, useId, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { serverErrorCode } from '@/api/errors'
import { settingsApi } from '@/api/settings'
import { Button } from '@/components/Button/Button'
import { useField } from '@/components/form/useField'
import { useHoldSubmit } from '@/components/form/useFormState'
import { IconImage } from '@/components/icons/IconImage'
import { Label } from '@/components/Label/Label'
import { Picture } from '@/components/Picture/Picture'
import { TextButton } from '@/components/TextButton/TextButton'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { useOpening } from '@/hooks/useOpening'
import { cx } from '@/utils/cx'
import styles from './clanData.module.css'
import type { ClanDataValues } from './clanDataForm'
import { ClanLogoCropModal } from './ClanLogoCropModal'
import { isPixelArt, isTwoToOne } from './logoCrop'
import { readImageSize } from './logoFiles'

/**
 * The browser uses this list to filter its file picker and does not enforce it, so a file of
 * another kind can still arrive; one that cannot be decoded ends in `reportFailure`.
 */
const ACCEPTED_TYPES = 'image/png,image/jpeg,image/gif,image/webp'

export function ClanLogoField({ name, label }: { name: keyof ClanDataValues; label: string }) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const { value, error, setValue } = useField<string>(name)
  const inputId = useId()
  const inputRef = useRef<HTMLInputElement>(null)
  // Doubles as the open state of the crop modal: a file here shows it, undefined closes it.
  const [fileToCrop, setFileToCrop] = useState<File>()
  // Worked out anew each time a preview loads, from its natural width: a crest 64 pixels wide or
  // less gets the pixelated style, one 65 wide does not.
  const [isPixelated, setPixelated] = useState(false)

  // One server code has its own text; whatever else fails, an unreadable picture included, is
  // reported as an upload error.
  function reportFailure(failure: unknown) {
    const isWrongShape = serverErrorCode(failure) === ErrorCode.CLAN_LOGO_NOT_2_TO_1
    showToast('danger', t(`settings.clan_data.logo.${isWrongShape ? 'not_2_to_1' : 'upload_error'}`))
  }

  const upload = useMutation({
    mutationFn: (file: File) => settingsApi.uploadClanLogo({ body: {}, file: { key: 'logo', file } }),
    onError: reportFailure,
  })
  // Of two files chosen in a row only the later one counts, since `mutate` forgets what the first was to lead to.
  const reading = useMutation({ mutationFn: readImageSize, onError: reportFailure })
  // Both steps count, since the field still holds the previous address until the upload has
  // answered.
  useHoldSubmit(reading.isPending || upload.isPending)

  const cropping = useOpening(fileToCrop)
  // `isStillWanted` is asked when the upload answers, not when it starts. If it then says no, the
  // address is dropped and the field keeps its value. A direct upload has no modal to outlive, so
  // its default says yes.
  function send(logo: File, isStillWanted = () => true) {
    upload.mutate(logo, {
      onSuccess({ url }) {
        if (!isStillWanted()) return
        setValue(url)
        setFileToCrop(undefined)
      },
    })
  }

  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    const file = target.files?.[0]
    // Or choosing the same file again would be no change.
    target.value = ''
    if (!file) return
    // A 200 × 100 file goes straight to `send`; a 300 × 100 one opens the modal instead.
    reading.mutate(file, { onSuccess: (size) => (isTwoToOne(size) ? send(file) : setFileToCrop(file)) })
  }

  return (
    <div className={styles.stack}>
      <Label htmlFor={inputId}>{label}</Label>
      <input ref={inputRef} id={inputId} type="file" hidden accept={ACCEPTED_TYPES} onChange={choose} />
      <div className={styles.logoRow}>
        <div className={styles.preview}>
          {value ? (
            <Picture
              src={value}
              alt={label}
              className={cx(isPixelated && styles.pixelated)}
              onLoad={({ currentTarget }) => setPixelated(isPixelArt(currentTarget.naturalWidth))}
            />
          ) : (
            <IconImage aria-hidden />
          )}
        </div>
        <div className={styles.stack}>
          <div className={styles.buttons}>
            <Button variant="secondary" size="s" disabled={upload.isPending} onClick={() => inputRef.current?.click()}>
              {t(value ? 'settings.clan_data.logo.change' : 'settings.clan_data.logo.upload')}
            </Button>
            {value && (
              <TextButton variant="danger" size="s" onClick={() => setValue('')}>
                {t('settings.clan_data.logo.remove')}
              </TextButton>
            )}
          </div>
          <Typography type="xs-body" color="tertiary">
            {t('settings.clan_data.logo.hint')}
          </Typography>
        </div>
      </div>
      {error && (
        <Typography type="xs-body" color="danger">
          {error}
        </Typography>
      )}
      {fileToCrop && (
        <ClanLogoCropModal
          file={fileToCrop}
          isSaving={upload.isPending}
          onCancel={() => setFileToCrop(undefined)}
          onApply={(logo) => send(logo, cropping.remember())}
        />
      )}
    </div>
  )
}
