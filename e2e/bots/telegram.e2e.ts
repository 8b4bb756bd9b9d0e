/*
 * Browser tests of the Telegram bot settings page, run against a sandbox that plays the server.
 * Each test signs in under a role, works the page through its buttons, menus and panels, then
 * compares what the page shows with the requests the sandbox recorded. Sandbox data that the first
 * load should contain is changed before `signIn`; a change made after it plays another user's
 * edit. Failures and delays are armed just before the action whose request they should meet, since
 * they apply to requests still to come.
 */
import type { Page } from '@playwright/test'
import { sendBindCommand } from '../../sandbox/bots/controls'
import { clanBotOf } from '../../sandbox/bots/data'
import { dayFromToday } from '../../sandbox/core/time'
import { ledgerOf } from '../../sandbox/party-split/data'
import { recruitingBotOf } from '../../sandbox/recruiting/bot'
import { button, toast } from '../support/controls'
import { expect, NARROW, test } from '../support/test'

const ROUTE = '/telegram-bot-settings'

/**
 * Opens the menu behind a chip and clicks the given names in order, so 'Message language',
 * 'Russian' opens the first item and then picks from what it reveals. Names match exactly, as a
 * longer item containing the same word would otherwise match too.
 */
async function choose(page: Page, chip: string, ...path: string[]) {
  await button(page, chip).click()
  for (const name of path) await page.getByRole('menu').getByText(name, { exact: true }).click()
}

test('a code counts down, is renewed, and binds the first chat', async ({ page, signIn, sandbox, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  // The list is emptied before the page loads, so "War room" below is the clan's first chat.
  clanBotOf(sandbox.clan).bindings = []
  // The fake clock has to be in place before the page loads, or timers the page starts at load
  // would run on real time.
  await page.clock.install()
  await signIn('leader', ROUTE)
  // Any render takes an expired code off the page, as when the user's read goes stale.
  await expect(async () => {
    // Every attempt starts again from a fresh code. The page's clock and the sandbox's both move
    // on by six minutes, so page and server agree that a code showing 5:00 or 4:59 has run out.
    // The short timeouts make a missed step fail quickly and leave time for another attempt.
    await button(page, 'Bind a chat').click()
    await expect(page.getByText(/Valid for [45]:/)).toBeVisible()
    await page.clock.fastForward('06:00')
    sandbox.world.clockOffsetMs += 6 * 60_000
    await expect(page.getByText('The code no longer works.')).toBeVisible({ timeout: 2000 })
    await button(page, 'Get a new code').click({ timeout: 2000 })
  }).toPass()
  await expect(page.getByText(/Valid for [45]:/)).toBeVisible()

  await button(page, 'Copy').click()
  await expect(page.getByText('Copied to clipboard')).toBeVisible()
  // The command is read back before `writeText` is replaced. From then on writing is rejected,
  // which sends the second press of the same button down its failure path.
  const command = await page.evaluate(() => navigator.clipboard.readText())
  await page.evaluate(() => void (navigator.clipboard.writeText = () => Promise.reject(new Error('Refused'))))
  await button(page, 'Copy').click()
  await expect(page.getByText('Could not copy')).toBeVisible()

  // The text from the clipboard is what gets sent, so this also proves that the copied command is
  // complete and carries a code the sandbox accepts after its clock was moved.
  expect(sendBindCommand(sandbox, command, 'War room')).toBe(true)
  await page.clock.fastForward(3000)
  await expect(button(page, 'Weekly statistics: War room')).toBeVisible()
  // Counted once the chat has appeared. Ten more seconds and a toggle must add no reading of the
  // bot, so the page stops polling when the binding has arrived.
  const polls = sandbox.requests('GET /clan-bot').length
  await page.clock.fastForward(10_000)
  await button(page, 'Weekly statistics: War room').click()
  await expect(button(page, 'Weekly statistics: War room')).toHaveAttribute('aria-pressed', 'false')
  expect(sandbox.requests('GET /clan-bot')).toHaveLength(polls)
})

test('a chat is shown as the server has it after each change, refused, late or unread', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', ROUTE)
  const officers = button(page, 'Weekly statistics: Officers')
  // The failure meets one request only: the first press is refused and the button returns to
  // unpressed, while the second press goes through.
  sandbox.failNext('PUT /clan-bot/2/notifications', { status: 500 })
  await officers.click()
  await expect(page.getByText('Failed to update notification settings.')).toBeVisible()
  await expect(officers).toHaveAttribute('aria-pressed', 'false')

  await officers.click()
  await expect(officers).toHaveAttribute('aria-pressed', 'true')
  // Only the switched setting is sent. The last request is taken because the refused press may be
  // on record as well.
  expect(sandbox.requests('PUT /clan-bot/2/notifications').at(-1)?.body).toEqual({ notifyWeeklyStats: true })

  const settings = 'Settings of the chat "Officers"'
  // Holds back the answer to the Russian choice until English has been chosen too. When `answer()`
  // lets it through, the late reply must not put Russian back on the chip.
  const answer = sandbox.delayNext('PUT /clan-bot/2/notifications')
  await choose(page, settings, 'Message language', 'Russian')
  await choose(page, settings, 'Message language', 'English')
  answer()
  await expect(button(page, settings)).toContainText('writes in English')

  // Every later reading of the bot fails, however often the page retries. The chat must still
  // vanish after the unbinding, so the page cannot depend on a fresh list for that.
  sandbox.failNext('GET /clan-bot', { status: 500, times: Infinity })
  await choose(page, settings, 'Unbind')
  await button(page, 'Confirm').click()
  await expect(page.getByText('Chat disconnected.')).toBeVisible()
  await expect(officers).toBeHidden()
})

test("an example is written in the chat's language, from the clan's figures", async ({ page, signIn, sandbox }) => {
  const figures = { deaths: 10, pvpDamage: 750_000, pveDamage: 0, kda: 2, leaderNickname: null, partyTypeIcon: '' }
  const data = [
    { ...figures, partyId: 1, title: 'Night Owls', kills: 20 },
    { ...figures, partyId: 2, title: 'Iron Vanguard', kills: 31 },
  ]
  // Fixed figures replace the sandbox's answer, so the totals checked below are known in advance.
  await page.route('**/leadership/parties?*', (route) => route.fulfill({ json: { data } }))
  await signIn('leader', ROUTE)
  await choose(page, 'Tarnwick bot settings', 'Clan language', 'Russian')
  await expect(button(page, 'Settings of the chat "Ashen Crown"')).toContainText('writes in Russian (as the clan)')

  await button(page, 'Open the example: Weekly statistics').click()
  const panel = page.getByRole('dialog')
  // The footer sums both parties: kills 20 + 31 = 51, deaths 10 + 10 = 20, and damage 750,000 +
  // 750,000 = 1,500,000, written as 1.5kk. The first cell must be a Cyrillic word, although the
  // page around it is in English.
  await expect(panel.locator('tfoot td')).toHaveText([/^[А-я]+$/, '51', '20', '1.5kk'])
  await panel.getByRole('button', { name: /2 из 2/ }).click()
  await expect(panel.getByRole('img', { name: /2 из 2/ })).toBeVisible()
  // Other preview requests may be on record too, so it is enough that one asks for the statistics
  // in Russian.
  expect(sandbox.requests('GET /clan-bot/preview-images')).toContainEqual(
    expect.objectContaining({ query: expect.objectContaining({ kind: 'stats', language: 'RU' }) }),
  )
})

test("a party's weekly post holds this week's figures and the weeks before", async ({ page, signIn, sandbox }) => {
  // Follows an approved report of party 1 through its division to its event and moves that event
  // to today. This places the report's figures in the current week whenever the test runs.
  const report = sandbox.clan.reports.find(({ partyId, status }) => partyId === 1 && status === 'APPROVED')
  const division = sandbox.clan.divisions.find(({ id }) => id === report?.clanEventDivisionId)
  const event = sandbox.clan.events.find(({ id }) => id === division?.clanEventId)
  Object.assign(event ?? {}, { date: dayFromToday(0) })
  await signIn('partyleader', ROUTE)
  await button(page, 'Open the example: Weekly statistics').click()
  const tables = page.getByRole('dialog').getByRole('table')
  await expect(tables.first()).toContainText(/Вбивства\s*\d+/)
  await expect(tables.last().getByRole('row')).toHaveCount(5)
})

test("a party's adena split is headed with adena", async ({ page, signIn, sandbox }) => {
  // Takes the first party and marks the report of each of its periods as adena; periods without a
  // report are passed over.
  for (const party of sandbox.clan.parties.slice(0, 1))
    for (const { report } of ledgerOf(sandbox.clan, party).periods)
      Object.assign(report ?? {}, { currencyUnit: 'ADENA' })
  await signIn('partyleader', ROUTE)
  await choose(page, 'Settings of the chat "Night Owls"', 'Message language', 'English')
  await button(page, 'Open the example: Drop split').click()
  await expect(page.getByRole('dialog').locator('thead').last()).toHaveText(/Member\s*Adena/)
})

test("a party leader sees only the party's side and schedules a reminder", async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', ROUTE)
  await button(page, 'Schedule and text').click()
  const panel = page.getByRole('dialog')
  await panel.getByRole('tab', { name: /We/ }).click()
  await panel.getByRole('combobox', { name: 'Send time' }).fill('18:30')
  await panel.getByRole('combobox', { name: 'Send time' }).press('Tab')
  await panel.getByRole('textbox', { name: 'Reminder text' }).fill('Gather for ')
  // The button inserts a placeholder. The preview fills it with an event's name, while the saved
  // template below keeps `{eventTitle}`.
  await button(page, '+ Event name').click()
  await expect(panel.getByText('Gather for Antharas')).toBeVisible()
  await expect(panel.getByText('You have unsaved changes')).toBeVisible()

  // An address without a scheme blocks saving, both by button and by the Enter that follows. Once
  // the field is cleared, Enter saves. The single recorded request, with `imageUrl` null, proves
  // that the first Enter sent nothing.
  await panel.getByLabel('Image (optional)').fill('example.com/owl.png')
  for (const save of await button(panel, 'Save').all()) await expect(save).toBeDisabled()
  await panel.getByRole('textbox', { name: 'Reminder text' }).press('Enter')
  await panel.getByLabel('Image (optional)').clear()
  await panel.getByRole('textbox', { name: 'Reminder text' }).press('Enter')
  await expect(panel.getByText('You have unsaved changes')).toBeHidden()
  // Weekdays count from Monday as 0, so Wednesday is 2 in the path and also the third item of the
  // list.
  expect(sandbox.requests('PUT /party-bot/1/reminder-schedules/2').map(({ body }) => body)).toEqual([
    {
      hour: 18,
      minute: 30,
      pinMessage: false,
      unpinAfterEvent: false,
      template: 'Gather for {eventTitle}',
      imageUrl: null,
    },
  ])
  await expect(page.locator('#reminders li').nth(2)).toHaveText('We18:30')

  // The list shows the removal at once, but it remains a draft until it is saved.
  await button(page, 'Remove').click()
  await expect(page.locator('#reminders li').nth(2)).toHaveText('We—')
  await expect(panel.getByText('You have unsaved changes')).toBeVisible()
  // Checked last so that it covers the whole visit: a party leader's page must not request the
  // clan's bot or the recruiting settings at all.
  expect([...sandbox.requests('GET /clan-bot'), ...sandbox.requests('GET /recruiting/bot-settings')]).toEqual([])
})

test('a reminder is stored as it was at the press, beside what a co-leader has changed', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', ROUTE)
  await button(page, 'Schedule and text').click()
  const panel = page.getByRole('dialog')
  const text = panel.getByRole('textbox', { name: 'Reminder text' })
  const unsaved = panel.getByText('You have unsaved changes')
  await panel.getByRole('tab', { name: /Tu/ }).click()
  await text.fill('Ember')
  await panel.getByText('Pin message').click()
  // Changed behind the page's back after it has loaded, so the page still holds the old hour when
  // the reminder is saved.
  Object.assign(clanBotOf(sandbox.clan).reminders.find(({ weekday }) => weekday === 1) ?? {}, { hour: 20 })

  // Saving reads the schedules again before it writes. Holding that reading leaves a gap in which
  // the text changes and Escape is pressed. The request must still carry "Ember", and the newer
  // text must stay in the open panel as unsaved.
  const reading = sandbox.delayNext('GET /clan-bot/reminder-schedules')
  await text.press('Enter')
  await text.fill('Ember Co')
  await page.keyboard.press('Escape')
  reading()
  await expect(toast(page, 'success')).toBeVisible()
  await expect(panel.getByRole('combobox', { name: 'Send time' })).toHaveValue('20:00')
  await expect(text).toHaveValue('Ember Co')
  await expect(unsaved).toBeVisible()

  // The post was not pinned, which says nothing about unpinning the next one.
  await panel.getByText('Pin message').click()
  await text.press('Enter')
  await expect(unsaved).toBeHidden()
  // Both requests carry the co-leader's 20. The first has the text and the pin as they were at the
  // first Enter; the second has the later text, with pinning and unpinning both on again.
  expect(sandbox.requests('PUT /clan-bot/reminder-schedules/1')).toMatchObject([
    { body: { hour: 20, template: 'Ember', pinMessage: false, unpinAfterEvent: false } },
    { body: { hour: 20, template: 'Ember Co', pinMessage: true, unpinAfterEvent: true } },
  ])

  await text.fill('Half a thought')
  await page.mouse.click(5, 5)
  await expect(panel).toBeVisible()
  // The toasts must end to the left of the closing cross, or they would cover it. A cross without
  // a box counts as 0, which fails the check.
  const cross = await button(panel, 'Close').boundingBox()
  const toasts = await page.locator('[data-toasts]').evaluate((stack) => stack.getBoundingClientRect())
  expect(toasts.right).toBeLessThan(cross?.x ?? 0)
})

test('reminders that failed to load do not pass for an empty week, and a draft outlasts their arrival', async ({
  page,
  signIn,
  sandbox,
}) => {
  // The failure lasts until `endFailure` is called, so the page's own retries cannot end it early.
  const endFailure = sandbox.failNext('GET /clan-bot/reminder-schedules', { status: 500, times: Infinity })
  await page.clock.install()
  await signIn('leader', ROUTE)
  await button(page, 'Schedule and text').click()
  await expect(async () => {
    // Each round skips five seconds, so that waits between retries pass quickly and the error
    // appears once the page gives up.
    await page.clock.fastForward(5000)
    await expect(page.getByRole('dialog').getByText('Could not load the reminders.')).toBeVisible({ timeout: 200 })
  }).toPass()

  const text = page.getByRole('textbox', { name: 'Reminder text' })
  await text.fill('half a thought')
  endFailure()
  // Stands for the user coming back to the window. The error must then go, and the draft typed in
  // the meantime must survive the arriving reminders.
  await page.evaluate(() => dispatchEvent(new Event('focus')))
  await expect(page.getByRole('dialog').getByText('Could not load the reminders.')).toBeHidden()
  await expect(text).toHaveValue('half a thought')
})

test('a refused token keeps the panel open; a good one revives the bot', async ({ page, signIn, sandbox }) => {
  recruitingBotOf(sandbox.clan).lastError = '401: Unauthorized'
  await signIn('leader', ROUTE)
  const chip = button(page, 'Recruiting bot settings')
  await expect(chip).toContainText('Inactive')
  await expect(page.getByText('401: Unauthorized')).toBeVisible()

  await choose(page, 'Recruiting bot settings', 'Change token')
  await page.getByLabel('Bot Token').fill(' bad ')
  await button(page, 'Save').click()
  await expect(page.getByText("Couldn't set up the bot. Check the token.")).toBeVisible()
  // Filling the field again works only because the refusal left the panel open.
  await page.getByLabel('Bot Token').fill('123:good')
  await button(page, 'Save').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(chip).toContainText('@demo_recruit_bot')

  await choose(page, 'Recruiting bot settings', 'Close recruiting')
  await expect(chip).toContainText('Recruiting closed')
})

test('"#recruiting" scrolls to its card', async ({ page, signIn }) => {
  // Set before the page loads, so that the scroll to the card happens in the narrow layout.
  await page.setViewportSize(NARROW)
  await signIn('leader', `${ROUTE}#recruiting`)
  await expect(page.getByRole('heading', { name: 'Recruiting applications' })).toBeInViewport()
})
