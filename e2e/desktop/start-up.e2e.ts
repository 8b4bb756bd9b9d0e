/*
 * Launches the desktop program's main process in a test shell and checks what it does to windows,
 * shortcuts, dialogs and updates. The shell records its actions in order in `log`, so most checks
 * are about sequence: what came before what, or what never came. A test usually launches a host,
 * waits for `page()` so that start-up is over, then emits shell events or calls the bridge from
 * the page. Timed behaviour is tested by pausing the shell's clock after start-up and advancing it
 * to one millisecond before a limit and then onto it.
 */
import { ClanSkillType } from '@tarnwick/common'
import type { UpdateStatus } from '../../main-process/messages'
import { emitCancellable } from './shell/web-contents'
import { bundleTestHost, callBridge, expect, test } from './host-test'

test('sets up the network before any window, and shows the main window only once painted', async ({ launchHost }) => {
  const desktop = await launchHost({ platform: 'linux' })
  // Read before `page()` is awaited, while the window is still hidden; after it the log already
  // ends in 'show'.
  expect(desktop.state()).toMatchObject({ visible: false, bounds: { width: 1440, height: 900 } })
  expect(desktop.shell.shortcuts.accelerators).toEqual(['Control+Alt+1', 'Control+Alt+2', 'Control+Alt+3'])

  await desktop.page()
  // The whole log is compared, so an extra entry fails as well as a swapped one. Both switches
  // must come before 'ready', the TLS cap before the window, and 'painted' before 'show'.
  expect(desktop.shell.log).toEqual([
    'switch disable-quic',
    'switch no-proxy-server',
    'ready',
    'cap tls1.2',
    'window',
    'load',
    'check for updates',
    'painted',
    'maximize',
    'show',
  ])
  expect(desktop.window().options.webPreferences).toMatchObject({
    sandbox: true,
    contextIsolation: true,
    devTools: false,
    backgroundThrottling: false,
  })
  expect(emitCancellable(desktop.window(), 'app-command', {}, 'browser-backward')).toBe(true)
})

test('a second instance exits and the first comes forward', async ({ launchHost }) => {
  const first = await launchHost()
  await callBridge(await first.page(), 'minimizeWindow')

  const second = await launchHost({ anotherInstanceRuns: true, platform: 'win32' })
  first.shell.app.emit('second-instance')

  // The first two entries, the switches of every start, are cut off. 'exit 0' comes before
  // 'ready', and no 'window' follows it.
  expect(second.shell.log.slice(2)).toEqual(['exit 0', 'identity app.tarnwick.desktop', 'ready'])
  // The first window was minimized, so it has to be restored before it is shown and focused.
  expect(first.shell.log.slice(-4)).toEqual(['minimize', 'restore', 'show', 'focus'])
})

test('closing the last window quits, except on macOS', async ({ launchHost }) => {
  const linux = await launchHost({ platform: 'linux' })
  const mac = await launchHost({ platform: 'darwin' })
  for (const desktop of [linux, mac]) {
    await desktop.page()
    await desktop.close('main')
  }
  expect(linux.shell.log).toContain('quit')
  expect(mac.shell.log).not.toContain('quit')

  // With its last window closed the Mac program still runs, and activating it has to open a main
  // window again. Waiting for that page is the check.
  mac.shell.app.emit('activate')
  await mac.page()
})

test('closing the main window beside an overlay frees the skill keys, and a second start brings it back', async ({
  launchHost,
}) => {
  const desktop = await launchHost()
  // Taken before any skill key is registered, as the baseline for both later comparisons.
  const editKeys = desktop.shell.shortcuts.accelerators
  const bindings = [{ skillId: 1, accelerator: 'F1' }]
  const main = await desktop.page()
  await callBridge(main, 'registerSkillShortcuts', bindings)
  await callBridge(main, 'registerClanSkillShortcuts', [{ type: ClanSkillType.NOISE, accelerator: 'F2' }])
  await callBridge(main, 'openPartySkillsWindow')
  const overlay = await desktop.page('party')

  await desktop.close('main')
  // A reloaded overlay registers the user's keys once more.
  await callBridge(overlay, 'registerSkillShortcuts', bindings)
  // F1 and F2 are both gone, and the overlay's call just above did not take F1 again while there
  // was no main window.
  expect(desktop.shell.shortcuts.accelerators).toEqual(editKeys)
  expect(desktop.shell.log).not.toContain('quit')

  desktop.shell.app.emit('second-instance')
  await callBridge(await desktop.page(), 'registerSkillShortcuts', bindings)
  // Only F1 returns, because the new main window registered no clan skill; F2 must not come back
  // by itself.
  expect(desktop.shell.shortcuts.accelerators).toEqual([...editKeys, 'F1'])
})

test('asks before closing a page with unsaved work', async ({ launchHost }) => {
  const desktop = await launchHost()
  const page = await desktop.page()
  await page.evaluate(() => addEventListener('beforeunload', (event) => event.preventDefault()))
  // Browsers ask about leaving only on a page the user has interacted with, so without this click
  // the beforeunload handler would have no effect.
  await page.mouse.click(300, 300)

  await callBridge(page, 'closeWindow')
  await expect.poll(() => desktop.shell.dialogs).toHaveLength(1)
  // An answer from the bridge shows that the page outlived the first request to close.
  expect(await callBridge(page, 'isMaximized')).toBe(true)

  desktop.shell.dialogAnswer = 'Leave'
  await desktop.close('main')
})

test('reports every step of an update and installs 2 s after the download, unasked', async ({ launchHost }) => {
  const desktop = await launchHost()
  const { updater, clock, log, dialogs } = desktop.shell
  const page = await desktop.page()
  await page.evaluate(() => addEventListener('beforeunload', (event) => event.preventDefault()))
  await page.mouse.click(300, 300)
  // Paused only now, as loading the page needs running timers; from here time moves by `advance`
  // alone.
  clock.pause()

  const progress = { bytesPerSecond: 10, percent: 50, transferred: 20, total: 40 }
  updater.emit('checking-for-update')
  updater.emit('update-not-available')
  updater.emit('error', new Error('offline'))
  updater.emit('update-available')
  // The extra `delta` must not reach the page: the message expected below holds only the four
  // fields of `progress`.
  updater.emit('download-progress', { ...progress, delta: 5 })
  updater.emit('update-downloaded', { version: '9.9.9' })
  expect(desktop.sent('main', 'update-message')).toEqual([
    { event: 'CHECKING' },
    { event: 'NOT_AVAILABLE' },
    { event: 'ERROR', data: { error: 'Error: offline' } },
    { event: 'AVAILABLE' },
    { event: 'PROGRESS', data: { progress } },
    { event: 'DOWNLOADED' },
  ])

  // 1,999 ms after the download the last entry is still the 'show' of the start; one more
  // millisecond makes 2,000 and installs.
  clock.advance(1999)
  expect(log.at(-1)).toBe('show')
  clock.advance(1)
  expect(log.at(-1)).toBe('install silent=true restart=true')
  await expect.poll(() => desktop.state()).toBeUndefined()
  // The page has the same unsaved work as in the test before, yet the restart closes it without a
  // question.
  expect(dialogs).toEqual([])
})

test('an update that could not be installed leaves the program open at its next start', async ({ launchHost }) => {
  // Both rounds do the same thing; only their order differs. The first start installs 9.9.9, and
  // the second, offered the same version again, has to report an error and stay open instead of
  // restarting once more.
  for (const [event, installs] of [
    ['DOWNLOADED', true],
    ['ERROR', false],
  ] as const) {
    const desktop = await launchHost()
    const { updater, clock, log } = desktop.shell
    await desktop.page()
    clock.pause()
    updater.emit('update-downloaded', { version: '9.9.9' })
    expect(desktop.sent('main', 'update-message')).toEqual([expect.objectContaining({ event })])
    clock.advance(2000)
    expect(log.includes('install silent=true restart=true')).toBe(installs)
  }
})

test('a download that stops can be closed, and one that goes on is shown again', async ({ launchHost }) => {
  const desktop = await launchHost()
  const { updater, clock } = desktop.shell
  await desktop.page()
  clock.pause()
  const events = () => desktop.sent('main', 'update-message').map((status) => (status as UpdateStatus).event)

  updater.emit('update-available')
  // The progress at 59,999 ms starts the wait anew. Without that, the next 59,999 ms would pass
  // the limit of 60,000 and an ERROR would already be in the list.
  clock.advance(59_999)
  updater.emit('download-progress', {})
  clock.advance(59_999)
  expect(events()).toEqual(['AVAILABLE', 'PROGRESS'])
  clock.advance(1)
  updater.emit('download-progress', {})
  updater.emit('update-downloaded', { version: '9.9.9' })
  // A finished download ends the wait, so a further full minute adds no second ERROR.
  clock.advance(60_000)
  expect(events()).toEqual(['AVAILABLE', 'PROGRESS', 'ERROR', 'PROGRESS', 'DOWNLOADED'])
})

test('a crashed page is loaded again, but not for ever', async ({ launchHost }) => {
  const desktop = await launchHost()
  const { clock, log } = desktop.shell
  const page = await desktop.page()
  const reloads = () => log.filter((entry) => entry === 'reload').length
  const crash = () => desktop.window().webContents.emit('render-process-gone')
  clock.pause()

  // The wait is set up before the crash, or the load could be over before anyone listens.
  const comesBack = page.waitForEvent('load')
  crash()
  await comesBack
  // The second crash comes 29,999 ms after the first and is left alone. At 30,000 ms a crash is
  // answered with a reload again, so the ignored one did not lengthen the wait.
  clock.advance(29_999)
  crash()
  expect(reloads()).toBe(1)
  clock.advance(1)
  crash()
  expect(reloads()).toBe(2)
})

test('a build without a feed never looks for updates', async ({ launchHost }) => {
  const desktop = await launchHost({ hostCode: await bundleTestHost(false) })
  await desktop.page()
  // In a normal start this entry comes before 'painted', so it would be in the log by the time the
  // page is there.
  expect(desktop.shell.log).not.toContain('check for updates')
})
