import { AI_IMAGE_MAX_DATA_URL_LENGTH } from '@tarnwick/common'

const SCREENSHOT_MAX_SIDE = 1600
const SCREENSHOT_WEBP_QUALITIES = [0.85, 0.7, 0.55]

async function drawScaled(file: Blob): Promise<HTMLCanvasElement | undefined> {
  const picture = await createImageBitmap(file)
  try {
    const scale = Math.min(1, SCREENSHOT_MAX_SIDE / Math.max(picture.width, picture.height))
    const canvas = document.createElement('canvas')
    canvas.width = Math.max(1, Math.round(picture.width * scale))
    canvas.height = Math.max(1, Math.round(picture.height * scale))
    const context = canvas.getContext('2d')
    context?.drawImage(picture, 0, 0, canvas.width, canvas.height)
    return context?.canvas
  } finally {
    picture.close()
  }
}

function encode(canvas: HTMLCanvasElement, quality: number): string {
  const url = canvas.toDataURL('image/webp', quality)
  // Safari writes no WebP and answers with a PNG, which serves only for a small picture.
  const isUsable = url.startsWith('data:image/webp') || url.length <= AI_IMAGE_MAX_DATA_URL_LENGTH
  return isUsable ? url : canvas.toDataURL('image/jpeg', quality)
}

/** A data URL small enough to send; nothing when the file is no picture or stays too large. */
export async function downscaleScreenshot(file: Blob): Promise<string | undefined> {
  try {
    const canvas = await drawScaled(file)
    for (const quality of SCREENSHOT_WEBP_QUALITIES) {
      const url = canvas && encode(canvas, quality)
      if (url && url.length <= AI_IMAGE_MAX_DATA_URL_LENGTH) return url
    }
    return undefined
  } catch {
    return undefined
  }
}
