import type { KeyboardEvent, SyntheticEvent } from 'react'
import { isActivationKey } from '@/utils/activationKeys'
import { focusableElements } from '@/utils/focus'

/** Stops an event among React's handlers only; listeners on the document (dialog keys, shortcuts) still hear it. */
export function keepFromOwner(event: SyntheticEvent): void {
  event.isPropagationStopped = () => true
}

/**
 * React bubbles events out of a portal to whatever rendered it. Spread these on a layer so that using it never
 * activates the clickable row, or submits the form, that owns it.
 */
export const layerBoundary = {
  onClick: keepFromOwner,
  onDoubleClick: keepFromOwner,
  onContextMenu: keepFromOwner,
  onSubmit: keepFromOwner,
  onKeyDown: (event: KeyboardEvent) => {
    if (isActivationKey(event)) keepFromOwner(event)
  },
}

/** For a layer with controls: it is the last thing in the document, so Tab would otherwise run out of the page. */
export function cycleTab(event: KeyboardEvent<HTMLElement>): void {
  if (event.key !== 'Tab') return
  const stops = focusableElements(event.currentTarget)
  if (event.shiftKey) stops.reverse()
  if (event.target !== (stops.at(-1) ?? event.currentTarget)) return
  event.preventDefault()
  stops[0]?.focus()
}
