import { useState, type ComponentProps, type ReactNode } from 'react'
import { cx } from '@/utils/cx'
import { pictureAddress } from '@/utils/pictureAddress'
import { MISSING_PICTURE } from './missingPicture'

interface PictureProps extends Omit<ComponentProps<'img'>, 'onError'> {
  src: string | undefined
  alt: string
  /** Drawn instead of the "no picture" mark; `null` for a decoration that is better left out. */
  fallback?: ReactNode
}

/** An `img` for an address that somebody typed or uploaded. One that does not load keeps its place and its styles. */
export function Picture({ src, alt, fallback, className, ...attributes }: PictureProps) {
  const [failedSrc, setFailedSrc] = useState<string>()
  const hasFailed = !src || src === failedSrc
  if (hasFailed && fallback !== undefined) return fallback

  return (
    <img
      {...attributes}
      src={hasFailed ? MISSING_PICTURE.src : pictureAddress(src)}
      alt={alt}
      className={cx(className, hasFailed && MISSING_PICTURE.className)}
      onError={() => setFailedSrc(src)}
    />
  )
}
