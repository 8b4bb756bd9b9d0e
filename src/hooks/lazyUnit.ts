import { useEffect, useState } from 'react'
import { prefetchWhenIdle } from '@/utils/idlePrefetch'

/**
 * Makes a hook that fetches a part of a page when the part is first shown, or earlier by the idle prefetch. Until the
 * hook has an answer there is nothing to show. A failed download is tried again when the network or the user returns,
 * and never costs the user the page around it, as a lazy component's would.
 */
export function lazyUnit<Unit extends object>(load: () => Promise<Unit>): () => Unit | undefined {
  let kept: Unit | undefined
  const fetchUnit = async () => (kept = await load())
  prefetchWhenIdle(fetchUnit)

  return function useUnit() {
    const [unit, setUnit] = useState(kept)

    useEffect(() => {
      if (unit) return
      const fetchAndShow = () => void fetchUnit().then(setUnit, () => undefined)
      fetchAndShow()
      window.addEventListener('online', fetchAndShow)
      window.addEventListener('focus', fetchAndShow)
      return () => {
        window.removeEventListener('online', fetchAndShow)
        window.removeEventListener('focus', fetchAndShow)
      }
    }, [unit])

    return unit
  }
}
