import { useEffect, useState } from 'react'

/**
 * Makes a hook that fetches a part of a page when the part is first shown. Until the hook has an answer there is
 * nothing to show. A failed download is tried again when the network or the user returns, and never costs the user the
 * page around it, as a lazy component's would.
 */
export function lazyUnit<Unit extends object>(load: () => Promise<Unit>): () => Unit | undefined {
  let kept: Unit | undefined

  return function useUnit() {
    const [unit, setUnit] = useState(kept)

    useEffect(() => {
      if (unit) return
      const fetchUnit = () =>
        void load().then(
          (loaded) => setUnit((kept = loaded)),
          () => undefined,
        )
      fetchUnit()
      window.addEventListener('online', fetchUnit)
      window.addEventListener('focus', fetchUnit)
      return () => {
        window.removeEventListener('online', fetchUnit)
        window.removeEventListener('focus', fetchUnit)
      }
    }, [unit])

    return unit
  }
}
