import type { MouseEvent } from 'react'

/**
 * A click handler that drops the second half of a double click. Disabling a button during its request is not enough:
 * a quick answer wakes it again in time, and by then it may act on the next record.
 */
export function singleClick(action?: () => unknown) {
  return (event: MouseEvent) => {
    if (event.detail < 2) action?.()
    else event.preventDefault()
  }
}
