/*
 * Gives a settings control the interface scale; setting a factor saves it, applies it and updates
 * this caller's own copy, which was read at mount.
 */
import { useCallback, useState } from 'react'
import { APP_SCALE_OPTIONS, applyAppScale, getAppScale, saveAppScale } from '@/store/appScale'

export function useAppScale() {
  const [scale, setShownScale] = useState(getAppScale)

  const setScale = useCallback((factor: number) => {
    saveAppScale(factor)
    applyAppScale(factor)
    setShownScale(factor)
  }, [])

  return { scale, setScale, options: APP_SCALE_OPTIONS }
}
