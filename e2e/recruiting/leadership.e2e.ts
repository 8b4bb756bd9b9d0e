/*
 * Drives the leadership page against a sandbox whose data a test may change and whose request log
 * it reads back. Signing in also opens the page, so data edits, the fixed clock and held answers
 * are set up before it. Page assertions wait and retry, but the request log is a plain snapshot,
 * so it is read after something visible has appeared or through a poll.
 */
import type { Page } from '@playwright/test'
import { removeWhere } from '../../sandbox/core/collections'
import { choose } from '../support/controls'
import { expect, test } from '../support/test'

const firstRow = (page: Page) => page.locator('tbody tr').first()
const header = (page: Page, name: string) => page.getByRole('columnheader', { name })
const noData = (page: Page) => page.getByText('No data', { exact: true })

test('the view and its order live in the address', async ({ page, signIn }) => {
  await signIn('member', '/leadership?sort=nonsense')
  await header(page, 'Kills').click()
  // The unknown sort from the opening address is gone, and the first press on Kills gives asc.
  await expect(page).toHaveURL('/leadership?sort=kills&view=members&dir=asc')
  await page.getByRole('tab', { name: 'Parties' }).click()
  await page.reload()
  await expect(header(page, 'Parties')).toBeVisible()
  // The ascending order outlives the reload too: 1 stands in the last row, not the first.
  await expect(page.locator('tbody tr').last().getByRole('cell').first()).toHaveText('1')

  // Matching only an unpressed button makes the click switch to KDA instead of pressing a choice
  // already made.
  await page.getByRole('button', { name: /^KDA/, pressed: false }).first().click()
  await expect(header(page, 'KDA')).toHaveAttribute('aria-sort', 'descending')
})

test('the race asks only when opened, and ends where the table does', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/leadership')
  await expect(firstRow(page)).toBeVisible()
  // An empty log proves something only because the table has loaded by now.
  expect(sandbox.requests('GET /leadership/trend')).toEqual([])

  await page.getByRole('button', { name: 'Compare over time' }).click()
  const legend = page.getByRole('region', { name: 'Compare over time' }).getByRole('listitem')
  await expect(legend).toHaveCount(5)
  // The third cell of the top row must reappear in the first legend entry, which ties the end of
  // the race to the table.
  await expect(legend.first()).toContainText(await firstRow(page).getByRole('cell').nth(2).innerText())
  expect(sandbox.requests('GET /leadership/trend')).toHaveLength(5)
  await legend.nth(2).hover()
  await expect(legend.first()).toHaveCSS('opacity', '0.45')
})

test('the race keeps to the dates of the table', async ({ page, signIn, sandbox }) => {
  // Months count from zero, so 2 is March; the calendar then opens where the days clicked below
  // can be found.
  await page.clock.setFixedTime(new Date(2025, 2, 15, 12))
  // Every event moves to 10 March, inside the range of 9 to 11 March picked below.
  for (const event of sandbox.clan.events) event.date = '2025-03-10'
  await signIn('leader', '/leadership?view=parties')
  await page.getByText('Filter by date').or(page.getByPlaceholder('Filter by date')).click()
  await page.getByRole('button', { name: '9 March 2025', exact: true }).click()
  await page.getByRole('button', { name: '11 March 2025', exact: true }).click()
  await page.getByRole('button', { name: 'Compare over time' }).click()

  const dates = { start_date: '2025-03-09', end_date: '2025-03-11' }
  await expect.poll(() => sandbox.requests('GET /leadership/trend').at(-1)?.query).toMatchObject(dates)
  // Exactly two reads are allowed: the unfiltered one on opening and one with both dates. Picking
  // only the start date must not cause a third.
  expect(sandbox.requests('GET /leadership/parties').map(({ query }) => query)).toEqual([{}, dates])
})

test('the view whose ranking is late shows that it is loading', async ({ page, signIn, sandbox }) => {
  const release = sandbox.delayNext('GET /leadership/parties')
  await signIn('leader', '/leadership')
  await expect(firstRow(page)).toBeVisible()
  await page.getByRole('tab', { name: 'Parties' }).click()
  await expect(firstRow(page)).toBeHidden()
  // While the answer is held, neither rows nor the empty notice may show, since nothing is known
  // yet.
  await expect(noData(page)).toBeHidden()
  release()
  await expect(firstRow(page)).toBeVisible()
})

test('an event type without events ranks nobody', async ({ page, signIn, sandbox }) => {
  const type = sandbox.clan.eventTypes.find(({ title }) => title === 'Fortress Raid')
  removeWhere(sandbox.clan.events, ({ clanEventTypeId }) => clanEventTypeId === type?.id)
  await signIn('leader', '/leadership')
  await expect(firstRow(page)).toBeVisible()
  await choose(page, 'All events', 'Fortress Raid')
  await expect(noData(page)).toBeVisible()

  // The list is still open after the first choice, so this option is clicked without opening the
  // combobox again.
  await page.getByRole('option', { name: 'Castle Siege' }).click()
  await expect(firstRow(page)).toBeVisible()
  await expect.poll(() => sandbox.requests('GET /leadership/members').at(-1)?.query).toHaveProperty('event_ids')
})
