import type { ComponentProps } from 'react'

export interface SvgIconProps extends ComponentProps<'svg'> {
  /** Width and height in pixels. Inside an `IconWrapper` the holder's size wins. */
  size?: number
}

/** The root of every icon: a square drawing in the colour of the text around it. */
export function SvgIcon({ size = 24, viewBox = '0 0 24 24', ...props }: SvgIconProps) {
  return (
    <svg
      xmlns="http://www.w3.org/2000/svg"
      width={size}
      height={size}
      viewBox={viewBox}
      fill="currentColor"
      {...props}
    />
  )
}
