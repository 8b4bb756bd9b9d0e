/*
 * Tests of what a page may ask of the desktop host, and of what the host tells the page. They run
 * the real host over a simulated shell, which records notifications, links, downloads and warnings
 * instead of acting on the system. Page calls go through `callBridge`, which returns after the
 * host has handled them, so state can be read directly afterwards. Events that start in the host
 * need `desktop.settled()` before the page can be expected to know of them.
 */
import { callBridge, expect, test } from './host-test'
import { emitCancellable } from './shell/web-contents'

test('the page drives its window, and a malformed payload changes nothing', async ({ launchHost }) => {
  const desktop = await launchHost()
  const page = await desktop.page()

  await callBridge(page, 'setWindowSize', { width: 400, height: 300, maximize: false })
  // Fractions are rounded to whole pixels: 10.6 becomes 11 and 20.4 becomes 20.
  await callBridge(page, 'setWindowPosition', { x: 10.6, y: 20.4 })
  await callBridge(page, 'setWindowOpacity', 0.8)
  await callBridge(page, 'setWindowOnTop', true)
  await callBridge(page, 'sendNotification', { title: 'Title', body: 'Body' })

  // The valid values set above are what a leak would disturb. Six payloads go to seven members
  // each, among them one with finite numbers far beyond any screen, and afterwards the window and
  // the single notification must be as before.
  for (const payload of [undefined, null, 'text', NaN, { x: '5', y: 5, width: -1, title: 1 }, { x: 1e12, y: 0 }]) {
    const members = ['setWindowSize', 'setWindowPosition', 'setWindowOpacity', 'setWindowOnTop'] as const
    for (const member of [...members, 'sendNotification', 'setMainOverlayKind', 'registerSkillShortcuts'] as const) {
      await callBridge(page, member, payload)
    }
  }
  expect(desktop.state()).toMatchObject({
    bounds: { x: 11, y: 20, width: 400, height: 300 },
    maximized: false,
    opacity: 0.8,
    alwaysOnTop: true,
    clickThrough: false,
  })
  expect(desktop.shell.notifications).toEqual([{ title: 'Title', body: 'Body' }])

  // With `maximize` set, a size of zero does no harm. `maximizeWindow` then works as a toggle and
  // takes the window back out of that state.
  await callBridge(page, 'setWindowSize', { width: 0, height: 0, maximize: true })
  expect(await callBridge(page, 'isMaximized')).toBe(true)
  await callBridge(page, 'maximizeWindow')
  expect(await callBridge(page, 'isMaximized')).toBe(false)
})

test('only the top frame of the program’s own page is heard', async ({ launchHost }) => {
  const desktop = await launchHost()
  const url = (await desktop.page()).url()
  const sender = desktop.window().webContents

  // The sender is the real window each time and only the frame is wrong: none at all, the right
  // address inside a parent, or a top frame with a foreign address. A sent message has no reply,
  // so its refusal shows only in the window not being minimised.
  for (const senderFrame of [null, { url, parent: {} }, { url: 'https://evil.example/', parent: null }]) {
    await desktop.shell.dispatch('send', 'app::minimize-window', { sender, senderFrame })
    const reply = await desktop.shell.dispatch('invoke', 'app::open-external', { sender, senderFrame }, 'https://a.b')
    expect(reply.error).toContain('Refused')
  }
  expect(desktop.state()?.minimized).toBe(false)
  expect(desktop.shell.openedLinks).toEqual([])
})

test('a listener can be removed alone, or with all of its channel', async ({ launchHost }) => {
  const desktop = await launchHost()
  const page = await desktop.page()
  // The handle keeps the array alive in the page, so calls made after this step are still
  // collected and can be read at the end.
  const heard = await page.evaluateHandle(() => {
    const calls: unknown[][] = []
    const removeFirst = window.hostBridge?.on('update-message', () => calls.push(['removed']))
    window.hostBridge?.onUpdateMessage((...values) => calls.push(values))
    removeFirst?.()
    return calls
  })

  desktop.shell.updater.emit('checking-for-update')
  // Without this wait the listeners might be removed before the first message arrives.
  await desktop.settled()
  await callBridge(page, 'removeListeners', 'update-message')
  desktop.shell.updater.emit('update-available')
  await desktop.settled()
  expect(await heard.jsonValue()).toEqual([[{ event: 'CHECKING' }]])
})

test('only web and Telegram links leave the program, and only web addresses download', async ({ launchHost }) => {
  const desktop = await launchHost()
  const page = await desktop.page()
  // Gives undefined when the link was opened, otherwise the text of the error.
  const failureOf = (url: string) =>
    page.evaluate((link) => window.hostBridge?.openExternal(link).catch((error: Error) => error.message), url)

  expect(await failureOf('HTTPS://Example.org')).toBeUndefined()
  expect(await failureOf('tg://resolve?domain=a')).toBeUndefined()
  expect(await failureOf('file:///etc/passwd')).toBe('Blocked external link with protocol file:')
  expect(await failureOf('no address')).toBe('Invalid URL')
  // From here the system has no program for Telegram links, so the host has to answer with a
  // message of its own, and the second link does not join the opened ones.
  desktop.shell.unhandledProtocols = ['tg:']
  expect(await failureOf('tg://resolve?domain=b')).toBe('Telegram is missing')
  expect(desktop.shell.openedLinks).toEqual(['https://example.org/', 'tg://resolve?domain=a'])

  for (const url of ['', 'file:///etc/passwd', 'data:text/plain,a', 'http://localhost:4173/a.exe']) {
    await callBridge(page, 'downloadFile', url)
  }
  expect(desktop.shell.downloads).toEqual(['http://localhost:4173/a.exe'])
})

test('a frame may go full screen and use the clipboard, but not listen in or start other programs', async ({
  launchHost,
}) => {
  const { check, request } = (await launchHost()).shell.permissionRules
  const granted = ['fullscreen', 'clipboard-read', 'clipboard-sanitized-write', 'notifications']
  const permissions = ['openExternal', 'media', 'display-capture', 'geolocation', 'usb', ...granted]
  // Both the check and the request rule must grant the same four. Filtering keeps the order, so
  // each result can be compared with `granted` directly.
  expect([permissions.filter(check), permissions.filter(request)]).toEqual([granted, granted])
})

test('a window never leaves the program’s page', async ({ launchHost }) => {
  const desktop = await launchHost()
  const { openedLinks, warnings } = desktop.shell
  const page = await desktop.page()
  const home = page.url()

  await page.getByRole('link').click()
  await expect.poll(() => openedLinks).toEqual(['https://example.org/guide'])

  // On a page loaded from disk this path resolves to a `file:` address, which is refused with a
  // warning instead of being handed to the system.
  await page.evaluate(() => location.assign('/sign-in'))
  await expect.poll(() => warnings).toEqual(['[links] Blocked external link with protocol file:'])
  await page.evaluate(() => location.assign('https://example.org/away'))
  await expect.poll(() => openedLinks).toContain('https://example.org/away')

  const redirect = (isMainFrame: boolean) =>
    emitCancellable(desktop.window().webContents, 'will-redirect', { url: 'https://example.org/', isMainFrame })
  // True means the redirect was cancelled. That happens to the main frame only; an embedded frame
  // may follow its own.
  expect([redirect(true), redirect(false)]).toEqual([true, false])
  expect(page.url()).toBe(home)
  expect(desktop.shell.windows).toHaveLength(1)
})
