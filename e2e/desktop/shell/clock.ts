/**
 * Keeps host timers on a virtual time that a real interval moves on in steps of ten milliseconds
 * until it is paused. After that only explicit calls to `advance` run what has fallen due.
 */
interface Timer {
  due: number
  run: () => void
  every?: number
}

const TICK_MS = 10

/** The host's timers. They follow real time until a test pauses them to step through exact delays. */
export class HostClock {
  #now = 0
  #timers = new Set<Timer>()
  #ticker = setInterval(() => this.advance(TICK_MS), TICK_MS)

  readonly globals = {
    setTimeout: (run: () => void, delay: number) => this.#add({ run, due: this.#now + delay }),
    setInterval: (run: () => void, every: number) => this.#add({ run, due: this.#now + every, every }),
    clearTimeout: (timer: Timer) => this.#timers.delete(timer),
  }

  pause() {
    clearInterval(this.#ticker)
  }

  advance(milliseconds: number) {
    const end = this.#now + milliseconds
    // Looks up the earliest timer afresh each round, since a callback may add or clear timers.
    for (let timer = this.#next(end); timer; timer = this.#next(end)) {
      this.#now = timer.due
      // Rescheduled or removed before it runs, so a callback that clears its own timer has the
      // last word.
      if (timer.every) timer.due += timer.every
      else this.#timers.delete(timer)
      timer.run()
    }
    this.#now = end
  }

  #add(timer: Timer) {
    this.#timers.add(timer)
    return timer
  }

  #next(end: number) {
    return [...this.#timers].filter(({ due }) => due <= end).toSorted((a, b) => a.due - b.due)[0]
  }
}
