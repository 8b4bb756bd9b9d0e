import { afterEach, expect, test, vi } from 'vitest'
import { ignoreRepeats } from './key-repeat'

afterEach(() => vi.useRealTimers())

const held = (from: number, to: number) => Array.from({ length: (to - from) / 33 }, (_, index) => from + index * 33)

test.each([
  ['two quick presses', [0, 5], 2],
  ['two slower ones', [0, 400], 2],
  ['a key held for two seconds', [0, ...held(500, 2000)], 1],
  ['a key held while the program stutters', [0, ...held(500, 1000), ...held(1100, 2000)], 1],
  ['a key held, then pressed again', [0, ...held(250, 900), 1000, 1150], 3],
])('%s', (_, reports, presses) => {
  vi.useFakeTimers()
  const onPress = vi.fn()
  const report = ignoreRepeats(onPress)
  for (const at of reports) setTimeout(report, at)
  vi.runAllTimers()
  expect(onPress).toHaveBeenCalledTimes(presses)
})
