import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import type { Sandbox } from '../../sandbox/server'
import { sidebar } from '../shell/frame'
import { expect } from '../support/test'
import { FULLEST_LEGS } from './stops'
import { test } from './walk'

/** Starts the fault, and gives the function that ends it. */
type Fault = (page: Page, sandbox: Sandbox) => Promise<() => unknown>

const announce = (page: Page, event: 'online' | 'offline') =>
  page.evaluate((type) => void dispatchEvent(new Event(type)), event)

const FAULTS: Record<string, Fault> = {
  'every read answering 500': async (_, sandbox) =>
    sandbox.failNext(({ method, path }) => method === 'GET' && path !== '/users/me', { times: Infinity }),

  // The pages' code still arrives, as it would from the cache after the idle prefetch.
  'the network cut': async (page, sandbox) => {
    await page.route('**/api/**', (route) => route.abort('internetdisconnected'))
    sandbox.dropConnections()
    await announce(page, 'offline')
    return async () => {
      await page.unroute('**/api/**')
      await announce(page, 'online')
    }
  },
}

for (const [faultName, startFault] of Object.entries(FAULTS)) {
  for (const { name, login, stops } of FULLEST_LEGS) {
    test(`${name} with ${faultName}`, async ({ page, signIn, sandbox, walk }) => {
      const pageText = () => page.getByRole('main').innerText()
      // A page that reads next to nothing, so that the others find no data in the cache.
      const start = login === 'sysadmin' ? ROUTES.ADMIN_SETTINGS : ROUTES.CHANGELOG
      await page.clock.install()
      await signIn(login, start)
      await walk.settle()

      walk.expectFailedRequests()
      const endFault = await startFault(page, sandbox)
      for (const { path, failure } of stops) {
        await walk.open(path)
        await walk.settleThroughRetries()
        await walk.inspect('text', 'layout')
        const shown = await pageText()
        if (process.env.DUMP) console.log(`@@ ${path} ${JSON.stringify(shown.replace(/\n+/g, '|').slice(0, 420))} TOAST ${await page.locator('[data-toast]').allInnerTexts()}`) // TEMP
        if (failure && !shown.includes(failure)) walk.note(`does not say "${failure}" but: ${shown.slice(0, 200)}`)
      }
      await walk.open(start)
      await expect(sidebar(page)).toBeVisible()

      await endFault()
      for (const { path, failure } of stops) {
        await walk.open(path)
        await walk.settle()
        await walk.inspect('text')
        if (failure && (await pageText()).includes(failure)) walk.note(`still says "${failure}" after the fault`)
      }
    })
  }
}
