// Redraws every map and the built-in location cards, with `tsx scripts/artwork/generateLocations.ts`. Kept apart
// from generate.ts because it overwrites a world map that an operator has put in place of ours.
import { writeFile } from 'node:fs/promises'
import { chromium } from '@playwright/test'
import { bannerPicture, drawDemoPicture } from '../../sandbox/core/pictures'
import { findChromium } from '../chromium'
import { AREA_SIZE, drawAreaMaps, drawWorldMap, LOCATION_PREVIEWS, WORLD_SIZE } from './locations'

const ROOT = new URL('../../', import.meta.url)

const browser = await chromium.launch({ executablePath: findChromium(), args: ['--disable-gpu'] })
try {
  const page = await browser.newPage()

  async function saveWebp(name: string, svg: string, width: number, height: number) {
    const dataUrl = await page.evaluate(
      async (job) => {
        const image = Object.assign(new Image(), {
          src: URL.createObjectURL(new Blob([job.svg], { type: 'image/svg+xml' })),
        })
        await image.decode()
        const canvas = Object.assign(document.createElement('canvas'), { width: job.width, height: job.height })
        canvas.getContext('2d')?.drawImage(image, 0, 0, job.width, job.height)
        return canvas.toDataURL('image/webp', 0.85)
      },
      { svg, width, height },
    )
    await writeFile(new URL(`${name}.webp`, ROOT), Buffer.from(dataUrl.slice(dataUrl.indexOf(',') + 1), 'base64'))
  }

  for (const [variant, svg] of drawAreaMaps().entries()) {
    await saveWebp(`sandbox/locations/maps/${variant}`, svg, AREA_SIZE.width, AREA_SIZE.height)
  }
  // At twice its size, so that it stays sharp when zoomed in.
  await saveWebp('src/assets/locations/lineage-2-map', drawWorldMap(), WORLD_SIZE.width * 2, WORLD_SIZE.height * 2)
  for (const [slug, [glyph, hue]] of Object.entries(LOCATION_PREVIEWS)) {
    await saveWebp(`src/assets/locations/previews/${slug}`, drawDemoPicture(bannerPicture(glyph, hue)) ?? '', 720, 300)
  }
} finally {
  await browser.close()
}
