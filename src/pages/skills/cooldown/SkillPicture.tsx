import { memo } from 'react'
import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'
import { Tooltip, type TooltipProps } from '@/components/Tooltip/Tooltip'
import { SkillClock } from './SkillClock'

// The veil moves every second; the picture under it does not.
const StillAvatar = memo(Avatar)

interface SkillPictureProps {
  title: string
  imageUrl?: string | null
  size?: AvatarSize
  progress?: number
  /** Shown on hover, also in a window that lets the mouse through. */
  shortcut?: string
  shortcutSide?: TooltipProps['position']
}

/** A skill's picture in an overlay. Decorative: the caller names the skill. */
export function SkillPicture({
  title,
  imageUrl,
  size = 'xs',
  progress = 0,
  shortcut,
  shortcutSide = 'right',
}: SkillPictureProps) {
  const picture = (
    <SkillClock progress={progress}>
      <StillAvatar src={imageUrl} text={title} size={size} shape="square" aria-hidden />
    </SkillClock>
  )
  if (!shortcut) return picture
  return (
    <Tooltip content={shortcut} position={shortcutSide} delay={0}>
      {picture}
    </Tooltip>
  )
}
