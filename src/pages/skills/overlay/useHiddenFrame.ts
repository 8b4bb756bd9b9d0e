import { useLayoutEffect } from 'react'
import { useTitleBar } from '@/hooks/useTitleBar'

/** Takes the title bar and the layout's frame away for as long as the caller is mounted. */
export function useHiddenFrame(): void {
  const { setTitleBarVisible, setLayoutVisible } = useTitleBar()

  useLayoutEffect(() => {
    setTitleBarVisible(false)
    setLayoutVisible(false)
    return () => {
      setTitleBarVisible(true)
      setLayoutVisible(true)
    }
  }, [setTitleBarVisible, setLayoutVisible])
}
