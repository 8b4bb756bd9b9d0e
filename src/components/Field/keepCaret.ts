import type { ChangeEvent } from 'react'

interface Typed {
  before: string
  after: string
  erasesForward: boolean
}

/**
 * The end of what stood before the caret, or the start of what followed it, whichever the field has left as it was.
 * Where grouping has changed both, the characters that followed are counted, without the blanks that move about.
 */
function findCaret(shown: string, { before, after, erasesForward }: Typed): number {
  const left = shown.startsWith(before) ? before.length : undefined
  const right = shown.endsWith(after) ? shown.length - after.length : undefined
  // A blank that the field puts back is passed in the direction of the erasing, or the key would stick there.
  const kept = erasesForward ? (right ?? left) : (left ?? right)
  if (kept !== undefined) return kept
  const following = after.replace(/\s/g, '').length
  return Math.max(0, shown.search(new RegExp(`(\\s*\\S){${following}}$`)))
}

/** For a change handler whose field may rewrite or refuse what was typed: setting the text throws the caret to its end. */
export function keepCaret({ target: input, nativeEvent }: ChangeEvent<HTMLInputElement>) {
  const { value: text, selectionEnd: caret } = input
  // Some types of input, such as "number", tell no caret.
  if (caret === null) return
  const typed = {
    before: text.slice(0, caret),
    after: text.slice(caret),
    erasesForward: nativeEvent instanceof InputEvent && nativeEvent.inputType.endsWith('Forward'),
  }
  queueMicrotask(() => {
    if (input.value === text) return
    const place = findCaret(input.value, typed)
    input.setSelectionRange(place, place)
  })
}
