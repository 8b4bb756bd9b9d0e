// Times are taken inside the page, so that none includes the trip between the benchmark and the browser.
import type { Page } from '@playwright/test'

interface Frame {
  /** When the page asked for it. */
  askedAt: number
  startedAt: number
  /** After style, layout and paint. */
  drawnAt: number
}

interface Stopwatch {
  nextFrame: () => Promise<Frame>
  /** The first frame after a change of the document has made `holds` true. */
  frameWhen: (holds: () => boolean) => Promise<Frame>
  isLoading: () => boolean
}

/** Milliseconds from the user's input. */
export interface Reaction {
  /** To the end of the first frame, which shows a typed character or a pressed button. */
  echo: number
  /** To the end of the frame that shows the outcome. */
  outcome: number
  /** The part of `outcome` in which the finished change waited for the display's next refresh. */
  refreshWait: number
}

declare global {
  interface Window {
    stopwatch: Stopwatch
    reaction?: Promise<Reaction>
  }
}

/** Runs inside the page, so it may use nothing from this file's scope. */
export function installStopwatch() {
  const TIMEOUT_MS = 30_000
  // A busy table, and the kit's loading state, spinner and skeleton.
  const LOADING =
    'main :is([aria-busy="true"], [role="status"] > [class*="_ring_"], [class*="_spinner_"], [class*="_shape_"])'

  function nextFrame() {
    const askedAt = performance.now()
    return new Promise<Frame>((resolve) =>
      requestAnimationFrame(() => {
        const startedAt = performance.now()
        // A message posted now is handled once the browser has finished this frame.
        const { port1, port2 } = new MessageChannel()
        port1.onmessage = () => {
          resolve({ askedAt, startedAt, drawnAt: performance.now() })
          port1.close()
        }
        port2.postMessage(null)
      }),
    )
  }

  function frameWhen(holds: () => boolean) {
    return new Promise<Frame>((resolve, reject) => {
      const timeout = setTimeout(() => reject(new Error(`${location.href} never showed the change.`)), TIMEOUT_MS)
      const observer = new MutationObserver(() => {
        if (!holds()) return
        observer.disconnect()
        clearTimeout(timeout)
        resolve(nextFrame())
      })
      observer.observe(document, { subtree: true, childList: true, characterData: true, attributes: true })
    })
  }

  window.stopwatch = { nextFrame, frameWhen, isLoading: () => document.querySelector(LOADING) !== null }
}

/** Times one click or keystroke, made by `act`, until the text of the first element that `watched` selects is another. */
export async function timeReaction(page: Page, watched: string, act: () => Promise<void>): Promise<Reaction> {
  await page.evaluate((selector) => {
    const { nextFrame, frameWhen, isLoading } = window.stopwatch
    const read = () => document.querySelector(selector)?.textContent
    const before = read()
    const input = new Promise<[Event, Promise<Frame>]>((resolve) => {
      const listening = new AbortController()
      function start(event: Event) {
        listening.abort()
        resolve([event, nextFrame()])
      }
      for (const type of ['click', 'keydown'])
        addEventListener(type, start, { capture: true, signal: listening.signal })
    })
    window.reaction = Promise.all([input, frameWhen(() => read() !== before && !isLoading())]).then(
      async ([[{ timeStamp }, first], last]) => ({
        echo: (await first).drawnAt - timeStamp,
        outcome: last.drawnAt - timeStamp,
        refreshWait: last.startedAt - last.askedAt,
      }),
    )
  }, watched)
  await act()
  const reaction = await page.evaluate(() => window.reaction)
  if (!reaction) throw new Error('The page was reloaded during the measure.')
  return reaction
}
