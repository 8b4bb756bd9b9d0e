import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { repeat, type Measure, type Result } from '../support/results'
import { goRound, TOURS } from '../support/tour'

const LIMIT = 1.1

async function megabytesInUse(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page)
  // What one collection finalises, only the next can free.
  await repeat(3, () => session.send('HeapProfiler.collectGarbage'))
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  await session.detach()
  return usedSize / 1e6
}

export const heap: Measure = async (lab) => {
  const results: Result[] = []
  for (const { login, paths } of TOURS) {
    const page = await lab.signIn(login, paths.at(-1) ?? ROUTES.HOME)
    await repeat(2, () => goRound(page, paths))
    const second = await megabytesInUse(page)
    await repeat(8, () => goRound(page, paths))
    const tenth = await megabytesInUse(page)
    await lab.reset()
    results.push({
      measure: `heap after ten rounds through the ${login}'s ${paths.length} routes, against after the second`,
      target: `at most ${LIMIT} times`,
      result: `${(tenth / second).toFixed(2)} times (${tenth.toFixed(1)} MB against ${second.toFixed(1)} MB)`,
      met: tenth / second <= LIMIT,
    })
  }
  return results
}
