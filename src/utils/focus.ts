const ENABLED = [
  'a[href]',
  'button',
  'input:not([type="hidden"])',
  'select',
  'textarea',
  '[contenteditable="true"]',
  '[tabindex]',
].map((selector) => `${selector}:not(:disabled)`)
const FOCUSABLE = ENABLED.map((selector) => `${selector}:not([tabindex="-1"])`).join(',')

/** Whether it is drawn, and in no part of the page that is closed to the user. */
export function isReachable(element: HTMLElement): boolean {
  return !element.closest('[inert]') && (element.checkVisibility?.({ visibilityProperty: true }) ?? true)
}

/** Whether `focus()` would work, which it also does on what Tab passes by. */
export function canTakeFocus(element: HTMLElement): boolean {
  return element.isConnected && element.matches(ENABLED.join(',')) && isReachable(element)
}

/** The elements inside `container` that Tab stops at, in document order. */
export function focusableElements(container: Element): HTMLElement[] {
  return [...container.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(isReachable)
}

/** Focuses the element, or the first control inside it when it is only a holder. */
export function focusSelfOrChild(element: HTMLElement | null | undefined): void {
  if (!element) return
  const target = element.matches(FOCUSABLE) ? element : (focusableElements(element)[0] ?? element)
  target.focus({ preventScroll: true })
}

/** Whether the user sees where the focus is, as after a key. A click or a tap on a button shows nothing. */
export function isFocusVisible(): boolean {
  return document.querySelector(':focus-visible') !== null
}

/** Whether focus rests on something in the page outside `layer`, so that a closing layer must leave it there. */
export function hasFocusMovedOn(layer: Element | null): boolean {
  const focused = document.activeElement
  return focused !== null && focused !== document.body && focused.isConnected && !layer?.contains(focused)
}
