/**
 * Holds the presets of a guide's layout and checks its sizes and video links. The presets do not
 * bind the validators: an icon size of 18 is not listed but passes.
 */
export const GUIDE_ICON_SIZES = [16, 20, 24, 32] as const
export const GUIDE_WIDTH_PRESETS = ['25%', '50%', '75%', '100%'] as const

export const GUIDE_ALIGNMENTS = ['left', 'center', 'right'] as const
export type GuideAlignment = (typeof GUIDE_ALIGNMENTS)[number]

export const GUIDE_CALLOUT_KINDS = ['tip', 'warning'] as const
export type GuideCalloutKind = (typeof GUIDE_CALLOUT_KINDS)[number]

export function isValidGuideIconSize(value: unknown): boolean {
  return typeof value === 'number' && Number.isInteger(value) && value >= 12 && value <= 128
}

export function isValidGuideWidth(value: unknown): boolean {
  const match = typeof value === 'string' && /^(\d{1,4})(px|%)$/.exec(value)
  if (!match) return false
  const size = Number(match[1])
  // Both ends are allowed: '1%' and '2000px' pass, '0%' and '15px' do not.
  return match[2] === '%' ? size >= 1 && size <= 100 : size >= 16 && size <= 2000
}

export const YOUTUBE_ID_PATTERN = '^[A-Za-z0-9_-]{11}$'

const YOUTUBE_ADDRESS =
  /^https?:\/\/(?:(?:www\.|m\.)?youtube\.com\/(?:watch\?(?:[^#]*?&)??v=|shorts\/|embed\/)|youtu\.be\/)([\w-]+)(?:[?&#/].*)?$/i

export function parseYoutubeId(address: string): string | null {
  // The address pattern accepts an id of any length and the second test demands eleven characters,
  // so a twelve-character id gives null instead of being cut short.
  const id = YOUTUBE_ADDRESS.exec(address.trim())?.[1]
  return id && new RegExp(YOUTUBE_ID_PATTERN).test(id) ? id : null
}

export function youtubeEmbedUrl(id: string): string {
  return `https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}`
}
