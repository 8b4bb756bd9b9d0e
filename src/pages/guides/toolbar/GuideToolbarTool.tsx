import type { MouseEvent, ReactNode } from 'react'
import { IconButton } from '@/components/IconButton/IconButton'
import styles from './GuideToolbar.module.css'

interface GuideToolbarToolProps {
  label: string
  icon: ReactNode
  /** Leave it out for a tool that has no pressed state. */
  active?: boolean
  onClick?: () => void
}

/** For `onMouseDown`: the focus, and with it the selection, stays in the text. */
export const keepEditorFocus = (event: MouseEvent) => event.preventDefault()

export function GuideToolbarTool({ label, icon, active, onClick }: GuideToolbarToolProps) {
  return (
    <IconButton
      variant="ghost"
      size="s"
      icon={icon}
      aria-label={label}
      title={label}
      aria-pressed={active}
      className={styles.tool}
      onMouseDown={keepEditorFocus}
      onClick={onClick}
    />
  )
}

export function GuideToolbarDivider() {
  return <span aria-hidden className={styles.divider} />
}
