/*
 * Drives the desktop app from sign-in to window state: a global shortcut that spends skill
 * charges, and an overlay that turns back into an ordinary window. The tests alter the sandbox
 * server behind the app's back, then poll, because the windows follow such a change only after a
 * while.
 */
import { expect, test } from '../desktop/test'

const DIVISION = '/events/1/divisions/1'

test('each press of a global shortcut that finds a charge is sent while the division is open', async ({
  desktop,
  sandbox,
  signInElsewhere,
}) => {
  const uses = () => sandbox.requests('PUT /clan-event-divisions/1/party/1/use')
  const watcher = await signInElsewhere('coleader', DIVISION)
  const main = await desktop.signIn('partyleader', DIVISION)
  const skill = main.getByRole('group', { name: 'DoD' })
  await skill.getByRole('button', { name: 'Set shortcut' }).click()
  await main.keyboard.press('Control+Alt+KeyQ')
  await expect(skill.getByRole('button')).toHaveText('Ctrl+Alt+Q')

  await expect.poll(() => desktop.holdsShortcut('Ctrl+Alt+Q')).toBe(true)
  // With the first answer held back, the second press shows that a use goes out without waiting
  // for the one before it.
  const answer = sandbox.delayNext('PUT /clan-event-divisions/1/party/1/use')
  await desktop.press('Ctrl+Alt+Q')
  await desktop.press('Ctrl+Alt+Q')
  await expect.poll(uses).toHaveLength(2)
  answer()
  await expect(skill).toContainText('5 available')
  // The party's charges are spent by now, so this press must send nothing: the list checked at the
  // end still holds two uses.
  await desktop.press('Ctrl+Alt+Q')
  await expect(watcher.getByRole('group', { name: 'DoD' })).toContainText('5 available', { timeout: 10_000 })

  await desktop.goTo('/events')
  // Leaving the division has to give the combination back, or the app would keep it from other
  // programs.
  await expect.poll(() => desktop.holdsShortcut('Ctrl+Alt+Q')).toBe(false)
  expect(uses()).toMatchObject([{ body: { type: 'DOD' } }, { body: { type: 'DOD' } }])
})

test('a session that expires in the overlay leaves an ordinary window', async ({ desktop, sandbox }) => {
  const main = await desktop.signIn('partyleader', DIVISION)
  await main.getByRole('button', { name: 'KM Window' }).click()
  await main.getByRole('menuitem', { name: 'Clan skills + party window' }).click()
  await desktop.page('party')
  await expect
    .poll(() => desktop.state('main'))
    .toMatchObject({ bounds: { width: 375, height: 180 }, alwaysOnTop: true, opacity: 0.5 })

  // Size, transparency and staying on top were set for the overlay, so losing the session has to
  // undo them all and close the party window.
  sandbox.expireTokens('partyleader')
  await expect
    .poll(() => desktop.state('main'), { timeout: 10_000 })
    .toMatchObject({ maximized: true, alwaysOnTop: false, opacity: 1, clickThrough: false })
  await expect.poll(() => desktop.state('party')).toBeUndefined()
})

test('a division deleted behind its overlay leaves an ordinary window that says so', async ({ desktop, sandbox }) => {
  const main = await desktop.signIn('partyleader', DIVISION)
  await main.getByRole('button', { name: 'KM Window' }).click()
  await main.getByRole('menuitem').first().click()
  await expect.poll(() => desktop.state('main')).toMatchObject({ alwaysOnTop: true })

  sandbox.clan.divisions.shift()
  await expect(main.getByText('Division not found')).toBeVisible()
  await expect.poll(() => desktop.state('main')).toMatchObject({ maximized: true, alwaysOnTop: false })
})
