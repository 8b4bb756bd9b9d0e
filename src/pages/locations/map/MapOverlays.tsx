/*
 * Renders the controls and messages that go with the map: a toolbar with toggle buttons, a hint
 * that may be cancelled, and a notice for a picture that fails to load. The caller decides which
 * tool is active and what a click or a cancel does.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconClose } from '@/components/icons/IconClose'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import { isKeyTaken, usePageKeys } from '../pageKeys'
import styles from './MapOverlays.module.css'

export function MapToolbar({ children }: { children: ReactNode }) {
  const { t } = useTranslation()
  return (
    <div role="toolbar" aria-label={t('locations.drawings')} className={cx(styles.bar, styles.toolbar)}>
      {children}
    </div>
  )
}

interface MapToolButtonProps {
  icon: ReactNode
  label: string
  /**
   * Reaches assistive technology as `aria-pressed`, which makes the button a toggle.
   */
  isActive: boolean
  disabled?: boolean
  onClick: () => void
}

export function MapToolButton({ icon, label, isActive, disabled, onClick }: MapToolButtonProps) {
  return (
    <button type="button" className={styles.tool} aria-pressed={isActive} disabled={disabled} onClick={onClick}>
      <IconWrapper icon={icon} aria-hidden />
      {label}
    </button>
  )
}

interface MapHintProps {
  placement?: 'top' | 'bottom'
  /** Adds a cancel button, and answers Escape. */
  onClose?: () => void
  children: ReactNode
}

export function MapHint({ placement = 'top', onClose, children }: MapHintProps) {
  const { t } = useTranslation()
  // Called whether or not `onClose` is given, since hooks can't be conditional; without it Escape
  // does nothing here. A press that `isKeyTaken` reports is skipped, so one Escape doesn't also
  // cancel the hint.
  usePageKeys((event) => {
    if (event.key === 'Escape' && !isKeyTaken(event)) onClose?.()
  })

  return (
    <div role="status" className={cx(styles.bar, styles.hint, styles[placement])}>
      <div className={styles.hintContent}>{children}</div>
      {onClose && (
        <IconButton
          variant="ghost"
          size="s"
          icon={<IconClose />}
          aria-label={t('locations.cancel')}
          onClick={onClose}
        />
      )}
    </div>
  )
}

export function MapImageError() {
  const { t } = useTranslation()
  return (
    <div className={styles.error}>
      <Alert color="danger">{t('locations.imageError')}</Alert>
    </div>
  )
}
