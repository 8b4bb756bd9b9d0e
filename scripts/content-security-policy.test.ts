/*
 * Checks which server a page may connect to, on the web and on the desktop.
 */
import { expect, test } from 'vitest'
import { policyFor } from './content-security-policy'

test.each([
  [{ isDesktop: false }, "connect-src 'self'"],
  [{ isDesktop: true }, 'connect-src http://localhost:4173 ws://localhost:4173'],
  [
    { isDesktop: true, serverOrigin: 'https://api.example.com' },
    'connect-src https://api.example.com wss://api.example.com',
  ],
])('pages built for %j reach their server and no other', (target, directive) => {
  // Compares whole directives, so an additional origin in `connect-src` fails too.
  expect(policyFor(target).split('; ')).toContain(directive)
})
