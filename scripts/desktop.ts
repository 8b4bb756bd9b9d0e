import { spawn } from 'node:child_process'
import { createRequire } from 'node:module'
import { createServer } from 'vite'
import { DEV_SERVER_ORIGIN } from '../main-process/identity'
import { describeAccounts } from '../sandbox/accounts'
import { buildHost, HOST_ENTRY } from './host-bundle'
import { giveUp, serveSandbox } from './serve-sandbox'

// Outside Electron its package exports the path of the binary, which it fetches on first use.
const electronPath: string = createRequire(import.meta.url)('electron')

const [sandbox] = await Promise.all([serveSandbox(), buildHost()])
const pages = await createServer({
  server: {
    // The host trusts this one origin, so another port will not do.
    port: Number(new URL(DEV_SERVER_ORIGIN).port),
    strictPort: true,
    proxy: { '^/(api|uploads)/': { target: sandbox.url, ws: true } },
  },
})
await pages.listen().catch((error: Error) => giveUp(`${error.message}. Stop what uses it, such as "npm run dev".`))
console.log(describeAccounts())

// Terminals inside Electron-based editors set this variable, which would start the host as plain Node.
const env = { ...process.env, ELECTRON_RUN_AS_NODE: undefined }
spawn(electronPath, [HOST_ENTRY], { stdio: 'inherit', env }).on('exit', (code) => process.exit(code ?? 1))
