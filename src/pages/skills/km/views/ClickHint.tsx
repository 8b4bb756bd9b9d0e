/*
 * Shows an information button whose tooltip explains what a left and a right click do in the
 * surrounding view. The button has no action of its own, so both kinds of click on it are
 * swallowed.
 */
import type { MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { IconInformationCircle } from '@/components/icons/IconInformationCircle'
import { IconMouseClick } from '@/components/icons/IconMouseClick'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import styles from './ClickHint.module.css'

export interface ClickHintProps {
  left: string
  right: string
  /** What a right click does somewhere else in the view. */
  rightElsewhere?: string
  className?: string
}

/**
 * Stopping propagation keeps a click on the hint from reaching handlers on the elements around it.
 * Preventing the default keeps the browser's context menu closed on a right click.
 */
function swallow(event: MouseEvent) {
  event.preventDefault()
  event.stopPropagation()
}

function HintLine({ button, text }: { button: 'left' | 'right'; text: string }) {
  return (
    <li>
      <IconMouseClick button={button} size={16} aria-hidden />
      {text}
    </li>
  )
}

export function ClickHint({ left, right, rightElsewhere, className }: ClickHintProps) {
  const { t } = useTranslation()
  // The button contains just a hidden icon, so this text is its whole accessible name.
  const label = `${t('division.km_window.click_left')}: ${left}. ${t('division.km_window.click_right')}: ${right}`
  const lines = (
    <ul className={styles.lines}>
      <HintLine button="left" text={left} />
      <HintLine button="right" text={right} />
      {rightElsewhere && <HintLine button="right" text={rightElsewhere} />}
    </ul>
  )
  return (
    <Tooltip content={lines} position="bottom" holderClassName={className}>
      <button type="button" aria-label={label} className={styles.button} onClick={swallow} onContextMenu={swallow}>
        <IconInformationCircle size={14} aria-hidden />
      </button>
    </Tooltip>
  )
}
