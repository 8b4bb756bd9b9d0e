const GLOW_MARGIN = 4

const selector = (name: string) => `[data-tour="${name}"]`

/** A control that is in the document but not drawn counts as absent. */
export function findTourTarget(name: string): Element | undefined {
  return [...document.querySelectorAll(selector(name))].find((element) => element.getClientRects().length > 0)
}

export function isInsideTarget(clicked: EventTarget | null, name: string): boolean {
  return clicked instanceof Element && clicked.closest(selector(name)) !== null
}

/** How far down the page the element is laid out, wherever the page is scrolled to. */
export function layoutTop(element: Element | null): number {
  return element instanceof HTMLElement ? element.offsetTop + layoutTop(element.offsetParent) : 0
}

export function placeGlow(glow: HTMLElement, target: Element | undefined): void {
  glow.style.opacity = target ? '1' : '0'
  if (!target) return
  // Rectangles are measured on the screen, while the glow's own lengths are scaled by the interface zoom.
  const zoom = glow.currentCSSZoom || 1
  const { left, top, width, height } = target.getBoundingClientRect()
  Object.assign(glow.style, {
    left: `${left / zoom - GLOW_MARGIN}px`,
    top: `${top / zoom - GLOW_MARGIN}px`,
    width: `${width / zoom + 2 * GLOW_MARGIN}px`,
    height: `${height / zoom + 2 * GLOW_MARGIN}px`,
  })
}
