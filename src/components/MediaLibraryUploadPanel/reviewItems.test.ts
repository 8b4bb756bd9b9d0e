/*
 * Checks the captions made from file names and the dropping of repeated files.
 */
import { expect, test } from 'vitest'
import { toUploadItem, withNewItems } from './reviewItems'

/**
 * Content and date are fixed, so two files differ only by name and equal names give equal dedupe
 * keys.
 */
const item = (name: string) => toUploadItem(new File(['x'], name, { lastModified: 1 }))

test.each([
  ['Boss drop (1).final.webp', 'Boss drop 1.final'],
  ['фото.png', 'image'],
  ['.png', 'image'],
  [' map .webp', 'map'],
  ['README', 'README'],
  ['photo.', 'photo.'],
])('%s is captioned %s', (name, caption) => expect(item(name).caption).toBe(caption))

test('a file picked twice is queued once', () => {
  const grid = withNewItems([item('a.png')], [item('a.png'), item('b.png'), item('b.png')])
  expect(grid.map(({ caption }) => caption)).toEqual(['a', 'b'])
})
