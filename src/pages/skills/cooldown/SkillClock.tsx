import type { ReactNode } from 'react'
import type { StyleWithVariables } from '@/utils/cssLength'
import styles from './cooldown.module.css'

/** A step moves the veil's edge by about a pixel; finer ones would repaint a long cooldown with nothing to show. */
const STEPS = 100

interface SkillClockProps {
  /** The veiled share of the picture: 1 just after a use, 0 when ready. */
  progress: number
  children: ReactNode
}

export function SkillClock({ progress, children }: SkillClockProps) {
  const style: StyleWithVariables = { '--cooldown-progress': Math.ceil(progress * STEPS) / STEPS }
  return (
    <span className={styles.clock} style={style}>
      {children}
    </span>
  )
}
