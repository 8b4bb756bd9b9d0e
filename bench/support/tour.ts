import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'

const REDIRECTS: string[] = [ROUTES.SIGN_IN, ROUTES.HOME, ROUTES.MUMBLE_BOT]

const PATHS = Object.values(ROUTES)
  .filter((route) => !REDIRECTS.includes(route))
  .map((route) => (route === ROUTES.BOOST_CHECK_CONSTRUCTOR ? `${route}/:schemaId` : route))
  .map((route) => route.replace(':slug', 'demo').replace(/:\w+/g, '1'))

/** Every page of the route table, by an account that may see it. */
export const TOURS = [
  { login: 'leader', paths: PATHS.filter((path) => !path.startsWith('/admin')) },
  { login: 'sysadmin', paths: PATHS.filter((path) => path.startsWith('/admin')) },
]

const QUIET_MS = 60

export interface RouteChange {
  path: string
  /** Milliseconds until the new page is drawn. */
  drawn: number
  /** Until it is drawn with nothing in it still loading. */
  complete: number
}

/** Goes there without a reload. */
function changeRoute(page: Page, path: string): Promise<RouteChange> {
  return page.evaluate(
    async ({ path, quietMs, exhibitsSpinners }) => {
      const { frameWhen } = window.stopwatch
      const isLoading = () => !exhibitsSpinners && window.stopwatch.isLoading()
      // The page is mounted anew for every path.
      const previous = [...document.querySelectorAll('main > *')]
      const hasLeft = () => previous.some((element) => !element.isConnected)
      const frames = Promise.all([frameWhen(hasLeft), frameWhen(() => hasLeft() && !isLoading())])
      const startedAt = performance.now()
      history.pushState(null, '', path)
      dispatchEvent(new PopStateEvent('popstate'))
      const [first, last] = await frames

      // Lets the page's reads come back, so that they are cached and do not weigh on the next change.
      do {
        performance.clearResourceTimings()
        await new Promise((resolve) => setTimeout(resolve, quietMs))
      } while (performance.getEntriesByType('resource').length > 0 || isLoading())
      if (location.pathname !== path) throw new Error(`${path} led to ${location.pathname}.`)
      return { path, drawn: first.drawnAt - startedAt, complete: last.drawnAt - startedAt }
    },
    { path, quietMs: QUIET_MS, exhibitsSpinners: path === ROUTES.COMPONENTS_SHOWCASE },
  )
}

export async function goRound(page: Page, paths: string[]) {
  const changes: RouteChange[] = []
  for (const path of paths) changes.push(await changeRoute(page, path))
  return changes
}
