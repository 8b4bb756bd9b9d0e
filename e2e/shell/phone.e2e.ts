/*
 * Checks on a narrow touch screen that fields, map actions, the assistant, tours and long lists
 * stay usable with little room. Several checks are about position: what was tapped or opened has
 * to be clear of the navigation, the panel or the tour card that shares the screen.
 */
import type { Locator } from '@playwright/test'
import { openPanel, tourCard } from '../assistant/panel'
import { polygonOf } from '../locations/support'
import { button } from '../support/controls'
import { expect, NARROW, test } from '../support/test'

test.use({ viewport: NARROW, hasTouch: true, isMobile: true })

/** Without scrolling, which an action of Playwright's own would do first. */
const expectAbove = (upper: Locator, lower: Locator) =>
  expect(async () => {
    // A missing box fails the comparison, and the pair is read again: without `upper` the value is
    // null, and without `lower` the limit is 0. An upper box at y 500 that is 40 high needs the
    // lower one to start beyond 540.
    const [above, below] = [await upper.boundingBox(), await lower.boundingBox()]
    expect(above && above.y + above.height).toBeLessThan(below?.y ?? 0)
  }).toPass({ timeout: 15_000 })

test('a field has text large enough for an iPhone not to zoom in', async ({ page, signIn }) => {
  await signIn('leader', '/events')
  await button(page, 'Create Event').tap()
  await expect(page.getByRole('dialog').getByLabel('Title')).toHaveCSS('font-size', '16px')
})

test('a spot tapped on the map can be claimed without scrolling', async ({ page, signIn }) => {
  await signIn('leader', '/locations/2')
  await polygonOf(page, 'Marsh Edge').tap()
  await expectAbove(button(page, /^Claim until/), page.getByRole('navigation', { name: 'Main navigation' }))
})

test('a page opened from the assistant, or beside it, is not covered by it', async ({ page, signIn }) => {
  await signIn('leader', '/activities')
  const { panel, ask } = await openPanel(page)
  await ask('Which reports are not checked yet?')
  await panel.getByRole('link', { name: 'activities page' }).tap()
  await expect(panel).toBeHidden()

  await openPanel(page)
  await page.getByRole('navigation', { name: 'Main navigation' }).getByText('Parties').tap()
  await expect(page).toHaveURL('/parties')
  await expect(panel).toBeHidden()
})

test('a tour leaves the last control of a page in view', async ({ page, signIn }) => {
  const tour = JSON.stringify({ tour: 'PARTY_ACTIVITY', step: 0 })
  // Runs before the page's own scripts on each load, so the tour is already under way when the
  // signed-in page first reads the storage.
  await page.addInitScript((state) => sessionStorage.setItem('vokra::tour', state), tour)
  await signIn('partyleader', '/my-party-activity')
  await page.locator('[data-tour=activity-item]').first().tap()
  await expectAbove(page.locator('[data-tour=activity-edit]'), tourCard(page))
})

for (const [route, row] of [
  ['/activities', '[data-tour=activity-item]'],
  ['/boost-check/constructor/1', '[role=treeitem]'],
] as const) {
  test(`what is chosen at the end of ${route} opens from its top, and the list comes back as it was`, async ({
    page,
    signIn,
  }) => {
    await page.setViewportSize({ ...NARROW, height: 560 })
    await signIn('leader', route)
    const last = page.locator(row).last()
    await last.scrollIntoViewIfNeeded()
    // Taken after the scroll and before the tap, so an equal box later means that both the item
    // and the scroll position are back.
    const before = await last.boundingBox()
    await last.tap()
    await expect(button(page, 'Back')).toBeInViewport({ ratio: 1 })
    await button(page, 'Back').tap()
    await expect.poll(() => last.boundingBox()).toEqual(before)
  })
}
