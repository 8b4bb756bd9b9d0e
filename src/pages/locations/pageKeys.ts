/*
 * Lets a page listen to key presses on the whole window, and tells whether a press belongs to a
 * text field or a dialog instead.
 */
import { useEffect, useEffectEvent } from 'react'

export function usePageKeys(onKeyDown: (event: KeyboardEvent) => void): void {
  // Always calls the latest `onKeyDown`, so the listener is attached once and not again on every
  // render.
  const handle = useEffectEvent(onKeyDown)
  useEffect(() => {
    const listener = (event: KeyboardEvent) => handle(event)
    window.addEventListener('keydown', listener)
    return () => window.removeEventListener('keydown', listener)
  }, [])
}

export const isTyping = ({ target }: KeyboardEvent) =>
  target instanceof HTMLElement && (target.isContentEditable || target.matches('input, textarea'))

/** Handled already, or meant for an open dialog. */
export const isKeyTaken = (event: KeyboardEvent) =>
  event.defaultPrevented || document.querySelector('[role="dialog"], [role="alertdialog"]') !== null
