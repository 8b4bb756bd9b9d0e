import type { Bounds, Point } from '@host/messages'
import { PIP_MAX_SIDE, PIP_MIN_SIZE, type Size } from './pipSize'

// A page cannot move a picture-in-picture window. The browser puts a new one in the bottom right corner and keeps a
// resized one on the screen, so the only way to reach a position is through sizes. These functions model that.
// `openPipWindow` does not steer by them: every step takes a click of the user's, so it leaves the place to the browser.

export interface ScreenArea extends Size {
  availLeft: number
  availTop: number
  availWidth: number
  availHeight: number
}

const MARGIN = 0.01
const TOLERANCE = 3
const MAX_RESIZE_STEPS = 8

function limitsOf(screen: ScreenArea) {
  return {
    right: screen.availLeft + screen.availWidth,
    bottom: screen.availTop + screen.availHeight,
    maxWidth: screen.width * PIP_MAX_SIDE,
    maxHeight: screen.height * PIP_MAX_SIDE,
    maxArea: screen.width * screen.height * 0.25 * 0.985,
  }
}

export function defaultPipPosition({ width, height }: Size, screen: ScreenArea): Point {
  const freeWidth = screen.availWidth - width
  const freeHeight = screen.availHeight - height
  const margin = Math.trunc((freeWidth + freeHeight) * MARGIN)
  return { x: screen.availLeft + freeWidth - margin, y: screen.availTop + freeHeight - margin }
}

export function clampPipPosition({ x, y }: Point, screen: ScreenArea): Point {
  const { right, bottom } = limitsOf(screen)
  return {
    x: Math.max(screen.availLeft, Math.min(x, right - PIP_MIN_SIZE.width)),
    y: Math.max(screen.availTop, Math.min(y, bottom - PIP_MIN_SIZE.height)),
  }
}

/** The size whose default position is the target; failing that, a strip that lines up with it on one axis. */
export function fitPipWindowSize(target: Point, screen: ScreenArea): Size {
  const { availWidth, availHeight } = screen
  const { maxWidth, maxHeight, maxArea } = limitsOf(screen)
  const { width: minWidth, height: minHeight } = PIP_MIN_SIZE
  const dx = target.x - screen.availLeft
  const dy = target.y - screen.availTop
  const free = (dx + dy) / (1 - 2 * MARGIN)
  const width = availWidth - (free + dx - dy) / 2
  const height = availHeight - (free - dx + dy) / 2
  if (width <= maxWidth && height <= maxHeight && width * height <= maxArea) {
    return { width: Math.max(minWidth, Math.round(width)), height: Math.max(minHeight, Math.round(height)) }
  }

  function isUsable(size: Size) {
    const { x, y } = defaultPipPosition(size, screen)
    const fits =
      size.width >= minWidth && size.width <= maxWidth && size.height >= minHeight && size.height <= maxHeight
    return fits && x >= target.x - TOLERANCE && y >= target.y - TOLERANCE
  }

  const strips = [
    { width: Math.round(availWidth - (dx + (availHeight - minHeight) * MARGIN) / (1 - MARGIN)), height: minHeight },
    { width: minWidth, height: Math.round(availHeight - (dy + (availWidth - minWidth) * MARGIN) / (1 - MARGIN)) },
  ]
  return strips.find(isUsable) ?? { width: Math.round(maxWidth), height: minHeight }
}

/** The next size on the way to the target, or nothing once the window is there. */
export function nextPipResize(current: Bounds, target: Bounds, screen: ScreenArea): Size | undefined {
  const dx = current.x - target.x
  const dy = current.y - target.y
  if (Math.min(dx, dy) < -TOLERANCE || Math.max(dx, dy) <= TOLERANCE) {
    const sizeGap = Math.max(Math.abs(current.width - target.width), Math.abs(current.height - target.height))
    return sizeGap <= TOLERANCE ? undefined : { width: target.width, height: target.height }
  }

  const { right, bottom, maxArea } = limitsOf(screen)
  const width = dx > TOLERANCE ? right - target.x : Math.min(current.width, right - current.x)
  const height = dy > TOLERANCE ? bottom - target.y : Math.min(current.height, bottom - current.y)
  if (width * height <= maxArea) return { width, height }
  return dx > TOLERANCE ? { ...PIP_MIN_SIZE, width } : { ...PIP_MIN_SIZE, height }
}

export function countPipResizeSteps(start: Bounds, target: Bounds, screen: ScreenArea): number {
  const { right, bottom, maxWidth, maxHeight } = limitsOf(screen)
  let current = start
  for (let steps = 0; steps < MAX_RESIZE_STEPS; steps++) {
    const size = nextPipResize(current, target, screen)
    if (!size) return steps
    current = {
      x: Math.min(current.x, right - size.width),
      y: Math.min(current.y, bottom - size.height),
      width: Math.min(size.width, maxWidth),
      height: Math.min(size.height, maxHeight),
    }
  }
  return MAX_RESIZE_STEPS
}
