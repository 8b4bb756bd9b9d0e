type Loader = () => Promise<unknown>

const IDLE_TIMEOUT_MS = 3000
const IDLE_FALLBACK_MS = 1000

const loaders = new Set<Loader>()
let hasStarted = false

/**
 * Has this code fetched ahead of time, once somebody is signed in and the program is idle. A release takes the files
 * that an open window knows off the server, so the window lives on what it has loaded by then.
 */
export function prefetchWhenIdle(load: Loader) {
  loaders.add(load)
}

async function prefetchOneByOne() {
  // A page that arrives may add parts of its own, and the loop comes to them too.
  for (const load of loaders) {
    // What fails here reports its failure when somebody opens it.
    await load().catch(() => {})
  }
}

export function startIdlePrefetch() {
  if (hasStarted) return
  hasStarted = true

  const task = () => void prefetchOneByOne()
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: IDLE_TIMEOUT_MS })
  else setTimeout(task, IDLE_FALLBACK_MS)
}
