import { readFileSync } from 'node:fs'

export const PICTURE_PATH = 'public/favicon.png'

/** A valid picture to upload, whose bytes differ from name to name. */
export const picture = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.concat([readFileSync(PICTURE_PATH), Buffer.from(name)]),
})
