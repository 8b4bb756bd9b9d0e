import type { ReactNode } from 'react'
import { IconInformationCircle } from '@/components/icons/IconInformationCircle'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import styles from './headers.module.css'

interface InfoHintProps {
  hint: string
  /** Shown in the tooltip below the hint. */
  children?: ReactNode
  icon?: ReactNode
  className?: string
}

/** An icon with a tooltip. It is a button so that the keyboard and a finger reach it too. */
export function InfoHint({ hint, children, icon = <IconInformationCircle />, className }: InfoHintProps) {
  const content = (
    <>
      {hint}
      {children}
    </>
  )
  return (
    <Tooltip content={content} position="bottom" className={className}>
      <button type="button" className={styles.hint} aria-label={hint}>
        <IconWrapper icon={icon} aria-hidden />
      </button>
    </Tooltip>
  )
}
