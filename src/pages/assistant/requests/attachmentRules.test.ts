/*
 * Pins down which files are accepted, which refusal is reported, and how sizes are rounded.
 */
import { expect, test } from 'vitest'
import { formatFileSize, screenFiles } from './attachmentRules'

const file = (name: string, type: string, megabytes = 1) => ({ name, type, size: megabytes * 1024 * 1024 })

test('refused files take no room, and the last problem is the one reported', () => {
  // Six megabytes is too much for the picture but not for the video. In the second call the
  // repeated video ends the screening, so "paper" and "big" are not looked at.
  const video = file('clip', 'video/mp4', 6)
  const files = [file('paper', 'application/pdf'), file('big', 'image/png', 6), video]
  expect(screenFiles(files, 1)).toEqual({ accepted: [video], problem: { reason: 'too_large', name: 'big' } })
  expect(screenFiles([video, video, ...files], 1)).toEqual({
    accepted: [video],
    problem: { reason: 'too_many', name: 'clip' },
  })
})

test.each([
  [300, '1 KB'],
  [2560, '3 KB'],
  [1048576, '1.0 MB'],
])('%i bytes read %s', (bytes, text) => expect(formatFileSize(bytes)).toBe(text))
