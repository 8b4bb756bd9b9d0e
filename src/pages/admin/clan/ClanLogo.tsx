import { useState } from 'react'
import { initialsOf } from '@/components/Avatar/initials'
import { cx } from '@/utils/cx'
import styles from './clan.module.css'

interface ClanLogoProps {
  src?: string | null
  name: string
  size?: 'xs' | 's' | 'm'
}

export function ClanLogo({ src, name, size = 's' }: ClanLogoProps) {
  const [failedSrc, setFailedSrc] = useState<string>()
  const className = cx(styles.logo, styles[size])
  return src && src !== failedSrc ? (
    <img src={src} alt={name} className={className} onError={() => setFailedSrc(src)} />
  ) : (
    <span aria-hidden className={className}>
      {initialsOf(name)}
    </span>
  )
}
