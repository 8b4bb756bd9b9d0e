/*
 * Drives the overlay windows in a browser against the sandbox server, often with two pages or two
 * users at once, and checks that what one does shows up at the other. The tests control the
 * server's timing: `delayNext` holds an answer back until the function it returned is called, and
 * `failNext` makes a request fail. That separates what a page shows on its own from what it shows
 * after the answer. Requests are counted to tell a use that was sent from one that was not. The
 * last tests cover the stored matrix layout and the windows that overlays open in.
 */
import type { Page } from '@playwright/test'
import { SocketEvent } from '@tarnwick/common'
import { SKILL_USAGE_STORAGE_KEY } from '@/store/storageKeys'
import { partySkillsOf } from '../../sandbox/skills/data'
import { expect, test } from '../support/test'

/**
 * A string name matches any part of the accessible name, so words after "left click uses" do no
 * harm. A skill that the user sees but may not use has no such button, which the zero count in the
 * first test relies on.
 */
const skill = (page: Page, name: string) => page.getByRole('button', { name: `${name}: left click uses` })
/**
 * Minutes and seconds, as in "0:59". It is not anchored, so "12:05" fits as well, through its
 * "2:05".
 */
const COUNTDOWN = /\d:\d\d/

test('two party overlays follow each other', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/party-skills-window')
  const other = await page.context().newPage()
  // A page of the same context shares its local storage, so the second one is signed in without a
  // visit of its own.
  await other.goto(page.url())
  const [here, there] = [skill(page, 'Rally Cry'), skill(other, 'Rally Cry')]
  await expect(there).toBeVisible()
  await expect(page.getByText('Shield Wall')).toBeVisible()
  // Checked after the name is on screen, because a count of zero would also hold on a page that
  // has not loaded yet.
  await expect(skill(page, 'Shield Wall')).toHaveCount(0)

  // While the answer is held, only the page's own guess can start the countdown of the clicked
  // button. The other page is looked at after the release.
  const answer = sandbox.delayNext('POST /party-skills/1/use')
  await here.click()
  await expect(here).toContainText(COUNTDOWN)
  answer()
  await expect(there).toContainText(COUNTDOWN)
  // The right click comes from the second page, so the clearing is checked in the opposite
  // direction to the use.
  await there.click({ button: 'right' })
  await expect(here).not.toContainText(COUNTDOWN)

  // The keyboard does the same as the mouse: Space and Enter use a skill, Delete clears its
  // countdown.
  await here.press('Space')
  await expect(there).toContainText(COUNTDOWN)
  await here.press('Delete')
  await expect(there).not.toContainText(COUNTDOWN)

  sandbox.failNext('POST /party-skills/1/use', { status: 400 })
  await here.press('Enter')
  // The click, Space and Enter make three uses. Waiting for the third proves that the refused one
  // was sent; without it the next check could pass before the key had any effect.
  await expect.poll(() => sandbox.requests('POST /party-skills/1/use')).toHaveLength(3)
  await expect(here).not.toContainText(COUNTDOWN)
})

test('each cooldown under way stays shown, and a refused one is taken back without a read', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('partyleader', '/party-skills-window')
  const [rally, heal] = [skill(page, 'Rally Cry'), skill(page, 'Group Heal')]
  const rallyAnswer = sandbox.delayNext('POST /party-skills/1/use')
  const healAnswer = sandbox.delayNext('POST /party-skills/2/use')
  await rally.click()
  await heal.click()
  // Counted while both answers are still held, so that a higher number later means a read made
  // after this point.
  const reads = sandbox.requests('GET /party-skills').length
  rallyAnswer()
  await expect.poll(() => sandbox.requests('GET /party-skills').length).toBeGreaterThan(reads)
  // The page has drawn a later read once it shows the title that came with it.
  const skills = partySkillsOf(sandbox.clan)
  Object.assign(skills[0] ?? {}, { title: 'Battle Cry' })
  // Browsers raise this event only in the other tabs of an origin, so it is dispatched by hand to
  // play another tab's write and make the page read again.
  await page.evaluate((key) => dispatchEvent(new StorageEvent('storage', { key })), SKILL_USAGE_STORAGE_KEY)
  await expect(skill(page, 'Battle Cry')).toContainText(COUNTDOWN)
  await expect(heal).toContainText(COUNTDOWN)

  // Another leader deletes the skill, so the server refuses its use.
  skills.splice(1, 1)
  // With every further read failing, the countdown can go only because the page takes back its own
  // guess, not because a fresh list arrived.
  sandbox.failNext('GET /party-skills', { status: 500, times: Infinity })
  healAnswer()
  await expect(heal).not.toContainText(COUNTDOWN)
})

test('a click repeated on a slow server spends one charge', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', '/km-window/1?view=pl')
  // The same string names the request to hold back and the one to count, so the two cannot drift
  // apart.
  const use = 'PUT /clan-event-divisions/1/party/1/use'
  const noise = page.getByRole('row', { name: 'Noise' })
  await expect(noise).toBeVisible()
  const answer = sandbox.delayNext(use)
  await noise.click()
  // The first use is still unanswered at this point, so this click must not send another.
  await noise.click()
  // Sent after the uses of the same skill, it shows that there is no second one.
  await noise.click({ button: 'right' })
  // Nor may the charges, read after each use, keep the next one waiting for long.
  sandbox.delayNext('GET /clan-event-divisions/1', { times: Infinity })
  answer()
  await expect.poll(() => sandbox.requests('PUT /clan-event-divisions/1/party/1/refresh')).toHaveLength(1)
  // Needs no polling: the refresh has arrived by now, and a second use would have come before it.
  expect(sandbox.requests(use)).toHaveLength(1)
})

test("the clan leader's click asks another party for a skill", async ({ page, signIn, signInElsewhere, sandbox }) => {
  // Installed before the page opens, so that its timers run on this clock from the start. The
  // leader's browser is another context and keeps real time.
  await page.clock.install()
  await signIn('partyleader', '/km-window/1?view=pl')
  const command = await signInElsewhere('leader', '/km-window/1?view=cl')
  // Both browsers have to be connected before the leader clicks, or the party could miss the
  // request.
  await expect.poll(() => sandbox.connections().length).toBe(2)
  const row = page.getByRole('row', { name: 'DoD' })
  await expect(row).toBeVisible()

  await skill(command, 'DoD (Night Owls)').click()
  await expect(row).toHaveAttribute('aria-current', 'true')
  await page.clock.fastForward(8000)
  // Without a value this asks whether the attribute is there at all, so the mark has to be gone
  // and not merely "false".
  await expect(row).not.toHaveAttribute('aria-current')

  await row.click()
  await expect(row).toContainText(COUNTDOWN)
  // A click during the countdown is a use as well; with the click before it, that makes the two
  // requests counted below.
  await row.click()
  await row.click({ button: 'right' })
  await expect(row).not.toContainText(COUNTDOWN)
  expect(sandbox.requests('PUT /clan-event-divisions/1/party/1/use')).toHaveLength(2)

  sandbox.push(SocketEvent.MAKE_SCREENSHOT, {}, { userId: 3 })
  await expect(page.getByText('Make Screenshot!')).toBeVisible()
  await page.clock.fastForward(7000)
  await expect(row).toBeVisible()
})

test('the layout of the matrix survives a reload', async ({ page, signIn }) => {
  await signIn('leader', '/km-window/1?view=cl')
  await page.getByRole('columnheader', { name: 'DoD' }).click({ button: 'right' })
  await page.getByRole('button', { name: 'Settings' }).click()
  await page.getByText('Transpose view').click()
  await page.getByRole('button', { name: 'Table' }).click()
  await page.getByRole('combobox', { name: 'Divider' }).click()
  await page.getByRole('option', { name: 'Width' }).click()
  await page.getByLabel('Divider width').fill('4')
  // The 40 must not be kept: after the reload the border still measures the 4 px entered before
  // it.
  await page.getByLabel('Divider width').fill('40')

  await page.reload()
  // Transposing turns the column header into a row header, so the divider is now its bottom
  // border. The second header shows that the others keep 1 px.
  await expect(page.getByRole('rowheader', { name: 'DoD' })).toHaveCSS('border-bottom-width', '4px')
  await expect(page.getByRole('rowheader', { name: 'FoE' })).toHaveCSS('border-bottom-width', '1px')
})

test('without picture-in-picture the party skills open in a pop-up that fits them', async ({ page, signIn }) => {
  // Runs before the page's own scripts, so the program finds no picture-in-picture from its first
  // look on.
  await page.addInitScript(() => Object.defineProperty(window, 'documentPictureInPicture', { value: undefined }))
  await signIn('partyleader', '/party-skills')
  // The wait begins before the click, since a pop-up that opens sooner would be missed.
  const opened = page.waitForEvent('popup')
  await page.getByRole('button', { name: 'Open skills window' }).click()
  const popup = await opened

  await expect(skill(popup, 'Rally Cry')).toBeVisible()
  await expect(popup.getByRole('navigation')).toHaveCount(0)
  // The inner height has to be exactly 34 + 90 = 124 px, so a change to either size in the layout
  // must be followed here.
  expect(await popup.evaluate(() => [window.name, window.innerHeight])).toEqual(['compact-window', 34 + 3 * 30])
})

test('another tab hands its overlay to the picture-in-picture window that is open', async ({ page, signIn }) => {
  await page.clock.install()
  await signIn('partyleader', '/party-skills')
  const opened = page.context().waitForEvent('page')
  await page.getByRole('button', { name: 'Open skills window' }).click()
  const compact = await opened
  // The overlay is drawn in a frame inside the window, while the choice between overlays is a
  // button of the window itself.
  const frame = compact.frameLocator('iframe')
  await expect(frame.getByText('Rally Cry')).toBeVisible()

  const other = await page.context().newPage()
  await other.goto(new URL('/events/1/divisions/1', page.url()).href)
  const enter = other.getByRole('button', { name: 'KM Window' })
  const choice = compact.getByRole('button', { name: 'Clan skills + party window' })
  await expect(enter).toBeVisible()
  // The asking tab waits only a moment for the answer, which a busy machine can miss.
  await page.clock.pauseAt(Date.now() + 60_000)
  // The clock is shared by all pages of the context, so the pause holds the asking tab's time
  // limit until the choice is on screen.
  await enter.click()
  await expect(choice).toBeVisible()
  await page.clock.resume()
  await choice.click()
  await expect(frame.getByRole('row', { name: 'DoD' })).toBeVisible()
  // The combined choice adds the party window and keeps the skills that were shown before.
  await expect(frame.getByText('Rally Cry')).toBeVisible()
})
