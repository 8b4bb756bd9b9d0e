import { build } from 'vite'
import { describeAccounts } from '../sandbox/accounts'
import { serveSandbox } from './serve-sandbox'

/** Apart from `dist`, which may hold the pages of a real clan. */
const PAGES_DIR = 'build/sandbox'

const sandbox = await serveSandbox({ port: process.env.PORT || '4173', pagesDir: PAGES_DIR })
console.log('Building the pages. This takes a moment.')
await build({ logLevel: 'warn', build: { outDir: PAGES_DIR } })
console.log(`\nTarnwick is running at ${sandbox.url} against the sandbox, an in-memory stand-in for the server.\n`)
console.log(describeAccounts())
