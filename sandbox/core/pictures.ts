import { createRequire } from 'node:module'
import { cycle, seededRandom } from './collections'

const drawings = new Map<string, () => string>()

/** Registers a demo picture, drawn when first requested, and gives its address. */
export function demoPicture(name: string, width: number, height: number, draw: () => string): string {
  const address = `/uploads/demo/${name}.svg`
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`
  drawings.set(
    address,
    () => `<svg xmlns="http://www.w3.org/2000/svg" ${size} font-family="sans-serif">${draw()}</svg>`,
  )
  return address
}

export const drawDemoPicture = (address: string) => drawings.get(address)?.()

/** A silhouette of the game-icons set (see NOTICE), `size` wide at `x`, `y`. */
export function glyph(name: string, x: number, y: number, size: number, color: string): string {
  const set: { icons: Record<string, { body: string }> } = createRequire(import.meta.url)(
    '@iconify-json/game-icons/icons.json',
  )
  const icon = set.icons[name]
  if (!icon) throw new Error(`There is no glyph named "${name}"`)
  return `<g transform="translate(${x} ${y}) scale(${size / 512})" color="${color}">${icon.body}</g>`
}

const glow = (hue: number, centre: string) =>
  `<radialGradient id="glow" cx="${centre}" cy="40%" r="80%"><stop stop-color="hsl(${hue} 55% 34%)"/>` +
  `<stop offset="1" stop-color="hsl(${hue} 45% 8%)"/></radialGradient>` +
  '<rect width="100%" height="100%" fill="url(#glow)"/>'

/** A square icon, for skills, items and event types. */
export const iconPicture = (name: string, hue: number) =>
  demoPicture(`icon-${name}-${hue}`, 96, 96, () => glow(hue, '50%') + glyph(name, 14, 14, 68, `hsl(${hue} 90% 82%)`))

/** A wide landscape with one silhouette, for banners and covers. */
export const bannerPicture = (name: string, hue: number) =>
  demoPicture(`banner-${name}-${hue}`, 1200, 500, () => {
    const random = seededRandom(hue + 7)
    const ridge = (top: number, lightness: number) => {
      const peaks = Array.from({ length: 13 }, (_, step) => `${step * 100},${top + random(0, 70)}`)
      return `<polygon points="0,500 ${peaks.join(' ')} 1200,500" fill="hsl(${hue} 40% ${lightness}%)"/>`
    }
    return glow(hue, '68%') + ridge(270, 16) + glyph(name, 660, 70, 320, `hsl(${hue} 60% 62%)`) + ridge(370, 7)
  })

type Cell = string | number

const asText = (cell: Cell) => String(cell).replaceAll('&', '&amp;').replaceAll('<', '&lt;')

/** Stands in for a screenshot of a game window that holds a table: a heading and up to nine rows of four cells. */
export const tablePicture = (name: string, variant: number, heading: string[], rows: Cell[][]) =>
  demoPicture(name, 960, 540, () => {
    const line = (cells: Cell[], index: number) =>
      cells
        .map((cell, column) => `<text x="${250 + column * 130}" y="${130 + index * 36}">${asText(cell)}</text>`)
        .join('')
    const panel = `<rect x="220" y="86" width="540" height="${76 + rows.length * 36}" rx="8" fill="#000" fill-opacity=".6" stroke="#b89b5e"/>`
    const body = rows.map((cells, index) => line(cells, index + 1)).join('')
    const table = `<g font-size="18" fill="#dde3ea"><g fill="#e2c484">${line(heading, 0)}</g>${body}</g>`
    return glow(cycle([210, 20, 140], variant), '30%') + panel + table
  })

export const BATTLE_HEADING = ['Name', 'Kills', 'Deaths', 'Damage']

/** The results of a battle that the demo knows nothing else about. */
export function screenshotPicture(variant: number): string {
  const random = seededRandom(variant + 1)
  const rows = Array.from({ length: 9 }, (_, index) => [
    `Player ${index + 1}`,
    random(0, 24),
    random(0, 12),
    random(20_000, 400_000),
  ])
  return tablePicture(`screenshot-${variant}`, variant, BATTLE_HEADING, rows)
}
