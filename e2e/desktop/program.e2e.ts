/*
 * Checks the desktop app end to end: a test signs in through `desktop`, acts on the page or pushes
 * an event through `sandbox`, then reads what the simulated host recorded. Results that cross
 * processes are polled, because they arrive some time after the action.
 */
import { ClanSkillType, SocketEvent } from '@tarnwick/common'
import { STORAGE_KEYS } from '@/store/storageKeys'
import { atlasOf } from '../../sandbox/locations/data'
import { partySkillsOf } from '../../sandbox/skills/data'
import { expect, test } from './test'

test('the title bar drives the window, and a skill request becomes one system notification', async ({
  desktop,
  sandbox,
}) => {
  const page = await desktop.signIn('partyleader', '/parties')
  await expect(page).toHaveURL(/^file:.*#\/parties$/)

  await page.evaluate(() => {
    window.hostBridge?.openGeneralSkillsWindow()
    window.hostBridge?.openPartySkillsWindow()
  })
  await desktop.page('general')
  await desktop.page('party')
  // All three windows must be connected before the push, or a late one would miss the event and
  // the count of messages would stay below three.
  await expect.poll(() => sandbox.connections()).toHaveLength(3)
  sandbox.push(SocketEvent.USE_SKILL, { type: Object.values(ClanSkillType)[0] })
  await expect.poll(() => desktop.received('app::notification')).toHaveLength(3)
  // Three messages reached the host, yet the list holds one entry: repeats of the same request
  // must not notify again.
  expect(desktop.shell.notifications).toEqual([
    { title: expect.stringMatching(/ requested$/), body: expect.any(String) },
  ])

  await page.getByRole('button', { name: /^(Maximize|Restore)$/ }).click()
  await expect.poll(() => desktop.state()?.maximized).toBe(false)
  await page.getByRole('button', { name: 'Minimize' }).click()
  await expect.poll(() => desktop.state()?.minimized).toBe(true)
})

test('without Telegram on the machine, a contact opens on the web', async ({ desktop }) => {
  desktop.shell.unhandledProtocols = ['tg:']
  const page = await desktop.signIn('leader')

  await page.getByRole('button', { name: /notifications/i }).click()
  await page.getByRole('button', { name: 'Contact via Telegram' }).first().click()
  await expect.poll(() => desktop.shell.openedLinks).toEqual([expect.stringMatching(/^https:\/\/t\.me\/\w+$/)])
})

test('a downloaded update signs the user out before it is installed', async ({ desktop, sandbox }) => {
  const { clock, updater, log } = desktop.shell
  const page = await desktop.signIn('member')
  await expect.poll(() => sandbox.connections()).toHaveLength(1)
  // With the clock stopped, the install delay cannot run out during the slower page checks.
  clock.pause()

  updater.emit('update-downloaded', { version: '9.9.9' })
  await expect(page.getByRole('heading', { name: 'Ready to Install' })).toBeVisible()
  expect(await page.evaluate((key) => localStorage.getItem(key), STORAGE_KEYS.TOKEN)).toBeNull()

  // The token was already gone while host time stood still, so an install logged now must have
  // come after the sign-out.
  clock.advance(2000)
  expect(log).toContain('install silent=true restart=true')
})

// The watchdog fails the test for any such request.
test('a picture or colour that somebody supplied never leads to another computer', async ({ desktop, sandbox }) => {
  // An address without a scheme takes that of the page, so on a file: page it names a file on
  // another host.
  const address = '//outside.example/share/a.png'
  const { locations, spots } = atlasOf(sandbox.clan)
  Object.assign(locations[0] ?? {}, { mapImageUrl: address, previewUrl: address })
  for (const drawn of [...spots, ...(locations[0]?.annotations ?? [])]) drawn.color = `url(${address}#a)`
  for (const skill of partySkillsOf(sandbox.clan)) skill.imageUrl = address

  const page = await desktop.signIn('leader', '/locations/1')
  await expect(page.getByText(/^Could not load the map/)).toBeVisible()
  // The shapes must really be drawn, otherwise their colours were never used and the test would
  // show nothing.
  await expect(page.locator('.leaflet-overlay-pane path').first()).toBeAttached()
  await desktop.goTo('/party-skills')
  await expect(page.getByRole('main').getByText('War Drums').first()).toBeVisible()
})
