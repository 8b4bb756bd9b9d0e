import { readFile } from 'node:fs/promises'
import type { Plugin } from 'vite'

/** The build lists in it the licences of the packages that it has bundled. */
export const LICENSES_FILE = 'licenses.txt'

/** Sends the credits for the artwork along with the pages, and the font's licence, which that list leaves out. */
export function notices(): Plugin {
  return {
    name: 'notices',
    apply: 'build',
    async generateBundle() {
      const files = ['NOTICE', 'node_modules/@fontsource-variable/inter/LICENSE']
      const texts = await Promise.all(files.map((file) => readFile(file, 'utf8')))
      this.emitFile({ type: 'asset', fileName: 'NOTICE.txt', source: texts.join('\n\n') })
    },
  }
}
