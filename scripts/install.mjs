// Runs before anything is installed, on whatever Node the machine has: hence plain JavaScript without dependencies.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'

// Once the `node` package is installed, this script runs on it too. npm names the machine's own Node.
const ownNode = /node\/v(\S+)/.exec(process.env.npm_config_user_agent || '')
const version = ownNode ? ownNode[1] : process.versions.node

// On an older one npm leaves out the native parts of the build tools without a word. Keep `engines` in step.
const [major, minor] = version.split('.').map(Number)
if (major < 20 || major === 21 || (major === 20 && minor < 19) || (major === 22 && minor < 12)) {
  console.error(`Tarnwick needs Node 20.19 or newer, and of Node 22 at least 22.12. This is Node ${version}.`)
  process.exit(1)
}

const STAMP = 'node_modules/.installed-lock'
const stamp = () => `${createHash('sha256').update(readFileSync('package-lock.json')).digest('hex')} ${version}`

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== stamp()) {
  // `npm ci` empties node_modules first, which would pull the running Node from under our feet. Some versions of npm
  // would also write the lock file anew.
  const command = existsSync('node_modules') ? 'install --no-save' : 'ci'
  console.log('Installing the packages. This can take a few minutes.')
  const { status } = spawnSync(`npm ${command} --include=dev --loglevel=error`, { shell: true, stdio: 'inherit' })
  if (status !== 0) process.exit(status || 1)
  writeFileSync(STAMP, stamp())
}
