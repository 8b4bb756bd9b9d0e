/*
 * Shows a clan's picture, or its initials when the source is null, undefined or empty, with the
 * same initials handed to the picture as its fallback.
 */
import { initialsOf } from '@/components/Avatar/initials'
import { Picture } from '@/components/Picture/Picture'
import { cx } from '@/utils/cx'
import styles from './clan.module.css'

interface ClanLogoProps {
  src?: string | null
  name: string
  size?: 'xs' | 's' | 'm'
}

export function ClanLogo({ src, name, size = 's' }: ClanLogoProps) {
  const className = cx(styles.logo, styles[size])
  const initials = (
    <span aria-hidden className={className}>
      {initialsOf(name)}
    </span>
  )
  return src ? <Picture src={src} alt={name} className={className} fallback={initials} /> : initials
}
