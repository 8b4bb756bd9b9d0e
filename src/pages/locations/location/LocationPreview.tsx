/*
 * Shows a location's picture and steps down to the next source whenever one fails to load.
 */
import { useState } from 'react'
import type { MapLocation } from '@/api/records/location'
import { IconImage } from '@/components/icons/IconImage'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import { pictureAddress } from '@/utils/pictureAddress'
import styles from './LocationPreview.module.css'
import { builtInPreview } from './pictures'

/** The uploaded card picture, else the built-in one, else an icon. */
export function LocationPreview({ location, className }: { location: MapLocation; className?: string }) {
  // Holds the addresses that failed for as long as the component is mounted. If the uploaded
  // picture fails, the next render tries the built-in one, and if that fails too, the icon
  // appears.
  const [failed, setFailed] = useState<string[]>([])
  const url = [location.previewUrl, builtInPreview(location.name)].find((each) => each && !failed.includes(each))

  return (
    <span className={cx(styles.preview, className)} aria-hidden>
      {url ? (
        <img key={url} src={pictureAddress(url)} alt="" loading="lazy" onError={() => setFailed([...failed, url])} />
      ) : (
        <IconWrapper icon={<IconImage />} />
      )}
    </span>
  )
}
