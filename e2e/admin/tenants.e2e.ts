/*
 * Follows a sysadmin through the tenants console: creating and deleting clans, managing their
 * people, sections and services, viewing as a member and listing overlay devices. Tests change the
 * sandbox's clan objects directly to set a scene or to play a second admin, then compare the page,
 * the stored data and the recorded requests. Where timing matters, the clock is replaced or an
 * answer is held back until the page has reached the state in question. Actions on a person go
 * through actOn, which needs the tenant's roster to be open.
 */
import { assistantLimitsOf } from '../../sandbox/assistant/data'
import { devicesOf } from '../../sandbox/profile/data'
import { sidebarEntry } from '../shell/frame'
import { button, choose, dialog, toast } from '../support/controls'
import { expect, test } from '../support/test'
import { actOn } from './console'

test('a tenant is created, and deleted by its exact name even with a blank at its end', async ({ page, signIn }) => {
  await signIn('sysadmin', '/events')
  await button(page, 'Create Tenant').click()
  // A name made of blanks counts as empty.
  await page.getByRole('textbox', { name: 'Name' }).fill('  ')
  await button(page, 'Create').click()
  await expect(page.getByLabel('Name')).toHaveAccessibleDescription('Required field')
  await page.getByRole('textbox', { name: 'Name' }).fill('First Clan ')
  await page.getByRole('textbox', { name: 'Slug' }).fill('Clan-1')
  await button(page, 'Create').click()
  await expect(page.getByText('Only lowercase letters, numbers, and underscores allowed')).toBeVisible()
  await page.getByRole('textbox', { name: 'Slug' }).fill('clan_1')
  await button(page, 'Create').click()

  const row = page.getByRole('row', { name: 'clan_1' })
  await row.getByRole('button', { name: 'Delete' }).click()
  const question = dialog(page, 'Delete Tenant')
  // Case matters but outer blanks don't: "first clan" leaves the button disabled, while " First
  // Clan" is accepted for the name typed as "First Clan ".
  await question.getByRole('textbox').fill('first clan')
  await expect(question.getByRole('button', { name: 'Delete' })).toBeDisabled()
  await question.getByRole('textbox').fill(' First Clan')
  await question.getByRole('button', { name: 'Delete' }).click()
  await expect(row).toBeHidden()

  await page.getByRole('cell', { name: 'dawn', exact: true }).click()
  await expect(page).toHaveURL('/admin/tenants/dawn')
})

test('a clan user is sent away from the console', async ({ page, signIn }) => {
  await signIn('leader', '/admin/feedback')
  await expect(page).not.toHaveURL(/admin/)
})

test('a crafted slug stays one segment of the request', async ({ page, signIn }) => {
  // The wait starts before the sign-in, because the request goes out while that page loads. The
  // slash has to stay encoded as %2F: decoded, the two dots would climb out of tenants and the
  // path would name overlay-devices instead.
  const request = page.waitForRequest(/\/api\/v1\/admin\/tenants\/\.\.%2Foverlay-devices$/)
  await signIn('sysadmin', '/admin/tenants/..%2Foverlay-devices')
  await request
  await expect(page.getByText('Tenant not found')).toBeVisible()
})

test('the roster is searched, filtered and polled', async ({ page, signIn, sandbox }) => {
  // Installed before the page loads, so that its timers run on the replaced clock and fastForward
  // can set off the polling.
  await page.clock.install()
  // With nobody online at the start, the button's "0 online" is certain.
  for (const user of sandbox.clan.users) user.seemsOnline = false
  await signIn('sysadmin', '/admin/tenants/demo')
  // The search ignores case and outer blanks. A region with a match keeps its other people in
  // view, such as Brannoc beside Wren, and a region without one is hidden.
  await page.getByRole('searchbox').fill(' WREN ')
  await expect(page.locator('[data-match]')).toHaveText(['Wren'])
  await expect(page.getByRole('region', { name: 'Night Owls' })).toContainText('Brannoc')
  await expect(page.getByRole('region', { name: 'Iron Vanguard' })).toBeHidden()

  await page.getByRole('searchbox').clear()
  await button(page, '0 online').click()
  await expect(page.getByText('Nobody is online now.')).toBeVisible()
  sandbox.user('member').seemsOnline = true
  // Thirty seconds pass for the page at once, and its next poll brings in the change made above.
  await page.clock.fastForward(30_000)
  await expect(page.getByRole('region', { name: 'Night Owls' }).getByRole('button')).toHaveText(['Wren'])
  // The pointer still rests where the button was clicked, so it is moved away first; the next
  // hover then enters the button anew.
  await page.getByRole('searchbox').hover()
  await button(page, '1 online').hover()
  await expect(page.getByRole('tooltip')).toContainText('1 desktop')
})

test('a user is created, promoted and deleted', async ({ page, signIn }) => {
  await signIn('sysadmin', '/admin/tenants/demo')
  await button(page, 'Create User').click()
  // This login is taken. After the refusal the form keeps the password and the nickname, so the
  // login alone is typed again.
  await page.getByPlaceholder('Enter login').fill('leader')
  await page.getByPlaceholder('Enter password').fill('secret1')
  await page.getByPlaceholder('Enter nickname').fill('Newcomer')
  await button(page, 'Create').click()
  await expect(toast(page, 'danger')).toContainText('A user with this login already exists')
  await page.getByPlaceholder('Enter login').fill('newcomer')
  await button(page, 'Create').click()

  await actOn(page, 'Newcomer', 'Change role')
  // There is nothing to save until a different role is chosen.
  await expect(button(page, 'Save')).toBeDisabled()
  await choose(page, 'Role', 'Clan Co-Leader')
  await button(page, 'Save').click()
  await expect(page.getByRole('region', { name: 'Leadership' })).toContainText('Newcomer')

  await actOn(page, 'Newcomer', 'Delete')
  await dialog(page, 'Delete Newcomer?').getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByRole('tabpanel')).not.toContainText('Newcomer')
})

test('two-factor sign-in is turned off, and a party leader cannot be deleted', async ({ page, signIn, sandbox }) => {
  await signIn('sysadmin', '/admin/tenants/demo')
  await actOn(page, sandbox.user('twofactor').nickname, 'Turn off two-factor sign-in')
  await button(page, 'Turn off').click()
  // The sign-in change is read from the stored user, whose recovery codes have to go with it.
  await expect.poll(() => sandbox.user('twofactor').recoveryCodes).toBeUndefined()

  await actOn(page, 'Brannoc', 'Delete')
  // The dialog lets the deletion through; the refusal comes back afterwards as a toast.
  await dialog(page, 'Delete Brannoc?').getByRole('button', { name: 'Delete' }).click()
  await expect(toast(page, 'danger')).toContainText('This member leads a party.')
})

test("a section switched off is greyed out in the clan's menu", async ({ page, signIn, signInElsewhere }) => {
  await signIn('sysadmin', '/admin/tenants/demo')
  await page.getByRole('tab', { name: 'Sections' }).click()
  await expect(page).toHaveURL('/admin/tenants/demo?tab=sections')
  await page.getByRole('switch', { name: 'Guides' }).click()
  // The tab carries the number of sections switched off, here one.
  await expect(page.getByRole('tab', { name: 'Sections' })).toContainText('1')

  const leader = await signInElsewhere('leader', '/changelog')
  await expect(sidebarEntry(leader, 'Guides')).toHaveAttribute('title', 'Not available for your clan')
})

test('a requested service is connected, and a changed limit goes alone', async ({ page, signIn, sandbox }) => {
  // The month index 0 is January. Three months after 31 January would be 31 April, which doesn't
  // exist, so the end has to be 30 April; plain date arithmetic would roll over to 1 May.
  const today = new Date(2031, 0, 31, 12)
  await page.clock.setFixedTime(today)
  const headers = { authorization: `Bearer ${sandbox.signIn('otherleader').token}` }
  // The request is made through the API with the clan leader's own token, which gives the tenant's
  // row something to announce.
  await page.request.post('/api/v1/clan-services/AI_ASSISTANT/request', { headers })

  await signIn('sysadmin', '/admin/tenants')
  await expect(page.getByRole('row', { name: 'Dawn Watch' })).toContainText('Service request')
  await page.getByRole('link', { name: 'Dawn Watch' }).click()
  await page.getByRole('tab', { name: 'Services' }).click()
  await button(page, '3 months').click()
  await button(page, 'Connect').click()
  await expect(page.getByText('Connected until 30/04/2031')).toBeVisible()
  await expect(page.getByText('This month: 0 questions, ≈ $0.00')).toBeVisible()
  await expect(button(page, 'Save')).toBeDisabled()

  await page.getByLabel('Members').fill('5')
  await button(page, 'Save').click()
  // Matching against an array also checks its length, so this stands for exactly one PUT. Limits
  // left blank are sent as null.
  await expect
    .poll(() => sandbox.requests('PUT /admin/tenants/dawn/ai-assistant-limits'))
    .toMatchObject([{ body: { clanLeader: null, partyLeader: null, member: 5 } }])
  // The list still holds the connection alone, so saving the limit didn't send the service a
  // second time.
  expect(sandbox.requests('PUT /admin/tenants/dawn/services/*')).toMatchObject([
    { body: { active: true, activeUntil: '2031-04-30' } },
  ])

  // The card keeps the agreed end for the next time.
  await button(page, 'Disconnect').click()
  await expect(page.getByText('Not connected')).toBeVisible()
  await button(page, 'Connect').click()
  await expect(page.getByText('Connected until 30/04/2031')).toBeVisible()
})

test('a change of sections or limits keeps those that somebody else has changed', async ({ page, signIn, sandbox }) => {
  const { clan } = sandbox
  await signIn('sysadmin', '/admin/tenants/demo?tab=services')
  // The form must have loaded its limits before the next line changes one behind its back, as
  // another admin would. Otherwise the page would start out with 7 and the test would prove
  // nothing.
  await expect(page.getByLabel('Members')).toBeVisible()
  Object.assign(assistantLimitsOf(clan), { member: 7 })
  await page.getByLabel('PL and PSL').fill('30')
  await button(page, 'Save').click()
  await expect(page.getByLabel('Members')).toHaveValue('7')
  await expect.poll(() => assistantLimitsOf(clan)).toMatchObject({ partyLeader: 30, member: 7 })

  await page.getByRole('tab', { name: 'Sections' }).click()
  // Again a change that the open page doesn't know of. Sending the list as the page had loaded it
  // would lose AI_ASSISTANT; the expected result has GUIDES added after it.
  clan.disabledFeatures = ['AI_ASSISTANT']
  await page.getByRole('switch', { name: 'Guides' }).click()
  await expect(page.getByRole('switch', { name: 'Guides' })).not.toBeChecked()
  expect(clan.disabledFeatures).toEqual(['AI_ASSISTANT', 'GUIDES'])
})

test('viewing as a member is read-only and leads back to the tenant', async ({ page, signIn, sandbox }) => {
  await signIn('sysadmin', '/admin/tenants/demo')
  await actOn(page, 'Wren', 'View as')
  await page.getByRole('switch', { name: 'Allow changes' }).click()
  await expect(page.getByText("saved as Wren's action")).toBeVisible()
  // The switch is turned on and then cancelled. The later session is opened without touching it
  // and is read-only, so the choice isn't carried over.
  await button(page, 'Cancel').click()

  // Dismissed in time, it doesn't start after all.
  await actOn(page, 'Wren', 'View as')
  const release = sandbox.delayNext('POST /admin/tenants/demo/users/*/view-as')
  // The wait is set up before the click so that the answer can't be missed. The dialog is closed
  // while the answer is held, and finished() then waits for its whole body. Had the late answer
  // started the session, the page would have left the tenant and the next actOn would find no
  // roster.
  const answered = page.waitForResponse(/view-as$/)
  await button(page, 'Open').click()
  await button(page.getByRole('dialog'), 'Close').click()
  release()
  await (await answered).finished()

  await actOn(page, 'Wren', 'View as')
  await button(page, 'Open').click()
  await expect(page).toHaveURL('/events')
  await page.getByRole('button', { name: 'Notifications' }).click()
  // Marking as read is a write, so it meets the warning of a read-only session.
  await button(page, 'Mark all as read').click()
  await expect(toast(page, 'warning')).toContainText('changes are off in this session')

  await page.keyboard.press('Escape')
  await button(page, 'Back to admin').click()
  await expect(page).toHaveURL('/admin/tenants/demo')
  await expect(page.getByRole('heading', { name: 'Ashen Crown' })).toBeVisible()
})

test('overlay devices are filtered by clan', async ({ page, signIn, sandbox }) => {
  // User 999 stands for somebody who is gone, hence "Deleted member". The two nulls have their own
  // texts in the row: "Windows" for the system and "Not yet" for the last visit.
  const orphan = { id: 1, userId: 999, deviceName: 'ORPHAN', os: null, createdAt: '2025-01-01', lastSeenAt: null }
  for (const clan of sandbox.world.clans) if (clan.slug === 'dawn') devicesOf(clan).push(orphan)
  await signIn('sysadmin', '/admin/overlay')
  await choose(page, 'Clan', 'Dawn Watch')
  // A list of one pattern also demands exactly one row, so devices of other clans must be filtered
  // out.
  await expect(page.locator('tbody tr')).toHaveText([/Deleted member.*ORPHAN.*Windows.*Not yet/])
})
