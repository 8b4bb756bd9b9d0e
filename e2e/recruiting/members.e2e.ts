/*
 * Takes the member list through creating, editing, sorting, deleting and password resets, mostly
 * as a leader, and checks both the page and the requests that reached the sandbox. Rows are found
 * by the text in them, and their actions go through a menu that usually leads to a dialog. Some
 * tests change the sandbox's clan directly while the page is open, which stands for changes the
 * page has not heard of until it reads again.
 */
import type { Page } from '@playwright/test'
import { STORAGE_KEYS } from '@/store/storageKeys'
import { addUser } from '../../sandbox/core/roster'
import type { Sandbox } from '../../sandbox/server'
import { submitSignIn } from '../shell/frame'
import { choose, toast } from '../support/controls'
import { expect, test } from '../support/test'

const rows = (page: Page) => page.locator('tbody tr')
/**
 * The text may match any part of the row, whatever its case: Recruit1 would also find Recruit10
 * and Recruit11. Pass a name that fits one row before clicking inside it, because Playwright
 * refuses a click that matches several elements.
 */
const row = (page: Page, name: string) => rows(page).filter({ hasText: name })
const search = (page: Page, text: string) => page.getByRole('searchbox').fill(text)

/**
 * The menu entry is looked up on the whole page, so the row's menu has to be the one that is open.
 */
async function act(page: Page, name: string, action: string) {
  await row(page, name).getByRole('button', { name: 'More actions' }).click()
  await page.getByRole('menuitem', { name: action }).click()
}

/**
 * Adds Recruit1 up to the given count behind the open page, then searches so that the page shows
 * them. Waiting for Recruit1 in the first row keeps later clicks off the unfiltered list. The
 * users come back in the order of their numbers, so a test can address one by its id.
 */
async function findRecruits(page: Page, sandbox: Sandbox, count: number) {
  const recruits = Array.from({ length: count }, (_, index) =>
    addUser(sandbox.clan, { login: `recruit${index + 1}`, nickname: `Recruit${index + 1}` }),
  )
  await search(page, 'Recruit')
  await expect(rows(page).first()).toContainText('Recruit1')
  return recruits
}

test('a leader creates and edits a member, who signs in with a new password', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/members')
  const dialog = page.getByRole('dialog')
  // The search stays in place through the creation, so the new row has to turn up in a filtered
  // list.
  await search(page, 'Newt')
  await expect(page.getByText('No Members', { exact: true })).toBeVisible()

  await page.locator('[data-tour="members-create"]').click()
  // This login is already taken. The refusal leaves the dialog open with the other entries kept,
  // so only the login is typed again before the second attempt.
  await dialog.getByLabel('Login').fill('member')
  await dialog.getByLabel('Password', { exact: true }).fill('first1')
  await dialog.getByLabel('Nickname').fill('Newt')
  await choose(page, 'Character Class', 'Titan')
  await dialog.getByRole('button', { name: 'Create' }).click()
  await expect(toast(page, 'danger')).toContainText('A user with this login already exists')
  await dialog.getByLabel('Login').fill('newt')
  await dialog.getByRole('button', { name: 'Create' }).click()
  await expect(row(page, 'Newt')).toContainText('Pending')

  await act(page, 'Newt', 'Edit member')
  await choose(page, 'Status', 'Active')
  await dialog.getByRole('button', { name: 'Save' }).click()
  await expect(row(page, 'Newt')).toContainText('Active')
  // Only the status was changed, yet the body carries all four values, and exactly one update was
  // sent.
  expect(sandbox.requests('PUT /users/*').map(({ body }) => body)).toEqual([
    { nickname: 'Newt', class: 'TITAN', status: 'ACTIVE', role: 'MEMBER' },
  ])

  await act(page, 'Newt', 'Reset password')
  await dialog.getByRole('button', { name: 'Regenerate Password' }).click()
  // The password is generated, so the dialog is the one place the test can learn it from.
  const password = await dialog.getByRole('group', { name: 'Password' }).getByRole('code').innerText()
  // Removing the token and the user ends the leader's session in this browser before the new
  // member signs in. The keys are passed as an argument because the function runs inside the page
  // and cannot see the test's constants.
  await page.evaluate(
    (keys) => keys.forEach((key) => localStorage.removeItem(key)),
    [STORAGE_KEYS.TOKEN, STORAGE_KEYS.USER],
  )
  await page.goto('/sign-in')
  await submitSignIn(page, 'newt', password)
  await expect(page.getByRole('banner')).toContainText('Newt')
})

test('a member who has left the search keeps what another leader has changed', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/members')
  await search(page, 'Wren')
  await expect(rows(page)).toHaveCount(1)
  await act(page, 'Wren', 'Edit member')
  // The edit form is already open and was filled with the old values. The save must send Heron and
  // TITAN along with the new status, although the record no longer matches the search for Wren.
  Object.assign(sandbox.user('member'), { nickname: 'Heron', class: 'TITAN' })
  await choose(page, 'Status', 'Blocked')
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  expect(sandbox.requests('PUT /users/*').map(({ body }) => body)).toEqual([
    { nickname: 'Heron', class: 'TITAN', status: 'UNACTIVE', role: 'MEMBER' },
  ])
})

test('a late password is dropped, and a failed copy says so', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/members')
  const regenerate = page.getByRole('button', { name: 'Regenerate Password' })
  // Holds back Wren's new password until the dialog has been closed and opened again for Isolde.
  const release = sandbox.delayNext('POST /users/*/regenerate-password')
  await act(page, 'Wren', 'Reset password')
  await regenerate.click()
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await act(page, 'Isolde', 'Reset password')
  release()
  // The toast shows that the late answer has arrived. Without this wait, the missing password
  // below would prove nothing.
  await expect(toast(page, 'success')).toBeVisible()
  await expect(page.getByRole('group', { name: 'Password' })).toBeHidden()

  await regenerate.click()
  // Copying is made to fail inside the page. The void keeps the assigned function from becoming
  // the result of evaluate.
  await page.evaluate(() => void (navigator.clipboard.writeText = () => Promise.reject(new Error('Denied'))))
  await page.getByRole('button', { name: 'Copy' }).click()
  await expect(toast(page, 'danger')).toContainText('Could not copy')
  await expect(page.getByText('Copied to clipboard')).toBeHidden()
})

test('a bulk delete stops at a busy server and keeps the rest selected', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/members')
  const [, second] = await findRecruits(page, sandbox, 5)
  // Recruit1 is deleted, Recruit2 meets the 429 and the run ends there. That makes two requests,
  // three members not tried and four still selected.
  sandbox.failNext(`DELETE /users/${second?.id}`, { status: 429 })

  // The label in the table head selects all the rows shown.
  await page.locator('thead label').click()
  await page.getByRole('button', { name: 'Delete selected (5)' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect(toast(page, 'warning')).toContainText(
    'Deleted: 1. Not deleted: Recruit2 — server busy, try again in a moment; Recruit3, Recruit4, Recruit5 — not tried',
  )
  await expect(page.getByRole('button', { name: 'Delete selected (4)' })).toBeVisible()
  expect(sandbox.requests('DELETE /users/*')).toHaveLength(2)
})

test('a refused delete says why; deleting the last row of a page steps back', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/members')
  const dialog = page.getByRole('dialog')
  await act(page, 'Brannoc', 'Delete member')
  await dialog.getByRole('button', { name: 'Delete' }).click()
  await expect(toast(page, 'danger')).toContainText('This member leads a party')
  // The refusal keeps the dialog open, so it has to be cancelled before the list can be used
  // again.
  await dialog.getByRole('button', { name: 'Cancel' }).click()

  // With ten rows to a page, Recruit11 stands alone on the second page. Once it is deleted that
  // page would be empty, so seeing ten rows means the list went back to the first.
  await findRecruits(page, sandbox, 11)
  await page.getByRole('button', { name: 'Next page' }).click()
  await act(page, 'Recruit11', 'Delete member')
  await dialog.getByRole('button', { name: 'Delete' }).click()
  await expect(rows(page)).toHaveCount(10)
})

test('the order cycles and the page size survives a reload', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/members')
  await expect(row(page, 'Aldric')).toBeVisible()
  // The third press drops the parameter altogether, which is why undefined is expected after desc
  // and asc.
  for (const order of ['desc', 'asc', undefined]) {
    await page.getByRole('button', { name: 'Last Active' }).click()
    await expect.poll(() => sandbox.requests('GET /users').at(-1)?.query.activity).toBe(order)
  }
  await choose(page, 'Rows per page', '25')
  await page.reload()
  // A full page of 25 also needs a roster of at least that many members.
  await expect(rows(page)).toHaveCount(25)
})

test('the own and the admin account are protected; two-factor can be turned off', async ({ page, signIn }) => {
  await signIn('leader', '/members')
  await row(page, 'Aldric').getByRole('button', { name: 'More actions' }).click()
  // An array asks for exactly these entries in this order, so a delete entry on the leader's own
  // row would fail here.
  await expect(page.getByRole('menuitem')).toHaveText(['Edit member', 'Reset password'])
  await page.getByRole('menuitem', { name: 'Edit member' }).click()
  await expect(page.getByRole('combobox', { name: 'Role' })).toBeDisabled()
  await page.getByRole('button', { name: 'Cancel' }).click()

  await search(page, 'admin')
  await expect(row(page, 'Overwatcher')).toContainText('Administrator')
  // Only visible controls are counted, so hidden ones in the row do not matter.
  await expect(row(page, 'Overwatcher').locator('button, input').filter({ visible: true })).toHaveCount(0)

  await search(page, 'Thessaly')
  // Waits until the search has narrowed the list to this one row before its menu is opened.
  await expect(rows(page)).toHaveText([/Thessaly/])
  await act(page, 'Thessaly', 'Turn off two-factor sign-in')
  await page.getByRole('dialog').getByRole('button', { name: 'Turn off' }).click()
  await expect(toast(page, 'success')).toContainText('Two-factor sign-in turned off for Thessaly')
})

test('a member only reads the roster', async ({ page, signIn }) => {
  await signIn('member', '/members')
  // Without this wait the zero counts below would also pass on a page that has not loaded.
  await expect(row(page, 'Aldric')).toBeVisible()
  await expect(page.getByRole('table').locator('button, input')).toHaveCount(0)
  await expect(page.getByRole('button', { name: /Create Member|Online/ })).toHaveCount(0)
})
