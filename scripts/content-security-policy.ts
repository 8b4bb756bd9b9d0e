import type { Plugin } from 'vite'
import { LOCAL_SERVER_ORIGIN } from '../src/utils/localServer.ts'

interface Target {
  isDesktop: boolean
  /** Of the server that the pages are built for. Unset, it is their own. */
  serverOrigin?: string
}

/** Members supply pictures and videos from anywhere on the web, and their guides embed videos from YouTube. */
export function policyFor({ isDesktop, serverOrigin }: Target): string {
  // Pages loaded from disk have no server of their own.
  const server = serverOrigin ?? (isDesktop ? LOCAL_SERVER_ORIGIN : undefined)
  return [
    "default-src 'none'",
    "script-src 'self'",
    "style-src 'self' 'unsafe-inline'",
    "font-src 'self'",
    // On the web `http:` and `https:` cover the program's own pictures; from disk they do not.
    `img-src ${isDesktop ? "'self' " : ''}http: https: data: blob:`,
    'media-src http: https: blob:',
    `connect-src ${server ? `${server} ${server.replace('http', 'ws')}` : "'self'"}`,
    "frame-src 'self' https://www.youtube-nocookie.com",
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ')
}

/** Writes the policy into the built page, so that it holds whatever serves the pages, and from disk too. */
export function contentSecurityPolicy(target: Target): Plugin {
  const attrs = { 'http-equiv': 'Content-Security-Policy', content: policyFor(target) }
  return {
    name: 'content-security-policy',
    apply: 'build',
    transformIndexHtml: () => [{ tag: 'meta', attrs, injectTo: 'head-prepend' }],
  }
}
