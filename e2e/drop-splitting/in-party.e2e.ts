/*
 * Tests the split inside one party: its own event types, events and attendance, the configuration
 * behind the shares, and what is frozen once a period is shared. Party leaders and sub-leaders
 * make changes, while a member only reads. The tests work through the dialogs and then compare the
 * bodies the sandbox recorded, because defaults, trimming and rounding show there.
 */
import type { Page } from '@playwright/test'
import { clanReportsOf } from '../../sandbox/party-split/report'
import { button, choose } from '../support/controls'
import { expect, test } from '../support/test'
import { chooseLatestPeriod, enterAmount, partyRow as row } from './clanSplit'

const ROUTE = '/party-drop-splitting'
const API = '/in-party-drop-splitting'

/**
 * Matches the start of the button's name, nickname and type, and takes the first if the type has
 * several events. The nickname goes into the pattern unescaped, so it must hold no special
 * characters.
 */
const cell = (page: Page, nickname: string, type: string) => button(page, new RegExp(`^${nickname}, ${type} `)).first()
/**
 * Searched inside the dialog only, because the table behind it has rows with the same nicknames.
 */
const attendanceRow = (page: Page, nickname: string) =>
  page.getByRole('dialog').getByRole('row').filter({ hasText: nickname })

test('a party leader adds a type, an event and its attendance, and sharing freezes them', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('partyleader', ROUTE)
  const dialog = page.getByRole('dialog')
  await button(page, 'Add Event').click()
  await dialog.getByRole('combobox', { name: 'Event Type' }).click()
  await page.getByRole('option', { name: 'Add Event Type' }).click()
  await expect(button(page, 'Loading...')).toBeDisabled()
  // The spaces around the name must not be sent: the request below expects a bare 'Arena'.
  await dialog.getByLabel('Event Name').fill(' Arena ')
  // A name alone is not enough; the button stays disabled until there is an image.
  await expect(button(page, 'Create Type')).toBeDisabled()
  await dialog.getByLabel('Image URL').fill(`${sandbox.url}/favicon.png`)
  await button(page, 'Create Type').click()
  await dialog.getByRole('combobox', { name: 'Date' }).click()
  await page.locator('[aria-current=date]').click()
  await dialog.getByRole('combobox', { name: 'Time' }).fill('19:30')
  await button(page, 'Create Event').click()

  await cell(page, 'Wren', 'Arena').click()
  expect(sandbox.requests(`POST ${API}/party-event-types`)).toMatchObject([
    { body: { title: 'Arena', remember: true } },
  ])
  const [wren, isolde] = [attendanceRow(page, 'Wren'), attendanceRow(page, 'Isolde')]
  // Nothing has been copied yet, so there is nothing to paste.
  await expect(isolde.getByRole('button', { name: 'Paste row' })).toBeDisabled()
  await wren.getByRole('button', { name: 'Wren: Present' }).click()
  await wren.getByLabel('Bonus').fill('1.5')
  // An emptied penalty is sent as 0, as `marks` expects.
  await wren.getByLabel('Penalty').fill('')
  await wren.getByRole('button', { name: 'Copy row' }).click()
  await isolde.getByRole('button', { name: 'Paste row' }).click()
  // Clicked after the paste, which copies the whole row and would make both equal. The recorded
  // marks of the two members therefore differ in `inTime` alone.
  await isolde.getByRole('button', { name: 'In Time' }).click()
  await button(page, 'Save').click()
  await expect(cell(page, 'Isolde', 'Arena')).toHaveText('1.75')
  const marks = { present: true, bonus: 1.5, penalty: 0 }
  expect(sandbox.requests(`POST ${API}/attendance`)).toMatchObject([
    { body: { eventType: 'party', members: { 4: { ...marks, inTime: true }, 5: { ...marks, inTime: false } } } },
  ])

  await enterAmount(page, 900_000)
  // The second click of the pair must not share again; the list below holds exactly one request.
  await button(page, 'Share Drop').dblclick()
  await expect(page.getByText('Period created successfully')).toBeVisible()
  await expect(row(page, 'Wren')).toHaveCount(0)
  expect(sandbox.requests(`POST ${API}/party-periods`)).toMatchObject([
    { body: { gold: 900_000, currencyUnit: 'GOLD' } },
  ])

  await chooseLatestPeriod(page)
  await expect(button(page, 'Add Event')).toBeHidden()
  await cell(page, 'Wren', 'Arena').click()
  await expect(wren.getByLabel('Bonus')).toHaveValue('1.5')
  await expect(dialog.locator('form').locator('button:enabled, input:enabled')).toHaveCount(0)
  // Submits the form directly, going round its disabled buttons. The count at the end of the test
  // shows that this saved nothing.
  await dialog.locator('form').dispatchEvent('submit')
  await page.keyboard.press('Escape')

  await button(page, 'Delete Period').click()
  await button(page, 'Delete').click()
  await expect(button(page, 'Share Drop')).toBeEnabled()
  expect(sandbox.requests(`POST ${API}/attendance`)).toHaveLength(1)
})

test('an event type deleted while it is chosen is asked for again', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', ROUTE)
  const dialog = page.getByRole('dialog')
  await button(page, 'More actions').first().click()
  await page.getByRole('menuitem', { name: 'Edit' }).click()
  const type = dialog.getByRole('combobox', { name: 'Event Type' })
  await choose(page, type, 'Ice Palace')
  await type.click()
  // Here too the double click may send only one deletion, counted below.
  await button(page.getByRole('option', { name: 'Ice Palace' }), 'Delete').dblclick()
  await expect(type).toHaveText('Select...')
  // Closes only the list of types; the dialog stays open for the click that follows.
  await page.keyboard.press('Escape')
  await button(page, 'Update Event').click()
  await expect(dialog.getByText('Required field')).toBeVisible()
  // The form may not fall back on the deleted type: it stops at the required field, and no update
  // is sent.
  expect(sandbox.requests(`PUT ${API}/party-events/*`)).toEqual([])
  expect(sandbox.requests(`DELETE ${API}/party-event-types/*`)).toHaveLength(1)
  await choose(page, type, 'Dragon Valley')
  await button(page, 'Update Event').click()
  await expect(dialog).toBeHidden()
})

test('the configuration survives a failed save, and a saved one changes the table', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('partyleader', ROUTE)
  const dialog = page.getByRole('dialog')
  await button(page, 'Configuration').click()
  // The empty fields end differently: an empty percentage is sent as 0, while an empty value for
  // an event type is left out of the request.
  await dialog.getByLabel('Party Leader %').fill('')
  // Rounded to two decimals, so 0.333 is sent as 0.33.
  await dialog.getByLabel('Clan Events').fill('0.333')
  await dialog.getByLabel('Ice Palace').fill('')
  await dialog.getByText('Track boost score').click()
  await dialog.getByRole('tab', { name: 'Additional Members' }).click()
  await dialog.getByLabel('Dragon Valley').fill('3')
  sandbox.failNext(`PUT ${API}/config`, { status: 500 })
  await button(page, 'Save').click()
  await expect(page.getByText('Failed to update settings')).toBeVisible()
  await button(page, 'Save').click()
  await expect(dialog).toBeHidden()
  await expect(page.getByRole('columnheader', { name: 'Boost Score' })).toBeHidden()
  // The second request is the repeated save, so it also proves that no entry was lost in the
  // failure. Type 1 is Dragon Valley with its new 3, and type 2 is Ice Palace, whose 0.75 for
  // additional members was not touched.
  expect(sandbox.requests(`PUT ${API}/config`)[1]?.body).toMatchObject({
    plPercentage: 0,
    boostCalculationScope: 'CLAN',
    mainMembers: {
      clanEventsAttendance: 0.33,
      partyEventsAttendance: expect.not.objectContaining({ 2: expect.anything() }),
    },
    additionalMembers: { partyEventsAttendance: { 1: 3, 2: 0.75 } },
  })
})

test('with every day shared, the configuration still opens, for members to read, and saves', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  await signIn('partyleader', ROUTE)
  await expect(row(page, 'Wren')).toBeVisible()
  // Shares every open day without an amount, which leaves the table empty for the rest of the
  // test.
  await button(page, 'Share Drop').click()
  await expect(row(page, 'Wren')).toHaveCount(0)
  await button(page, 'Configuration').click()
  await page.getByLabel('Party Leader %').fill('9')
  await button(page, 'Save').click()
  await expect(page.getByRole('dialog')).toBeHidden()
  // The second percentage was not edited, but it is sent along with the changed one.
  expect(sandbox.requests(`PUT ${API}/config`)).toMatchObject([{ body: { plPercentage: 9, pslPercentage: 2 } }])
  await expect(row(page, 'Wren')).toHaveCount(0)

  const member = await signInElsewhere('member', ROUTE)
  // No day is left to choose, yet the configuration has to open for the member all the same.
  await expect(member.getByRole('combobox', { name: 'Date Range' })).toBeDisabled()
  await button(member, 'Configuration').click()
  await expect(member.getByLabel('Party Leader %')).toHaveValue('9')
  await expect(member.getByLabel('Party Leader %')).toBeDisabled()
})

test('an event is edited and deleted from its column, and the type filter lets go of a type that is gone', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('subleader', ROUTE)
  await button(page, 'Event type').click()
  await page.getByRole('combobox', { name: 'Event type' }).click()
  await page.getByRole('option', { name: 'Ice Palace' }).click()
  // One match means that one event is left in the table, so "More actions" below needs no
  // `first()`.
  await expect(button(page, /^Wren, /)).toHaveCount(1)

  await button(page, 'More actions').click()
  await page.getByRole('menuitem', { name: 'Edit' }).click()
  await page.getByRole('combobox', { name: 'Time' }).fill('18:00')
  await button(page, 'Update Event').click()
  await expect
    .poll(() => sandbox.requests(`PUT ${API}/party-events/4`))
    .toMatchObject([{ body: { time: '18:00', partyEventTypeId: 2 } }])

  await button(page, 'More actions').click()
  await page.getByRole('menuitem', { name: 'Delete' }).click()
  await button(page, 'Delete').click()
  // The deleted event was the only one shown under the filter. Dragon Valley appears without
  // anyone touching the filter, so it has let go of Ice Palace.
  await expect(cell(page, 'Wren', 'Dragon Valley')).toBeVisible()
})

test('a member reads the split, its guests and its configuration, and changes nothing', async ({
  page,
  signIn,
  sandbox,
}) => {
  const { clan } = sandbox
  const report = clan.parties
    .slice(0, 1)
    .flatMap((party) => clanReportsOf(clan, party))
    .at(-1)
  // Added before signing in, so that the page's first read already has the guest. The co-leader is
  // put into the last clan report of the first party.
  report?.borrowedMembers.push({ id: 99, userId: sandbox.user('coleader').id, sourcePartyId: null })
  await signIn('member', ROUTE)
  await expect(page.getByRole('region', { name: 'Guests' })).toContainText(/Seraphine.*after the clan's split/)
  // The guests are already on the page at this point, so missing buttons are due to the member's
  // role.
  await expect(button(page, /Share Drop|Add Event|More actions/)).toHaveCount(0)

  await button(page, 'Configuration').click()
  await expect(page.getByText('Only party leader and sub-leaders can modify these settings.')).toBeVisible()
  // The member may open the dialog and read the values, but not one field accepts input.
  await expect(page.getByRole('dialog').locator('input:enabled')).toHaveCount(0)
  await expect(button(page, 'Save')).toBeHidden()
})
