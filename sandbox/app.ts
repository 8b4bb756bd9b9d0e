import { serveStatic } from '@hono/node-server/serve-static'
import { Hono, type MiddlewareHandler } from 'hono'
import { cors } from 'hono/cors'
import { HTTPException } from 'hono/http-exception'
import { TrieRouter } from 'hono/router/trie-router'
import { DESKTOP_ORIGIN, namesThisMachine } from './core/callers'
import { guard } from './core/guard'
import type { SandboxEnv } from './core/http'
import { drawDemoPicture } from './core/pictures'
import { uploadsOf } from './core/uploads'
import type { World } from './core/world'
import { FEATURE_ROUTES } from './features'

interface AppOptions {
  world: () => World
  traffic: MiddlewareHandler
  pagesDir?: string
  /** Hears of what is the sandbox's own fault: a route it lacks, a handler that threw. */
  onProblem: (problem: string) => void
}

/** Demo data cannot know the address it will be reached at, so it holds "/uploads/…" and answers complete that. */
const completeUploadAddresses: MiddlewareHandler = async (c, next) => {
  await next()
  if (!c.res.headers.get('content-type')?.includes('json')) return
  const json = (await c.res.text()).replaceAll('"/uploads/', `"${new URL(c.req.url).origin}/uploads/`)
  c.res = new Response(json, c.res)
}

const parameterCount = (path: string) => path.split('/:').length

export function createApp({ world, traffic, pagesDir, onProblem }: AppOptions) {
  const app = new Hono<SandboxEnv>({ router: new TrieRouter() })

  app.use(async (c, next) => {
    if (!namesThisMachine(c.req.header('host'))) return c.text('Only this machine may use the sandbox.', 403)
    c.set('world', world())
    return next()
  })
  app.use(cors({ origin: DESKTOP_ORIGIN }))
  app.use('/api/v1/*', completeUploadAddresses, traffic, guard)

  // Literal paths first: "/parties/statistics" is not the party "statistics", whichever feature serves each.
  const routes = FEATURE_ROUTES.flatMap((feature) => feature.routes)
  for (const { method, path, handler } of routes.toSorted((a, b) => parameterCount(a.path) - parameterCount(b.path))) {
    app.on(method, `/api/v1${path}`, handler)
  }
  app.all('/api/*', (c) => {
    onProblem(`Unknown route: ${c.req.method} ${c.req.path}`)
    return c.json({ message: 'UNKNOWN_ROUTE' }, 404)
  })

  app.get('/uploads/*', (c) => {
    const drawing = drawDemoPicture(c.req.path)
    const file = drawing ? { type: 'image/svg+xml', bytes: drawing } : uploadsOf(c.var.world).get(c.req.path)
    if (!file) return c.notFound()
    return c.body(file.bytes, 200, { 'content-type': file.type, 'content-security-policy': "script-src 'none'" })
  })

  if (pagesDir) {
    app.get('*', serveStatic({ root: pagesDir }))
    app.get('/assets/*', (c) => c.notFound())
    app.get('*', serveStatic({ root: pagesDir, path: 'index.html' }))
  }

  app.onError((error, c) => {
    if (error instanceof HTTPException) return c.json({ message: error.message }, error.status)
    // A page that leaves in the middle of a request is nobody's fault.
    if (!c.req.raw.signal.aborted) onProblem(`${c.req.method} ${c.req.path} threw ${error.stack}`)
    return c.json({ message: 'INTERNAL_ERROR' }, 500)
  })
  return app
}
