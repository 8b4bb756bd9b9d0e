/** The characters of an amount that are shown, and therefore the only ones handed to the page. */
export function amountCharacters(text: string): string {
  return text.replace(/[^\d.-]/g, '')
}

/** Puts a blank between the thousands of the part before the first point. */
export function groupThousands(text: string): string {
  const [whole = '', ...rest] = amountCharacters(text).split('.')
  return [whole.replace(/(?<=\d)(?=(\d{3})+(?!\d))/g, ' '), ...rest].join('.')
}

/** The place in a grouped text that has `count` amount characters before it. */
export function caretAfter(shown: string, count: number): number {
  let caret = 0
  for (let seen = 0; seen < count && caret < shown.length; caret++) {
    if (shown[caret] !== ' ') seen++
  }
  return caret
}
