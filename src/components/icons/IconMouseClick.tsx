/*
 * Strokes a mouse and fills one of its two buttons to show which is meant.
 */
import { OUTLINE } from './createIcon'
import { SvgIcon, type SvgIconProps } from './SvgIcon'

/**
 * Mirrored quarter shapes that meet at x 12 and end at y 11, matching the dividing lines of the
 * stroked body.
 */
const BUTTON_SHAPES = { left: 'M12 2a7 7 0 0 0-7 7v2h7z', right: 'M12 2a7 7 0 0 1 7 7v2h-7z' }

interface IconMouseClickProps extends SvgIconProps {
  button?: keyof typeof BUTTON_SHAPES
}

export function IconMouseClick({ button = 'left', ...props }: IconMouseClickProps) {
  return (
    <SvgIcon {...props}>
      <path {...OUTLINE} strokeWidth={1.5} d="M5 9a7 7 0 0 1 14 0v6a7 7 0 0 1-14 0zm0 2h14m-7 0V2" />
      <path d={BUTTON_SHAPES[button]} />
    </SvgIcon>
  )
}
IconMouseClick.displayName = 'IconMouseClick'
