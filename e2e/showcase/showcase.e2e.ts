/*
 * Treats the showcase page as a test of the whole component kit: it has to draw without console
 * errors, stay searchable, survive a crash and keep the language of the demos apart from that of
 * the components. Each test waits for `allDrawn` first, because counts and positions change while
 * demos are still arriving.
 */
import { sidebarEntry } from '../shell/frame'
import { button } from '../support/controls'
import { expect, test } from '../support/test'
import { allDrawn, demo, edgesOf, section, SHOWCASE } from './helpers'

test('every entry is drawn, and the sidebar finds one without disturbing the demos', async ({ page, signIn }) => {
  const errors: string[] = []
  // Listening starts before the sign-in, so errors from the first draw are collected too.
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()))
  await signIn('member', SHOWCASE)
  await allDrawn(page)
  await expect(page.locator('section[id^="section-"]')).toHaveCount(61)
  await expect(page.locator('main h2:not(article h2)')).toHaveText([
    'Common',
    'Forms',
    'Layout',
    'Modals',
    'Icons',
    'App',
  ])
  await expect(section(page, 'Icons').locator('svg')).toHaveCount(61)
  await expect(section(page, 'RichTextEditor').locator('[contenteditable]')).toHaveCount(4)

  const tab = demo(page, 'Tabs', 'Pill Variant').getByRole('tab', { name: 'Analytics' })
  await tab.click()
  const nav = page.locator('nav[aria-label="Components"]')
  const search = nav.getByPlaceholder('Search...')
  // Buttons without text are left out, so that the exact lists below hold entries only.
  const items = nav.getByRole('button').filter({ hasText: /./ })
  await search.fill('bUtton')
  await expect(items).toHaveText(['Button', 'IconButton', 'TextButton', 'FloatingButton'])
  await button(nav, 'TextButton').click()
  // The section has to stop 24 px below the top of the navigation, and polling waits for the
  // scroll to end. A precision of -0.5 allows a difference below 10^0.5 / 2, about 1.58 px.
  await expect
    .poll(async () => (await edgesOf(section(page, 'TextButton'))).top - (await edgesOf(nav)).top)
    .toBeCloseTo(24, -0.5)

  // The leading space counts as part of the search, so nothing matches although `button` alone
  // would.
  await search.fill(' button')
  await expect(items).toHaveCount(0)
  await search.clear()
  await expect(nav.locator('[aria-current]')).toHaveText('TextButton')
  await expect(tab).toHaveAttribute('aria-selected', 'true')
  expect(errors).toEqual([])
})

test('the test error files one report and leaves the frame working', async ({ page, signIn, sandbox }) => {
  await signIn('leader', SHOWCASE)
  await allDrawn(page)
  await page.getByText('Test Error').click()
  await expect(page.getByText('This page did not load')).toBeVisible()
  await sidebarEntry(page, 'Events').click()
  await expect(page.getByText('This page did not load')).toBeHidden()
  // The arrays must agree in length, so a second report would fail as well.
  await expect
    .poll(() => sandbox.requests('POST /user-feedback'))
    .toMatchObject([{ body: { type: 'BUG', title: 'Crash: Test error triggered from ComponentsShowcase' } }])
})

test('in Ukrainian the demos stay English and the kit speaks Ukrainian', async ({ page, signIn }) => {
  await signIn('leader', SHOWCASE, { language: 'uk' })
  await allDrawn(page)
  await expect(demo(page, 'Pagination', 'Full Featured')).toContainText('Рядків на сторінці:')
  await demo(page, 'DatepickerField', 'Single Date').getByLabel('Date', { exact: true }).click()
  await expect(button(page.getByRole('dialog'), 'Сьогодні')).toBeVisible()
})
