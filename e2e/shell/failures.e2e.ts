import { expect, test } from '../support/test'
import { sidebarEntry } from './frame'

test('a page that throws keeps the frame and files one report', async ({ page, signIn, sandbox }) => {
  const body = 'export function SystemStatus() { throw new Error("out of mana") }'
  await page.route('**/assets/SystemStatus-*.js', (route) => route.fulfill({ contentType: 'text/javascript', body }))
  await signIn('leader', '/system-status')

  await expect(page.getByText('This page did not load')).toBeVisible()
  await sidebarEntry(page, 'Events').click()
  await expect(page.getByText('This page did not load')).toBeHidden()
  await expect
    .poll(() => sandbox.requests('POST /user-feedback'))
    .toMatchObject([{ body: { type: 'BUG', title: 'Crash: out of mana' } }])
})

for (const extension of ['js', 'css']) {
  test(`a blocked ${extension} chunk reloads the page once, then shows the notice without a report`, async ({
    page,
    signIn,
    sandbox,
  }) => {
    let loads = 0
    page.on('request', (request) => (loads += Number(request.url().endsWith('/system-status'))))
    // However slow the machine, the second failure comes within the guard's ten seconds.
    await page.clock.setFixedTime(Date.now())
    await page.route(`**/assets/SystemStatus-*.${extension}`, (route) => route.abort())
    await signIn('leader', '/system-status')

    await expect(page.getByText('This page did not load')).toBeVisible()
    expect(loads).toBe(2)
    expect(sandbox.requests('POST /user-feedback')).toEqual([])
  })
}

test('a blocked catalogue shows the built-in page', async ({ page }) => {
  await page.route('**/assets/translation-*.js', (route) => route.abort())
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Не вдалося завантажити тексти застосунку' })).toBeVisible()
})
