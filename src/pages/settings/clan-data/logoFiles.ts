/*
 * Reads a picture's size in the browser and draws a chosen crop of it into a PNG file.
 */
import { cropOutputSize, type CropRectangle, isPixelArt, type Size } from './logoCrop'

export const naturalSize = (image: HTMLImageElement): Size => ({
  width: image.naturalWidth,
  height: image.naturalHeight,
})

export async function readImageSize(file: File): Promise<Size> {
  const image = new Image()
  image.src = URL.createObjectURL(file)
  try {
    await image.decode()
    return naturalSize(image)
  } catch (cause) {
    // Every decoding failure becomes this one error, with the browser's own kept as its cause.
    throw new Error('not an image', { cause })
  } finally {
    // The address has to last until decoding ends, and is released whether or not it succeeded.
    URL.revokeObjectURL(image.src)
  }
}

export async function encodeCrop(image: HTMLImageElement, crop: CropRectangle): Promise<File | undefined> {
  const canvas = Object.assign(document.createElement('canvas'), cropOutputSize(crop))
  const context = canvas.getContext('2d')
  if (!context) return undefined
  // Small pixel art keeps hard edges; larger pictures are smoothed when shrunk.
  context.imageSmoothingEnabled = !isPixelArt(image.naturalWidth)
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, crop.x, crop.y, crop.width, crop.height, 0, 0, canvas.width, canvas.height)
  // `toBlob` can answer null, which the caller gets as undefined.
  const png = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'))
  return png ? new File([png], 'clan-logo.png', { type: 'image/png' }) : undefined
}
