/*
 * Renders a row of number blocks with colons between them from parts the caller has worked out; it
 * keeps no time itself.
 */
import { type ComponentProps, Fragment } from 'react'
import { cx } from '@/utils/cx'
import styles from './CountdownBlocks.module.css'

export interface CountdownPart {
  value: number
  unit: string
}

/**
 * The unit is the key, so units must differ within one countdown. Values are padded to two digits:
 * 7 shows as 07, while 123 stays whole.
 */
function renderCountdownPart({ value, unit }: CountdownPart, index: number) {
  return (
    <Fragment key={unit}>
      {index > 0 && (
        <span className={styles.colon} aria-hidden>
          :
        </span>
      )}
      <span className={styles.block}>
        <span className={styles.value}>{String(value).padStart(2, '0')}</span>
        <span className={styles.unit}>{unit}</span>
      </span>
    </Fragment>
  )
}

/** The digits of a countdown, each over its unit. */
export function CountdownBlocks({ parts, className, ...rest }: { parts: CountdownPart[] } & ComponentProps<'div'>) {
  return (
    <div {...rest} className={cx(styles.row, className)}>
      {parts.map(renderCountdownPart)}
    </div>
  )
}
