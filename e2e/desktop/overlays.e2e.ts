/*
 * Tests of the overlay windows and of a main window that acts as an overlay itself. Pages open and
 * close overlays through the bridge, global shortcuts switch edit mode, and the results are read
 * from the simulated windows and from the messages sent to them. An overlay opens asynchronously,
 * so `desktop.page(name)` has to come before its state is examined. Edit mode belongs to the host
 * and not to a window, which is why it can be switched before an overlay opens and survives its
 * closing.
 */
import { callBridge, expect, test } from './host-test'

test('the general overlay is one click-through window until its edit shortcut', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()

  await callBridge(main, 'openGeneralSkillsWindow', { x: 10.6, y: 20, width: 0, height: null, opacity: 0.7 })
  // The overlay is already open or opening, so this call adds no window and its width is ignored.
  // The zero width and null height of the first call fall back to 320 by 180.
  await callBridge(main, 'openGeneralSkillsWindow', { width: 900 })
  await desktop.page('general')
  desktop.window('general').dragToTop()
  expect(desktop.shell.windows).toHaveLength(2)
  expect(desktop.state('general')).toMatchObject({
    bounds: { x: 11, y: 20, width: 320, height: 180 },
    opacity: 0.7,
    alwaysOnTop: true,
    clickThrough: true,
  })

  await desktop.press('Ctrl+Alt+3')
  expect(desktop.state('general')?.clickThrough).toBe(false)
  // The page hears its mode once on opening and again after the shortcut.
  expect(desktop.sent('general', 'overlay-edit-mode')).toEqual([
    { kind: 'general', enabled: false },
    { kind: 'general', enabled: true },
  ])
})

test('a window remembered on a monitor that is gone opens in sight', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  await callBridge(main, 'setWindowSize', { width: 400, height: 300, maximize: false })
  // Ten of the window's 400 pixels remain on the screen, which is enough for the position to be
  // kept.
  await callBridge(main, 'setWindowPosition', { x: -390, y: 10 })
  expect(desktop.state()?.bounds, 'half over an edge').toMatchObject({ x: -390, y: 10 })
  await callBridge(main, 'setWindowPosition', { x: 1440, y: 10 })
  // Nothing would be visible at 1440, so the window is centred instead: on 1440 by 900, (1440 -
  // 400) / 2 = 520 and (900 - 300) / 2 = 300.
  expect(desktop.state()?.bounds).toMatchObject({ x: 520, y: 300 })

  await callBridge(main, 'openPartySkillsWindow', { x: -1300, y: 20 })
  await desktop.page('party')
  expect(desktop.state('party')?.bounds).toMatchObject({ x: 580, y: 340 })
})

test('a page that starts listening late still learns its edit mode, also after a reload', async ({ launchHost }) => {
  const desktop = await launchHost()
  // Edit mode is switched on before the overlay exists, so its page can learn of it only from the
  // host's later message.
  await desktop.press('Ctrl+Alt+1')
  await callBridge(await desktop.page(), 'openPartySkillsWindow')
  const overlay = await desktop.page('party')
  // Listens only after all messages have been delivered, so the mode must be kept for a late
  // listener. If it were not, the promise would never resolve and the test would time out.
  const hearMode = async () => {
    await desktop.settled()
    return overlay.evaluate(() => new Promise((resolve) => window.hostBridge?.on('overlay-edit-mode', resolve)))
  }

  expect(await hearMode()).toEqual({ kind: 'party', enabled: true })
  await overlay.reload()
  expect(await hearMode()).toEqual({ kind: 'party', enabled: true })
})

test('only a close by the user is reported, and a quick off and on leaves the overlay open', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  await callBridge(main, 'openGeneralSkillsWindow')
  const first = await desktop.page('general')
  await desktop.press('Ctrl+Alt+3')

  // Both messages leave in one go, so the host gets the request to open while the old window may
  // still be closing. The old page must close, a new window must follow, and the main window must
  // not be told of a close.
  await main.evaluate(() => {
    window.hostBridge?.closeGeneralSkillsWindow()
    window.hostBridge?.openGeneralSkillsWindow()
  })
  await expect.poll(() => first.isClosed()).toBe(true)
  await desktop.page('general')
  expect(desktop.state('general')?.clickThrough, 'edit mode outlives the window').toBe(false)
  expect(desktop.sent('main', 'general-skills-window-closed')).toHaveLength(0)

  await desktop.close('general')
  expect(desktop.sent('main', 'general-skills-window-closed')).toHaveLength(1)
})

test('a main window that hosts an overlay hears of the cursor and of its own bounds', async ({ launchHost }) => {
  const desktop = await launchHost()
  const { clock } = desktop.shell
  const main = await desktop.page()
  // With the clock paused, polls and delays run only through `advance`, which makes the messages
  // countable.
  clock.pause()
  await callBridge(main, 'setWindowSize', { width: 400, height: 300, maximize: false })
  // In a window 300 high, row 299 is the last one inside. Nothing is reported yet, since the
  // window does not host an overlay.
  desktop.moveCursor({ x: 0, y: 299 }, 'main')
  clock.advance(1000)

  await callBridge(main, 'setMainOverlayKind', 'clan')
  clock.advance(100)
  // Column 400 is the first one outside a window 400 wide. The resting cursor inside was reported
  // twice, but the 500 ms outside bring a single null.
  desktop.moveCursor({ x: 400, y: 0 }, 'main')
  clock.advance(500)
  expect(desktop.sent('main', 'overlay-cursor-poll')).toEqual([{ x: 0, y: 299 }, { x: 0, y: 299 }, null])

  // Each move restarts a wait of 250 ms, so three moves 249 ms apart report nothing. One more
  // millisecond completes the last wait, and only the final bounds are sent.
  for (const x of [10, 20, 30]) {
    desktop.drag('main', { x, y: 5 })
    clock.advance(249)
  }
  expect(desktop.sent('main', 'overlay-bounds-changed')).toEqual([])
  clock.advance(1)
  expect(desktop.sent('main', 'overlay-bounds-changed')).toEqual([{ x: 30, y: 5, width: 400, height: 300 }])
})

test('the hotspot counts only from the main window and outside edit mode', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  await callBridge(main, 'setMainOverlayKind', 'party')
  await callBridge(main, 'openPartySkillsWindow')

  // The overlay's own page cannot activate the hotspot, so the main window stays click-through
  // until its own page asks.
  await callBridge(await desktop.page('party'), 'setOverlayHotspotActive', true)
  expect(desktop.state()?.clickThrough).toBe(true)
  await callBridge(main, 'setOverlayHotspotActive', true)
  expect(desktop.state()?.clickThrough).toBe(false)

  await desktop.press('Ctrl+Alt+1')
  // Ending the hotspot would normally make the main window click-through again, but edit mode
  // keeps both windows clickable.
  await callBridge(main, 'setOverlayHotspotActive', false)
  expect([desktop.state()?.clickThrough, desktop.state('party')?.clickThrough]).toEqual([false, false])
})

test('a reload undoes what the old page had set, and a route change does not', async ({ launchHost }) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  await callBridge(main, 'registerSkillShortcuts', [{ skillId: 1, accelerator: 'F1' }])
  await callBridge(main, 'setSkillShortcutsSuspended', true)
  await callBridge(main, 'setMainOverlayKind', 'clan')
  await callBridge(main, 'setWindowOnTop', true)
  await callBridge(main, 'setWindowOpacity', 0.5)
  await callBridge(main, 'setWindowSize', { width: 280, height: 220 })

  // Only the hash changes, so the same page lives on and its settings must too.
  await main.evaluate(() => location.assign('#/events'))
  expect(desktop.state()).toMatchObject({ clickThrough: true, alwaysOnTop: true, opacity: 0.5, maximized: false })

  await main.reload()
  await expect
    .poll(() => desktop.state())
    .toMatchObject({ clickThrough: false, alwaysOnTop: false, opacity: 1, maximized: true })
  // The registered shortcut outlives the page that asked for it, while the suspension set by that
  // page ends with the reload.
  expect(desktop.holdsShortcut('F1')).toBe(true)
})

test('an overlay reports an expired session to the main window, and closes when there is none', async ({
  launchHost,
}) => {
  const desktop = await launchHost()
  const main = await desktop.page()
  await callBridge(main, 'openPartySkillsWindow')
  const overlay = await desktop.page('party')

  await callBridge(overlay, 'reportExpiredSession')
  expect(desktop.sent('main', 'session-expired')).toHaveLength(1)
  await desktop.close('main')
  // Called directly because `callBridge` would then wait for another answer from the host, and
  // this overlay may be closed before one arrives.
  await overlay.evaluate(() => window.hostBridge?.reportExpiredSession())
  await expect.poll(() => desktop.state('party')).toBeUndefined()
})
