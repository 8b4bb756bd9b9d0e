/*
 * Follows a session through its life: signing in with or without a code, being refused, expiring,
 * giving way to another user and ending in one tab while another is open. The results are judged
 * from two sides, the page itself and the sandbox server, whose live connections and recorded
 * requests show what the page cannot. Expiry is provoked in two steps: the tokens are made invalid
 * on the server, then a push gives the open page a reason to act.
 */
import { STORAGE_KEYS } from '@/store/storageKeys'
import { PASSWORD, TWO_FACTOR_CODE } from '../../sandbox/accounts'
import type { Sandbox } from '../../sandbox/server'
import { toast } from '../support/controls'
import { expect, test } from '../support/test'
import { logOut, sidebar, sidebarEntry, submitSignIn } from './frame'

/**
 * One login for each live connection, duplicates kept, so two tabs of one user give two entries.
 */
const connectedLogins = (sandbox: Sandbox) => sandbox.connections().map(({ session }) => session.user.login)

test('a first visit by a desktop link signs in with a code, in Ukrainian, and lands on that link', async ({ page }) => {
  await page.goto('/#/parties/12')
  await expect(page.getByRole('heading', { name: 'Вхід' })).toBeVisible()
  await page.getByText("Запам'ятати мене").click()
  await submitSignIn(page, 'twofactor')

  const code = page.getByLabel('Код', { exact: true })
  await code.fill('000000')
  // The field groups the six digits itself, so the value read back has a space that was never
  // typed.
  await expect(code).toHaveValue('000 000')
  await code.press('Enter')
  await expect(toast(page, 'danger')).toBeVisible()
  await expect(code).toHaveValue('')

  await code.fill(TWO_FACTOR_CODE)
  await code.press('Enter')
  await expect(page).toHaveURL('/parties/12')
  // Both storages are searched as one string once the sign-in is complete: the option to be
  // remembered may keep the login, but not the password.
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain(PASSWORD)

  await page.goto('/sign-in')
  await expect(page.getByLabel('Логін')).toHaveValue('twofactor')
  await expect(page.getByRole('checkbox')).toBeChecked()
})

test('a refused sign-in says why', async ({ page, sandbox }) => {
  await page.goto('/sign-in')
  await page.locator('[aria-haspopup="menu"]').click()
  await page.getByRole('menuitem', { name: 'English' }).click()

  await submitSignIn(page, 'лідер')
  await expect(page.getByText('Only English letters and numbers allowed')).toBeVisible()
  // The form stops Cyrillic letters before a request is sent. The list can be read without
  // polling, since the message is already visible.
  expect(sandbox.requests('POST /users/login')).toEqual([])

  await submitSignIn(page, 'leader', 'wrong')
  await expect(toast(page, 'danger')).toContainText('Wrong login or password')
  await submitSignIn(page, 'pending')
  await expect(toast(page, 'warning')).toContainText('pending approval')

  // The password step passes and the code step is refused once. That error leads back to an empty
  // login instead of leaving the code field open for another try.
  sandbox.failNext('POST /users/login/2fa', { status: 400, code: 'TWO_FACTOR_TICKET_INVALID' })
  await submitSignIn(page, 'twofactor')
  await page.getByLabel('Code', { exact: true }).fill(TWO_FACTOR_CODE)
  await page.getByRole('button', { name: 'Verify' }).click()
  await expect(page.getByText('The sign-in took too long')).toBeVisible()
  await expect(page.getByLabel('Login', { exact: true })).toHaveValue('')
})

test('the next user of a window sees nothing of the previous one', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/changelog')
  await expect(sidebar(page)).toContainText('Ashen Crown')
  await logOut(page)
  await expect(page).toHaveURL('/sign-in')
  // The old connection has to be gone first, so that the list at the end can hold only what the
  // new user opened.
  await expect.poll(() => sandbox.connections()).toEqual([])

  // While this answer is held, the page has to manage with what the sign-in gave it, and anything
  // left from the previous user would still show. That is why `releaseMe` comes after the check of
  // the body.
  const releaseMe = sandbox.delayNext('GET /users/me')
  await submitSignIn(page, 'otherleader')
  await expect(page).toHaveURL('/events')
  await expect(page.getByRole('banner')).toContainText(sandbox.user('otherleader').nickname)
  await expect(page.locator('body')).not.toContainText(/Aldric|Ashen Crown/)
  releaseMe()
  await expect.poll(() => connectedLogins(sandbox)).toEqual(['otherleader'])
})

test('signing in over a session replaces its connection', async ({ page, signIn, sandbox }) => {
  // The leader already has a session when the sign-in page opens, and no log out comes between the
  // two users.
  await signIn('leader', '/sign-in')
  await expect.poll(() => connectedLogins(sandbox)).toEqual(['leader'])
  await submitSignIn(page, 'member')
  // The whole list is compared, so a connection left open for the leader fails here as much as a
  // missing one for the member.
  await expect.poll(() => connectedLogins(sandbox)).toEqual(['member'])
})

test('an expired session leads to sign-in and back to where the user was', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/parties/12?tab=stats')
  await expect.poll(() => sandbox.connections()).toHaveLength(1)

  // The wait starts before the push that causes the load; started afterwards, it could miss the
  // event and hang until the timeout.
  const signInPageLoaded = page.waitForEvent('load')
  sandbox.expireTokens('leader')
  sandbox.push('ROLE_CHANGED', {})
  await signInPageLoaded

  await submitSignIn(page, 'leader')
  await expect(page).toHaveURL('/parties/12?tab=stats')
})

test('an expired session does not ask whether to leave a half-written guide, and keeps it', async ({
  page,
  signIn,
  sandbox,
}) => {
  const questions: string[] = []
  // A `beforeunload` question would arrive here as a dialog. Accepting it lets the page go on, so
  // that a question shows up in the list at the end and not as a test that hangs.
  page.on('dialog', (question) => {
    questions.push(question.type())
    void question.accept()
  })
  await signIn('leader', '/guides/1?edit=1')
  await page.getByRole('textbox', { name: 'Guide Editor' }).click()
  await page.keyboard.type('Half a thought')
  await expect.poll(() => sandbox.connections()).toHaveLength(1)

  sandbox.expireTokens('leader')
  sandbox.push('ROLE_CHANGED', {})
  await submitSignIn(page, 'leader')
  await expect(page.getByText('You have an unsaved draft of this guide.')).toBeVisible()
  expect(questions).toEqual([])
})

test('signing in again in another tab leaves what is being typed, and somebody else gets a page of their own', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/profile-settings')
  const nickname = page.locator('[name="nickname"]')
  await nickname.fill('half a thought')
  const other = await page.context().newPage()

  await other.goto('/sign-in')
  await submitSignIn(other, 'leader')
  await expect(other).toHaveURL('/events')
  await expect.poll(() => connectedLogins(sandbox)).toEqual(['leader', 'leader'])
  await expect(nickname).toHaveValue('half a thought')

  await other.goto('/sign-in')
  await submitSignIn(other, 'otherleader')
  // A different user in the shared storage takes over the first tab too, so there the typed text
  // gives way to the new nickname.
  await expect(nickname).toHaveValue(sandbox.user('otherleader').nickname)
  await expect(page.locator('body')).not.toContainText(/Aldric|Ashen Crown/)

  // As if a late answer had just stored the previous user again.
  const { token } = sandbox.signIn('member')
  // Written from the other tab on purpose: the browser sends a `storage` event to the other
  // windows of the origin, not to the one that made the change.
  await other.evaluate(([key, value]) => localStorage.setItem(key, value), [STORAGE_KEYS.TOKEN, token] as const)
  await expect(nickname).toHaveValue(sandbox.user('member').nickname)
})

test('the user is read once however many parts of a page ask', async ({ page, signIn, sandbox }) => {
  // However slow the machine, they all ask within the same second.
  await page.clock.setFixedTime(Date.now())
  await signIn('leader', '/profile-settings')
  await expect(page.locator('[name="nickname"]')).toHaveValue('Aldric')
  // Waiting for the form and for the assistant's button gives both parts of the page time to ask
  // before the single count is taken.
  await expect(page.getByRole('button', { name: 'Open the AI assistant' })).toBeVisible()
  expect(sandbox.requests('GET /users/me')).toHaveLength(1)
})

test('a session that ends in one tab leads the others back too', async ({ page, signIn }) => {
  await signIn('leader', '/changelog')
  const other = await page.context().newPage()
  await other.goto('/changelog')
  await expect(other.getByRole('banner')).toBeVisible()

  await logOut(page)
  await page.close()
  // Nothing navigates this tab by hand; its sign-in form has to appear because of the log out in
  // the first one.
  await submitSignIn(other, 'leader')
  await expect(other).toHaveURL('/changelog')
})

test('the administrator gets the console in English, with nothing of a clan and no connection', async ({
  page,
  sandbox,
}) => {
  // From there a clan's user would be led back to a window without a frame.
  await page.goto('/general-skills-window')
  await submitSignIn(page, 'sysadmin')

  await expect(page).toHaveURL('/admin/tenants')
  await expect(sidebarEntry(page, 'Tenants')).toHaveAttribute('aria-current', 'page')
  // An array fixes the number of matches as well, so the banner has one button, the one with the
  // login, and none for notifications.
  await expect(page.getByRole('banner').getByRole('button')).toHaveText([/sysadmin/])
  expect(sandbox.connections()).toEqual([])
  expect([...sandbox.requests('GET /notifications'), ...sandbox.requests('GET /users/me')]).toEqual([])

  await logOut(page)
  await expect(page.getByRole('heading', { name: 'Вхід' })).toBeVisible()
})
