import type { ReactNode } from 'react'
import type { StyleWithVariables } from '@/utils/cssLength'
import styles from './cooldown.module.css'

interface SkillClockProps {
  /** The veiled share of the picture: 1 just after a use, 0 when ready. */
  progress: number
  children: ReactNode
}

export function SkillClock({ progress, children }: SkillClockProps) {
  const style: StyleWithVariables = { '--cooldown-progress': progress }
  return (
    <span className={styles.clock} style={style}>
      {children}
    </span>
  )
}
