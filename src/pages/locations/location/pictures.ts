import worldMapUrl from '@/assets/locations/lineage-2-map.webp'
import type { MapImage } from '../map/coordinates'

/** The server keeps positions relative to this picture, so a replacement must show the world in the same framing. */
export const WORLD_MAP_IMAGE: MapImage = { url: worldMapUrl, width: 1089, height: 1444 }

export const LOCATION_IMAGE_MAX_BYTES = 10 * 1024 * 1024
export const LOCATION_IMAGE_TYPES = 'image/png,image/jpeg,image/webp,image/gif'

const previewFiles = import.meta.glob<string>('../../../assets/locations/previews/*.webp', {
  eager: true,
  import: 'default',
})

/** Card pictures by slug: a file is named for the location it shows. */
const BUILT_IN_PREVIEWS = new Map(
  Object.entries(previewFiles).map(([path, url]) => [path.replace(/^.*\/|\.webp$/g, ''), url]),
)

export function slugifyLocationName(name: string): string {
  return name
    .toLowerCase()
    .replaceAll("'", '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
}

export const builtInPreview = (name: string) => BUILT_IN_PREVIEWS.get(slugifyLocationName(name))

/** The arguments of any of a location's three uploads. */
export const pictureUpload = (id: number, file: File) => ({ params: { id }, body: {}, file: { key: 'image', file } })
