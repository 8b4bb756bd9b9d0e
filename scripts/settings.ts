import { loadEnv } from 'vite'

interface SettingRule {
  expected: string
  accepts: (url: URL, text: string) => boolean
}

const RULES = {
  VITE_API_BASE_URL: {
    expected: 'an http(s) origin without a path or trailing "/"',
    accepts: (url, text) => url.origin === text,
  },
  VITE_CONTENT_BASE_URL: {
    expected: 'an http(s) address ending in "/"',
    accepts: (url, text) => text.endsWith('/') && !url.search && !url.hash,
  },
  VITE_VANDREL_INSTALLER_URL: { expected: 'an http(s) address', accepts: () => true },
  UPDATE_FEED_URL: { expected: 'an https address', accepts: (url) => url.protocol === 'https:' },
} satisfies Record<string, SettingRule>

export type BuildSettings = Partial<Record<keyof typeof RULES, string>>

interface BuildPurpose {
  /** A desktop package loads its pages from disk, so it cannot fall back on the page's own origin. */
  packaging?: boolean
}

export function checkBuildSettings(env: Record<string, string | undefined>, purpose: BuildPurpose = {}): BuildSettings {
  const given = Object.entries(RULES).flatMap(([name, { accepts, expected }]) => {
    const text = env[name]
    if (!text) return []
    const url = URL.parse(text)
    if (!url || !/^https?:\/\/\S+$/.test(text) || !accepts(url, text)) {
      throw new Error(`${name} must be ${expected}, but is "${text}".`)
    }
    return [[name, text]]
  })
  const settings: BuildSettings = Object.fromEntries(given)
  if (purpose.packaging && !settings.VITE_API_BASE_URL) {
    throw new Error('VITE_API_BASE_URL must name the server that the desktop package talks to.')
  }
  return settings
}

/** The settings of `.env.example`, from the environment and the `.env` files. Throws on a malformed one. */
export function readBuildSettings(mode: string, purpose?: BuildPurpose): BuildSettings {
  return checkBuildSettings(loadEnv(mode, process.cwd(), ['VITE_', 'UPDATE_']), purpose)
}

/** For pages that are to talk to the sandbox only. An empty variable wins over the `.env` files. */
export function ignoreRealServer() {
  Object.assign(process.env, { VITE_API_BASE_URL: '', VITE_CONTENT_BASE_URL: '' })
}
