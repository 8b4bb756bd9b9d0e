import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { submitSignIn } from '../shell/frame'
import { expect } from '../support/test'
import { test, type Walk } from './walk'

/** The pages that remember the most. */
const PAGES = [ROUTES.SHORTCUTS, ROUTES.PARTY_SKILLS, ROUTES.GENERAL_SKILLS_WINDOW, ROUTES.PROFILE_SETTINGS]

const GARBAGE = {
  'broken text': '{"a":[\u0000 ☠',
  'a number': '-7',
  'a list': '[null,{},[1]]',
  'a record of the wrong things': '{"1":[null],"id":{},"nickname":{"a":1},"role":7,"login":{},"party":3,"token":[]}',
}

function fillStorage() {
  for (let size = 2 ** 22, count = 0; size > 0; count += 1) {
    try {
      localStorage.setItem(count.toString(36), 'x'.repeat(size))
    } catch {
      size = Math.floor(size / 2)
    }
  }
}

async function signInAndLookAround(page: Page, walk: Walk) {
  await page.goto(ROUTES.HOME)
  await expect(page).toHaveURL(ROUTES.SIGN_IN)
  await submitSignIn(page, 'leader')
  await expect(page.getByRole('banner')).toContainText('Aldric')
  await walk.settle()

  for (const path of PAGES) {
    await walk.open(path)
    await walk.settle()
    await walk.inspect('text')
  }
}

// Any document of the origin gives access to its storage; a picture does so without starting the program.
test.beforeEach(({ page }) => page.goto('/favicon.png'))

test('one can sign in with the storage full', async ({ page, walk }) => {
  await page.evaluate(fillStorage)
  await signInAndLookAround(page, walk)
})

for (const [kind, garbage] of Object.entries(GARBAGE)) {
  test(`one can sign in with ${kind} under every key`, async ({ page, walk }) => {
    // Keys that pages make up for themselves included: whichever has not been written yet holds the garbage.
    await page.addInitScript((text) => {
      const seen = new Set<string>()
      const { getItem, setItem, removeItem } = Storage.prototype
      const plant = (storage: Storage, key: string) => {
        if (storage === localStorage && !seen.has(key)) setItem.call(storage, key, text)
        seen.add(key)
      }
      Storage.prototype.getItem = function (key) {
        plant(this, key)
        return getItem.call(this, key)
      }
      Storage.prototype.setItem = function (key, value) {
        plant(this, key)
        setItem.call(this, key, value)
      }
      Storage.prototype.removeItem = function (key) {
        plant(this, key)
        removeItem.call(this, key)
      }
    }, garbage)
    // The server refuses the garbage that stands for a token.
    walk.expectFailedRequests()
    await signInAndLookAround(page, walk)
  })
}
