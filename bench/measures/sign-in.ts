/*
 * Compares how long the sign-in page takes to show its password field with how long a bare page
 * with the same libraries takes. The baseline is built once, then both pages are visited in pairs,
 * and the ratio of the two medians is judged. Each visit has its own context, so no visit finds
 * files cached by another.
 */
import { ROUTES } from '@/utils/routes'
import { buildBaseline } from '../support/baseline'
import type { Lab } from '../support/lab'
import { median, ms, repeat, type Measure } from '../support/results'

const LIMIT = 1.5
const SLOWDOWN = 4
const VISITS = 11

declare global {
  interface Window {
    usableAt?: Promise<number>
  }
}

/** A first visit, with nothing cached: from the navigation's start until the password field is drawn. */
async function timeVisit(lab: Lab, url: string): Promise<number> {
  const context = await lab.newContext()
  const page = await context.newPage()
  // An init script runs before the page's own scripts, so the watch can't start too late. It
  // leaves a promise on the window, which the evaluate call below waits for.
  await page.addInitScript(() => {
    const shown = window.stopwatch.frameWhen(() => document.querySelector('input[type="password"]') !== null)
    window.usableAt = shown.then(({ drawnAt }) => drawnAt)
  })
  const session = await context.newCDPSession(page)
  // The slowdown must be set before the navigation, or part of the loading would run at full
  // speed.
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  await page.goto(url)
  const time = await page.evaluate(() => window.usableAt)
  await context.close()
  return time ?? NaN
}

export const signIn: Measure = async (lab) => {
  const baselineUrl = await buildBaseline(lab)
  // In turns, so that whatever else the machine does weighs on both alike.
  const visits = await repeat(VISITS, async () => ({
    baseline: await timeVisit(lab, baselineUrl),
    own: await timeVisit(lab, lab.sandbox.url + ROUTES.SIGN_IN),
  }))
  const own = median(visits.map((visit) => visit.own))
  const baseline = median(visits.map((visit) => visit.baseline))
  return [
    {
      measure: `sign-in page usable, against a page that only loads the same libraries, CPU slowed ${SLOWDOWN} times`,
      target: `at most ${LIMIT} times`,
      result: `${(own / baseline).toFixed(2)} times (${ms(own)} against ${ms(baseline)})`,
      met: own / baseline <= LIMIT,
    },
  ]
}
