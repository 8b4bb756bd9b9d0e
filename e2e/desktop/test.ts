import { pathToFileURL } from 'node:url'
import { mergeTests, type Page } from '@playwright/test'
import { test as webTest, sessionStorageEntries } from '../support/test'
import type { Desktop } from './desktop'
import { BLANK_PAGE, test as hostTest } from './host-test'
import { startSandboxProxy } from './sandbox-proxy'

type SignIn = (login: string, route?: string, options?: Parameters<typeof sessionStorageEntries>[2]) => Promise<Page>

interface DesktopFixtures {
  /** The desktop program with the real pages, talking to the test's sandbox. Nothing runs before `start` or `signIn`. */
  desktop: Desktop & { signIn: SignIn }
}

export const test = mergeTests(webTest, hostTest).extend<DesktopFixtures>({
  proxy: async ({ sandbox }, use) => {
    const proxy = await startSandboxProxy(sandbox.url)
    await use({ server: proxy.url })
    proxy.close()
  },

  desktop: async ({ installHost, context, sandbox }, use) => {
    const desktop = await installHost({ pagesDir: process.env.E2E_DESKTOP_DIR ?? 'build/pages' })

    const signIn: SignIn = async (login, route, options) => {
      // All pages from disk share one storage, so a blank one can fill it before the program starts.
      const blank = await context.newPage()
      await blank.goto(pathToFileURL(BLANK_PAGE).href)
      const entries = sessionStorageEntries(sandbox, login, options)
      await blank.evaluate((stored) => void Object.assign(localStorage, stored), entries)

      const page = await desktop.start()
      await blank.close()
      if (route) await desktop.goTo(route)
      return page
    }
    await use(Object.assign(desktop, { signIn }))
  },
})

export { expect } from '@playwright/test'
