import type { UseMutationResult } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'

/** Ignores calls while one is running. `isPending` arrives a tick late, which is long enough for a double click. */
export function useSingleFlight<Answer, Input>({ mutate, isPending }: UseMutationResult<Answer, Error, Input>) {
  const isRunning = useRef(false)
  // Hidden by an `Activity`, the component does not hear that its request has ended.
  useEffect(() => () => void (isRunning.current = false), [])

  /** `onSuccess` is not called once the component is gone. */
  function mutateOnce(input: Input, onSuccess?: (answer: Answer) => void) {
    if (isRunning.current) return
    isRunning.current = true
    mutate(input, { onSuccess, onSettled: () => (isRunning.current = false) })
  }

  return { mutate: mutateOnce, isPending }
}
