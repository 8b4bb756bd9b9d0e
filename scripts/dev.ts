import { createServer } from 'vite'
import { describeAccounts } from '../sandbox/accounts'
import { startSandbox } from '../sandbox/server'

const sandbox = await startSandbox()
const pages = await createServer({
  server: { proxy: { '^/api/': { target: sandbox.url, ws: true }, '^/uploads/': { target: sandbox.url } } },
})
await pages.listen()
pages.printUrls()
console.log(`\n${describeAccounts()}`)
