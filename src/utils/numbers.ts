/** The shape of a number while it is typed: "", "-", "." and "1." are all on their way to one. */
const NUMBER_INPUT_PATTERN = /^-?\d*\.?\d*$/

/**
 * Reads a number as players write it, into the text that `Number` takes: "1 500 000,50" and "1,500,000.50" both give
 * "1500000.50". A comma before exactly three digits groups thousands, unless the number starts with "0," or may not
 * reach 1000; any other comma is the decimal sign. Undefined for what cannot become a number.
 */
export function readNumberText(text: string, max = Infinity): string | undefined {
  const compact = text.replace(/\s/g, '')
  const mayGroup = max >= 1000 && !/^-?0?,/.test(compact)
  const ungrouped = mayGroup ? compact.replace(/,(?=\d{3}(?!\d))/g, '') : compact
  const plain = ungrouped.replaceAll(',', '.')
  return NUMBER_INPUT_PATTERN.test(plain) ? plain : undefined
}

/** 1234567.891 with two decimals gives "1 234 567.89". */
export function formatNumber(value?: number | null, decimals = 0): string {
  if (value === null) return '0'
  const fixed = (value ?? 0).toFixed(decimals)
  // A small negative amount rounds to "-0".
  const text = Number(fixed) === 0 ? fixed.replace('-', '') : fixed
  return text.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ' '))
}

export function formatGroupedInteger(value: number): string {
  return formatNumber(Math.round(value))
}

const UNITS = [
  { size: 1e9, letter: 'B' },
  { size: 1e6, letter: 'M' },
  { size: 1e3, letter: 'K' },
]

/** 1500 gives "1.5K". Values up to a positive `threshold` are written in full. */
export function formatAbbreviated(value: number | null | undefined, decimals = 1, threshold = 0): string {
  if (value === null || value === undefined) return '-'
  if (threshold > 0 && value <= threshold) return formatNumber(value)

  const index = UNITS.findIndex(({ size }) => value >= size)
  const fitting = UNITS[index]
  if (!fitting) return String(value)

  const roundsUpToNext = Number((value / fitting.size).toFixed(decimals)) >= 1000
  const unit = (roundsUpToNext && UNITS[index - 1]) || fitting
  return (value / unit.size).toFixed(decimals) + unit.letter
}

/** 1000 gives "1K", 2500 "2.5K". */
export function formatAbbreviatedShort(value: number | null | undefined): string {
  return formatAbbreviated(value).replace(/\.0(?=[KMB]$)/, '')
}

/** Amounts as players write them: "1.5k", "2.3kk". */
export function formatCompact(value: number): string {
  const thousands = Math.round(value / 100) / 10
  if (thousands >= 1000) return `${Math.round(value / 100_000) / 10}kk`
  const whole = Math.round(value)
  return whole >= 1000 ? `${thousands}k` : String(whole)
}

export interface BattleStats {
  kills: number
  deaths: number
  pvpDamage: number
  pveDamage: number
}

export function sumStats(rows: readonly { [Stat in keyof BattleStats]?: number | null }[]): BattleStats {
  const sum = (stat: keyof BattleStats) => rows.reduce((total, row) => total + (row[stat] ?? 0), 0)
  return { kills: sum('kills'), deaths: sum('deaths'), pvpDamage: sum('pvpDamage'), pveDamage: sum('pveDamage') }
}
