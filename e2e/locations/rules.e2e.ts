/*
 * Edits a clan's booking rules, its spot classes and the party types allowed on a spot, all on one
 * page. The tests change the sandbox's data behind the page, as another leader would, sometimes
 * with a push and sometimes without. The request bodies then show whether a save carries both the
 * user's change and the other one. Held or failing answers separate what the page does by itself
 * from what a reread brings.
 */
import { SocketEvent } from '@tarnwick/common'
import { insert } from '../../sandbox/core/collections'
import { atlasOf } from '../../sandbox/locations/data'
import { button, choose, toast } from '../support/controls'
import { expect, test } from '../support/test'
import { expectBodies, expectInMapRoom } from './support'

test('a leader sets the rules, and a member reads them with examples', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  await signIn('leader', '/locations/rules')
  const save = page.getByRole('region', { name: 'Booking' }).getByRole('button', { name: 'Save' })
  // The field counts in hours and the request in minutes: 0.5 is 30 minutes, and the 1.5 typed
  // next is sent as 90. An emptied reminder field is sent as null.
  await expect(page.getByLabel('Shortest time')).toHaveValue('0.5')
  await expect(save).toBeDisabled()
  await page.getByLabel('Shortest time').fill('1.5')
  await page.getByLabel('Reminders before').fill('')
  const answer = sandbox.delayNext('PUT /map-spots/settings')
  await save.click()
  await expectBodies(sandbox, 'PUT /map-spots/settings', [
    expect.objectContaining({ minClaimMinutes: 90, reminderMinutes: null }),
  ])
  // Typed while the others were being saved.
  await page.getByLabel('Daily limit').fill('8')
  answer()
  // The 8 was typed after the request had left, so it is still unsaved. If the answer marked the
  // whole form as saved, the button would stay disabled and the 8 could not be sent.
  await expect(save).toBeEnabled()

  const member = await signInElsewhere('member', '/locations/rules')
  // The example follows the 90 minutes just saved: 18:00 to 18:30 is 30 and fails, while 18:00 to
  // 19:30 is exactly 90 and passes, so the limit itself is allowed.
  await expect(member.getByText("Example: 18:00–18:30 won't go through, 18:00–19:30 will.")).toBeVisible()
  await expect(button(member, 'Save')).toHaveCount(0)
  await member.getByRole('link', { name: 'Cruma Tower · Marsh Edge' }).click()
  await expect(member).toHaveURL(/locations\/2$/)
})

test('rules that did not load cannot be overwritten with the defaults', async ({ page, signIn, sandbox }) => {
  // The failure repeats without end, so asking again does not help. The fields must stay locked,
  // since saving them would send values that were not read from the clan's rules.
  sandbox.failNext('GET /map-spots/settings', { status: 500, times: Infinity })
  await signIn('leader', '/locations/rules')
  await expect(page.getByLabel('Shortest time')).toBeDisabled()
  await expect(button(page, 'Save').first()).toBeDisabled()
})

test('classes are added, reordered and renamed; a spot’s types save at once', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/rules')
  await expect(page.getByLabel('Class S: Name')).toBeVisible()
  await button(page, 'Add a class').click()
  await button(page, 'Move class C up').click()
  // The new class is C with id 4, last after 1, 2 and 3. Moving it up swaps it with 3, and the
  // whole order is sent.
  await expectBodies(sandbox, 'PUT /map-spots/tiers/order', [{ ids: [1, 2, 4, 3] }])
  // Pressing key by key takes each character through the field's own handling: d replaces the old
  // letter as a capital, and 7 is dropped, which leaves D.
  await page.getByLabel('Class C: Name').pressSequentially('d7')
  const answer = sandbox.delayNext('PUT /map-spots/tiers/4')
  await page.getByRole('region', { name: 'Spot classes' }).getByRole('button', { name: 'Save' }).click()
  await expectBodies(sandbox, 'PUT /map-spots/tiers/4', [{ name: 'D' }])
  await page.getByLabel('Class C: Description').fill('For alts')
  // The description is typed while the rename is pending. The answer turns class C into class D,
  // and the text must still be in the field under its new label.
  answer()
  await expect(toast(page, 'success')).toBeVisible()
  await expect(page.getByLabel('Class D: Description')).toHaveValue('For alts')

  await page.getByRole('combobox', { name: 'Lair Gate: For party types' }).press('Enter')
  await page.getByRole('option', { selected: true }).click()
  // Taking off the last type sends null and not an empty list, and the strict mark is cleared with
  // it. There is no Save to press here.
  await expectBodies(sandbox, 'PUT /map-spots/4', [{ allowedPartyTypeIds: null, requirementStrict: false }])
})

test('a deleted party type can be taken off a spot', async ({ page, signIn, sandbox }) => {
  // The type is taken out before the page loads, while the spot still refers to its id.
  const type = sandbox.clan.partyTypes.splice(1, 1)[0]
  // Until the types are known, all of them would look deleted.
  const answer = sandbox.delayNext('GET /party-types')
  await signIn('leader', '/locations/rules')
  const types = page.getByRole('combobox', { name: 'Lair Gate: For party types' })
  // This button waits for the spots, as the next test shows. Once it is enabled the spots are
  // there, so the field is hidden only because the party types are not.
  await expect(button(page, 'Delete class S')).toBeEnabled()
  await expect(types).toBeHidden()
  answer()
  // A type that no longer exists has no title to show, so its id stands in for it.
  await expect(types).toContainText(`#${type?.id}`)
  await types.press('Enter')
  await page.getByRole('option', { selected: true }).click()
  await expectBodies(sandbox, 'PUT /map-spots/4', [{ allowedPartyTypeIds: null, requirementStrict: false }])
})

test('a class is not deleted before its spots are known', async ({ page, signIn, sandbox }) => {
  // While the spots are held back, the page cannot tell how many a class is on, and the question
  // before deleting has to name that number.
  const answer = sandbox.delayNext('GET /map-spots')
  await signIn('leader', '/locations/rules')
  await expect(button(page, 'Delete class S')).toBeDisabled()
  answer()
  await button(page, 'Delete class S').click()
  await expect(page.getByRole('dialog')).toContainText(/Class S is on \d+ spots/)
})

test('a failed deletion of a class is reported without waiting for the reread', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/rules')
  await button(page, 'Delete class S').click()
  const confirm = button(page.getByRole('dialog'), 'Delete')

  // The reread is held before the deletion fails, so the message and the enabled button must come
  // from the failure alone.
  const answerReread = sandbox.delayNext('GET /map-spots/tiers')
  sandbox.failNext('DELETE /map-spots/tiers/*')
  await confirm.click()
  await expect(page.getByText('Could not complete the action')).toBeVisible()
  await expect(confirm).toBeEnabled()
  answerReread()
})

test('a refused change of a spot is taken back without the reread', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/rules')
  const spotClass = page.getByRole('combobox', { name: 'Bone Field: Class' })
  await expect(spotClass).toContainText('Class S')
  // Since rereads fail too, the return to Class S can come only from the value that the page kept
  // from before the change.
  sandbox.failNext('GET /map-spots', { times: Infinity })
  const answer = sandbox.delayNext('PUT /map-spots/*')
  await choose(page, spotClass, 'Class B')
  await expect(spotClass).toContainText('Class B')
  // With its spot gone from the sandbox, the held change has nothing to apply to and is refused
  // once it is let go.
  atlasOf(sandbox.clan).spots.length = 0
  answer()
  await expect(toast(page, 'danger')).toBeVisible()
  await expect(spotClass).toContainText('Class S')
})

test('a save keeps what another leader has changed since', async ({ page, signIn, sandbox }) => {
  const atlas = atlasOf(sandbox.clan)
  await signIn('leader', '/locations/rules')
  await expectInMapRoom(sandbox, 1)
  const types = page.getByRole('combobox', { name: 'Lair Gate: For party types' })
  await expect(types).toBeVisible()
  Object.assign(atlas.spots[3] ?? {}, { allowedPartyTypeIds: [2, 3] })
  sandbox.push(SocketEvent.MAP_SPOTS_CHANGED, {}, { map: true })
  await expect(types).toContainText(sandbox.clan.partyTypes[2]?.title ?? '')
  await types.press('Enter')
  await page.getByRole('option', { selected: false }).first().click()
  // The other leader's types 2 and 3 must go out together with the one just ticked. Sending a list
  // built from the page's first reading would take them off again.
  await expectBodies(sandbox, 'PUT /map-spots/4', [{ allowedPartyTypeIds: expect.arrayContaining([2, 3]) }])
  await page.keyboard.press('Escape')

  await page.getByLabel('Reminders before').fill('25')
  // Nothing is pushed this time, so the page has not been told of the 120 minutes. The save must
  // still send them beside the typed 25, and not the value the form was filled with.
  Object.assign(atlas.settings, { minClaimMinutes: 120 })
  await page.getByRole('region', { name: 'Booking' }).getByRole('button', { name: 'Save' }).click()
  await expectBodies(sandbox, 'PUT /map-spots/settings', [
    expect.objectContaining({ minClaimMinutes: 120, reminderMinutes: 25 }),
  ])

  const description = page.getByLabel('Class B: Description')
  await description.fill('Typed and taken back')
  // Emptied again, the field equals what was loaded and counts as untouched, so the other leader's
  // description may come in. Text still standing there would have to stay.
  await description.fill('')
  Object.assign(atlas.tiers[2] ?? {}, { description: 'For alts' })
  sandbox.push(SocketEvent.MAP_SPOTS_CHANGED, {}, { map: true })
  await expect(description).toHaveValue('For alts')

  // The added class is not announced to the page either. Moving B up swaps 3 with 2, and the order
  // sent must still name 4, which the page was not showing.
  insert(atlas.tiers, { name: 'C', color: null, description: null, position: 3 })
  await button(page, 'Move class B up').click()
  await expectBodies(sandbox, 'PUT /map-spots/tiers/order', [{ ids: [1, 3, 2, 4] }])
})

test('refused rules stay typed beside what another leader has changed', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/rules')
  const dailyLimit = page.getByLabel('Daily limit')
  await dailyLimit.fill('1')
  // The page still shows the old shortest time, beside which a daily limit of 1 is possible.
  // Beside the new 120 minutes it is not, so the server refuses. The form then takes over the 2
  // hours and keeps the typed 1, so that both sides of the conflict can be seen.
  Object.assign(atlasOf(sandbox.clan).settings, { minClaimMinutes: 120 })
  await page.getByRole('region', { name: 'Booking' }).getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('The rules contradict each other')).toBeVisible()
  await expect(page.getByLabel('Shortest time')).toHaveValue('2')
  await expect(dailyLimit).toHaveValue('1')
})
