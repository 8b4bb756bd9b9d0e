import { createElement, lazy, type ComponentType } from 'react'
import { claimChunkReload } from '../startup/chunkReloadGuard'

type Loader<Unit = unknown> = () => Promise<Unit>
type UnitWith<Name extends string> = Record<NoInfer<Name>, ComponentType>

const IDLE_TIMEOUT_MS = 3000
const IDLE_FALLBACK_MS = 1000

const registry = new Set<Loader>()
let hasPrefetchStarted = false

/** A component that is fetched when it is first shown, and never ahead of time. */
export function lazyPart<Name extends string>(load: Loader<UnitWith<Name>>, exportName: Name) {
  return lazy<ComponentType>(async () => ({ default: (await load())[exportName] }))
}

/** A page that is fetched when it is first shown, or earlier by the idle prefetch. */
export function lazyPage<Name extends string>(load: Loader<UnitWith<Name>>, exportName: Name): ComponentType {
  registry.add(load)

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

async function prefetchOneByOne() {
  for (const load of registry) {
    // A unit that fails here reports its failure when somebody opens its page.
    await load().catch(() => {})
  }
}

export function prefetchAllPages() {
  if (hasPrefetchStarted) return
  hasPrefetchStarted = true

  const task = () => void prefetchOneByOne()
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: IDLE_TIMEOUT_MS })
  else setTimeout(task, IDLE_FALLBACK_MS)
}
