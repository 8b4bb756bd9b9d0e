import type { MiddlewareHandler } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

export interface ReceivedRequest {
  method: string
  /** Relative to "/api/v1". */
  path: string
  /** A list is found under its name without the brackets. */
  query: Record<string, string | string[]>
  /** Parsed JSON, or a multipart body's parts by name. */
  body: unknown
  token?: string
}

/** "PUT /parties/1", with "*" for any one segment; or a pattern or function over the request. */
export type RequestMatcher = string | RegExp | ((request: ReceivedRequest) => boolean)

interface Interception {
  matcher: RequestMatcher
  times: number
  act: () => Promise<Response | void> | Response
}

function matches(matcher: RequestMatcher, request: ReceivedRequest): boolean {
  const line = `${request.method} ${request.path}`
  if (typeof matcher === 'function') return matcher(request)
  if (matcher instanceof RegExp) return matcher.test(line)
  return new RegExp(`^${matcher.split('*').map(escapePattern).join('[^/]+')}$`).test(line)
}

const escapePattern = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&')

/** The requests that arrived, and the faults that tests have lined up for the coming ones. */
export function createTraffic() {
  let received: ReceivedRequest[] = []
  let interceptions: Interception[] = []

  /** Gives the function that takes the interception back. */
  function intercept(interception: Interception) {
    interceptions.push(interception)
    return () => void (interception.times = 0)
  }

  const middleware: MiddlewareHandler = async (c, next) => {
    const query = Object.entries(c.req.queries()).map(([key, values]) =>
      key.endsWith('[]') ? [key.slice(0, -2), values] : [key, values?.[0]],
    )
    const isMultipart = c.req.header('content-type')?.startsWith('multipart/')
    const request: ReceivedRequest = {
      method: c.req.method,
      path: c.req.path.replace('/api/v1', ''),
      query: Object.fromEntries(query),
      body: await (isMultipart ? c.req.parseBody({ all: true }) : c.req.json()).catch(() => undefined),
      token: c.req.header('authorization')?.replace('Bearer ', ''),
    }
    // A handler may keep the body it is given and change it later.
    received.push({ ...request, body: isMultipart ? request.body : structuredClone(request.body) })

    const interception = interceptions.find(({ matcher, times }) => times > 0 && matches(matcher, request))
    if (interception) interception.times -= 1
    return (await interception?.act()) ?? next()
  }

  const answerNext = (matcher: RequestMatcher, body: unknown, { status = 200, times = 1 } = {}) =>
    intercept({ matcher, times, act: () => Response.json(body, { status }) })

  const controls = {
    requests: (matcher?: RequestMatcher) => received.filter((request) => !matcher || matches(matcher, request)),

    /** Answers in the route's place. Like `failNext` it gives the function that ends it. */
    answerNext,

    /** Failed reads are retried, so keep one failing with `times: Infinity`. */
    failNext: (matcher: RequestMatcher, fault: { status?: ContentfulStatusCode; code?: string; times?: number } = {}) =>
      answerNext(
        matcher,
        { message: fault.code ?? 'INTERNAL_ERROR' },
        { status: fault.status ?? 500, times: fault.times },
      ),

    /** Holds matching requests back until the returned function is called. */
    delayNext(matcher: RequestMatcher, { times = 1 } = {}): () => void {
      const gate = Promise.withResolvers<void>()
      intercept({ matcher, times, act: () => gate.promise })
      return gate.resolve
    },
  }

  function reset() {
    received = []
    interceptions = []
  }

  return { middleware, controls, reset }
}
