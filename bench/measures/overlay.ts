import { setTimeout as sleep } from 'node:timers/promises'
import type { Browser, Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { sumBy } from '../../sandbox/core/collections'
import { openPartyOverlay, startDesktop } from '../support/desktop'
import type { Lab } from '../support/lab'
import { median, repeat, type Measure, type Result } from '../support/results'
import { SKILL_COUNT, stockPartySkills } from '../support/skills'

const LIMIT_PERCENT = 2
const SETTLE_MS = 5000
const SPELL_MS = 10_000
const SPELLS = 5
const TRACE_MS = 10_000

const PLACES = { separate: 'in its own window', main: 'in the main window' }
type Place = keyof typeof PLACES

async function showOverlay(lab: Lab, place: Place, cooling: boolean): Promise<Page> {
  await lab.reset()
  stockPartySkills(lab.sandbox.clan, { cooling })
  const { desktop, main } = await startDesktop(lab, 'partyleader', ROUTES.PARTY_SKILLS)
  if (place === 'main') await main.getByRole('button', { name: 'Open skills window' }).click()
  const overlay = place === 'main' ? main : await openPartyOverlay(desktop)
  // Tall enough for every row to be drawn.
  desktop.drag(place === 'main' ? 'main' : 'party', { width: 280, height: 700 })
  await overlay.getByText(`Skill ${SKILL_COUNT}`).waitFor()
  await sleep(SETTLE_MS)
  return overlay
}

/** Of all the browser's processes together, so drawing, compositing and the network count too. */
async function percentOfCore(browser: Browser): Promise<number> {
  const session = await browser.newBrowserCDPSession()
  const cpuSeconds = async () =>
    sumBy((await session.send('SystemInfo.getProcessInfo')).processInfo, (it) => it.cpuTime)
  const before = await cpuSeconds()
  await sleep(SPELL_MS)
  return (((await cpuSeconds()) - before) / (SPELL_MS / 1000)) * 100
}

async function countRedraws(browser: Browser, page: Page): Promise<number> {
  await browser.startTracing(page, { categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline.frame'] })
  await sleep(TRACE_MS)
  const trace: { traceEvents: { name: string }[] } = JSON.parse(String(await browser.stopTracing()))
  const count = (wanted: string) => trace.traceEvents.filter(({ name }) => name === wanted).length
  // One frame holds many paints. A paint that led to no frame still must not pass for stillness.
  return count('DrawFrame') || count('Paint')
}

export const overlay: Measure = async (lab) => {
  const results: Result[] = []
  for (const place of ['separate', 'main'] as const) {
    const cooling = await showOverlay(lab, place, true)
    // The median leaves out the collections with which the engine tidies up after a page has loaded.
    const percent = median(await repeat(SPELLS, () => percentOfCore(lab.browser)))
    // Without this, a count that sees nothing at all would pass for a still overlay.
    const redrawsCooling = await countRedraws(lab.browser, cooling)
    if (redrawsCooling === 0) throw new Error('The trace showed no redraw of a running countdown.')
    const redraws = await countRedraws(lab.browser, await showOverlay(lab, place, false))
    results.push({
      measure: `overlay ${PLACES[place]} with ${SKILL_COUNT} skills cooling; with none cooling`,
      target: `under ${LIMIT_PERCENT} % of one core; no redraws`,
      result: `${percent.toFixed(1)} % (${redrawsCooling} redraws in ${TRACE_MS / 1000} s); ${redraws} redraws`,
      met: percent < LIMIT_PERCENT && redraws === 0,
    })
  }
  return results
}
