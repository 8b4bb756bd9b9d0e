/*
 * A one-field form that leaves the judging of an address to `onSubmit`: false shows the refusal at
 * the field, true clears it. The form neither empties itself nor closes anything after success, so
 * that is up to the caller.
 */
import { useState, type SyntheticEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { TextField } from '@/components/TextField/TextField'
import type { MessageKey } from '@/locales/i18n'
import styles from './GuideToolbar.module.css'

interface GuideAddressFormProps {
  initialAddress?: string
  placeholder: MessageKey
  submitLabel?: MessageKey
  refusal?: MessageKey
  /** Gets the trimmed text, and answers whether it was accepted. */
  onSubmit: (address: string) => boolean
}

export function GuideAddressForm({
  initialAddress = '',
  placeholder,
  submitLabel = 'guides.editor.video_insert',
  refusal = 'guides.editor.link_invalid',
  onSubmit,
}: GuideAddressFormProps) {
  const { t } = useTranslation()
  // Taken on mount only. A later change of `initialAddress` does not replace what is in the field.
  const [address, setAddress] = useState(initialAddress)
  const [isRefused, setIsRefused] = useState(false)

  function submit(event: SyntheticEvent) {
    // Keeps the browser from submitting the form itself and loading a page.
    event.preventDefault()
    setIsRefused(!onSubmit(address.trim()))
  }

  return (
    <form className={styles.addressForm} onSubmit={submit}>
      <TextField
        autoFocus
        size="s"
        inputMode="url"
        aria-label={t(placeholder)}
        placeholder={t(placeholder)}
        value={address}
        error={isRefused ? t(refusal) : undefined}
        onChange={(text) => {
          setAddress(text)
          // The refusal was about the earlier text, so it goes with the first edit.
          setIsRefused(false)
        }}
      />
      <Button type="submit" size="s">
        {t(submitLabel)}
      </Button>
    </form>
  )
}
