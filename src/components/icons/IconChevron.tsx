/*
 * Strokes one left-pointing chevron and turns it to the wanted direction with a CSS rotation.
 */
import { OUTLINE } from './createIcon'
import { SvgIcon, type SvgIconProps } from './SvgIcon'

/**
 * Clockwise turns from the drawn shape, which points left; `right` is therefore 180, not 0.
 */
const DEGREES = { left: 0, up: 90, right: 180, down: 270 }

interface IconChevronProps extends SvgIconProps {
  direction?: keyof typeof DEGREES
  /** Leaves the chevron pointing left, for a style sheet to turn and animate. */
  cssTransform?: boolean
}

export function IconChevron({ direction = 'right', cssTransform = false, style, ...props }: IconChevronProps) {
  // The rotation is written last and so replaces a `transform` in the caller's style. With
  // `cssTransform` the style passes through untouched and `direction` has no effect.
  const turnedStyle = cssTransform ? style : { ...style, transform: `rotate(${DEGREES[direction]}deg)` }
  return (
    <SvgIcon viewBox="0 0 512 512" style={turnedStyle} {...props}>
      <path {...OUTLINE} strokeWidth={48} d="M328 112L184 256l144 144" />
    </SvgIcon>
  )
}
IconChevron.displayName = 'IconChevron'
