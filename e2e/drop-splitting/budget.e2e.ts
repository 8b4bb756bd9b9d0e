/*
 * Walks through the clan budget page as party leader, leader and co-leader, against a sandbox that
 * records requests and can hold back or fail the next one. The sandbox starts with two active
 * budgets: "Clan hall auction" is shown first, and "Siege supplies" has to be chosen. The
 * contribution tests share `openContribution`, which leaves the form open on the second budget,
 * and then check both the page and the requests that were sent.
 */
import type { Page } from '@playwright/test'
import { budgetsOf } from '../../sandbox/budget/data'
import { button } from '../support/controls'
import { PICTURE_PATH } from '../support/pictures'
import { expect, test } from '../support/test'

const ROUTE = '/clan-budget'

/**
 * An open dialog takes the page behind it out of the accessibility tree, so the heading is looked
 * for among hidden elements too.
 */
const title = (page: Page, name: string) => page.getByRole('heading', { name, includeHidden: true })
const card = (page: Page, party: string) => page.getByRole('listitem').filter({ hasText: party })

async function openContribution(page: Page) {
  await button(page, /^Siege supplies/).click()
  // Waits until the second budget is the one shown, so that the form is not opened for the first.
  await expect(title(page, 'Siege supplies')).toBeVisible()
  await button(page, 'Contribute').click()
  await page.getByPlaceholder('Enter contribution amount').fill('4500')
}

test('a contribution to the second budget is approved and raises its total', async ({
  page,
  signIn,
  signInElsewhere,
}) => {
  await signIn('partyleader', ROUTE)
  await openContribution(page)
  await expect(page.getByRole('dialog').getByRole('combobox')).toBeDisabled()
  // Sent once without a screenshot, to see that the form stops it; the same button works once a
  // file is chosen.
  await button(page, 'Submit Contribution').click()
  await expect(page.getByText('Required field')).toBeVisible()
  await page.locator('input[type=file]').setInputFiles(PICTURE_PATH)
  await button(page, 'Submit Contribution').click()
  await expect(card(page, 'Night Owls')).toContainText(/1 pending.*Brannoc.*\+4\.5K/)
  await expect(button(page, 'Approve')).toBeHidden()

  const leader = await signInElsewhere('leader', ROUTE)
  // The pending 4,500 is not in the total yet. Approving it makes 7.5K + 4.5K = 12K, as checked
  // below.
  await button(leader, /^Siege supplies.*7\.5K \/ 60K/).click()
  await expect(title(leader, 'Siege supplies')).toBeVisible()
  await button(leader, 'View screenshot').click()
  await expect(leader.getByRole('dialog').locator('img')).toHaveAttribute('src', /uploads/)
  // Closes the screenshot, so that the only dialog looked for afterwards is the one that confirms
  // the approval.
  await leader.keyboard.press('Escape')
  await button(leader.getByRole('group', { name: 'Brannoc +4.5K' }), 'Approve').click()
  await leader.getByRole('dialog').getByRole('button', { name: 'Approve' }).click()
  await expect(button(leader, /^Siege supplies.*12K \/ 60K/)).toBeVisible()
  await expect(title(leader, 'Clan hall auction')).toBeVisible()
})

test('while the chosen budget loads, nobody is told that there are none', async ({ page, signIn, sandbox }) => {
  await signIn('leader', ROUTE)
  await expect(title(page, 'Clan hall auction')).toBeVisible()
  // Has to be set before the click that sends this request. While the answer is held back the
  // loading text stays, so the check for "No Budgets" looks at the very moment in question.
  const answer = sandbox.delayNext('GET /clan-budgets/2')
  await button(page, /^Siege supplies/).click()
  await expect(page.getByRole('main').getByText('Loading...')).toBeVisible()
  await expect(page.getByText('No Budgets')).toHaveCount(0)
  answer()
  await expect(title(page, 'Siege supplies')).toBeVisible()
})

test('an open contribution form stays with its budget when a reload moves the selection', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('partyleader', ROUTE)
  await openContribution(page)
  // Changes the data behind the page's back, so that the next read brings something new.
  for (const budget of budgetsOf(sandbox.clan)) budget.targetAmount += 1000
  // Plays a lost and regained connection, which makes the page read its budgets again without a
  // real reload that would close the form.
  await page.evaluate(() => ['offline', 'online'].forEach((type) => window.dispatchEvent(new Event(type))))
  await expect(title(page, 'Clan hall auction')).toBeAttached()

  const screenshotUrl = `${sandbox.url}/favicon.png`
  await page.getByRole('dialog').getByPlaceholder(/link/i).fill(screenshotUrl)
  await button(page, 'Submit Contribution').click()
  // The 2 in the path is the point: the page behind the dialog now shows the first budget, but the
  // contribution still goes to the one the form was opened for.
  await expect
    .poll(() => sandbox.requests('POST /clan-budgets/2/contributions'))
    .toMatchObject([{ body: { amount: 4500, screenshotUrl } }])
})

test('a rejection needs a reason, closes at once and is told by its toast', async ({ page, signIn, sandbox }) => {
  await signIn('leader', ROUTE)
  await card(page, 'Night Owls').getByRole('button', { name: 'Reject' }).click()
  const dialog = page.getByRole('dialog')
  // Two spaces count as no reason at all.
  await dialog.getByLabel('Rejection Reason').fill('  ')
  await dialog.getByRole('button', { name: 'Reject' }).click()
  await expect(dialog.getByText('Required field')).toBeVisible()
  await dialog.getByLabel('Rejection Reason').fill('Wrong warehouse')
  // Fails one request only. The dialog closes in spite of the failure, and the toast is what tells
  // the leader.
  sandbox.failNext('POST /clan-budgets/contributions/*/reject')
  await dialog.getByRole('button', { name: 'Reject' }).click()
  await expect(page.getByText('Failed to reject contribution')).toBeVisible()
  await expect(dialog).toBeHidden()

  await card(page, 'Night Owls').getByRole('button', { name: 'Reject' }).click()
  await dialog.getByLabel('Rejection Reason').fill('Wrong warehouse')
  // While the answer is held back the dialog must already be hidden, which shows that closing does
  // not wait for the server.
  const answer = sandbox.delayNext('POST /clan-budgets/contributions/*/reject')
  await dialog.getByRole('button', { name: 'Reject' }).click()
  await expect(dialog).toBeHidden()
  answer()
  await expect(page.getByText('Contribution rejected')).toBeVisible()
  await page.getByRole('tab', { name: 'Contributions History' }).click()
  await expect(card(page, 'Night Owls').first()).toContainText('Rejection Reason: Wrong warehouse')
  // One failed and one successful request; the blank reason sent none.
  expect(sandbox.requests('POST /clan-budgets/contributions/*/reject')).toHaveLength(2)
})

test('the leadership creates a budget and completes it', async ({ page, signIn }) => {
  await signIn('coleader', ROUTE)
  await button(page, 'Create Budget').click()
  await button(page, 'Create').click()
  await expect(page.getByText('Required field').first()).toBeVisible()
  await page.getByLabel('Title').fill('Banners')
  await page.getByPlaceholder('Enter target amount').fill('2000000')
  await button(page, 'Create').click()
  // Two budgets were active, so the new one makes three, and completing it below brings the tab
  // back to two.
  await expect(page.getByRole('tab', { name: 'Active (3)' })).toBeVisible()
  await button(page, /^Banners/).click()
  await expect(page.getByText('Total Collected: 0 Adena of 2M Adena')).toBeVisible()

  await button(page, 'Edit').click()
  await page.getByRole('combobox', { name: 'Status' }).click()
  await page.getByRole('option', { name: 'Completed' }).click()
  await button(page, 'Save').click()
  await expect(page.getByRole('tab', { name: 'Active (2)' })).toBeVisible()
  await page.getByRole('tab', { name: 'Completed' }).click()
  await expect(button(page, /^Banners/)).toBeVisible()
})
