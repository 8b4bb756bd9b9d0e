/*
 * Draws an option's avatar and badge for the list and the trigger, or nothing when avatars are off
 * or the option has none.
 */
import { Avatar } from '@/components/Avatar/Avatar'
import styles from './SelectField.module.css'
import type { AvatarSettings, SelectOption } from './types'

interface OptionAvatarProps extends AvatarSettings {
  option: SelectOption
  size: 'xs' | 's'
}

/**
 * An undefined showAvatar hides the avatar, so callers must pass the default themselves. An empty
 * avatar text falls back to the label.
 */
export function OptionAvatar({ option: { avatar, badge, label }, size, showAvatar, avatarShape }: OptionAvatarProps) {
  if (!showAvatar || !avatar) return null
  return (
    <div className={styles.avatar}>
      {/* The label follows, so the picture and its initials would only repeat it. */}
      <Avatar
        aria-hidden
        size={size}
        shape={avatarShape}
        src={avatar.src}
        text={avatar.text || label}
        tooltip={badge}
      />
      {badge && <span className={styles.badge} role="img" aria-label={badge} />}
    </div>
  )
}
