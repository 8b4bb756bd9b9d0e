/*
 * Tests the classic clan split: which days are offered, how an amount becomes a report request,
 * and what sharing a period freezes. The sandbox's data is changed directly where a test needs a
 * certain last period, and its recorded requests show what the page really asked for. Several
 * tests install the browser's clock before signing in, so that delays, retries and midnight can be
 * steered. The order of held-back answers matters in them, since they check what the page allows
 * while a request is under way.
 */
import { addDays, format, parseISO } from 'date-fns'
import { cycle } from '../../sandbox/core/collections'
import { periodsOf, splitSettingsOf } from '../../sandbox/drop-splitting/data'
import { button } from '../support/controls'
import { expect, NARROW, test } from '../support/test'
import { chooseLatestPeriod, enterAmount, partyRow, REPORT } from './clanSplit'

const MULTIPLIER = 'Points Multiplier: Night Owls'
const PERIODS = 'GET /clan-event-periods'

test.describe('west of Greenwich', () => {
  // West of Greenwich a bare date read as UTC midnight falls on the evening before, so a page that
  // parsed dates that way would ask for the wrong first day.
  test.use({ timezoneId: 'America/Los_Angeles' })

  test('the days after the last period are shared once, frozen, and freed by deleting', async ({
    page,
    signIn,
    sandbox,
  }) => {
    const lastEnd = periodsOf(sandbox.clan)[0]?.endDate ?? ''
    // `parseISO` reads a bare date as local midnight, so a period ending on 2025-10-12 gives
    // 2025-10-13 in any time zone.
    const startDate = format(addDays(parseISO(lastEnd), 1), 'yyyy-MM-dd')
    await page.clock.install()
    await signIn('leader', '/drop-splitting')
    // Looks at the latest report, since an earlier one may have been asked for before the periods
    // were known.
    await expect
      .poll(() => sandbox.requests(REPORT).at(-1)?.query)
      .toMatchObject({ start_date: startDate, method: 'CLASSIC' })

    // Stops the page's timers, so the delay between typing and asking cannot run out while the
    // disabled button is checked.
    await page.clock.pauseAt(Date.now() + 60_000)
    await page.getByPlaceholder('Enter amount').pressSequentially('1000000')
    await expect(page.getByPlaceholder('Enter amount')).toHaveValue('1 000 000')
    // The page does not know the new amount yet, and would share the old one.
    await expect(button(page, 'Share Drop')).toBeDisabled()
    await page.clock.resume()
    const askedAmounts = () => sandbox.requests(REPORT).map(({ query }) => query.gold)
    // Seven keys were typed, but the amounts on the way, such as 1 and 10, were never asked for.
    // The '0' left out is the request made before typing.
    await expect.poll(() => askedAmounts().filter((gold) => gold !== '0')).toEqual(['1000000'])

    const release = sandbox.delayNext('POST /clan-event-periods')
    await button(page, 'Share Drop').click()
    await expect(button(page, 'Share Drop')).toBeDisabled()
    release()
    await expect(page.getByText('No party activity data available')).toBeVisible()
    // Still disabled after the answer, now because no unshared day is left.
    await expect(button(page, 'Share Drop')).toBeDisabled()
    expect(sandbox.requests('POST /clan-event-periods')).toMatchObject([
      { body: { startDate, gold: 1_000_000, currencyUnit: 'GOLD', method: 'CLASSIC' } },
    ])

    await chooseLatestPeriod(page)
    // A shared period is read from its frozen result: the amount is locked and the multiplier
    // field is gone.
    await expect(partyRow(page, 'Night Owls')).toContainText('100%')
    await expect(page.getByPlaceholder('Enter amount')).toBeDisabled()
    await expect(page.getByLabel(MULTIPLIER)).toBeHidden()

    await button(page, 'Delete Period').click()
    await button(page, 'Delete').click()
    // Deleting the period frees its days, so the field for editing the multiplier is back.
    await expect(page.getByLabel(MULTIPLIER)).toBeVisible()
    await expect(button(page, 'View History')).toBeVisible()
  })
})

test('the leader hides a column and adds a class bonus that the amount does not cover', async ({
  page,
  signIn,
  sandbox,
}) => {
  // Holds the settings back to see that the dialog cannot be opened before they have arrived.
  const release = sandbox.delayNext('GET /clan-event-divisions/column-settings')
  await signIn('leader', '/drop-splitting')
  await expect(button(page, 'Column settings')).toBeDisabled()
  release()

  await button(page, 'Column settings').click()
  await page.getByRole('dialog').getByText('Boost Score', { exact: true }).click()
  await page.getByRole('combobox', { name: 'Classes with a bonus' }).click()
  await page.getByRole('option', { name: 'Cardinal' }).click()
  await page.getByRole('heading', { name: 'Table columns' }).click()
  await page.getByLabel('Amount for Cardinal').fill('5000')
  await button(page, 'Save').click()

  await expect(page.getByRole('columnheader', { name: /Type\sMultiplier/ })).toBeVisible()
  await expect(page.getByRole('columnheader', { name: /Boost/ })).toBeHidden()
  // The settings are sent as a whole: the Doomcryer bonus the clan already had goes along, and
  // Cardinal gets a threshold of 80 that nobody typed.
  expect(sandbox.requests('PUT /clan-event-divisions/column-settings')[0]?.body).toEqual({
    hiddenColumns: ['boostScore'],
    classBonuses: { DOOMCRYER: { threshold: 80, amount: 15_000 }, CARDINAL: { threshold: 80, amount: 5000 } },
  })

  // 100 is less than the 5,000 for Cardinal alone, so the page has to warn, but it still lists the
  // bonuses.
  await enterAmount(page, 100)
  await expect(page.getByText('The class bonuses are more than the gold')).toBeVisible()
  await button(page, 'Bonuses').click()
  await expect(page.getByRole('listitem').filter({ hasText: 'Cardinal' })).toContainText('5 000')
})

test('a multiplier is sent on leaving the field, only when changed, and survives a failure', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/drop-splitting')
  const field = page.getByLabel(MULTIPLIER)
  async function enter(text: string) {
    await field.fill(text)
    await field.press('Enter')
  }

  // 100 is the present value, so no request may follow. If one did, it would be in the list at the
  // end.
  await enter('100')
  // Set only after the unchanged entry, so the failure is kept for the save of 120.
  sandbox.failNext('PUT /parties/1')
  await enter('120')
  await expect(page.getByText('Failed to update multiplier')).toBeVisible()
  await expect(field).toHaveValue('120')

  // A negative entry is cut to 0, which makes the party's share 0.00.
  await enter('-5')
  await expect(partyRow(page, 'Night Owls').getByRole('cell', { name: '0.00', exact: true })).toBeVisible()
  // The failed save of 120 is recorded as well, so two bodies are expected: 120 and 0.
  expect(sandbox.requests('PUT /parties/1').map(({ body }) => body)).toEqual([
    { dropPointsMultiplier: 120 },
    { dropPointsMultiplier: 0 },
  ])
})

test('an event opens its details, which can be edited until the period is shared', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/drop-splitting')
  // The last event: until the periods arrive, the range may begin with days already shared.
  const score = page.getByRole('button', { name: /^Night Owls, / }).last()
  const before = Number(await score.textContent())
  await score.click()
  await expect(page.getByRole('region', { name: 'Member stats' })).toBeVisible()

  await button(page, 'Edit').click()
  const form = page.getByRole('dialog').last()
  const bonus = form.getByRole('textbox', { name: 'Bonus' })
  // Adds 2 to whatever bonus is there, so the event's score has to rise by exactly 2 further down.
  await bonus.fill(String(Number(await bonus.inputValue()) + 2))
  const save = form.getByRole('button', { name: /^(Save|Submit|Approve)/ })
  // Somebody else shares these days meanwhile, and frees them again.
  const periods = periodsOf(sandbox.clan)
  // A copy of a period with its end moved to 9999 covers the event, so the server refuses the save
  // although the page still offers it.
  periods.push({ ...cycle(periods, 0), endDate: '9999-12-31' })
  await save.click()
  await expect(page.getByText('A published period already covers this event: its results are final')).toBeVisible()
  // The form kept its values after the refusal, so once the period is removed the same button
  // saves them.
  periods.pop()
  await save.click()
  await expect(page.getByRole('region', { name: 'Event points' })).toContainText(`=${before + 2}`)
  // The form has closed and the details are still open; Escape then closes these to uncover the
  // table.
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await page.keyboard.press('Escape')
  await expect(score).toHaveText(String(before + 2))

  await chooseLatestPeriod(page)
  // The locator is resolved anew, so it now finds the last event of the chosen period, not the one
  // edited before.
  await score.click()
  await expect(page.getByText('This event is in a published period')).toBeVisible()
  await expect(button(page, 'Edit')).toBeDisabled()
})

test('a member on a phone reads and copies, and changes nothing', async ({ page, context, signIn, sandbox }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.setViewportSize(NARROW)
  // A clan with neither hidden columns nor class bonuses, both given as null; the table has to
  // cope with it.
  splitSettingsOf(sandbox.clan).classic = { hiddenColumns: null, classBonuses: null }
  await signIn('member', '/drop-splitting')
  await enterAmount(page, 5_000_000)
  const row = partyRow(page, 'Night Owls')
  await expect(row.locator('[data-label=Gold]')).toHaveText(/\d{3} \d{3}/)
  await expect(row.locator('[data-label="Points Multiplier"]')).toHaveText('100%')
  // Checked after the row has its amount, so the buttons are absent because of the role and not
  // because the page is still loading.
  await expect(button(page, /Share Drop|Column settings/)).toHaveCount(0)

  await row.getByRole('button', { name: 'Copy' }).click()
  await expect(page.getByText('Copied to clipboard')).toBeVisible()
  // The cell groups its digits with a space, but the copied text is six bare digits, ready to be
  // pasted as a number.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^\d{6}$/)

  await row.getByRole('button', { name: 'Expand' }).click()
  await page
    .getByRole('button', { name: /^Night Owls, / })
    .first()
    .click()
  await expect(page.getByRole('region', { name: 'Member stats' })).toBeVisible()
  await expect(button(page, 'Edit')).toBeHidden()
})

test('a drop shared from a multiplier that was just typed waits for it, and a list of periods that failed to reload shares none', async ({
  page,
  signIn,
  sandbox,
}) => {
  // Installed before the page loads, so that its retry delays can be skipped later on.
  await page.clock.install()
  await signIn('leader', '/drop-splitting')
  const share = button(page, 'Share Drop')
  await expect(share).toBeEnabled()

  // Both writes are held back: first the multiplier, to see that sharing waits for it, then the
  // sharing itself, to have time to break the read that follows.
  const release = sandbox.delayNext('PUT /parties/1')
  const answer = sandbox.delayNext('POST /clan-event-periods')
  await page.getByLabel(MULTIPLIER).fill('120')
  await share.hover()
  await page.mouse.down()
  // The press has taken the focus from the field, whose save begins before the button is let go.
  await expect.poll(() => sandbox.requests('PUT /parties/1')).toHaveLength(1)
  await page.mouse.up()
  await expect(share).toBeDisabled()
  // Sharing first reads the periods again, which would show before the split of an amount typed now.
  await enterAmount(page, 5_000_000)
  await expect(partyRow(page, 'Night Owls').locator('[data-label=Gold]')).toHaveText(/\d{3} \d{3}/)
  // The pattern fits reading and sharing alike. A single match is the first read, so neither the
  // new read nor the sharing has begun while the multiplier is unsaved.
  expect(sandbox.requests(/ \/clan-event-periods$/)).toHaveLength(1)
  release()
  await expect.poll(() => sandbox.requests('POST /clan-event-periods')).toHaveLength(1)
  // Counted before the sharing is answered, so only reads that follow it are in the difference.
  const asked = sandbox.requests(PERIODS).length
  // Without `Infinity` the first retry would succeed and the list would be fresh again.
  sandbox.failNext(PERIODS, { status: 500, times: Infinity })
  answer()
  // The read and its three retries.
  await expect
    .poll(async () => {
      // Each poll jumps 5 seconds ahead, so the pauses between retries pass without real waiting.
      await page.clock.fastForward(5000)
      return sandbox.requests(PERIODS).length - asked
    })
    .toBe(4)
  await page.clock.runFor(1000)
  // The old list may not know the period just shared, so nothing can be shared from it.
  await expect(share).toBeDisabled()
})

test('a page left open past midnight offers the new day, and none that is shared already', async ({
  page,
  signIn,
  sandbox,
}) => {
  Object.assign(periodsOf(sandbox.clan)[0] ?? {}, { endDate: '2025-10-12' })
  // Months count from 0, so this is 20 October 2025, ten minutes before midnight.
  await page.clock.install({ time: new Date(2025, 9, 20, 23, 50) })
  await signIn('leader', '/drop-splitting')
  const dates = page.getByRole('combobox', { name: 'Date Range' })
  await expect(dates).toBeEnabled()
  // The text means 20 minutes, not 20 hours: 23:50 becomes 00:10 on 21 October, and the calendar
  // has to take that as today.
  await page.clock.fastForward('20:00')
  await dates.click()
  await expect(page.locator('[aria-current=date]')).toBeEnabled()
  // The last shared period ends on the 12th, so the 13th is the first day that can be chosen.
  await expect(button(page, '13 October 2025')).toBeEnabled()
  await expect(button(page, '12 October 2025')).toBeDisabled()
})

test("a chosen range outlasts a late read of the clan's first event", async ({ page, signIn, sandbox }) => {
  Object.assign(periodsOf(sandbox.clan)[0] ?? {}, { endDate: '2025-10-12' })
  await page.clock.install({ time: new Date(2025, 9, 20, 12) })
  // Holds back only the clan's first event, told from other reads of the same path by its limit of
  // 1.
  const answer = sandbox.delayNext(({ path, query }) => path === '/clan-events' && query.limit === '1')
  await signIn('leader', '/drop-splitting')
  const dates = page.getByRole('combobox', { name: 'Date Range' })
  await dates.click()
  // A disabled 12th shows that the periods have arrived, so only the first event is still awaited
  // when the range is chosen.
  await expect(button(page, '12 October 2025')).toBeDisabled()
  await button(page, '14 October 2025').click()
  await button(page, '16 October 2025').click()
  // Waiting starts before the answer is let go. The end of the pattern keeps a limit such as 10
  // from matching.
  const firstEvent = page.waitForResponse(/clan-events\?.*limit=1(&|$)/)
  answer()
  await (await firstEvent).finished()
  // A new amount forces one more report after the late answer, and its query shows whether the
  // chosen days are still in place.
  await enterAmount(page, 500)
  await expect
    .poll(() => sandbox.requests(REPORT).at(-1)?.query)
    .toMatchObject({ start_date: '2025-10-14', end_date: '2025-10-16', gold: '500' })
})

test('an amount keeps its decimal sign and its caret while it is typed, and is never negative', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/drop-splitting')
  const amount = page.getByPlaceholder('Enter amount')
  await amount.fill('150')
  await amount.press('Home')
  await page.keyboard.press('ArrowRight')
  // The caret stands after the 1 of 150. The 2, 3 and 4 go in one after another, the x is dropped
  // and the comma lands before the 50, giving 1 234,50. A caret that jumped when the space was
  // added would mix up the digits.
  await page.keyboard.type('2x34,')
  await expect(amount).toHaveValue('1 234,50')
  await amount.blur()
  // Leaving the field turns the comma into a point, and the request carries the plain number
  // 1234.5.
  await expect(amount).toHaveValue('1 234.50')
  await expect.poll(() => sandbox.requests(REPORT).at(-1)?.query.gold).toBe('1234.5')

  await amount.fill('')
  // Passes through "1500." and "1500.0", which are both worth 1500. Rewriting the text from the
  // number would lose the point or the zero halfway.
  await amount.pressSequentially('1500.05')
  await expect(amount).toHaveValue('1 500.05')
  await expect.poll(() => sandbox.requests(REPORT).at(-1)?.query.gold).toBe('1500.05')

  // The whole entry is refused: the field ends up empty, not at 500.
  await amount.fill('-500')
  await expect(amount).toHaveValue('')
})
