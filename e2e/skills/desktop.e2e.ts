/*
 * Runs the skill pages inside a controlled desktop shell, where global shortcuts, extra windows
 * and the cursor come from the `desktop` fixture. Keys bound on a page travel to the shell, and a
 * press there comes back as a use of the skill; the tests read the messages, window states and
 * server requests that this leaves behind. The overlays offer their buttons after a `Ctrl+Alt`
 * combination, which is why tests press one before they click.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../desktop/test'

/**
 * The title stays the same while the text changes from the prompt to the keys, so one locator
 * serves before, during and after a binding.
 */
const keyButton = (page: Page, name: string) => page.getByTitle(`Shortcut — ${name}`)

async function bind(page: Page, name: string, keys: string) {
  await keyButton(page, name).click()
  // The prompt shows that the button is listening; keys pressed earlier could be lost.
  await expect(keyButton(page, name)).toHaveText('Press keys…')
  await page.keyboard.press(keys)
}

test('one combination can serve two skills, with a warning', async ({ desktop }) => {
  const main = await desktop.signIn('leader', '/shortcuts')
  await bind(main, 'Noise', 'Control+1')
  await bind(main, 'War Drums', 'Control+1')
  await expect(main.getByText('Ctrl+1 is already used by Noise')).toBeVisible()
  await expect(main.getByRole('button', { name: 'Ctrl+1', exact: true })).toHaveCount(2)
  // Shortcuts start active and are suspended for the length of each recording, so two bindings
  // give one `false` and then two pairs of `true, false`.
  await expect
    .poll(() => desktop.received('app::set-skill-shortcuts-suspended'))
    .toEqual([false, true, false, true, false])
  await expect.poll(() => desktop.holdsShortcut('Ctrl+1')).toBe(true)

  // Escape ends the recording and leaves the old keys, whereas Backspace below removes them.
  await bind(main, 'War Drums', 'Escape')
  await expect(keyButton(main, 'War Drums')).toHaveText('Ctrl+1')
  await bind(main, 'War Drums', 'Backspace')
  await expect(keyButton(main, 'War Drums')).toHaveText('Set shortcut')
  await expect.poll(() => desktop.received('app::register-skill-shortcuts').at(-1)).toEqual([])

  // A modifier alone does not complete a combination, so the recording stays open and the
  // suspension with it.
  await bind(main, 'Clan Gate', 'Shift')
  await expect.poll(() => desktop.received('app::set-skill-shortcuts-suspended').at(-1)).toBe(true)
  // The player goes to the game and comes back.
  await main.evaluate(() => ['blur', 'focus'].forEach((type) => window.dispatchEvent(new Event(type))))
  // Losing the focus lifts the suspension while the player is away; coming back to a button that
  // still listens sets it again.
  await expect.poll(() => desktop.received('app::set-skill-shortcuts-suspended').slice(-3)).toEqual([true, false, true])
  // Leaving the page in the middle of a recording has to lift it too, or the shortcuts would stay
  // suspended.
  await desktop.goTo('/skills')
  await expect.poll(() => desktop.received('app::set-skill-shortcuts-suspended').at(-1)).toBe(false)
})

test('a global shortcut uses a party skill once, and the separate overlay shows it', async ({ desktop, sandbox }) => {
  const main = await desktop.signIn('partyleader', '/party-skills')
  await bind(main, 'Rally Cry', 'Control+Q')
  await expect(main.getByText('Shortcut saved')).toBeVisible()
  await main.evaluate(() => window.hostBridge?.openPartySkillsWindow())
  const overlay = await desktop.page('party')
  await expect(overlay.getByText('Ctrl+Alt+1')).toBeVisible()

  await desktop.press('Ctrl+Q')
  // The second press falls into the cooldown that the first one began, so it adds no request.
  await desktop.press('Ctrl+Q')
  await expect(overlay.getByRole('listitem').filter({ hasText: 'Rally Cry' })).toContainText(/1:\d\d/)
  expect(sandbox.requests('POST /party-skills/1/use')).toHaveLength(1)

  desktop.lookAtDesktop()
  expect([desktop.state('party')?.minimized, desktop.state()?.minimized]).toEqual([false, true])
})

test('the main window turns into the party overlay and back', async ({ desktop }) => {
  const main = await desktop.signIn('partyleader', '/party-skills')
  await bind(main, 'Rally Cry', 'F5')
  const open = main.getByRole('button', { name: 'Open skills window' })
  await open.click()
  await expect
    .poll(() => desktop.state('main'))
    .toMatchObject({ bounds: { width: 280, height: 220 }, alwaysOnTop: true, clickThrough: true })
  const use = main.getByRole('button', { name: 'Use' })
  await expect(main.getByText('Rally Cry')).toBeVisible()
  await expect(use).toHaveCount(0)
  // The window lets clicks through at this point, so the cursor is moved by the shell and not by
  // Playwright's mouse.
  await desktop.moveCursor({ x: 20, y: 46 }, 'main')
  await expect(main.getByRole('tooltip')).toHaveText('F5')

  await desktop.press('Ctrl+Alt+1')
  await use.first().click()
  await expect(main.getByRole('button', { name: 'Reset cooldown' })).toBeVisible()

  // Unlike the first 280 by 220, so that the last check can tell remembered bounds from the
  // initial ones.
  const bounds = { x: 40, y: 60, width: 320, height: 260 }
  desktop.drag('main', bounds)
  desktop.window().dragToTop()
  desktop.lookAtDesktop()
  expect(desktop.state()?.minimized).toBe(false)
  // Waiting until the width is stored keeps `Back` from overtaking the save.
  await expect
    .poll(() => main.evaluate(() => localStorage.getItem('vokra::overlay-window-sizes')))
    .toContain('"width":320')
  await main.getByRole('button', { name: 'Back' }).click()
  await expect
    .poll(() => desktop.state('main'))
    .toMatchObject({ maximized: true, alwaysOnTop: false, clickThrough: false })
  await open.click()
  await expect.poll(() => desktop.state('main')?.bounds).toEqual(bounds)
})

test('after edit mode, keys meant for the game spend no charge in the KM window', async ({ desktop, sandbox }) => {
  const main = await desktop.signIn('leader', '/km-window/1?view=cl')
  const charge = main.getByRole('button', { name: /left click uses/ }).first()
  await desktop.press('Ctrl+Alt+2')
  await charge.click()
  const uses = () => sandbox.requests(/^PUT .*(use|refresh)$/)
  // The one intended use is the baseline, and it has to be recorded before the keys that should
  // add nothing.
  await expect.poll(uses).toHaveLength(1)

  await desktop.press('Ctrl+Alt+2')
  await expect(charge).toHaveCount(0)
  // The charge was the last thing clicked, and on a focused button Enter or Space counts as a
  // click. Bringing the buttons back afterwards gives a stray use time to show before the count.
  for (const key of ['Enter', 'Space', 'Backspace']) await main.keyboard.press(key)
  await desktop.press('Ctrl+Alt+2')
  await expect(charge).toBeVisible()
  expect(uses()).toHaveLength(1)
})

test('the general skills window comes and goes with the KM window', async ({ desktop }) => {
  const main = await desktop.signIn('leader', '/km-window/1?view=cl')
  await expect(main.getByText('Clan Gate')).toBeVisible()
  await desktop.press('Ctrl+Alt+2')
  await desktop.press('Ctrl+Alt+3')
  await main.getByRole('button', { name: 'Settings' }).click()
  await main.getByRole('button', { name: 'Windows' }).click()
  await main.getByText('General skills in separate window').click()

  const general = await desktop.page('general')
  const gate = general.getByRole('button', { name: 'Clan Gate' })
  // The skill now lives in the separate window: its countdown runs there, and the main window no
  // longer lists it.
  await gate.click()
  await expect(gate).toContainText(/\d\d:\d\d/)
  await expect(main.getByText('Clan Gate')).toHaveCount(0)

  await desktop.goTo('/skills')
  await expect.poll(() => desktop.state('general')).toBeUndefined()
  // The choice made in the settings lasts, so the second window opens again without another visit
  // to them.
  await desktop.goTo('/km-window/1?view=cl')
  await desktop.page('general')
  // Closing the window by hand, unlike leaving the page, puts the skills back into the main one.
  await desktop.close('general')
  await expect(main.getByText('Clan Gate')).toBeVisible()
})
