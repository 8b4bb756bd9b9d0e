import { useCallback, useLayoutEffect, useRef, useState } from 'react'

/**
 * Tells one opening of a dialog, or one chosen record, from the next. Take `remember()` when a request is sent: the
 * function that it gives says whether that opening is still on screen, so that a late answer closes, resets or fills
 * nothing that has been opened since. `subject` is what is shown; false, null or nothing while there is none.
 */
export function useOpening(subject: unknown) {
  const isShown = subject !== undefined && subject !== null && subject !== false
  // A dialog opened again while it fades out is never unmounted, so openings are counted.
  const [opening, setOpening] = useState({ subject, count: 0 })
  if (!Object.is(opening.subject, subject)) setOpening({ subject, count: opening.count + Number(isShown) })

  const current = useRef<number>(null)
  useLayoutEffect(() => {
    current.current = isShown ? opening.count : null
    return () => {
      current.current = null
    }
  }, [isShown, opening.count])

  const remember = useCallback(() => {
    const sentFrom = current.current
    return () => sentFrom !== null && sentFrom === current.current
  }, [])

  return { count: opening.count, remember }
}
