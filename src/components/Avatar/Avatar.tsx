import { useState, type ComponentProps, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { cx } from '@/utils/cx'
import { pictureAddress } from '@/utils/pictureAddress'
import { isNonBlankString } from '@/utils/validators'
import styles from './Avatar.module.css'
import { initialsOf } from './initials'

export type AvatarSize = 'xxs' | 'xs' | 's' | 'sm' | 'm' | 'l' | 'xl'
export type AvatarShape = 'circle' | 'square'
export type AvatarStatus = 'online' | 'offline' | 'away' | 'busy'

export interface AvatarProps extends Omit<ComponentProps<'span'>, 'children'> {
  src?: string | null
  alt?: string
  /** The source of the initials, and the picture's name when there is no `alt`. */
  text?: string | null
  size?: AvatarSize
  shape?: AvatarShape
  status?: AvatarStatus
  bordered?: boolean
  /** Shown in place of the initials. */
  placeholder?: ReactNode
  tooltip?: string
}

export function Avatar({
  src,
  alt,
  text,
  size = 'm',
  shape = 'circle',
  status,
  bordered,
  placeholder,
  tooltip,
  className,
  ...attributes
}: AvatarProps) {
  const avatar = (
    <span
      className={cx(styles.avatar, styles[size], styles[shape], bordered && styles.bordered, className)}
      {...attributes}
    >
      <span className={styles.area}>
        <span className={styles.fallback} aria-hidden>
          {placeholder ?? initialsOf(text ?? '')}
        </span>
        {src && isNonBlankString(src) && <Picture key={src} src={src} alt={alt || text || ''} />}
      </span>
      {status && <StatusDot status={status} />}
    </span>
  )
  return tooltip ? <Tooltip content={tooltip}>{avatar}</Tooltip> : avatar
}

/** Apart, so that the many avatars without a dot do not each subscribe to the language. */
function StatusDot({ status }: { status: AvatarStatus }) {
  const { t } = useTranslation()
  return (
    <span role="img" aria-label={t(`common.a11y.status_${status}`)} className={cx(styles.status, styles[status])} />
  )
}

/** Pictures seen before are drawn at once, so a list that comes back does not flash its initials. */
const loadedSources = new Set<string>()

function Picture({ src, alt }: { src: string; alt: string }) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(loadedSources.has(src) ? 'loaded' : 'loading')
  if (state === 'failed') return null

  function markLoaded() {
    loadedSources.add(src)
    setState('loaded')
  }

  return (
    <img
      ref={(image) => {
        if (state === 'loading' && image?.complete && image.naturalWidth > 0) markLoaded()
      }}
      src={pictureAddress(src)}
      alt={alt}
      draggable={false}
      className={cx(styles.picture, state === 'loaded' && styles.loaded)}
      onLoad={markLoaded}
      onError={() => setState('failed')}
    />
  )
}
