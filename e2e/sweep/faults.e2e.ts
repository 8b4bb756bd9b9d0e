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
      for (const { path, failure, keepsLoading } of stops) {
        await walk.open(path)
        await walk.settleThroughRetries({ keepsLoading })
        await walk.inspect('text', 'layout')
        const shown = await pageText()
        if (failure && !shown.includes(failure)) walk.note(`does not say "${failure}" but: ${shown.slice(0, 200)}`)
      }
      await walk.open(start)
      await expect(sidebar(page)).toBeVisible()

      await endFault()
      await walk.settleThroughRetries()
      for (const { path, failure, data } of stops) {
        await walk.open(path)
        await walk.settle()
        await walk.inspect('text')
        const shown = await pageText()
        if (failure && shown.includes(failure)) walk.note(`still says "${failure}" after the fault`)
        if (data && !shown.includes(data)) walk.note(`does not show "${data}" after the fault`)
      }
    })
  }
}

test('the open page recovers by itself when the network is back', async ({ page, context, signIn, walk }) => {
  await page.clock.install()
  await signIn('leader', '/guides/1')
  await walk.settle()

  walk.expectFailedRequests()
  await context.setOffline(true)
  await walk.open('/guides/2')
  await walk.settleThroughRetries()
  await expect(page.getByText('Guide not found or failed to load.')).toBeVisible()

  await context.setOffline(false)
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible()
  await expect(page.getByText('Guide not found or failed to load.')).toBeHidden()
})
