import type { KeyboardEvent, SyntheticEvent } from 'react'
import { isActivationKey } from '@/utils/activationKeys'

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
