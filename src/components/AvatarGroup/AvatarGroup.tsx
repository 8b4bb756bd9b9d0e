/*
 * Draws avatars in a line or grid and puts those that do not fit behind a "+N" button that opens a
 * menu. The functions in `arrange` decide which items are shown, large or hidden; the component
 * only turns their answer into elements.
 */
import { Avatar, type AvatarShape, type AvatarSize } from '@/components/Avatar/Avatar'
import { Menu } from '@/components/Menu/Menu'
import { cx } from '@/utils/cx'
import { arrangeFeatured, arrangeInLine, type AvatarGroupItem } from './arrange'
import styles from './AvatarGroup.module.css'

interface AvatarGroupProps {
  items: readonly AvatarGroupItem[]
  /**
   * The "+N" avatar comes on top of this: seven people with a `max` of 4 give four avatars and
   * "+3".
   */
  max?: number
  size?: AvatarSize
  shape?: AvatarShape
  /** `featured` is a fixed grid, to which `max` and `size` do not apply. */
  direction?: 'horizontal' | 'vertical' | 'grid' | 'featured'
  className?: string
}

export function AvatarGroup({
  items,
  max = 4,
  size = 'm',
  shape = 'circle',
  direction = 'horizontal',
  className,
}: AvatarGroupProps) {
  const isFeatured = direction === 'featured'
  const { shown, largeCount, overflow } = isFeatured ? arrangeFeatured(items) : arrangeInLine(items, max)
  const look = { size: isFeatured ? 'xs' : size, shape, className: styles.avatar } as const

  return (
    <div className={cx(styles.group, styles[direction], styles[size], styles[shape], className)}>
      {shown.map(({ src, text, tooltip, onClick, placeholder }, place) => {
        // The large ones come first, so with three people in the featured grid only place 0 is
        // large.
        const isLarge = place < largeCount
        // Earlier avatars get the higher `zIndex` and lie on top where they overlap: three shown
        // get 3, 2 and 1.
        const holder = {
          className: cx(styles.holder, isLarge && styles.large, placeholder && styles.vacant),
          style: { zIndex: shown.length - place },
          children: <Avatar {...look} size={isLarge ? 'l' : look.size} src={src} text={text} tooltip={tooltip} />,
        }
        // An empty slot never becomes a button, even with an `onClick`. Places serve as keys
        // because items carry no id.
        return onClick && !placeholder ? (
          <button key={place} type="button" aria-label={text || tooltip} onClick={() => onClick()} {...holder} />
        ) : (
          <span key={place} aria-hidden={placeholder} {...holder} />
        )
      })}
      {overflow.length > 0 && (
        <Menu
          position="bottom-end"
          items={overflow.map(({ src, text = '', onClick }, place) => ({
            key: String(place),
            label: text,
            startIcon: <Avatar src={src} text={text} size="xxs" shape={shape} bordered aria-hidden />,
            onClick,
          }))}
        >
          <button type="button" aria-label={`+${overflow.length}`} className={styles.holder}>
            <Avatar {...look} placeholder={`+${overflow.length}`} />
          </button>
        </Menu>
      )}
    </div>
  )
}
