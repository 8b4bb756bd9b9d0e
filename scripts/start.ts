import { build } from 'vite'
import { describeAccounts } from '../sandbox/accounts'
import { startSandbox } from '../sandbox/server'

await build({ logLevel: 'warn' })
const sandbox = await startSandbox({ port: Number(process.env.PORT ?? 4173), pagesDir: 'dist' })
console.log(`\nTarnwick is running at ${sandbox.url} against the sandbox, an in-memory stand-in for the server.\n`)
console.log(describeAccounts())
