import type { Configuration } from 'electron-builder'
import { APP_ID } from '../main-process/identity'
import { LICENSES_FILE } from './notices'

/** The per-user Windows installer. With a feed, `latest.yml` is written beside it, holding its SHA-512 checksum. */
export function installerConfig(updateFeedUrl: string | undefined): Configuration {
  return {
    appId: APP_ID,
    directories: { buildResources: 'resources', output: 'release' },
    // Host and pages are bundled, so no module has to travel with them.
    files: ['build/host/**', 'build/pages/**', '!node_modules/**'],
    // Where people can read them, beside Electron's own licences.
    extraFiles: [
      { from: 'build/pages/NOTICE.txt', to: 'NOTICE.txt' },
      { from: `build/pages/${LICENSES_FILE}`, to: 'LICENSES.pages.txt' },
      { from: `build/host/${LICENSES_FILE}`, to: 'LICENSES.host.txt' },
    ],
    npmRebuild: false,
    publish: updateFeedUrl ? { provider: 'generic', url: updateFeedUrl } : null,
    win: { target: { target: 'nsis', arch: 'x64' }, icon: 'resources/icon.ico' },
    nsis: {
      artifactName: '${productName}-Setup-${version}.${ext}',
      oneClick: true,
      perMachine: false,
      multiLanguageInstaller: true,
      installerLanguages: ['en_US', 'uk_UA', 'ru_RU'],
      createDesktopShortcut: true,
      createStartMenuShortcut: true,
      runAfterFinish: true,
    },
  }
}
