/*
 * Starts the desktop program for a measure and opens its party overlay. The host runs over a
 * simulated shell in a browser context whose traffic goes through a proxy to the sandbox. Storage
 * has to be filled before the program starts, and the main window has to be running before the
 * overlay can be asked for.
 */
import path from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Page } from '@playwright/test'
import { Desktop } from '../../e2e/desktop/desktop'
import { BLANK_PAGE, bundleTestHost } from '../../e2e/desktop/host-test'
import { startSandboxProxy } from '../../e2e/desktop/sandbox-proxy'
import { Shell } from '../../e2e/desktop/shell/shell'
import { bundleHostScript } from '../../scripts/host-bundle'
import type { Lab } from './lab'

/** The real host and the desktop build over the simulated shell, signed in. */
export async function startDesktop(lab: Lab, login: string, route: string, storage?: Record<string, string>) {
  const proxy = await startSandboxProxy(lab.sandbox.url)
  const context = await lab.newContext({ proxy: { server: proxy.url } })
  const shell = new Shell({
    context,
    hostDir: path.join(lab.folder, 'host'),
    userDataDir: lab.folder,
    hostCode: await bundleTestHost(false),
    bridgeCode: await bundleHostScript('bridge'),
  })
  // Registered before anything is started in the shell, so a reset also stops both when a later
  // step fails.
  lab.onReset(() => {
    shell.stop()
    proxy.close()
  })

  // All pages from disk share one storage, so a blank one can fill it before the program starts.
  const blank = await context.newPage()
  await blank.goto(pathToFileURL(BLANK_PAGE).href)
  await blank.evaluate((stored) => void Object.assign(localStorage, stored), lab.storageOf(login, storage))

  const desktop = new Desktop(shell)
  const main = await desktop.start()
  // The blank page goes only once the main window is open.
  await blank.close()
  await desktop.goTo(route)
  await main.waitForLoadState('networkidle')
  return { desktop, main }
}

export async function openPartyOverlay(desktop: Desktop): Promise<Page> {
  const main = await desktop.page()
  // The main window asks for the overlay through its bridge; the new window is then fetched by its
  // name.
  await main.evaluate(() => window.hostBridge?.openPartySkillsWindow())
  const overlay = await desktop.page('party')
  await overlay.waitForLoadState('networkidle')
  return overlay
}
