/*
 * Turns typed text into an icon size or a width, or undefined when the shared validators refuse
 * it. Whitespace goes first, so '50 %' becomes '50%'.
 */
import { isValidGuideIconSize, isValidGuideWidth } from '@tarnwick/common'

const withoutSpaces = (text: string) => text.replace(/\s/g, '')
const toPixelWidth = (text: string) => (/^\d+$/.test(text) ? `${text}px` : text)

export function parseIconSize(typed: string): number | undefined {
  const size = Number(withoutSpaces(typed).replace(/px$/, ''))
  return isValidGuideIconSize(size) ? size : undefined
}

export function parseWidth(typed: string): string | undefined {
  const width = toPixelWidth(withoutSpaces(typed))
  return isValidGuideWidth(width) ? width : undefined
}
