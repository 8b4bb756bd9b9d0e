import type { BrowserContext, ConsoleMessage } from '@playwright/test'

function leavesTheMachine(address: string): boolean {
  const { protocol, hostname } = new URL(address)
  // A file that has a host is another computer's.
  return /^(http|file)/.test(protocol) && !['127.0.0.1', 'localhost', ''].includes(hostname)
}

/** How the browser reports what the page's own security policy has stopped. */
export const isRefusal = (message: ConsoleMessage) => message.text().includes('Content Security Policy')

/**
 * Collects what fails any test: an uncaught page error, a request to the outside, a refusal by the security policy, a gap
 * in the sandbox.
 */
export class Watchdog {
  readonly #problems: string[]
  readonly #allowed: RegExp[] = []

  constructor(problems: string[]) {
    this.#problems = problems
  }

  watch(context: BrowserContext): void {
    context.on('weberror', (event) => this.#problems.push(`Page error: ${event.error().stack ?? event.error()}`))
    context.on('console', (message) => {
      if (isRefusal(message)) this.#problems.push(`Refusal: ${message.text()}`)
    })
    context.on('request', (request) => {
      if (leavesTheMachine(request.url())) this.#problems.push(`Outside request: ${request.url()}`)
    })
  }

  /** For the test that provokes such a problem on purpose. */
  allow(problem: RegExp): void {
    this.#allowed.push(problem)
  }

  complaints(): string[] {
    return this.#problems.filter((problem) => !this.#allowed.some((pattern) => pattern.test(problem)))
  }
}
