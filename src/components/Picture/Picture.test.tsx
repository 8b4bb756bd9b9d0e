/*
 * Checks what `Picture` draws once its address has failed: the mark, the given fallback, or a new
 * address. The failures are fired by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { MISSING_PICTURE } from './missingPicture'
import { Picture } from './Picture'

test('a failed picture keeps its name under the mark, and another address is tried afresh', () => {
  const { rerender } = render(<Picture src="/gone.png" alt="Cover" />)
  const shownAddress = () => screen.getByRole('img', { name: 'Cover' }).getAttribute('src')
  fireEvent.error(screen.getByRole('img'))
  expect(shownAddress()).toBe(MISSING_PICTURE.src)

  // The same instance is drawn again and still remembers that /gone.png failed, which must not
  // count against /cover.png.
  rerender(<Picture src="/cover.png" alt="Cover" />)
  expect(shownAddress()).toBe('/cover.png')
})

test.each([
  ['AC', 'AC'],
  [null, ''],
])('the fallback %j takes the place of a failed picture', (fallback, html) => {
  const { container } = render(<Picture src="/gone.png" alt="Logo" fallback={fallback} />)
  fireEvent.error(screen.getByRole('img'))
  expect(container.innerHTML).toBe(html)
})
