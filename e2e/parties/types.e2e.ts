/*
 * Covers the builder for party types and their setups, called schemas on the page: creating,
 * editing, and reading without the right to edit. The tests compare request bodies with what the
 * form showed and with what the sandbox holds. Some change the stored type while a form is open,
 * or hold back a read, to see that a save neither loses another leader's change nor brings back
 * old text. The sandbox's partyTypes are edited in place, so the next read returns the change.
 */
import type { PartyTypeInput } from '@/api/records/party'
import { button, choose, toastSaying } from '../support/controls'
import { expect, test } from '../support/test'

test('the leader builds a type, despite a failed save, and a setup that repeats a class but stops at nine', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/party-setup')
  await button(page, 'Create New').click()
  await page.getByLabel('Title').fill('Daggers')
  await button(page, 'Icon').click()
  await button(page, 'Ghost Hunter').click()
  await choose(page, 'How the drop split counts it', 'PVE damage')
  // Fails a single save. The form must stay open with its values, because the second Create is
  // pressed without typing anything again.
  sandbox.failNext('POST /party-types', { status: 500 })
  await button(page, 'Create').click()
  await expect(toastSaying(page, 'Failed to create party')).toBeVisible()
  await button(page, 'Create').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('button', { name: 'Daggers, Active, Coefficient: 1, 0 Schemas' }).press('Space')
  // Index 1 is the second attempt; index 0 is the one that failed.
  expect(sandbox.requests('POST /party-types')[1]?.body).toEqual({
    title: 'Daggers',
    icon: 'GHOST_HUNTER',
    coefficient: 1,
    role: null,
    roleMetric: 'PVE_DAMAGE',
    order: 0,
    isActive: true,
  })

  const body = page.getByRole('region', { name: /Daggers/ })
  await button(body, 'Add Schema').click()
  await page.getByLabel('Title').fill('Ambush')
  await page.getByRole('combobox', { name: 'Classes' }).click()
  await page.getByRole('option', { name: 'Titan' }).click()
  // One Titan and nine Duelists make ten picks, one above the limit. The list accepts the tenth
  // but shows the message, and the Create below must not send it.
  for (let pick = 0; pick < 9; pick++) await page.getByRole('option', { name: 'Duelist' }).click()
  await expect(page.getByText('Maximum 9 items')).toBeVisible()
  await page.keyboard.press('Escape')
  await button(page, 'Create').click()
  // Climbs two levels from the label to the element that also holds its Remove button. Removing
  // one Duelist leaves 1 + 8 = 9, which is allowed.
  await button(page.getByText('Duelist (9)').locator('../..'), 'Remove').click()
  await button(page, 'Create').click()
  await expect(toastSaying(page, 'Schema created successfully')).toBeVisible()
  // A single body is expected, so the attempt with ten classes never reached the server.
  expect(sandbox.requests('POST /party-types/*/setups').map((request) => request.body)).toEqual([
    { title: 'Ambush', icon: 'TITAN', classes: ['TITAN', ...Array.from({ length: 8 }, () => 'DUELIST')] },
  ])

  await expect(page.getByRole('dialog')).toHaveCount(0)
  await button(body, 'Click to edit').press('Enter')
  await expect(page.getByRole('dialog', { name: 'Edit Schema' }).getByLabel('Title')).toHaveValue('Ambush')
})

test('each type opens with its own description, and keeps its role when saved', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/party-setup')
  const form = page.getByRole('dialog', { name: 'Edit Party' })
  // The Edit button is not inside the row's own button but beside it, so the search starts from
  // their common parent.
  const edit = (title: string) =>
    button(page.getByRole('button', { name: `${title}, Active` }).locator('..'), 'Edit').click()
  await edit('Mages')
  await expect(form).toContainText('Area damage')
  await button(form, 'Cancel').click()
  // Opened right after Mages was cancelled, so a description left over from that form would show
  // here.
  await edit('Archers')
  await expect(form).toContainText('Ranged focus')
  await button(form, 'Save').click()
  // Nothing was edited, yet the role must be sent as it was and not emptied.
  await expect.poll(() => sandbox.requests('PUT /party-types/2')).toMatchObject([{ body: { role: 'Ranged focus' } }])
})

test('a description follows the last save, and what is typed adds to it', async ({ page, signIn, sandbox }) => {
  await signIn('leader', '/party-setup')
  const form = page.getByRole('dialog', { name: 'Edit Party' })
  const description = form.getByRole('textbox', { name: 'Description' })
  const type = async (text: string) => {
    // Moves the caret to the end first, so the new text follows what is there.
    await description.press('ControlOrMeta+End')
    await description.pressSequentially(text)
    await button(form, 'Save').click()
  }
  const edit = () => button(page.getByRole('button', { name: /^Mages, / }).locator('..'), 'Edit').click()

  await edit()
  const answer = sandbox.delayNext('PUT /party-types/1')
  await type(' First.')
  await expect.poll(() => sandbox.requests('PUT /party-types/1')).toHaveLength(1)
  // Set while the save is still pending, so that the read following it is held back too. The form
  // then opens again while the page may have only the old list.
  const reread = sandbox.delayNext('GET /party-types', { times: Infinity })
  answer()
  await expect(form).toBeHidden()
  await edit()
  await expect(description).toBeVisible()
  // The held read is let go with the form already open, and the description must take up the saved
  // text before more is typed.
  reread()
  await expect(description).toContainText('First.')
  await type(' Second.')
  await expect(form).toBeHidden()
  const [first, second] = sandbox.requests('PUT /party-types/1').map(({ body }) => (body as PartyTypeInput).description)
  // Replacing inside the first description keeps whatever surrounds the words, so the second save
  // may differ only by the added text.
  expect(second).toBe(first?.replace('First.', 'First. Second.'))
})

test('a type that has left the search, and its setup, keep what another leader has changed', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('leader', '/party-setup')
  const form = page.getByRole('dialog')
  const [mages] = sandbox.clan.partyTypes
  const mageRow = page.getByRole('button', { name: /^Mages, / })
  await page.getByPlaceholder('Search setups...').fill('Mages')
  await mageRow.press('Space')

  await button(page.getByRole('region', { name: /Mages/ }), 'Edit')
    .first()
    .click()
  // The stored classes change while the form is open. Saving only a new title must send these
  // classes, not those the form was opened with.
  Object.assign(mages?.setups?.[0] ?? {}, { classes: ['TITAN'] })
  await form.getByLabel('Title').fill('Ambush')
  await button(form, 'Save').click()
  await expect(form).toBeHidden()
  expect(sandbox.requests('PUT /party-types/1/setups/*')).toMatchObject([
    { body: { title: 'Ambush', classes: ['TITAN'], icon: 'TITAN' } },
  ])

  await button(mageRow.locator('..'), 'Edit').click()
  // The new title no longer matches the search for "Mages", so the type leaves the list while its
  // form is open. The save must still go through and carry "Wizards" with the typed order.
  Object.assign(mages ?? {}, { title: 'Wizards' })
  await form.getByLabel('Order').fill('7')
  await button(form, 'Save').click()
  await expect(form).toBeHidden()
  expect(sandbox.requests('PUT /party-types/1')).toMatchObject([{ body: { title: 'Wizards', order: 7 } }])
})

test('a party leader reads the builder and changes nothing', async ({ page, signIn, sandbox }) => {
  // With no coefficient in the data, the row is still expected to read 1.
  sandbox.clan.partyTypes.forEach((type) => delete type.coefficient)
  await signIn('partyleader', '/party-setup')
  await page.getByRole('button', { name: 'Mages, Active, Coefficient: 1,' }).click()
  await expect(page.getByRole('region', { name: /Mages/ })).toContainText('Roaming')
  // The count of zero means something only because the region above has already been seen with its
  // content.
  await expect(
    page.getByRole('main').getByRole('button', { name: /Create New|Edit|Delete|Add Schema|Click to edit/ }),
  ).toHaveCount(0)
  await button(page, 'Inactive').click()
  await expect(page.getByText('No Party Setups')).toBeVisible()
})
