/*
 * Makes sure that the browser tests find a Chromium, trying each installer in turn and failing if
 * none helps.
 */
import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { findChromium } from './chromium'

/**
 * `getuid` does not exist on Windows, hence the optional call.
 */
const canUseApt = process.getuid?.() === 0 && existsSync('/etc/debian_version')
const installers = [
  ...(canUseApt
    ? ['apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium-headless-shell']
    : []),
  'playwright install chromium',
]

for (const command of installers) {
  // Looks again before each command, so a later installer runs only if the earlier ones left no
  // browser.
  if (!findChromium()) spawnSync(command, { shell: true, stdio: 'inherit' })
}

if (!findChromium()) {
  console.error('The browser tests need Chromium: install it and put it on PATH, or name it in CHROMIUM_PATH.')
  process.exit(1)
}
