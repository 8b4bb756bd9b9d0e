/**
 * Does the geometry of a 2:1 logo crop as pure functions. The state is a centre and a zoom;
 * `cropRectangle` turns it into source pixels inside the picture, `normaliseCrop` turns that
 * rectangle back into a state within bounds, and `cropOutputSize` gives the size to encode.
 */
export interface Size {
  width: number
  height: number
}

/** In source pixels, fractions allowed. */
export interface CropRectangle extends Size {
  x: number
  y: number
}

export interface LogoCropState {
  centerX: number
  centerY: number
  zoom: number
}

export const MIN_ZOOM = 1
export const MAX_ZOOM = 8
const PIXEL_ART_MAX_WIDTH = 64
const MAX_OUTPUT_WIDTH = 512
const KEY_ZOOM_FACTOR = 1.1
const KEY_MOVE_SHARE = 0.05

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max)

/**
 * One pixel of difference is let through, as an odd width can never be exactly 2:1. The height
 * test is needed because 0 × 0 would otherwise pass.
 */
export const isTwoToOne = ({ width, height }: Size) => height > 0 && Math.abs(width - 2 * height) <= 1

export const isPixelArt = (width: number) => width <= PIXEL_ART_MAX_WIDTH

export const initialCrop = ({ width, height }: Size): LogoCropState => ({
  centerX: width / 2,
  centerY: height / 2,
  zoom: MIN_ZOOM,
})

export function cropRectangle(picture: Size, { centerX, centerY, zoom }: LogoCropState): CropRectangle {
  // At zoom 1 this is the widest 2:1 area that fits; for 300 × 100 at zoom 2 it is min(300, 200) /
  // 2 = 100.
  const width = Math.min(picture.width, 2 * picture.height) / clamp(zoom, MIN_ZOOM, MAX_ZOOM)
  const height = width / 2
  return {
    x: clamp(centerX - width / 2, 0, picture.width - width),
    y: clamp(centerY - height / 2, 0, picture.height - height),
    width,
    height,
  }
}

export function normaliseCrop(picture: Size, crop: LogoCropState): LogoCropState {
  const { x, y, width, height } = cropRectangle(picture, crop)
  return { centerX: x + width / 2, centerY: y + height / 2, zoom: clamp(crop.zoom, MIN_ZOOM, MAX_ZOOM) }
}

/** Never scaled up, so a game crest keeps its pixels. */
export function cropOutputSize(rectangle: Size): Size {
  // The height is rounded first and the width doubled from it, which keeps the result exactly 2:1:
  // 12.5 gives 26 × 13.
  const height = clamp(Math.round(rectangle.height), 1, MAX_OUTPUT_WIDTH / 2)
  return { width: 2 * height, height }
}

/** What a key changes; nothing for a key that is not the crop's. */
export function cropKeyChange(key: string, { centerX, centerY, zoom }: LogoCropState, cropWidth: number) {
  // Tied to the crop's width, so moves get finer with zoom: 10 pixels for a crop 200 wide, 5 for
  // 100. The changes are not clamped here.
  const step = cropWidth * KEY_MOVE_SHARE
  const changes: Partial<Record<string, Partial<LogoCropState>>> = {
    ArrowLeft: { centerX: centerX - step },
    ArrowRight: { centerX: centerX + step },
    ArrowUp: { centerY: centerY - step },
    ArrowDown: { centerY: centerY + step },
    '+': { zoom: zoom * KEY_ZOOM_FACTOR },
    '=': { zoom: zoom * KEY_ZOOM_FACTOR },
    '-': { zoom: zoom / KEY_ZOOM_FACTOR },
  }
  return changes[key]
}
