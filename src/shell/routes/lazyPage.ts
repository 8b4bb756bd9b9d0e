import { lazy, type ComponentType } from 'react'

type Loader<Unit = unknown> = () => Promise<Unit>

const IDLE_TIMEOUT_MS = 3000
const IDLE_FALLBACK_MS = 1000

const registry = new Set<Loader>()
const loadsInFlight = { navigation: 0, prefetch: 0 }
let hasPrefetchStarted = false

async function countLoad<Unit>(kind: keyof typeof loadsInFlight, load: Loader<Unit>): Promise<Unit> {
  loadsInFlight[kind] += 1
  try {
    return await load()
  } finally {
    loadsInFlight[kind] -= 1
  }
}

/** A component that is fetched when it is first shown, and never ahead of time. */
export function lazyPart<Name extends string>(
  load: Loader<Record<NoInfer<Name>, ComponentType> | undefined>,
  exportName: Name,
) {
  return lazy<ComponentType>(async () => {
    const unit = await countLoad('navigation', load)
    // The module loader answers with nothing when the chunk-reload guard has suppressed its failure.
    // The page is reloading by then, so keep the loading state up instead of crashing.
    if (!unit) return new Promise<never>(() => {})
    return { default: unit[exportName] }
  })
}

/** A page that is fetched when it is first shown, or earlier by the idle prefetch. */
export function lazyPage<Name extends string>(load: Loader<Record<NoInfer<Name>, ComponentType>>, exportName: Name) {
  registry.add(load)
  return lazyPart(load, exportName)
}

async function prefetchOneByOne() {
  for (const load of registry) {
    // A unit that fails here reports its failure when somebody opens its page.
    await countLoad('prefetch', load).catch(() => {})
  }
}

export function prefetchAllPages() {
  if (hasPrefetchStarted) return
  hasPrefetchStarted = true

  const task = () => void prefetchOneByOne()
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: IDLE_TIMEOUT_MS })
  else setTimeout(task, IDLE_FALLBACK_MS)
}

export function isBackgroundPrefetchOnly(): boolean {
  return loadsInFlight.prefetch > 0 && loadsInFlight.navigation === 0
}
