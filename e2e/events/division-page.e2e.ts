/*
 * Checks the division page in a plain browser: editing a party's skill counts, the buttons each
 * role is given, and the pop-up variant of the KM window. The longest test leads the counts form
 * through a failed read, a slow read and a save, and changes the sandbox data in between as a
 * second user would.
 */
import { expect, test } from '../support/test'

const DIVISION = '/events/1/divisions/1'
const COUNTS = '/clan-event-divisions/1/party/1'

test('counts cannot be saved until they are loaded', async ({ page, signIn, sandbox }) => {
  await signIn('partyleader', DIVISION)
  sandbox.failNext(`GET ${COUNTS}`, { status: 404 })
  await page.getByRole('button', { name: 'Manage Skills' }).click()
  const save = page.getByRole('button', { name: 'Save' })
  await expect(page.getByText("Could not load your party's skills")).toBeVisible()
  await expect(save).toBeHidden()

  const release = sandbox.delayNext(`GET ${COUNTS}`)
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByRole('dialog').getByText('Loading...')).toBeVisible()
  await expect(save).toBeHidden()
  release()

  await expect(page.getByLabel('Enter count of Noise')).toHaveValue('2')
  await page.getByLabel('Enter count of Noise').fill('')
  await page.getByLabel('Enter count of DoD').fill('4')
  // The sub-leader has counted too.
  const report = sandbox.clan.reports.find((each) => each.clanEventDivisionId === 1 && each.partyId === 1)
  // FOE changes after the form was read and is not touched in it, so the saved body has to take 3
  // from here.
  Object.assign(report?.skills ?? {}, { FOE: { count: 3, usedAt: [] } })
  await save.click()
  await expect(page.getByRole('group', { name: 'DoD' })).toContainText('6 parties • 9 available')
  await expect(page.getByRole('group', { name: 'Noise' })).not.toContainText('Night Owls')
  // The save sends the whole set of counts: the emptied Noise becomes 0, DoD is the typed 4.
  expect(sandbox.requests(`PUT ${COUNTS}`)[0]?.body).toEqual({ NOISE: 0, DOD: 4, SUBLIM: 1, FOE: 3, MASS_CLEANSE: 2 })
})

for (const [login, buttons] of Object.entries({
  member: [],
  coleader: ['KM Window'],
  leader: ['Manage Skills', 'KM Window'],
})) {
  test(`what ${login} may do on the division page`, async ({ page, signIn }) => {
    await signIn(login, DIVISION)
    await expect(page.getByRole('group', { name: 'Noise' })).toBeVisible()
    // A list given to toHaveText fixes number and order, so the empty list for a member means that
    // none of these buttons exists.
    await expect(page.getByRole('button', { name: /Manage Skills|KM Window|Set shortcut/ })).toHaveText(buttons)
  })
}

test('a browser without picture-in-picture opens the chosen variant in a pop-up', async ({ page, signIn }) => {
  // Init scripts run only on later navigations, so this has to come before signing in.
  await page.addInitScript(() => Reflect.deleteProperty(window, 'documentPictureInPicture'))
  await signIn('partyleader', DIVISION)
  await page.getByRole('button', { name: 'KM Window' }).click()
  // Waiting starts before the click, or the pop-up could open unnoticed.
  const popup = page.waitForEvent('popup')
  await page.getByRole('menuitem', { name: 'Clan skills + party window' }).click()
  await expect(await popup).toHaveURL(/\/km-window\/1\?view=pl&party=1$/)
})
