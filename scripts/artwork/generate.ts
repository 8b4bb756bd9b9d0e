// Redraws every bitmap that ships with the program. The results are committed: run this only after changing a
// drawing, with `tsx scripts/artwork/generate.ts`.
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises'
import { chromium } from '@playwright/test'
import { findChromium } from '../chromium'
import { drawAdena, drawGold } from './currencies'
import { ADMIN_EMBLEM, drawEmblem, PORTRAITS } from './emblems'
import { packIco } from './ico'

/**
 * The trailing slash matters: without it, relative paths would resolve beside the last folder and
 * not inside it.
 */
const ROOT = new URL('../../', import.meta.url)
/** Twice the largest avatar, for dense screens. */
const PORTRAIT_SIZE = 144
/** Twice the width that they get in the companion page's viewer, for dense screens. */
const SCREENSHOT_WIDTH = 1440
/**
 * 256 is the limit of the format: `packIco` writes it as 256 % 256 = 0.
 */
const ICO_SIZES = [16, 24, 32, 48, 64, 128, 256]

async function save(path: string, bytes: Buffer) {
  const file = new URL(path, ROOT)
  await mkdir(new URL('.', file), { recursive: true })
  await writeFile(file, bytes)
}

const browser = await chromium.launch({ executablePath: findChromium() })
try {
  const page = await browser.newPage()

  async function render(svg: string, width: number, type: 'png' | 'jpeg' | 'webp' = 'png', height = width) {
    // The callback runs inside the browser page and cannot see this script's variables, so all it
    // needs travels in `job`, and the picture comes back as a string.
    const dataUrl = await page.evaluate(
      async (job) => {
        const image = new Image()
        // The encoding is required: a bare `#`, as in every hex colour, would end the data URL's
        // content there.
        image.src = `data:image/svg+xml,${encodeURIComponent(job.svg)}`
        // Drawing before the image is decoded would leave the canvas empty; a malformed SVG
        // rejects here.
        await image.decode()
        const canvas = Object.assign(document.createElement('canvas'), { width: job.width, height: job.height })
        canvas.getContext('2d')?.drawImage(image, 0, 0, job.width, job.height)
        // The quality of 0.9 affects JPEG and WebP; PNG is lossless and ignores it.
        return canvas.toDataURL(`image/${job.type}`, 0.9)
      },
      { svg, width, height, type },
    )
    return Buffer.from(dataUrl.slice(dataUrl.indexOf(',') + 1), 'base64')
  }

  for (const [name, emblem] of Object.entries(PORTRAITS)) {
    await save(`src/assets/portraits/${name}.jpg`, await render(drawEmblem(emblem), PORTRAIT_SIZE, 'jpeg'))
  }
  await save('src/assets/admin.png', await render(drawEmblem(ADMIN_EMBLEM), PORTRAIT_SIZE))
  await save('src/assets/adena.png', await render(drawAdena(), 64))
  await save('src/assets/gold.png', await render(drawGold(), 32))

  const screenshots = new URL('vandrel/', import.meta.url)
  for (const file of await readdir(screenshots)) {
    const svg = await readFile(new URL(file, screenshots), 'utf8')
    // 16:9, so 1440 wide gives 810 high.
    const picture = await render(svg, SCREENSHOT_WIDTH, 'webp', (SCREENSHOT_WIDTH * 9) / 16)
    await save(`src/pages/settings/Vandrel/pictures/${file.replace('.svg', '.webp')}`, picture)
  }

  const logo = await readFile(new URL('src/assets/logo.svg', ROOT), 'utf8')
  await save('public/favicon.png', await render(logo, 192))
  // The renders share one page, but each makes its own image and canvas, and `Promise.all` keeps
  // the order of `ICO_SIZES`.
  const pictures = await Promise.all(ICO_SIZES.map(async (size) => ({ size, png: await render(logo, size) })))
  await save('resources/icon.ico', packIco(pictures))
} finally {
  // Runs after a failed render too, so that no browser process is left behind.
  await browser.close()
}
