import { createElement, lazy, type ComponentType } from 'react'
import { prefetchWhenIdle } from '@/utils/idlePrefetch'
import { claimChunkReload } from '../startup/chunkReloadGuard'

type Loader<Unit> = () => Promise<Unit>
type UnitWith<Name extends string> = Record<NoInfer<Name>, ComponentType>

/** A component that is fetched when it is first shown, and never ahead of time. */
export function lazyPart<Name extends string>(load: Loader<UnitWith<Name>>, exportName: Name) {
  return lazy<ComponentType>(async () => ({ default: (await load())[exportName] }))
}

/** A page that is fetched when it is first shown, or earlier by the idle prefetch. */
export function lazyPage<Name extends string>(load: Loader<UnitWith<Name>>, exportName: Name): ComponentType {
  prefetchWhenIdle(load)

  async function loadOrReload() {
    try {
      return await load()
    } catch (error) {
      if (claimChunkReload()) {
        window.location.reload()
        // The loading state stays up until the new document takes over.
        return new Promise<never>(() => {})
      }
      // React keeps a failure for good, but the next visit may find the network back.
      window.addEventListener('online', () => (Page = lazyPart(loadOrReload, exportName)), { once: true })
      throw error
    }
  }

  let Page = lazyPart(loadOrReload, exportName)
  return () => createElement(Page)
}
