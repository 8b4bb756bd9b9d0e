import { readNumberText } from '@/utils/numbers'

/** The characters of an amount that are shown. */
export function amountCharacters(text: string): string {
  return text.replace(/[^\d.,-]/g, '')
}

/** What the page is handed for an amount as typed: the same number with a point and without separators. */
export function amountValue(typed: string): string | undefined {
  return readNumberText(typed)?.replace(/\.$/, '')
}

/** Puts a blank between the thousands of the part before the first point or comma. */
export function groupThousands(text: string): string {
  return amountCharacters(text).replace(/^[^.,]+/, (whole) => whole.replace(/(?<=\d)(?=(\d{3})+(?!\d))/g, ' '))
}
