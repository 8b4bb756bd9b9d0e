// Runs before anything is installed, on whatever Node the machine has: hence plain JavaScript without dependencies.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'

const STAMP = 'node_modules/.installed-lock'
const lockHash = () => createHash('sha256').update(readFileSync('package-lock.json')).digest('hex')

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== lockHash()) {
  // `npm ci` empties node_modules first, which would pull the running Node from under our feet.
  const command = existsSync('node_modules') ? 'install' : 'ci'
  const { status } = spawnSync(`npm ${command} --include=dev --loglevel=error`, { shell: true, stdio: 'inherit' })
  if (status !== 0) process.exit(status ?? 1)
  writeFileSync(STAMP, lockHash())
}
