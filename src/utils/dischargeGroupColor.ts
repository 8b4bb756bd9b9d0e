/**
 * Picks a background colour for a numbered group and a text colour readable on it. A colour set
 * for the group wins over the palette, which repeats after eight groups.
 */
export const DISCHARGE_GROUP_PALETTE = [
  '#E5484D',
  '#F5A524',
  '#30A46C',
  '#3E63DD',
  '#8E4EC6',
  '#12A594',
  '#D6409F',
  '#AD7F58',
] as const

export function dischargeGroupColor(colors: Partial<Record<string, string>> | null | undefined, group: number): string {
  // Group 9 gives 8 % 8 = 0, the first colour again; group 0 gives -1, which `at` counts from the
  // end.
  const fromPalette = DISCHARGE_GROUP_PALETTE.at((group - 1) % DISCHARGE_GROUP_PALETTE.length)
  return colors?.[group] || (fromPalette ?? DISCHARGE_GROUP_PALETTE[0])
}

/** Black on a light "#RRGGBB", white on anything else. */
export function contrastTextColor(color: string): string {
  if (!/^#[\da-f]{6}$/i.test(color)) return '#ffffff'
  const channel = (start: number) => Number.parseInt(color.slice(start, start + 2), 16)
  const brightness = (299 * channel(1) + 587 * channel(3) + 114 * channel(5)) / 1000
  return brightness > 150 ? '#000000' : '#ffffff'
}
