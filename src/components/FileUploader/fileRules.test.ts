/*
 * Checks the size format, the matching of accepted types, and the order in which limits are
 * applied when several files arrive at once.
 */
import { expect, test } from 'vitest'
import { loadTranslator } from '@/locales/i18n'
import { formatFileSize, isAcceptedFile, screenFiles } from './fileRules'

/**
 * Real English texts are loaded because the errors are compared word for word.
 */
const t = await loadTranslator('en')
/**
 * The array gives the file a true size in bytes, which the limits read.
 */
const file = (name: string, type = 'image/png', size = 1) => new File([new Uint8Array(size)], name, { type })

// Units step by 1024, so 1000 stays in bytes, and beyond the last unit the number just grows.
test.each([
  [0, '0 B'],
  [1000, '1000 B'],
  [1536, '1.5 KB'],
  [10_485_760, '10 MB'],
  [2 ** 41, '2048 GB'],
])('%i bytes read %s', (bytes, text) => expect(formatFileSize(bytes)).toBe(text))

// Covers letter case, blanks around entries, a type that matches where the extension does not, a
// wildcard, and a list of nothing but separators, which accepts everything.
test.each([
  ['a.json', '', ' .JSON , image/png', true],
  ['a.bin', 'image/png', '.JSON,image/png', true],
  ['a.gif', 'image/gif', '.JSON,image/png', false],
  ['a.webp', 'image/webp', 'image/*', true],
  ['a.exe', '', ' , ', true],
])('%s (%s) against "%s"', (name, type, accept, accepted) =>
  expect(isAcceptedFile({ name, type }, accept)).toBe(accepted),
)

// The PDF fails on type and c.png on size; the size check runs later, so its message replaces the
// first.
test('a valid file survives its refused companions, and the size error wins', () => {
  const valid = file('a.png')
  const incoming = [file('b.pdf', 'application/pdf'), file('c.png', 'image/png', 2048), valid]
  expect(screenFiles(incoming, 0, { accept: 'image/*', maxSize: 1024 }, t)).toEqual({
    files: [valid],
    error: 'Files exceed maximum size of 1 KB',
  })
})

// Two are already chosen and three allowed, so one place is left and the first file gets it.
test('only as many files are taken as still fit', () => {
  const { files, error } = screenFiles([file('a.png'), file('b.png')], 2, { maxFiles: 3 }, t)
  expect([files.map(({ name }) => name), error]).toEqual([['a.png'], 'Maximum 3 files allowed'])
})
