/**
 * For a change handler that rewrites or refuses what was typed: setting the text anew throws the caret to its end.
 * Puts it back before the characters that followed it, not counting blanks, which grouping moves about.
 */
export function keepCaret(input: HTMLInputElement) {
  const following = input.value.slice(input.selectionEnd ?? undefined).replace(/\s/g, '').length
  queueMicrotask(() => {
    const caret = Math.max(0, input.value.search(new RegExp(`(\\s*\\S){${following}}$`)))
    input.setSelectionRange(caret, caret)
  })
}
