/*
 * Covers a single party's page: roster changes, the sub-leader, credentials, the active switch,
 * saved snapshots, and what a user sees without a party. Rows are found by a member's name, and
 * act chooses from that row's menu. Several tests edit the sandbox's clan or users halfway
 * through, as if someone else had done it, and the page must then pick the change up or leave it
 * intact. Those edits come after the page has shown its data, because a stale copy in the page is
 * what they need.
 */
import type { Page } from '@playwright/test'
import { readFile } from 'node:fs/promises'
import { button, choose, toastSaying } from '../support/controls'
import { expect, test } from '../support/test'

/**
 * The pattern takes lists whose name ends in "Members", so a row is found in whichever of them
 * holds it. The name matches as part of the row's text: "Wren" would also find "Wrenna".
 */
const member = (page: Page, name: string) =>
  page
    .getByRole('list', { name: /Members$/ })
    .getByRole('listitem')
    .filter({ hasText: name })

async function act(page: Page, name: string, action: string) {
  await button(member(page, name), 'More actions').click()
  await page.getByRole('menuitem', { name: action }).click()
}

test('a full roster takes only additional members, and a taken nickname keeps the form', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('partyleader', '/my-party')
  await expect(page.getByText('Main Members (9/9)')).toBeVisible()
  await expect(button(member(page, 'Brannoc'), 'More actions')).toHaveCount(0)
  // The menu buttons share one name, so the description is what tells a screen reader whose menu
  // it is.
  await expect(button(member(page, 'Wren'), 'More actions')).toHaveAccessibleDescription('Wren')
  await expect(page.getByRole('switch', { name: 'Party Active' })).toBeDisabled()

  await button(page, 'Add Member').click()
  // With nine of nine main places taken the type cannot be chosen, which is why the body below has
  // isMain false.
  await expect(page.getByRole('combobox', { name: 'Member Type' })).toBeDisabled()
  await choose(page, 'Character Class', 'Titan')
  await page.getByLabel('Nickname').fill('Wren')
  await button(page, 'Add').click()
  await expect(toastSaying(page, 'A user with this nickname already exists')).toBeVisible()

  // Only the nickname is typed again; the class chosen before the refusal must still be in the
  // form, as the body below shows.
  await page.getByLabel('Nickname').fill('Heron')
  await button(page, 'Add').click()
  await expect(page.getByText('Additional Members (2)')).toBeVisible()
  // The last request is the one that succeeded, whatever the refused attempt sent.
  expect(sandbox.requests('POST /parties/1/members').at(-1)?.body).toEqual({
    nickname: 'Heron',
    class: 'TITAN',
    isMain: false,
  })

  await act(page, 'Heron', 'Delete')
  const question = page.getByRole('dialog', { name: 'Delete Member' })
  await expect(question).toHaveAccessibleDescription(/delete Heron/)
  await button(question, 'Delete').click()
  await expect(page.getByText('Additional Members (1)')).toBeVisible()
})

test('the clan leader sets a sub-leader, downloads credentials and deactivates the party', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  // The title becomes Night/Owls\ with a slash and a backslash, which the name of the downloaded
  // file must leave out. It is set before the leader opens the page.
  Object.assign(sandbox.clan.parties[0] ?? {}, { title: 'Night/Owls\\' })
  const wren = await signInElsewhere('member', '/events')
  // The member's page has to be connected before the role changes, or the live update could be
  // sent with nobody listening. The banner below is checked without a reload.
  await expect.poll(() => sandbox.connections().length).toBe(1)
  await signIn('leader', '/parties/1')
  await act(page, 'Wren', 'Set as Sub-Leader')
  await button(page, 'Confirm').click()
  await expect(member(page, 'Wren')).toContainText(/sub.?leader/i)
  await expect(member(page, 'Isolde')).not.toContainText(/sub.?leader/i)
  await expect(wren.getByRole('banner')).toContainText('Sub-Leader')

  // The wait starts before the click, so a quick download cannot slip past it, and is awaited only
  // afterwards.
  const downloading = page.waitForEvent('download')
  await act(page, 'Wren', 'Generate Credentials')
  const download = await downloading
  // The browser may add an extension of its own.
  expect(download.suggestedFilename()).toMatch(/^NightOwls - Wren(\.txt)?$/)
  // Wren is the sandbox's "member" account. Its password is read here, after the download, so it
  // is the one now stored.
  expect(await readFile(await download.path(), 'utf8')).toBe(
    `Login: member\nPassword: ${sandbox.user('member').password}\n`,
  )

  await page.getByText('Party Active').click()
  await expect(page.getByText(/Inactive since .*Drop split counts/)).toBeVisible()
  expect(sandbox.requests('PUT /parties/1').map(({ body }) => body)).toEqual([{ isActive: false }])
})

test('a sub-leader whom another leader has just set keeps the role', async ({ page, signIn, sandbox }) => {
  const [owls] = sandbox.clan.parties
  await signIn('leader', '/parties/1')
  await expect(member(page, 'Wren')).toBeVisible()
  // Set once the roster is visible, so the page still offers the action for a role that Wren
  // already holds. Confirming it must leave the role in place, not toggle it off.
  Object.assign(owls ?? {}, { partySubLeaderId: sandbox.user('member').id })
  await act(page, 'Wren', 'Set as Sub-Leader')
  await button(page, 'Confirm').click()
  await expect(toastSaying(page, 'Sub-leader updated successfully')).toBeVisible()
  await expect(member(page, 'Wren')).toContainText(/sub.?leader/i)
})

test("a party's switch shows what was stored although the party cannot be read again", async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/parties/1')
  const active = page.getByRole('switch', { name: 'Party Active' })
  await expect(active).toBeChecked()
  // From here on every read of the party fails, so the switch can only take its new state from the
  // answer to the save.
  sandbox.failNext('GET /parties/1', { status: 400, times: Infinity })
  await page.getByText('Party Active').click()
  await expect(toastSaying(page, 'Party status updated successfully')).toBeVisible()
  await expect(active).not.toBeChecked()
})

test('a saved snapshot resets the totals and compares with an older one', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/my-party')
  await expect(page.getByText('Season 1')).toBeVisible()
  // Renamed after the page has loaded. The save sends a title and no roster, so the snapshot has
  // to take the new name from the stored data.
  sandbox.user('member').nickname = 'Wrenna'

  await button(page, 'Save Statistics').click()
  // Blanks alone count as an empty title. The list of bodies below holds a single entry, so this
  // attempt sent nothing, and the later title was trimmed.
  await page.getByLabel('Title').fill('  ')
  await button(page, 'Save').click()
  await expect(page.getByText('Required field')).toBeVisible()
  await page.getByLabel('Title').fill(' Season 3 ')
  await button(page, 'Save').click()
  await expect(page.getByRole('list', { name: 'All Time Totals' })).toContainText('0.00')
  expect(sandbox.requests('POST /parties/1/save-statistics').map(({ body }) => body)).toEqual([{ title: 'Season 3' }])

  await page.getByRole('checkbox', { name: 'Season 1' }).check()
  await page.getByRole('checkbox', { name: 'Season 3' }).check()
  // Two snapshots make a comparison, so the third box is locked once two are ticked.
  await expect(page.getByRole('checkbox', { name: 'Season 2' })).toBeDisabled()
  await button(page, 'Compare').click()
  const roster = page.getByRole('table', { name: 'Roster Changes' })
  await expect(roster.locator('td:nth-child(1)').first()).toContainText('Hollis')
  await expect(roster.locator('td:nth-child(3)').filter({ hasText: 'Wrenna' })).toBeVisible()
})

test('a user without a party is told so, and nothing is asked', async ({ page, signIn, sandbox }) => {
  await signIn('coleader', '/my-party')
  await expect(page.getByText('No Party', { exact: true })).toBeVisible()
  expect(sandbox.requests('GET /parties/own')).toEqual([])
})

test('a user who is given a party, moved and left without one sees so on return to the window', async ({
  page,
  signIn,
  sandbox,
}) => {
  const { id: userId, nickname } = sandbox.user('twofactor')
  const [owls, , pact] = sandbox.clan.parties
  // Fires the focus event by hand, which makes the page read its data again as if the user had
  // come back to the window.
  const returnToWindow = () => page.evaluate(() => window.dispatchEvent(new Event('focus')))
  await signIn('twofactor', '/my-party')
  await expect(page.getByText('No Party', { exact: true })).toBeVisible()

  // Edits the stored roster directly, so the page has no way to know until it reads again.
  owls?.members.push({ id: 999, userId, nickname, class: 'TITAN', isMain: false })
  await returnToWindow()
  await expect(page.getByRole('heading', { name: 'Night Owls' })).toBeVisible()

  // splice(-1) removes the last member and returns it, so the user pushed above leaves one party
  // and joins the other in a single step.
  pact?.members.push(...owls!.members.splice(-1))
  await returnToWindow()
  await expect(page.getByRole('heading', { name: 'Ember Pact' })).toBeVisible()

  pact?.members.pop()
  await returnToWindow()
  await expect(page.getByText('No Party', { exact: true })).toBeVisible()
})

test('a party deleted meanwhile is not shown from the cache', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/parties/5')
  await expect(page.getByRole('heading', { name: 'Stormcallers' })).toBeVisible()
  await page.getByRole('main').getByRole('link', { name: 'Parties' }).click()
  await expect(page.getByText('Last Bastion').first()).toBeVisible()

  // Index 4 is the party opened above as /parties/5. It goes after the page has shown it, when a
  // cached copy may still exist, and going back must not bring that copy up.
  sandbox.clan.parties.splice(4, 1)
  await page.goBack()
  await expect(page.getByText('No Party', { exact: true })).toBeVisible()
})
