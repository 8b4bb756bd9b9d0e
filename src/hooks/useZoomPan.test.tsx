/*
 * Drives `useZoomPan` through a small component that prints its zoom and position, with whole
 * steps so that the numbers are easy to follow. It drags before zooming, after zooming in, and
 * then zooms out again.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useZoomPan } from './useZoomPan'

function Picture() {
  const { zoom, position, zoomIn, zoomOut, handlers } = useZoomPan({ zoomStep: 1 })
  return (
    <>
      <button onClick={zoomIn}>in</button>
      <button onClick={zoomOut}>out</button>
      <output {...handlers}>{`${zoom} at ${position.x},${position.y}`}</output>
    </>
  )
}

test('a picture is dragged only while zoomed in, and is centred again on the way out', () => {
  render(<Picture />)
  const picture = screen.getByRole('status')
  // The handler calls this on a press, and jsdom does not provide it, so an empty one stands in.
  picture.setPointerCapture = () => {}
  const drag = () => {
    fireEvent.pointerDown(picture, { clientX: 10, clientY: 10 })
    fireEvent.pointerMove(picture, { clientX: 15, clientY: 30 })
    fireEvent.pointerUp(picture)
  }

  // At zoom 1 the press is ignored, so no grip is set and the moves change nothing.
  drag()
  expect(picture).toHaveTextContent('1 at 0,0')
  fireEvent.click(screen.getByText('in'))
  fireEvent.click(screen.getByText('in'))
  drag()
  drag()
  // The second click stops at the maximum of 2. Each drag moves by 5 and 20, and the second starts
  // from where the first ended: 10 and 40.
  expect(picture).toHaveTextContent('2 at 10,40')
  fireEvent.click(screen.getByText('out'))
  expect(picture).toHaveTextContent('1 at 0,0')
})
