import path from 'node:path'
import { fileURLToPath } from 'node:url'
import { DEV_SERVER_ORIGIN } from './identity'

/** Compares parsed origins and resolved paths: a prefix test would accept "http://localhost:5173@evil.example". */
export function createIsAppPage(isDevelopment: boolean, entryPagePath: string, platform = process.platform) {
  const windows = platform === 'win32'
  const canonical = (file: string) => (windows ? path.win32.resolve(file).toLowerCase() : path.posix.resolve(file))

  return function isAppPage(address: string): boolean {
    try {
      const url = new URL(address)
      if (isDevelopment) return url.origin === DEV_SERVER_ORIGIN
      return url.protocol === 'file:' && canonical(fileURLToPath(url, { windows })) === canonical(entryPagePath)
    } catch {
      return false
    }
  }
}
