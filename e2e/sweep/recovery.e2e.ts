/*
 * Breaks single reads or the whole network under an open program, and checks what the player is
 * told meanwhile and that the page recovers without a reload. The usual course is to sign in while
 * the server is well, start the outage, let the retries run out with `settleThroughRetries`, end
 * the outage and look again. An endless failure lasts until the function returned at its start is
 * called, so a test that expects recovery has to keep that function.
 */
import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { notify } from '../../sandbox/notifications/data'
import { button, toast } from '../support/controls'
import { expect } from '../support/test'
import { failingReads, networkCut } from './outages'
import { test } from './walk'

// The clock has to be in place before a page loads, since the retry pauses are skipped by moving
// it forward. Requests fail on purpose here, so the browser's errors about them must not count as
// findings.
test.beforeEach(async ({ page, walk }) => {
  await page.clock.install()
  walk.expectFailedRequests()
})

test('the open page refills when the browser is back online', async ({ page, context, signIn, walk }) => {
  await signIn('leader', '/guides/1')
  await walk.settle()

  await context.setOffline(true)
  await walk.open('/guides/2')
  await walk.settleThroughRetries()
  await expect(page.getByText('Guide not found or failed to load.')).toBeVisible()

  // Nothing is clicked or opened after this, so the refill can only come from the page noticing
  // the connection by itself.
  await context.setOffline(false)
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible()
  await expect(page.getByText('Guide not found or failed to load.')).toBeHidden()
})

const notice = (page: Page) => page.getByRole('main').getByRole('alert')

test('an outage is told apart from an empty clan, until it has passed or the page is left', async ({
  page,
  signIn,
  sandbox,
  walk,
}) => {
  await signIn('leader', ROUTES.VANDREL)
  const endOutage = sandbox.failNext('GET /users', { times: Infinity })
  await walk.open(ROUTES.MEMBERS)
  await walk.settleThroughRetries()
  await expect(notice(page)).toContainText('Some of this page did not load')

  await walk.open(ROUTES.CHANGELOG)
  await expect(notice(page)).toBeHidden()
  // Coming back asks afresh, so the notice of the earlier failure has to stay away until the new
  // retries have failed too.
  await walk.open(ROUTES.MEMBERS)
  // The server may be well again by now.
  await expect(page.getByRole('table')).toBeVisible()
  await expect(notice(page)).toBeHidden()
  await walk.settleThroughRetries()
  await expect(notice(page)).toBeVisible()

  const retry = button(notice(page), 'Try again')
  await retry.click()
  await expect(retry).toBeDisabled()
  await walk.settleThroughRetries()
  // Ended before the second click, or that attempt would fail like the first.
  endOutage()
  await retry.click()
  await expect(page.getByRole('row', { name: /Aldric/ })).toBeVisible()
  await expect(notice(page)).toBeHidden()
})

for (const [what, path, read, status] of [
  ['a record that is gone', '/parties/1', 'GET /parties/1', 404],
  ['a refusal', ROUTES.CLAN_BUDGET, 'GET /clan-budgets', 403],
  ['a picture that the page can do without', ROUTES.TELEGRAM_BOT_SETTINGS, 'GET /clan-bot/bot-avatar', 500],
] as const) {
  test(`${what} is no outage`, async ({ page, signIn, sandbox, walk }) => {
    await signIn('leader', ROUTES.VANDREL)
    sandbox.failNext(read, { status, times: Infinity })
    await walk.open(path)
    await walk.settleThroughRetries()
    // If the page had never asked, the hidden notice would prove nothing.
    expect(sandbox.requests(read)).not.toEqual([])
    await expect(notice(page)).toBeHidden()
  })
}

test('a page that words its outage itself goes on doing so while it asks again', async ({
  page,
  signIn,
  sandbox,
  walk,
}) => {
  await signIn('leader', ROUTES.VANDREL)
  const [read, words] = ['GET /map-locations', 'Could not complete the action']
  const endOutage = sandbox.failNext(read, { times: Infinity })
  await walk.open(ROUTES.LOCATIONS)
  await walk.settleThroughRetries()
  await expect(notice(page)).toHaveText(words)

  endOutage()
  // The outage is over, so the held answer is a good one. Holding it keeps the page between
  // failure and success long enough to see that its words stay.
  const answer = sandbox.delayNext(read)
  // Counted before the focus event, so that the poll below waits for a new request and not for an
  // old one.
  const asked = sandbox.requests(read).length
  await page.evaluate(() => void dispatchEvent(new Event('focus')))
  await expect.poll(() => sandbox.requests(read).length).toBeGreaterThan(asked)
  await expect(notice(page)).toHaveText(words)
  answer()
  await expect(notice(page)).toBeHidden()
})

test('real time comes back after a short cut', async ({ page, context, signIn, sandbox, walk }) => {
  await signIn('member')
  await walk.settle()
  await expect.poll(() => sandbox.connections().length).toBe(1)

  // Listened for from before the cut, as the message could otherwise pass unheard.
  const refused = page.waitForEvent('console', (message) => message.text().startsWith('Connection Error'))
  const endOutage = await networkCut(context, sandbox)
  await refused
  await endOutage()

  // The new connection is waited for first, so that the notification has one to travel on.
  await expect.poll(() => sandbox.connections().length).toBe(1)
  notify(sandbox, [sandbox.user('member')], 'ACTIVITY_REJECTED', { partyName: 'Night Owls' })
  await expect(toast(page)).toContainText('Night Owls')
})

test('a compact window opened in an outage fills afterwards', async ({ page, context, signIn, sandbox, walk }) => {
  await signIn('partyleader', ROUTES.PARTY_SKILLS)
  await walk.settle()

  const endOutage = await networkCut(context, sandbox)
  const opened = context.waitForEvent('page')
  await button(page, 'Open skills window').click()
  const frame = (await opened).frameLocator('iframe')
  await expect(frame.getByText('Party Skills')).toBeVisible()
  // `walk` watches only the first page, so the new window's retries are skipped by hand. Each try
  // moves the clock 4 seconds on, and `isVisible` answers at once, which leaves the waiting to
  // `toPass`.
  await expect(async () => {
    await page.clock.fastForward(4000)
    expect(await frame.getByText('Loading...').isVisible()).toBe(false)
  }).toPass({ intervals: [100] })

  // This announces `online` in the frames of all open pages, the new window's included.
  await endOutage()
  await expect(frame.getByText('Rally Cry')).toBeVisible()
})

const DIALOGS: [path: string, open: (page: Page) => Promise<void>][] = [
  [ROUTES.BOOST_CHECK_SCHEMAS, (page) => button(page, 'Create Schema').click()],
  [ROUTES.MEDIA_LIBRARY_ACCESS, (page) => button(page, 'Add section').click()],
  [
    ROUTES.TELEGRAM_BOT_SETTINGS,
    async (page) => {
      await button(page, 'Recruiting bot settings').click()
      await page.getByRole('menuitem').click()
    },
  ],
]

test('what was typed over a failed page outlasts its recovery', async ({ page, context, signIn, sandbox, walk }) => {
  await signIn('leader', ROUTES.VANDREL)
  for (const [path, open] of DIALOGS) {
    const endOutage = await failingReads(context, sandbox)
    // A full load starts with an empty cache, so the reads really fail instead of being covered by
    // what an earlier page fetched.
    await walk.load(path)
    await walk.settleThroughRetries()
    await open(page)
    const field = page.getByRole('dialog').locator('input').first()
    await field.fill('half a thought')

    // Ending the outage also sends `focus`, on which the page reads again underneath the open
    // dialog. If the recovery drew the dialog anew, the typed text would be lost.
    await endOutage()
    await walk.settle()
    await expect(field).toHaveValue('half a thought')
  }
})
