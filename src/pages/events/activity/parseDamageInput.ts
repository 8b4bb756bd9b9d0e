/** The suffix is typed on either keyboard: the second letter is Cyrillic. */
const DAMAGE_TEXT = /^([\d.]+)\s*([kк]{0,2})$/

/** Reads damage as players write it: "1,5kk", "250k". Anything else is 0. */
export function parseDamageInput(text: string): number {
  const [, digits = '', suffix = ''] = DAMAGE_TEXT.exec(text.trim().toLowerCase().replace(',', '.')) ?? []
  const amount = Number.parseFloat(digits)
  // Moving the point instead of multiplying keeps a half exact: 0.5005 * 1000 is 500.49999999999994.
  return Math.round(Number(`${amount}e${suffix.length * 3}`)) || 0
}
