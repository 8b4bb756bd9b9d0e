/** Groups an app's code as "123 456". Anything else, a recovery code for one, stays as it was typed. */
export function formatTwoFactorCode(text: string): string {
  const digits = text.replace(/\s/g, '')
  if (!/^\d{1,6}$/.test(digits)) return text
  return digits.length > 3 ? `${digits.slice(0, 3)} ${digits.slice(3)}` : digits
}
