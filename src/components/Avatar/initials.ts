/** Two letters of a single word, else the first letters of the first and the last word. */
export function initialsOf(text: string): string {
  // By code point, so that an emoji is never cut in half.
  const [first = [], ...others] = text
    .trim()
    .split(/\s+/)
    .map((word) => Array.from(word))
  const last = others.at(-1)
  return (last ? [first[0], last[0]] : first.slice(0, 2)).join('').toUpperCase()
}
