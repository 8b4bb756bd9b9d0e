/*
 * Claims, books, rotates, hands over and cancels spots through the browser, against a sandbox
 * whose clock, rules and claims the tests also change directly. State that a page should find on
 * loading is written before signing in. Where the order of events matters, delayNext holds an
 * answer back until the function it returned is called, so a check in between sees the page
 * without that answer. A second signed-in user shows what reaches other people.
 */
import { removeWhere } from '../../sandbox/core/collections'
import { HOUR } from '../../sandbox/core/time'
import { atlasOf } from '../../sandbox/locations/data'
import { button, choose, toast } from '../support/controls'
import { expect, test } from '../support/test'
import { chooseSpotAction, expectBodies, expectInMapRoom, openSpot, polygonOf, spotRow } from './support'

const CLAIM = 'POST /map-spots/*/claim'
const DAILY_LIMIT = 'A party can farm at most 20 min a day on all spots together'

// With the server an hour ahead, a page that counted by its own clock would show about two hours
// left for a claim of one hour, and the pattern for the time left below would not match.
for (const skew of [0, HOUR]) {
  test(`a claim and its release show at once elsewhere, the server ${skew / HOUR} h ahead`, async ({
    page,
    signIn,
    signInElsewhere,
    sandbox,
  }) => {
    sandbox.world.clockOffsetMs = skew
    await signIn('partyleader', '/locations/2')
    const watcher = await signInElsewhere('coleader', '/locations/2')
    // The claim has to wait for this, since a watcher that is not connected yet could miss the
    // news of it.
    await expectInMapRoom(sandbox, 2)

    await openSpot(page, 'Marsh Edge')
    await button(page, /^Claim until/).click()
    await expect(page.getByRole('status').getByText('Saved')).toBeAttached()
    await expect(spotRow(page, 'Marsh Edge')).toContainText(/(5\d min|1 h) left/)
    await expectBodies(sandbox, CLAIM, [{ endsAt: expect.any(String) }])
    await expect(polygonOf(page, 'Marsh Edge')).toHaveAttribute('fill', /accent/)
    // One claim is coloured by who looks at it: accent for the one who made it, danger for the
    // watcher, and success for the watcher once it is released.
    await expect(polygonOf(watcher, 'Marsh Edge')).toHaveAttribute('fill', /danger/)

    // Opening another spot first means that Marsh Edge is released from its row while it is not
    // the open spot.
    await openSpot(page, 'Tower Steps')
    await chooseSpotAction(page, 'Marsh Edge', 'Release')
    await expect(polygonOf(watcher, 'Marsh Edge')).toHaveAttribute('fill', /success/)
  })
}

test('a broken rule shows on the spot it was broken on, and only a clan leader can pass it', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  // Without a shortest time, the daily limit is the rule that refuses the claim: it runs for about
  // an hour, and 20 minutes are allowed.
  Object.assign(atlasOf(sandbox.clan).settings, { minClaimMinutes: null, maxMinutesPerDay: 20 })
  const partyLeader = await signInElsewhere('partyleader', '/locations/2')
  await openSpot(partyLeader, 'Marsh Edge')
  await button(partyLeader, /^Claim until/).click()
  await expect(partyLeader.getByRole('alert')).toHaveText(DAILY_LIMIT)
  await expect(partyLeader.getByText('Saved')).toHaveCount(0)

  await signIn('leader', '/locations/2')
  // The refusal is held until Tower Steps is open. It must not appear there, yet it has to be kept
  // for Marsh Edge, where the message's spot is opened again and the override is used.
  const answer = sandbox.delayNext(CLAIM)
  await openSpot(page, 'Marsh Edge')
  await button(page, /^Claim until/).click()
  await openSpot(page, 'Tower Steps')
  answer()
  await expect(button(page, /^Claim until/)).toBeEnabled()
  await expect(page.getByText(DAILY_LIMIT)).toBeHidden()
  await openSpot(page, 'Marsh Edge')
  await button(page, 'Take it past the rules').click()
  await expect(spotRow(page, 'Marsh Edge').getByText('past the rules', { exact: true })).toBeVisible()
})

test('a changed claim brings the default times back, and an override books only what the form shows', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  const atlas = atlasOf(sandbox.clan)
  // Setting the length empties the very array the sandbox holds, so no claim already there can
  // shift the default times.
  atlas.claims.length = 0
  Object.assign(atlas.settings, { minClaimMinutes: 60 })
  // Months count from 0, so 9 is October. The offset is the gap between 20:02 on that day and the
  // present moment, which makes the sandbox's clock start at 20:02 and run on from there.
  sandbox.world.clockOffsetMs = new Date(2025, 9, 20, 20, 2).getTime() - Date.now()
  await signIn('leader', '/locations/2')
  const other = await signInElsewhere('coleader', '/locations/2')
  await openSpot(page, 'Marsh Edge')
  const from = page.getByRole('combobox', { name: 'From' })
  async function enterTimes() {
    await from.fill('23:10')
    await page.getByRole('combobox', { name: 'To', exact: true }).fill('23:50')
    await page.keyboard.press('Escape')
  }
  await enterTimes()
  await openSpot(other, 'Marsh Edge')
  await button(other, 'Claim until 21:00').click()
  // The other leader's claim takes the spot until 21:00, so the default start moves there and the
  // typed 23:10 gives way to it.
  await expect(from).toHaveValue('21:00')

  // The times are typed again because the claim has replaced them. From 23:10 to 23:50 is 40
  // minutes, less than the 60 required, so Book is refused and the override appears.
  await enterTimes()
  const book = button(page, /^Book/)
  await book.click()
  const override = button(page, 'Take it past the rules')
  await expect(override).toBeVisible()
  await choose(page, 'Party', 'Wolfpack')
  // The override stands for the exact request that was refused. With another party chosen it has
  // to go, or it would book something that no rule has been checked against, so Book is pressed
  // once more.
  await expect(override).toBeHidden()
  await book.click()
  await override.click()
  await expect(page.getByRole('list', { name: 'Bookings' })).toContainText(/Wolfpack.*23:10 – 23:50/)
  await expect(from).toHaveValue('21:00')

  await openSpot(page, 'Tower Steps')
  await page.getByText('Rotation with another party').click()
  // All rereads are held from here until reread() is called, so the two bookings in the list must
  // come from the answer to the rotation itself.
  const reread = sandbox.delayNext('GET /map-spots', { times: Infinity })
  await button(page, /^Set rotation/).click()
  await expect(page.getByRole('list', { name: 'Bookings' }).getByRole('listitem')).toHaveCount(2)
  // The claims just made are read only now, and are no news.
  await from.fill('02:00')
  await page.keyboard.press('Escape')
  reread()
  // The cancel buttons show that the reread has arrived. Without this wait the check of the typed
  // 02:00 could pass before the claims had a chance to reset it.
  await expect(button(page, 'Cancel booking')).toHaveCount(2)
  await expect(from).toHaveValue('02:00')
})

test('what a request has done shows without the reread, and is not done twice', async ({ page, signIn, sandbox }) => {
  Object.assign(atlasOf(sandbox.clan).settings, { minClaimMinutes: null })
  await signIn('leader', '/locations/2')
  await openSpot(page, 'Marsh Edge')
  // Every later reread fails, so the time left and the bookings can come only from the answers to
  // the requests that made them.
  sandbox.failNext('GET /map-spots', { times: Infinity })
  await button(page, /^Claim until/).click()
  await expect(spotRow(page, 'Marsh Edge')).toContainText(/(5\d min|1 h) left/)

  await openSpot(page, 'Tower Steps')
  await page.getByText('Rotation with another party').click()
  await button(page, /^Set rotation/).click()
  await expect(page.getByRole('list', { name: 'Bookings' }).getByRole('listitem')).toHaveCount(2)
  // In the test before, the two cancel buttons came with the reread. Here it does not succeed, so
  // the bookings are listed without a way to cancel them.
  await expect(button(page, 'Cancel booking')).toHaveCount(0)
})

test('a booking is cancelled once, however slow the server', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/1')
  await openSpot(page, 'Lair Gate')
  const cancel = button(page, 'Cancel booking')
  await expect(cancel).toHaveCount(2)
  const answer = sandbox.delayNext('POST /map-spots/*/claims/*/cancel')
  await cancel.first().click()
  await expect(cancel.first()).toBeDisabled()
  // Rereads must be held before the answer is let go. The drop from two buttons to one then
  // follows from the cancellation alone, and the cancelled booking cannot be clicked a second
  // time.
  const reread = sandbox.delayNext('GET /map-spots', { times: Infinity })
  answer()
  await expect(cancel).toHaveCount(1)
  reread()
})

test('a rotation is scheduled, cut short, handed over and found in the history', async ({ page, signIn }) => {
  await signIn('leader', '/locations/2')
  await openSpot(page, 'Marsh Edge')
  await page.getByText('Rotation with another party').click()
  await button(page, /^Set rotation/).click()
  await button(page, 'Schedule and statistics').click()
  const bars = (role: string) =>
    page.getByRole('group', { name: 'Marsh Edge' }).locator(`[data-lane=${role}] [title*="("]`)
  // A list of texts is matched element by element, in order. The parties take turns: while Night
  // Owls farm Iron Vanguard defend, and in the next shift they change places.
  await expect(bars('FARM')).toContainText(['Night Owls', 'Iron Vanguard'])
  await expect(bars('DEFF')).toContainText(['Iron Vanguard', 'Night Owls'])
  await page.getByRole('tab', { name: 'Statistics' }).click()
  await expect(page.getByRole('columnheader')).toHaveText(['Party', 'Marsh Edge', 'Tower Steps', 'Total'])
  await page.keyboard.press('Escape')

  await button(page, 'Cancel booking').last().click()
  await expect(button(page, 'Cancel booking')).toHaveCount(1)
  await chooseSpotAction(page, 'Marsh Edge', 'Hand over to another party')
  await page.getByRole('combobox', { name: 'Hand over to' }).click()
  await expect(page.getByRole('option', { name: /Night Owls|Old Guard/ })).toHaveCount(0)
  await page.getByRole('option', { name: 'Wolfpack' }).click()
  await button(page, 'Hand over').click()
  await expect(page.getByRole('dialog')).toBeHidden()

  await chooseSpotAction(page, 'Marsh Edge', 'History')
  const history = page.getByRole('list', { name: 'History' }).getByRole('listitem')
  // The positions matter: Wolfpack's running entry is second, above it stands one that is not
  // running, and below it the one that the handover has ended.
  await expect(history.nth(1)).toContainText(/Wolfpack.*– now/)
  await expect(history.first()).not.toContainText('– now')
  await expect(history.nth(2)).toContainText('Ended by Aldric')
  await spotRow(page, 'Marsh Edge').getByRole('navigation').getByText('3', { exact: true }).click()
  await expect(history).toHaveCount(3)
})

test('a booking about to start asks to be confirmed', async ({ page, signIn, sandbox }) => {
  // HOUR / 12 puts the start five minutes ahead. The fallback object satisfies the type; if there
  // were no seventh claim, the values would land in an object nobody reads and the question would
  // not appear.
  Object.assign(atlasOf(sandbox.clan).claims[6] ?? {}, { partyId: 1, start: Date.now() + HOUR / 12 })
  await signIn('subleader', '/locations/1')
  await openSpot(page, 'Lair Gate')
  await expect(page.getByText(/This party can’t farm here/)).toBeVisible()
  await button(page, 'On the spot').click()
  await expect(button(page, 'On the spot')).toBeHidden()
})

test('spots are added to the open mirror, edited and deleted', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/1')
  await page.getByRole('tab', { name: 'PvE' }).click()
  await expect(spotRow(page, 'Quiet Hollow')).toBeVisible()
  await expect(spotRow(page, 'Bone Field')).toBeHidden()
  await button(page, 'Add spot').click()
  await expect(spotRow(page, 'Spot 6').getByRole('button').first()).toHaveAttribute('aria-expanded', 'true')
  await chooseSpotAction(page, 'Spot 6', 'Edit name and description')
  await page.getByRole('textbox', { name: 'Name' }).fill('Ledge')
  await page.keyboard.press('Enter')
  // The mirror was not entered anywhere: the spot took PvE from the tab that was open when it was
  // added. The untouched fields are sent along as they stand.
  await expectBodies(sandbox, 'PUT /map-spots/*', [
    {
      name: 'Ledge',
      note: null,
      color: null,
      tierId: null,
      allowedPartyTypeIds: null,
      requirementStrict: false,
      mirror: 'PvE',
    },
  ])
  await chooseSpotAction(page, 'Ledge', 'Delete spot')
  await button(page, 'Delete spot').click()
  await expect(spotRow(page, 'Ledge')).toBeHidden()
  await expect(toast(page)).toHaveCount(0)

  await button(page, 'Location actions').click()
  await page.getByRole('menuitem', { name: 'Edit' }).click()
  await expect(page.getByRole('textbox', { name: 'Mirrors' })).toHaveValue('PvP, PvE')
})

test('what was missed offline arrives with the reconnect', async ({ page, signIn, sandbox }) => {
  await signIn('member', '/locations/1')
  await expectInMapRoom(sandbox, 1)
  await chooseSpotAction(page, 'Dry River', 'History')
  // The spot goes from the data without any push to the page, so the open history can learn of it
  // only by reading again after the connection is back.
  removeWhere(atlasOf(sandbox.clan).spots, ({ name }) => name === 'Dry River')
  sandbox.dropConnections()
  await expect(page.getByText('This spot was just deleted')).toBeVisible()
})

test.describe('the night the clocks go back', () => {
  test.use({ timezoneId: 'Europe/Kyiv' })

  test('a booking keeps its clock times', async ({ page, signIn, sandbox }) => {
    // The clock is set to 22:00 in Kyiv on the evening before the change, so both times typed
    // below fall on the coming Sunday.
    sandbox.world.clockOffsetMs = Date.parse('2025-10-25T22:00:00+03:00') - Date.now()
    atlasOf(sandbox.clan).claims.length = 0
    await signIn('partyleader', '/locations/2')
    await openSpot(page, 'Marsh Edge')
    await expect(page.getByText(/^Rules:/)).toBeVisible()
    await page.getByRole('combobox', { name: 'From' }).fill('01:00')
    await page.getByRole('combobox', { name: 'To', exact: true }).fill('05:00')
    await page.keyboard.press('Escape')
    await button(page, 'Book Sun 01:00 – Sun 05:00').click()
    // Kyiv goes from +03:00 to +02:00 at 04:00 that night. So 01:00 is 22:00 UTC on Saturday and
    // 05:00 is 03:00 UTC on Sunday: four hours on the clock, five in fact. Adding four hours to
    // the start would end the booking at 02:00 UTC.
    await expectBodies(sandbox, CLAIM, [{ startsAt: '2025-10-25T22:00:00.000Z', endsAt: '2025-10-26T03:00:00.000Z' }])
  })
})
