import { mkdir, rm } from 'node:fs/promises'
import { ALPHANUMERIC_PATTERN } from '@tarnwick/common'
import { PASSWORD } from '../sandbox/accounts'
import { startSandbox } from '../sandbox/server'
import { ignoreRealServer } from './settings'

/** For a mistake in how a script was started, which needs a sentence and no stack trace. */
export function giveUp(reason: string): never {
  console.error(`\n${reason}`)
  process.exit(1)
}

interface Options {
  /** As given in PORT. A free one when left out. */
  port?: string
  /** Where the pages will be built. What it holds from an earlier build is deleted. */
  pagesDir?: string
}

/** Starts the sandbox for people to try. Pages that are built or served afterwards talk to it alone. */
export async function serveSandbox({ port = '0', pagesDir }: Options = {}) {
  ignoreRealServer()
  if (!new RegExp(ALPHANUMERIC_PATTERN).test(PASSWORD)) {
    giveUp('SANDBOX_PASSWORD may hold only English letters and digits: the sign-in page takes no others.')
  }
  if (pagesDir) await mkdir(pagesDir, { recursive: true })
  const sandbox = await startSandbox({ port: Number(port), pagesDir }).catch((error: Error) =>
    giveUp(`Cannot serve on port ${port}. Name a free one in PORT. (${error.message})`),
  )
  // Not before the port is ours: another run that holds it may still be serving these pages.
  if (pagesDir) await rm(pagesDir, { recursive: true })
  return sandbox
}
