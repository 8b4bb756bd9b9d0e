import { useEffect, useState } from 'react'
import { pictureAddress } from '@/utils/pictureAddress'
import type { MapImage, PictureSize } from '../map/coordinates'

/** A picture that does not load still needs a frame for its spots. */
const FALLBACK_SIZE: PictureSize = { width: 1000, height: 700 }

/** Nothing without an address, and while the first picture loads. One that replaces it shows once it is there. */
export function useImageSize(url: string | null | undefined): MapImage | undefined {
  const [image, setImage] = useState<MapImage>()

  useEffect(() => {
    if (!url) return
    const picture = new Image()
    const listeners = new AbortController()
    const { signal } = listeners
    const measure = () => setImage({ url, width: picture.naturalWidth, height: picture.naturalHeight })
    picture.addEventListener('load', measure, { signal })
    picture.addEventListener('error', () => setImage({ url, ...FALLBACK_SIZE }), { signal })
    picture.src = pictureAddress(url)
    return () => listeners.abort()
  }, [url])

  return url ? image : undefined
}
