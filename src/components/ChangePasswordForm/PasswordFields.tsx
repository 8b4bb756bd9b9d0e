/*
 * Draws the three password boxes of a form from one fixed list, bound by name to the fields of
 * `PasswordValues`. The caller supplies labels and placeholders as message keys, and they are
 * translated here.
 */
import { useTranslation } from 'react-i18next'
import { BoundTextField } from '@/components/form/BoundTextField'
import { IconLock } from '@/components/icons/IconLock'
import type { MessageKey } from '@/locales/keys'
import type { PasswordValues } from './changePasswordSchema'

/**
 * The order here is the order on screen. `as const` keeps the names literal, so they can index
 * `texts`.
 */
const FIELDS = [
  { name: 'currentPassword', autoComplete: 'current-password' },
  { name: 'newPassword', autoComplete: 'new-password' },
  { name: 'confirmPassword', autoComplete: 'new-password' },
] as const

interface PasswordFieldsProps {
  texts: Record<keyof PasswordValues, { label: MessageKey; placeholder: MessageKey }>
}

export function PasswordFields({ texts }: PasswordFieldsProps) {
  const { t } = useTranslation()

  return FIELDS.map(({ name, autoComplete }) => (
    <BoundTextField<PasswordValues>
      key={name}
      name={name}
      type="password"
      withPasswordToggle
      autoComplete={autoComplete}
      startIcon={<IconLock />}
      label={t(texts[name].label)}
      placeholder={t(texts[name].placeholder)}
    />
  ))
}
