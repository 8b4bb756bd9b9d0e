import { button } from '../support/controls'
import { expect, test } from '../support/test'
import { expectBodies } from './support'

test('a leader sets the rules, and a member reads them with examples', async ({
  page,
  signIn,
  signInElsewhere,
  sandbox,
}) => {
  await signIn('leader', '/locations/rules')
  const save = page.getByRole('region', { name: 'Booking' }).getByRole('button', { name: 'Save' })
  await expect(page.getByLabel('Shortest time')).toHaveValue('0.5')
  await expect(save).toBeDisabled()
  await page.getByLabel('Shortest time').fill('1.5')
  await page.getByLabel('Reminders before').fill('')
  await save.click()
  await expectBodies(sandbox, 'PUT /map-spots/settings', [
    expect.objectContaining({ minClaimMinutes: 90, reminderMinutes: null }),
  ])

  const member = await signInElsewhere('member', '/locations/rules')
  await expect(member.getByText("Example: 18:00–18:30 won't go through, 18:00–19:30 will.")).toBeVisible()
  await expect(button(member, 'Save')).toHaveCount(0)
  await member.getByRole('link', { name: 'Cruma Tower · Marsh Edge' }).click()
  await expect(member).toHaveURL(/locations\/2$/)
})

test('rules that did not load cannot be overwritten with the defaults', async ({ page, signIn, sandbox }) => {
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
  await expectBodies(sandbox, 'PUT /map-spots/tiers/order', [{ ids: [1, 2, 4, 3] }])
  await page.getByLabel('Class C: Name').pressSequentially('d7')
  await page.getByRole('region', { name: 'Spot classes' }).getByRole('button', { name: 'Save' }).click()
  await expectBodies(sandbox, 'PUT /map-spots/tiers/4', [{ name: 'D' }])

  await page.getByRole('combobox', { name: 'Lair Gate: For party types' }).press('Enter')
  await page.getByRole('option', { selected: true }).click()
  await expectBodies(sandbox, 'PUT /map-spots/4', [{ allowedPartyTypeIds: null, requirementStrict: false }])
})

test('a failed deletion of a class is reported without waiting for the reread', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/locations/rules')
  await button(page, 'Delete class S').click()
  const confirm = button(page.getByRole('dialog'), 'Delete')

  const answerReread = sandbox.delayNext('GET /map-spots/tiers')
  sandbox.failNext('DELETE /map-spots/tiers/*')
  await confirm.click()
  await expect(page.getByText('Could not complete the action')).toBeVisible()
  await expect(confirm).toBeEnabled()
  answerReread()
})
