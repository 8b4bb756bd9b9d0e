import { mkdtemp, rm, symlink } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { test as base, expect, type Page } from '@playwright/test'
import type { HostBridge } from '../../main-process/messages'
import { bundleHostScript } from '../../scripts/host-bundle'
import { Desktop } from './desktop'
import { Shell, type ShellSetup } from './shell/shell'

export const BLANK_PAGE = path.join(import.meta.dirname, 'blank', 'index.html')

type LaunchOptions = Partial<Pick<ShellSetup, 'platform' | 'anotherInstanceRuns' | 'hostCode'>> & { pagesDir?: string }

interface HostFixtures {
  /** Sets up the real host over a simulated shell. Without `pagesDir` its windows show a blank page. */
  installHost: (options?: LaunchOptions) => Promise<Desktop>
  /** Also runs it, without waiting for a window. */
  launchHost: (options?: LaunchOptions) => Promise<Desktop>
}

/** The updater stays outside the bundle, so that the shell can stand in for it. */
export const bundleTestHost = (hasUpdateFeed: boolean) =>
  bundleHostScript('index', { hasUpdateFeed, external: ['electron-updater'] })

export const test = base.extend<HostFixtures, { hostScripts: Pick<ShellSetup, 'hostCode' | 'bridgeCode'> }>({
  launchOptions: [
    // Electron lets a page from disk load its modules; a plain Chromium needs this switch.
    ({ launchOptions }, use) =>
      use({ ...launchOptions, args: [...(launchOptions.args ?? []), '--allow-file-access-from-files'] }),
    { scope: 'worker' },
  ],

  hostScripts: [
    async ({}, use) => use({ hostCode: await bundleTestHost(true), bridgeCode: await bundleHostScript('bridge') }),
    { scope: 'worker' },
  ],

  installHost: async ({ context, hostScripts }, use) => {
    const runs: { shell: Shell; installDir: string }[] = []
    const userDataDir = await mkdtemp(path.join(tmpdir(), 'tarnwick-'))

    await use(async ({ pagesDir = path.dirname(BLANK_PAGE), ...options } = {}) => {
      // The host looks for its pages beside its own folder.
      const installDir = await mkdtemp(path.join(tmpdir(), 'tarnwick-'))
      await symlink(path.resolve(pagesDir), path.join(installDir, 'pages'), 'junction')
      const shell = new Shell({
        context,
        hostDir: path.join(installDir, 'host'),
        userDataDir,
        ...hostScripts,
        ...options,
      })
      runs.push({ shell, installDir })
      return new Desktop(shell)
    })

    for (const { shell } of runs) shell.stop()
    await rm(userDataDir, { recursive: true })
    for (const { shell, installDir } of runs) {
      await Promise.all(shell.windows.map(async (window) => (await window.webContents.page).close()))
      await rm(installDir, { recursive: true })
      expect(shell.failures, 'failures in the host').toEqual([])
    }
  },

  launchHost: ({ installHost }, use) =>
    use(async (options) => {
      const desktop = await installHost(options)
      await desktop.shell.start()
      return desktop
    }),
})

/** Calls a member of the page's bridge, with any argument at all, and waits until the host has handled it. */
export function callBridge(page: Page, member: keyof HostBridge, argument?: unknown): Promise<unknown> {
  return page.evaluate(
    async (call) => {
      const bridge = window.hostBridge
      if (!bridge) throw new Error('The page has no bridge.')
      const result: unknown = await Reflect.apply(bridge[call.member], bridge, [call.argument])
      // Messages are handled in order, so this answer comes after the call's own effect.
      await bridge.isMaximized()
      return result
    },
    { member, argument },
  )
}

export { expect }
