/*
 * Checks which addresses are replaced by the empty data address. The base is passed in each time,
 * because the same "//host" text means a file on disk pages and a web address elsewhere.
 */
import { expect, test } from 'vitest'
import { pictureAddress } from './pictureAddress'

const FROM_DISK = 'file:///C:/app/index.html'
const FROM_THE_WEB = 'https://example.com/events'

test.each([
  ['//outside.example/share/a.png', FROM_DISK],
  ['\\\\outside.example\\share\\a.png', FROM_DISK],
  ['file://outside.example/share/a.png', FROM_THE_WEB],
])('the other computer of %s is left alone on a page from %s', (address, base) => {
  expect(pictureAddress(address, base)).toBe('data:,')
})

test.each([
  ['//outside.example/a.png', FROM_THE_WEB],
  ['./assets/a.png', FROM_DISK],
  ['data:image/png;base64,AAAA', FROM_DISK],
  ['https://', FROM_DISK],
])('%s stays as it is on a page from %s', (address, base) => expect(pictureAddress(address, base)).toBe(address))
