import type { CSSProperties, ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './layout.module.css'

interface BoxProps extends Pick<CSSProperties, 'gap' | 'justifyContent' | 'width' | 'height' | 'padding'> {
  align?: 'start' | 'center' | 'end'
  children: ReactNode
}

/** Wraps when it is too narrow; with `even` its children share the width instead. */
export function Row({ even, align, children, ...box }: BoxProps & { even?: boolean }) {
  return (
    <div className={cx(styles.row, even && styles.even)} style={{ ...box, alignItems: align }}>
      {children}
    </div>
  )
}

/** As wide as its demo unless given a width, and never wider. */
export function Column({ align, children, ...box }: BoxProps) {
  return (
    <div className={styles.column} style={{ ...box, alignItems: align }}>
      {children}
    </div>
  )
}

export function Captioned({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <Column gap={4}>
      <Typography type="xs-body" color="tertiary">
        {caption}
      </Typography>
      {children}
    </Column>
  )
}
