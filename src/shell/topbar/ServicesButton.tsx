/*
 * Draws a top bar button whose translated label is its text, tooltip and accessible name at once;
 * the caller decides what a click does.
 */
import { useTranslation } from 'react-i18next'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import styles from './ServicesButton.module.css'

interface ServicesButtonProps {
  /**
   * Marks the button as the current page through `aria-current`; its class stays the same.
   */
  active?: boolean
  onClick: () => void
}

export function ServicesButton({ active = false, onClick }: ServicesButtonProps) {
  const { t } = useTranslation()
  const label = t('topbar.services')

  return (
    <button
      type="button"
      className={styles.button}
      title={label}
      aria-label={label}
      aria-current={active ? 'page' : undefined}
      onClick={onClick}
    >
      <IconSparklesOutline size={16} aria-hidden />
      <span className={styles.label}>{label}</span>
    </button>
  )
}
