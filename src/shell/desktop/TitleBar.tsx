/*
 * Draws the window's title bar in the desktop program, with buttons that pass minimise, maximise
 * and close on to the host. While mounted it also keeps two marks on the document's root element
 * for stylesheets to read: the bar's height and whether the window is inactive. Both are taken
 * away again on unmount.
 */
import { useEffect, useLayoutEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconClose } from '@/components/icons/IconClose'
import { IconMinus } from '@/components/icons/IconMinus'
import { IconSquareOutline } from '@/components/icons/IconSquareOutline'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { LOGO_URL } from '@/utils/assets'
import styles from './TitleBar.module.css'

const HEIGHT_PROPERTY = '--titlebar-height'
const INACTIVE_MARK = 'data-inactive-window'

/** The host takes a moment to maximise or restore the window. */
const RESIZE_DELAY_MS = 100

/**
 * The hooks live in the inner component, so in a browser neither the host is asked nor the root
 * element touched.
 */
export function TitleBar({ title = 'Tarnwick' }: { title?: string }) {
  return isDesktopApp() && <WindowBar title={title} />
}

function WindowBar({ title }: { title: string }) {
  const { t } = useTranslation()
  // False until the host's first answer arrives, so a window that opens maximised is labelled
  // "maximise" for a moment.
  const [isMaximized, setIsMaximized] = useState(false)

  useEffect(() => {
    void desktopBridge.isMaximized().then(setIsMaximized)
  }, [])

  // A layout effect runs before the browser paints, so styles that use the height do not jump
  // after the first frame.
  useLayoutEffect(() => {
    const { style } = document.documentElement
    style.setProperty(HEIGHT_PROPERTY, '32px')
    return () => void style.removeProperty(HEIGHT_PROPERTY)
  }, [])

  // The host has the window draw even beneath the game, where decorations are to rest.
  useLayoutEffect(() => {
    const { documentElement } = document
    // Asked rather than told: a video in the page that takes the focus blurs the window too.
    const mark = () => void documentElement.toggleAttribute(INACTIVE_MARK, !document.hasFocus())
    // Events report changes only, so the state at mount has to be marked by hand.
    mark()
    window.addEventListener('focus', mark)
    window.addEventListener('blur', mark)
    return () => {
      window.removeEventListener('focus', mark)
      window.removeEventListener('blur', mark)
      documentElement.removeAttribute(INACTIVE_MARK)
    }
  }, [])

  function toggleMaximized() {
    desktopBridge.maximizeWindow()
    // The new state is asked of the host rather than flipped here, so the label follows what the
    // window really did. The wait keeps the answer from being the old state.
    setTimeout(() => void desktopBridge.isMaximized().then(setIsMaximized), RESIZE_DELAY_MS)
  }

  // The order is fixed, which lets the index serve as key: when the middle label changes between
  // maximise and restore, the same button element stays and keeps its focus.
  const buttons = [
    { icon: <IconMinus />, label: t('common.a11y.minimize'), onClick: () => desktopBridge.minimizeWindow() },
    {
      icon: <IconSquareOutline />,
      label: t(isMaximized ? 'common.a11y.restore' : 'common.a11y.maximize'),
      onClick: toggleMaximized,
    },
    { icon: <IconClose />, label: t('common.actions.close'), onClick: () => desktopBridge.closeWindow() },
  ]

  return (
    <div className={styles.bar}>
      <img src={LOGO_URL} alt="Tarnwick" width={16} height={16} />
      <Typography type="xs-midi" color="secondary" truncate className={styles.title}>
        {title}
      </Typography>
      {buttons.map(({ icon, label, onClick }, index) => (
        <button key={index} type="button" className={styles.button} aria-label={label} onClick={onClick}>
          <IconWrapper icon={icon} aria-hidden />
        </button>
      ))}
    </div>
  )
}
