/*
 * Builds the Windows installer: reads the desktop settings, builds the pages and the host, then
 * packs both. The order matters, since the installer collects what the two builds leave under
 * build/. A missing server address throws before anything is built.
 */
import { build as buildInstaller, Platform } from 'electron-builder'
import { build as buildPages } from 'vite'
import { buildHost } from './host-bundle'
import { installerConfig } from './installer-config'
import { readBuildSettings } from './settings'

const { UPDATE_FEED_URL } = readBuildSettings('desktop', { packaging: true })
if (!UPDATE_FEED_URL) console.warn('UPDATE_FEED_URL is not set: this package will never look for updates.')

await buildPages({ mode: 'desktop' })
await buildHost({ hasUpdateFeed: Boolean(UPDATE_FEED_URL) })
await buildInstaller({
  targets: Platform.WINDOWS.createTarget(),
  config: installerConfig(UPDATE_FEED_URL),
  publish: 'never',
})

console.log('The installer is in release/.')
if (UPDATE_FEED_URL) console.log(`To release it, upload it, its .blockmap and then latest.yml to ${UPDATE_FEED_URL}`)
