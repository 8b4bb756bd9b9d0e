import type { KeyboardEvent, MouseEvent } from 'react'

export interface SkillGestures {
  onUse?: () => void
  onReset?: () => void
}

const KEY_GESTURES: Partial<Record<string, keyof SkillGestures>> = {
  Enter: 'onUse',
  ' ': 'onUse',
  Backspace: 'onReset',
  Delete: 'onReset',
}

/** The gestures alone, for an element that must keep its own role, such as a table row. */
export function skillGestureProps(gestures: SkillGestures) {
  return {
    tabIndex: 0,
    onClick: () => gestures.onUse?.(),
    onContextMenu: (event: MouseEvent) => {
      event.preventDefault()
      gestures.onReset?.()
    },
    onKeyDown: (event: KeyboardEvent) => {
      const gesture = KEY_GESTURES[event.key]
      if (!gesture) return
      event.preventDefault()
      // A key held a moment too long would spend every charge.
      if (!event.repeat) gestures[gesture]?.()
    },
  }
}

/** A left click, Enter or Space uses the skill; a right click, Backspace or Delete resets it. */
export function skillClickProps(label: string, gestures: SkillGestures) {
  return { role: 'button', 'aria-label': label, ...skillGestureProps(gestures) }
}
