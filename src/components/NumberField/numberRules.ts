// String() turns to exponents at 1e21 and 1e-7, which the field could then not be typed in.
const PLAIN_NUMBER = new Intl.NumberFormat('en', {
  useGrouping: false,
  maximumFractionDigits: 20,
  signDisplay: 'negative',
})

export function numberText(value: number | undefined): string {
  return value === undefined ? '' : PLAIN_NUMBER.format(value)
}

export function precisionOfStep(step: number): number {
  return step < 1 ? (numberText(step).split('.')[1]?.length ?? 0) : 0
}

export function clampNumber(value: number, limits: { min?: number; max?: number; precision: number }): number {
  const { min = -Infinity, max = Infinity, precision } = limits
  // Rounding -0.2 gives a negative zero; adding zero makes it a plain one.
  return Number(Math.min(max, Math.max(min, value)).toFixed(precision)) + 0
}
