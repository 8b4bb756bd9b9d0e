export type Side = 'top' | 'bottom' | 'left' | 'right'
type Alignment = 'start' | 'end'

/** A side alone means centred on the anchor. */
export type Placement = Side | `${Side}-${Alignment}`

interface Size {
  width: number
  height: number
}

interface Box extends Size {
  top: number
  left: number
}

export interface PlacementOptions {
  placement: Placement
  offset: number
  flip: boolean
  /** True: as wide as the anchor. A number: as wide as the anchor, but at least that. */
  matchAnchorWidth: boolean | number
}

export interface AnchoredPosition {
  top: number
  left: number
  /** The width the layer must take; none when it sizes itself. */
  width?: number
  /** The placement in use, after flipping. */
  placement: Placement
  anchorVisible: boolean
  /** How far staying on screen moved the layer along the anchor's edge. */
  shift: number
}

const VIEWPORT_MARGIN = 8
const OPPOSITE = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const

function align(anchorStart: number, anchorLength: number, length: number, alignment?: Alignment): number {
  if (alignment === 'start') return anchorStart
  const slack = anchorLength - length
  return anchorStart + (alignment === 'end' ? slack : slack / 2)
}

/** A layer larger than the window keeps its leading edge in view. */
function keepOnScreen(start: number, length: number, available: number): number {
  return Math.max(VIEWPORT_MARGIN, Math.min(start, available - length - VIEWPORT_MARGIN))
}

export function computeAnchoredPosition(
  anchor: Box,
  layer: Size,
  viewport: Size,
  { placement, offset, flip, matchAnchorWidth }: PlacementOptions,
): AnchoredPosition {
  const [preferred, alignment] = placement.split('-') as [Side, Alignment?]
  const bottom = anchor.top + anchor.height
  const right = anchor.left + anchor.width
  const matchedWidth =
    matchAnchorWidth === false ? undefined : Math.max(anchor.width, matchAnchorWidth === true ? 0 : matchAnchorWidth)
  const width = matchedWidth ?? layer.width
  const { height } = layer

  const isVertical = preferred === 'top' || preferred === 'bottom'
  const room = { top: anchor.top, bottom: viewport.height - bottom, left: anchor.left, right: viewport.width - right }
  const needed = (isVertical ? height : width) + offset
  const flips = flip && room[preferred] < needed && room[OPPOSITE[preferred]] > room[preferred]
  const side = flips ? OPPOSITE[preferred] : preferred

  const across = {
    top: anchor.top - needed,
    bottom: bottom + offset,
    left: anchor.left - needed,
    right: right + offset,
  }[side]
  const along = isVertical
    ? align(anchor.left, anchor.width, width, alignment)
    : align(anchor.top, anchor.height, height, alignment)
  const top = keepOnScreen(isVertical ? across : along, height, viewport.height)
  const left = keepOnScreen(isVertical ? along : across, width, viewport.width)

  return {
    top,
    left,
    width: matchedWidth,
    placement: alignment ? `${side}-${alignment}` : side,
    anchorVisible: bottom > 0 && anchor.top < viewport.height && right > 0 && anchor.left < viewport.width,
    shift: (isVertical ? left : top) - along,
  }
}
