import { useImperativeHandle, useRef, type Ref } from 'react'

/** A reference for a control's own use that also fills the one its caller passed. */
export function useOwnRef<Target>(callerRef: Ref<Target> | undefined) {
  const ref = useRef<Target>(null)
  useImperativeHandle<Target | null, Target | null>(callerRef, () => ref.current, [])
  return ref
}
