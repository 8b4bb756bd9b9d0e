/*
 * Exercises what users change about their own account: login and nickname, language and scale, the
 * Telegram link, the weekly summary and the pairing with a companion program. The sandbox plays
 * the server, while pressStart and redeemLinkCode play the other side of each link. Several tests
 * hold an answer with delayNext, act while it is pending, and then call the returned function to
 * let it go. The last two turn to the guide viewer and to the layout under a large interface
 * scale.
 */
import { CharacterClass } from '@tarnwick/common'
import { pressStart, redeemLinkCode } from '../../sandbox/profile/controls'
import { toast } from '../support/controls'
import { expect, test } from '../support/test'

test('the profile is saved only when changed, and preferences stay on the device', async ({
  page,
  signIn,
  sandbox,
}) => {
  // The fragment alone has to select the Security tab, and going back to Profile has to leave a
  // bare address.
  await signIn('member', '/profile-settings#two-factor')
  await expect(page.getByRole('tab', { name: 'Security' })).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('tab', { name: 'Profile' }).click()
  await expect(page).toHaveURL('/profile-settings')

  const save = page.getByRole('button', { name: 'Save Changes' })
  // Save shows only while the form differs from the stored profile, so its absence is used below
  // as the sign that a save went through.
  await expect(save).toBeHidden()
  await page.getByRole('textbox', { name: 'Login' }).fill('a_b')
  await save.click()
  await expect(page.getByText('Only English letters and numbers allowed')).toBeVisible()
  await page.getByRole('textbox', { name: 'Login' }).fill('wren')
  await save.click()
  await expect(save).toBeHidden()

  await page.getByRole('combobox', { name: 'Interface scale' }).click()
  await page.getByRole('option', { name: '90%' }).click()
  await page.getByRole('combobox', { name: 'Language' }).click()
  await page.getByRole('option', { name: 'Russian' }).click()
  await page.reload()
  await expect(page.locator('html')).toHaveAttribute('lang', 'ru')
  // The labels are Russian after the reload, so the box is found by its value instead of its name.
  await expect(page.getByRole('combobox').filter({ hasText: '90%' })).toBeVisible()
  // A single request in the whole test: the refused a_b was not sent, and neither scale nor
  // language went to this address. The nickname goes along although only the login was edited.
  expect(sandbox.requests('PUT /users/me')).toMatchObject([{ body: { login: 'wren', nickname: 'Wren' } }])
})

test("the own nickname is saved beside a leader's change, and the form is clean again", async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('member', '/profile-settings')
  const nickname = page.getByRole('textbox', { name: 'Nickname' })
  const save = page.getByRole('button', { name: 'Save Changes' })
  await nickname.fill('   ')
  await save.click()
  await expect(page.getByText('Required field')).toBeVisible()

  await nickname.fill('Heron')
  // Changed in the sandbox behind the page's back, so the open form was filled before this class
  // was set.
  sandbox.user('member').class = CharacterClass.TITAN
  const answer = sandbox.delayNext('PUT /users/me')
  await save.click()
  await expect(save).toBeDisabled()
  // Typed while the save is pending. The form then takes over the saved profile: the field reads
  // Heron, not Heron II, and Save hides because nothing differs any more.
  await nickname.fill('Heron II')
  answer()
  await expect(save).toBeHidden()
  await expect(nickname).toHaveValue('Heron')
  // The body has to carry TITAN, so it must be built from data read after the leader's change.
  // Sending the class known when the page opened would undo that change.
  expect(sandbox.requests('PUT /users/me')).toMatchObject([{ body: { nickname: 'Heron', class: 'TITAN' } }])
})

test('Telegram is linked, and a failed digest change rolls back', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/profile-settings?tab=connections')
  // The wait starts before the click, since an event that fires earlier would be missed.
  const opening = page.context().waitForEvent('page')
  await page.getByRole('button', { name: 'Link Telegram' }).dblclick()
  await (await opening).close()
  await expect(page.getByRole('button', { name: 'I pressed Start' })).toBeVisible()
  expect(sandbox.requests('POST /users/me/telegram')).toHaveLength(1)

  const answer = sandbox.delayNext('POST /users/me/telegram')
  await page.getByRole('button', { name: 'Link Telegram' }).click()
  // Leaves the Connections tab while the link is still on its way, so the answer arrives when
  // nobody is waiting for it there.
  await page.getByRole('tab', { name: 'Security' }).click()
  await expect(page.getByRole('tab', { name: 'Security' })).toHaveAttribute('aria-selected', 'true')
  answer()
  await page.getByRole('tab', { name: 'Connections' }).click()
  await expect(page.getByRole('button', { name: 'Link Telegram' })).toBeEnabled()
  // Just the settings page may remain: the browser tab opened by the second press has to be closed
  // again.
  await expect.poll(() => page.context().pages()).toHaveLength(1)

  pressStart(sandbox.user('partyleader'), 'brannoc')
  await page.getByRole('button', { name: 'I pressed Start' }).click()
  await expect(page.getByText('Linked: @brannoc')).toBeVisible()

  const label = 'Weekly summary in Telegram'
  sandbox.failNext('PUT /users/me/weekly-digest', { status: 500 })
  await page.getByText(label).click()
  await expect(toast(page, 'danger')).toBeVisible()
  // The refused change must put the switch back to off. Otherwise the next press would send false
  // instead of true.
  await expect(page.getByLabel(label)).not.toBeChecked()
  await page.getByText(label).click()
  await expect(page.getByLabel(label)).toBeChecked()
  expect(sandbox.requests('PUT /users/me/weekly-digest').at(-1)?.body).toEqual({ enabled: true })

  // Reading the user fails from here on, so "Not linked yet." has to follow from the unlinking
  // itself and not from a fresh profile.
  sandbox.failNext('GET /users/me', { status: 500, times: Infinity })
  await page.getByRole('button', { name: 'Unlink' }).click()
  await expect(page.getByText('Not linked yet.')).toBeVisible()
})

test("the bot's tab opens at the press, and closes if no link comes", async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/profile-settings?tab=connections')
  // Presses the button while the server's answer is held, and returns the new tab with the
  // function that lets the answer go. The blank address proves that the tab opened at the press,
  // before any link was known.
  async function pressAndWait() {
    const answer = sandbox.delayNext('POST /users/me/telegram')
    const opening = page.waitForEvent('popup')
    await page.getByRole('button', { name: 'Link Telegram' }).click()
    const tab = await opening
    expect(tab.url()).toBe('about:blank')
    return { tab, answer }
  }

  const first = await pressAndWait()
  first.answer()
  await expect(toast(page, 'info')).toContainText('The bot is open')
  await expect(first.tab).toHaveURL(/paper-plane/)
  // Without an opener the page in the new tab has no handle on the program's window.
  expect(await first.tab.evaluate(() => window.opener)).toBeNull()

  // The refusal is armed here and the delay inside pressAndWait, both for the same request: the
  // tab opens blank first and has to close once the 500 arrives.
  sandbox.failNext('POST /users/me/telegram', { status: 500 })
  const second = await pressAndWait()
  second.answer()
  await expect(toast(page, 'danger')).toBeVisible()
  await expect.poll(() => second.tab.isClosed()).toBe(true)
})

test('a companion code counts down, links a device, and Disconnect asks first', async ({ page, signIn, sandbox }) => {
  await page.clock.install()
  await signIn('member', '/tools/vandrel')
  await page.getByRole('button', { name: /Connect the overlay/ }).click()
  await expect(page.getByRole('button', { name: 'Link Telegram' })).toBeHidden()
  await page.getByRole('button', { name: 'Get code' }).click()
  const code = await page.locator('output').innerText()
  await page.clock.fastForward(90_000)
  // The seconds are left open in the pattern, because the installed clock also runs on by itself
  // between the steps.
  await expect(page.getByText(/Valid for 8:\d\d/)).toBeVisible()

  redeemLinkCode(sandbox.clan, code, 'WREN-PC')
  // Nothing is pressed, so the page has to notice the paired device by itself. The jump brings its
  // timers forward, and the longer timeout leaves room for the answer.
  await page.clock.fastForward(5000)
  await expect(page.getByText(/WREN-PC/)).toBeVisible({ timeout: 10_000 })
  await expect(page.getByRole('button', { name: 'Get code' })).toBeVisible()

  await page.getByRole('button', { name: 'Disconnect' }).click()
  await expect(page.getByRole('dialog')).toContainText('Disconnect WREN-PC?')
  await page.getByRole('dialog').getByRole('button', { name: 'Disconnect' }).click()
  await expect(page.getByText('No overlay is connected yet')).toBeVisible()
})

test('the guide viewer steps in a ring', async ({ page, signIn }) => {
  await signIn('member', '/tools/vandrel')
  await page.getByRole('button', { name: 'Enter the code from your profile' }).click()
  // Pressed straight after opening, so it has to go round to the far end instead of stopping.
  await page.getByRole('dialog').getByRole('button', { name: 'Previous' }).click()
  await expect(page.getByRole('dialog').getByRole('img', { name: 'Edit mode and the settings' })).toBeVisible()
})

test('the layout follows the room that the interface scale leaves', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 1440, height: 900 })
  await signIn('leader', '/profile-settings')
  const collapse = page.getByRole('button', { name: 'Collapse' })
  await expect(collapse).toBeVisible()
  await page.getByRole('combobox', { name: 'Interface scale' }).click()
  // At 200% a window 1440 pixels wide has room for only 720 unscaled ones, so the sidebar must
  // behave as in a narrow window.
  await page.getByRole('option', { name: '200%' }).click()
  await expect(collapse).toBeHidden()

  // The styles of this page arrive after the scale has been applied.
  await page.goto('/settings')
  // Equal left edges mean that the headings stand in one column. The check for a defined value
  // comes first, because two missing boxes would both give undefined and pass as equal.
  const left = async (name: string) => (await page.getByRole('heading', { name, exact: true }).boundingBox())?.x
  expect(await left('Mumble')).toBeDefined()
  expect(await left('Mumble')).toBe(await left('Skills'))
  expect(await left('Mumble')).toBe(await left('Shortcuts'))
})
