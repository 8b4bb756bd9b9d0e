import { isInsideAnchoredOverlay } from '@/hooks/useAnchoredOverlay'
import { focusableElements } from '@/utils/focus'

const keyHandlers: ((event: KeyboardEvent) => void)[] = []
let scrollLocks = 0

const routeToTopDialog = (event: KeyboardEvent) => keyHandlers.at(-1)?.(event)

/** Puts a dialog on top of the stack, where it alone hears the keys. Returns the way to take it off. */
export function pushDialog(onKeyDown: (event: KeyboardEvent) => void): () => void {
  if (keyHandlers.push(onKeyDown) === 1) document.addEventListener('keydown', routeToTopDialog)
  return () => {
    keyHandlers.splice(keyHandlers.lastIndexOf(onKeyDown), 1)
    if (keyHandlers.length === 0) document.removeEventListener('keydown', routeToTopDialog)
  }
}

/** Keeps the page from scrolling until every holder has called the returned release. */
export function lockScroll(): () => void {
  if (scrollLocks++ === 0) document.body.style.overflow = 'hidden'
  return () => {
    if (--scrollLocks === 0) document.body.style.overflow = ''
  }
}

/** Wraps Tab around at the dialog's ends. A layer opened from the dialog lives outside it and minds its own Tab. */
export function trapTab(event: KeyboardEvent, dialog: HTMLElement): void {
  const focused = document.activeElement
  if (event.defaultPrevented || isInsideAnchoredOverlay(focused)) return

  const stops = focusableElements(dialog)
  const direction = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING
  const hasNextStop =
    focused && dialog.contains(focused) && stops.some((stop) => focused.compareDocumentPosition(stop) & direction)
  if (hasNextStop) return

  event.preventDefault()
  const target = stops.at(event.shiftKey ? -1 : 0) ?? dialog
  target.focus()
}
