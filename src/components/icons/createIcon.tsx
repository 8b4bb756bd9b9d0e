import type { ReactNode } from 'react'
import { SvgIcon, type SvgIconProps } from './SvgIcon'

/** Spread on a shape or a group to draw it as a line with round ends; the width is the icon's own. */
export const OUTLINE = {
  fill: 'none',
  stroke: 'currentColor',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const

/** A caller's properties replace the view box and the `defaults`, but never the shapes. */
export function createIcon(name: string, viewBox: string, shapes: ReactNode, defaults?: SvgIconProps) {
  function Icon(props: SvgIconProps) {
    return (
      <SvgIcon viewBox={viewBox} {...defaults} {...props}>
        {shapes}
      </SvgIcon>
    )
  }
  Icon.displayName = name
  return Icon
}

/** An icon as large as the text around it; `width` and `height` resize it, `size` does not. */
export function createTextSizedIcon(name: string, viewBox: string, shapes: ReactNode) {
  function Icon(props: SvgIconProps) {
    return (
      <svg xmlns="http://www.w3.org/2000/svg" width="1em" height="1em" viewBox={viewBox} fill="currentColor" {...props}>
        {shapes}
      </svg>
    )
  }
  Icon.displayName = name
  return Icon
}
