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
  { login: 'admin', paths: PATHS.filter((path) => path.startsWith('/admin')) },
]

const QUIET_MS = 60

/** Goes there without a reload. Gives the time until the new page is drawn and nothing in it says "loading". */
export function changeRoute(page: Page, path: string): Promise<number> {
  return page.evaluate(
    async ({ path, quietMs }) => {
      const { frameWhen, isLoading } = window.stopwatch
      // The page area is mounted anew for every path, so a page has left when any of its elements has.
      const previous = [...document.querySelectorAll('main *')]
      const shown = frameWhen(() => previous.some((element) => !element.isConnected) && !isLoading())
      const startedAt = performance.now()
      history.pushState(null, '', path)
      dispatchEvent(new PopStateEvent('popstate'))
      const { drawnAt } = await shown

      // Lets the page's reads come back, so that they are cached and do not weigh on the next change.
      do {
        performance.clearResourceTimings()
        await new Promise((resolve) => setTimeout(resolve, quietMs))
      } while (performance.getEntriesByType('resource').length > 0 || isLoading())
      if (location.pathname !== path) throw new Error(`${path} led to ${location.pathname}.`)
      return drawnAt - startedAt
    },
    { path, quietMs: QUIET_MS },
  )
}

export async function goRound(page: Page, paths: string[]) {
  const changes: { path: string; time: number }[] = []
  for (const path of paths) changes.push({ path, time: await changeRoute(page, path) })
  return changes
}
