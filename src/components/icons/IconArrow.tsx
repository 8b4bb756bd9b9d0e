/*
 * Draws an arrow that points right and turns it clockwise to the direction asked for.
 */
import { SvgIcon, type SvgIconProps } from './SvgIcon'

const DEGREES = { right: 0, down: 90, left: 180, up: 270 }

interface IconArrowProps extends SvgIconProps {
  direction?: keyof typeof DEGREES
}

/**
 * The rotation comes after the caller's style, so it replaces a transform given there.
 */
export function IconArrow({ direction = 'right', style, ...props }: IconArrowProps) {
  return (
    <SvgIcon style={{ ...style, transform: `rotate(${DEGREES[direction]}deg)` }} {...props}>
      <path d="M4 11v2h12l-5.5 5.5 1.42 1.42L19.84 12l-7.92-7.92L10.5 5.5 16 11z" />
    </SvgIcon>
  )
}
IconArrow.displayName = 'IconArrow'
