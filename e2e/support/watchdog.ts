import type { BrowserContext } from '@playwright/test'

function leavesTheMachine(address: string): boolean {
  const { protocol, hostname } = new URL(address)
  return protocol.startsWith('http') && !['127.0.0.1', 'localhost'].includes(hostname)
}

/** Collects what fails any test: an uncaught page error, a request to the outside, a gap in the sandbox. */
export class Watchdog {
  readonly #problems: string[]
  readonly #allowed: RegExp[] = []

  constructor(problems: string[]) {
    this.#problems = problems
  }

  watch(context: BrowserContext): void {
    context.on('weberror', (event) => this.#problems.push(`Page error: ${event.error().stack ?? event.error()}`))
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
