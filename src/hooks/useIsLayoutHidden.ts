import { use } from 'react'
import { TitleBarContext } from './useTitleBar'

/** True while the window shows an overlay instead of the layout's frame. Safe outside the provider. */
export function useIsLayoutHidden(): boolean {
  return use(TitleBarContext)?.isLayoutVisible === false
}
