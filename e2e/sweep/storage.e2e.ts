/*
 * Checks that signing in, and the pages visited afterwards, work when the browser's storage is
 * full or holds nonsense. An init script spoils the storage before the program's own code runs,
 * and `signInAndLookAround` then takes the same course in either case.
 */
import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { submitSignIn } from '../shell/frame'
import { expect } from '../support/test'
import { test, type Walk } from './walk'

/** The pages that remember the most. */
const PAGES = [ROUTES.SHORTCUTS, ROUTES.PARTY_SKILLS, ROUTES.GENERAL_SKILLS_WINDOW, ROUTES.PROFILE_SETTINGS]

/**
 * The first does not parse as JSON; the others parse, but into the wrong shape.
 */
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
      // Halving fills the gap that larger pieces leave: when 4194304 characters no longer fit,
      // 2097152 are tried, and so on down to 1, whose failure makes the size 0 and ends the loop.
      size = Math.floor(size / 2)
    }
  }
}

/** Pages make up keys of their own, so the garbage is put under each key just before the program first touches it. */
function plantUnderEveryKey(garbage: string) {
  // Kept because the loop below replaces them on the prototype, and each replacement ends by
  // calling its original.
  const { getItem, setItem, removeItem } = Storage.prototype

  function plant(storage: Storage, key: string) {
    // Noted where it outlasts a reload.
    if (storage !== localStorage || getItem.call(sessionStorage, `planted ${key}`)) return
    // The mark limits planting to once per key, so what the program writes later survives, even
    // over a reload.
    setItem.call(sessionStorage, `planted ${key}`, 'yes')
    setItem.call(storage, key, garbage)
  }

  for (const method of [getItem, setItem, removeItem]) {
    Object.defineProperty(Storage.prototype, method.name, {
      value(this: Storage, key: string, value: string) {
        // Planting comes first, so a read finds the garbage, while a write or a removal still
        // takes effect over it.
        plant(this, key)
        return method.call(this, key, value)
      },
    })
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

test('one can sign in with the storage full', async ({ page, walk }) => {
  await page.addInitScript(fillStorage)
  await signInAndLookAround(page, walk)
})

for (const [kind, garbage] of Object.entries(GARBAGE)) {
  test(`one can sign in with ${kind} under every key`, async ({ page, walk }) => {
    await page.addInitScript(plantUnderEveryKey, garbage)
    // The server refuses the garbage that stands for a token.
    walk.expectFailedRequests()
    await signInAndLookAround(page, walk)
  })
}
