/*
 * Pins the initials for short, padded, emoji and blank texts, and what happens when a picture
 * breaks. The failure belongs to one `src`: the image goes away after the error, and a rerender
 * with another `src` brings it back.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Avatar } from './Avatar'
import { initialsOf } from './initials'

test.each([
  ['ragnar', 'RA'],
  ['  dark   elf spoiler ', 'DS'],
  ['🐉 raid', '🐉R'],
  ['   ', ''],
])('the initials of "%s"', (text, initials) => expect(initialsOf(text)).toBe(initials))

test('a failed picture gives way to the initials, and another address is tried again', () => {
  const { rerender } = render(<Avatar src="/gone.png" text="Ragnar" />)
  fireEvent.error(screen.getByAltText('Ragnar'))
  expect(screen.queryByAltText('Ragnar')).toBeNull()
  rerender(<Avatar src="/new.png" text="Ragnar" />)
  expect(screen.getByAltText('Ragnar')).toHaveAttribute('src', '/new.png')
})
