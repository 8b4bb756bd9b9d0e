const FOCUSABLE = [
  'a[href]',
  'button',
  'input:not([type="hidden"])',
  'select',
  'textarea',
  '[contenteditable="true"]',
  '[tabindex]',
]
  .map((selector) => `${selector}:not(:disabled):not([tabindex="-1"])`)
  .join(',')

function isReachable(element: HTMLElement): boolean {
  return !element.closest('[inert]') && (element.checkVisibility?.({ visibilityProperty: true }) ?? true)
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

/** Whether focus rests on something in the page outside `layer`, so that a closing layer must leave it there. */
export function hasFocusMovedOn(layer: Element | null): boolean {
  const focused = document.activeElement
  return focused !== null && focused !== document.body && focused.isConnected && !layer?.contains(focused)
}
