/*
 * Draws the button that opens and closes the assistant, and reserves room for it on the page while
 * it is mounted. The parent owns the open state and the click; the button derives its icon and
 * label from them.
 */
import { type Ref, useLayoutEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { IconAssistant } from '@/components/icons/IconAssistant'
import { IconClose } from '@/components/icons/IconClose'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { isViewingAs } from '@/store/session'
import { cx } from '@/utils/cx'
import styles from './Launcher.module.css'

interface LauncherProps {
  ref: Ref<HTMLButtonElement>
  isOpen: boolean
  onClick: () => void
}

export function Launcher({ ref, isOpen, onClick }: LauncherProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()

  // The page area adds this to its bottom padding, so that a page's last controls can scroll clear of the button.
  useLayoutEffect(() => {
    const { style } = document.documentElement
    // Set on the root element, so the whole document inherits it, and in a layout effect, so the
    // padding is there before the first paint.
    style.setProperty('--launcher-room', '48px')
    // removeProperty returns the old value, and void keeps that from becoming the cleanup's
    // result.
    return () => void style.removeProperty('--launcher-room')
  }, [])

  return (
    <button
      ref={ref}
      type="button"
      aria-label={t(isOpen ? 'common.actions.close' : 'ai_assistant.open')}
      aria-expanded={isOpen}
      title={t('ai_assistant.title')}
      className={cx(styles.launcher, isMobile && styles.mobile, isMobile && isViewingAs() && styles.aboveBar)}
      onClick={onClick}
    >
      {isOpen ? <IconClose size={20} aria-hidden /> : <IconAssistant size={22} aria-hidden />}
    </button>
  )
}
