/*
 * Fills three dots in a row and turns the whole drawing to stand them upright.
 */
import { SvgIcon, type SvgIconProps } from './SvgIcon'

interface IconMoreProps extends SvgIconProps {
  direction?: 'horizontal' | 'vertical'
}

/**
 * A `transform` in the caller's style is replaced in both directions, since `horizontal` still
 * writes `rotate(0deg)`.
 */
export function IconMore({ direction = 'horizontal', style, ...props }: IconMoreProps) {
  return (
    <SvgIcon style={{ ...style, transform: `rotate(${direction === 'vertical' ? 90 : 0}deg)` }} {...props}>
      <path d="M4 12a2 2 0 1 1 4 0 2 2 0 1 1-4 0m6 0a2 2 0 1 1 4 0 2 2 0 1 1-4 0m6 0a2 2 0 1 1 4 0 2 2 0 1 1-4 0" />
    </SvgIcon>
  )
}
IconMore.displayName = 'IconMore'
