/*
 * Breaks the loading of code and texts in several ways and checks that the frame stays, that a
 * fitting notice shows, and that typed text survives. The faults come from page.route, set before
 * the page asks for the file, or from context.setOffline. A page that throws ends in a report to
 * the server, while a blocked chunk must not.
 */
import { STORAGE_KEYS } from '@/store/storageKeys'
import { button, choose } from '../support/controls'
import { expect, test } from '../support/test'
import { sidebarEntry } from './frame'

test('a page that throws keeps the frame and files one report', async ({ page, signIn, sandbox }) => {
  // Replaces the real chunk with a module of the same export name, so the import succeeds and the
  // error comes only when the page is rendered.
  const body = 'export function SystemStatus() { throw new Error("out of mana") }'
  await page.route('**/assets/SystemStatus-*.js', (route) => route.fulfill({ contentType: 'text/javascript', body }))
  await signIn('leader', '/system-status')

  await expect(page.getByText('This page did not load')).toBeVisible()
  await sidebarEntry(page, 'Events').click()
  await expect(page.getByText('This page did not load')).toBeHidden()
  // The array has one entry, so a single crash must not be filed twice.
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
    // Counts loads of the document: a chunk's address ends in its extension and adds 0. The first
    // visit and one reload make 2, and a third would mean a loop.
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

test('a blocked catalogue shows the built-in page, in the language that was chosen', async ({ page }) => {
  await page.route('**/assets/translation-*.js', (route) => route.abort())
  await page.goto('/')
  await expect(page.getByRole('heading')).toHaveText('Не вдалося завантажити тексти застосунку')
  // Writes the choice under the program's own key. The route still blocks the catalogue after the
  // reload, so the English sentence has to come from the built-in page.
  await page.evaluate((key) => localStorage.setItem(key, 'en-US'), STORAGE_KEYS.LANGUAGE)
  await page.reload()
  await expect(page.getByRole('heading')).toHaveText("Couldn't load the app's texts")
})

test('a language chosen offline arrives with the network, and what was typed is still there', async ({
  page,
  context,
  signIn,
}) => {
  await signIn('leader', '/profile-settings')
  // Found by its attribute, because the label changes with the language.
  const nickname = page.locator('[name="nickname"]')
  await nickname.fill('half a thought')

  await context.setOffline(true)
  await choose(page, 'Language', 'Russian')
  await expect(page.getByRole('heading')).toHaveText('Не удалось загрузить тексты приложения')
  await context.setOffline(false)

  // Nothing is pressed or reloaded in between: the program has to try again by itself when the
  // network returns.
  await expect(page.getByRole('heading', { name: 'Настройки профиля' })).toBeVisible()
  await expect(nickname).toHaveValue('half a thought')
})

/**
 * The opener needs code that is fetched on demand, the field is already on the page, and the part
 * is a button that shows once that code has arrived.
 */
const PARTS = [
  { opener: 'Open the AI assistant', path: '/profile-settings', field: 'nickname', part: 'Conversations' },
  { opener: 'Create New', path: '/party-setup', field: 'title', part: 'Bold' },
]

for (const { opener, path, field, part } of PARTS) {
  test(`what "${opener}" needs offline arrives with the network, and the page stays`, async ({
    page,
    context,
    signIn,
  }) => {
    await signIn('leader', path)
    await button(page, opener).waitFor()

    await context.setOffline(true)
    // Waiting for a failed asset request proves that the press met the missing network. Going
    // online sooner could let the first attempt succeed.
    const refusal = page.waitForEvent('requestfailed', (request) => request.url().includes('/assets/'))
    await button(page, opener).click()
    await refusal
    await page.locator(`[name="${field}"]`).fill('half a thought')
    await context.setOffline(false)

    await expect(button(page, part)).toBeVisible()
    // The text would be lost if the page were reloaded or built anew to recover.
    await expect(page.locator(`[name="${field}"]`)).toHaveValue('half a thought')
  })
}

test('a page that could not be fetched offline opens at the next visit', async ({ page, context, signIn }) => {
  await signIn('leader')
  const events = button(page, 'Create Event')
  await events.waitFor()

  await context.setOffline(true)
  await sidebarEntry(page, 'Status').click()
  await expect(page.getByText('This page did not load')).toBeVisible()
  await context.setOffline(false)

  await sidebarEntry(page, 'Events').click()
  await events.waitFor()
  // The failed fetch must not be remembered: a second visit has to ask for the chunk again.
  await sidebarEntry(page, 'Status').click()
  await expect(page.getByRole('heading', { name: 'System Status' })).toBeVisible()
})

test.describe('once the program has been idle', () => {
  test.use({ idlePrefetch: true })

  test('a release costs an open window neither a part of a page nor a language', async ({ page, signIn }) => {
    const fetched = new Set<string>()
    page.on('requestfinished', (request) => fetched.add(request.url()))
    await signIn('leader', '/profile-settings')
    const awaited = () => [...fetched].filter((url) => /(AssistantChatWindow|translation)-.*js/.test(url))
    // The assistant's window and the translations must have arrived before the block below. The
    // set counts an address once even if it is fetched again.
    await expect.poll(awaited, { timeout: 60_000 }).toHaveLength(4)
    // Acts like a release that has removed the old files: what is opened from here on has to come
    // from what was fetched ahead.
    await page.route('**/assets/*.js', (route) => route.abort())

    await button(page, 'Open the AI assistant').click()
    await expect(button(page, 'Conversations')).toBeVisible()
    await choose(page, 'Language', 'Russian')
    await expect(page.getByRole('heading', { name: 'Настройки профиля' })).toBeVisible()
  })
})
