/*
 * Serves the pages in development and forwards API and upload requests, WebSockets included, to
 * the sandbox, which starts first because the proxy needs its URL.
 */
import { createServer } from 'vite'
import { describeAccounts } from '../sandbox/accounts'
import { serveSandbox } from './serve-sandbox'

const sandbox = await serveSandbox()
const pages = await createServer({
  server: { proxy: { '^/(api|uploads)/': { target: sandbox.url, ws: true } } },
})
await pages.listen()
pages.printUrls()
console.log(`\n${describeAccounts()}`)
