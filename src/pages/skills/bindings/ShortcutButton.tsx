import { useTranslation } from 'react-i18next'
import { IconKeyboard } from '@/components/icons/IconKeyboard'
import { cx } from '@/utils/cx'
import type { Binding } from './bindings'
import styles from './ShortcutButton.module.css'
import { useShortcutCapture } from './useShortcutCapture'

interface ShortcutButtonProps {
  binding: Binding
  /** What is being bound, for those who cannot see the row around the button. */
  name: string
  /** Gets no accelerator when the binding was removed. */
  onSaved?: (accelerator: string | undefined) => void
  className?: string
}

/** Shows one binding and captures a new one. It stores the binding and announces the change itself. */
export function ShortcutButton({ binding, name, onSaved, className }: ShortcutButtonProps) {
  const { t } = useTranslation()
  const { accelerator, isCapturing, toggle } = useShortcutCapture(binding, onSaved)
  return (
    <button
      type="button"
      aria-pressed={isCapturing}
      title={t('my_party.skills.shortcut.title', { skill: name })}
      className={cx(styles.button, accelerator && styles.set, isCapturing && styles.capturing, className)}
      onClick={toggle}
    >
      <IconKeyboard size={14} aria-hidden />
      <span className={styles.text}>
        {isCapturing ? t('my_party.skills.shortcut.press') : (accelerator ?? t('my_party.skills.set_shortcut'))}
      </span>
    </button>
  )
}
