/*
 * Runs the same list calls with the engine's own methods and then with the replacements, and
 * expects equal results.
 */
import { expect, test } from 'vitest'

test('a browser without the newer list methods gets them, and no loop over keys meets them', async () => {
  const answers = () => {
    const list = [3, 10, 1]
    const copies = [
      list.toSorted(),
      list.toSorted((a, b) => b - a),
      list.toReversed(),
      list.toSpliced(1),
      list.toSpliced(1, 0, 7, 8),
      list.with(-1, 7),
    ]
    const keys = []
    for (const key in list) keys.push(key)
    return { list, copies, keys }
  }
  const expected = answers()
  // While a name is still on the prototype, the import skips it and the comparison proves nothing.
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) Reflect.deleteProperty(Array.prototype, name)
  expect(answers).toThrow('not a function')

  await import('./olderBrowsers')
  expect(answers()).toEqual(expected)
})
