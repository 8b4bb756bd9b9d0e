/*
 * Times one change to the first row of each large table, once with few rows and once with many, to
 * see whether the cost grows faster than the number of rows. Each table brings its own way to open
 * and to act; the timing is shared.
 */
import type { Lab } from '../support/lab'
import { LARGE_TABLES, type LargeTable } from '../support/large-tables'
import { median, ms, repeat, type Measure, type Result } from '../support/results'
import { timeReaction } from '../support/stopwatch'

const LIMIT_MS = 100
const [FEW, MANY] = [100, 1000]
const TRIES = 9
const FIRST_ROW = 'main tbody tr'

async function timeTable(lab: Lab, table: LargeTable, rows: number): Promise<number> {
  await lab.reset()
  const page = await table.open(lab, rows)
  // Rows count from zero here, so this waits for the last one.
  await page
    .locator(FIRST_ROW)
    .nth(rows - 1)
    .waitFor()
  const times = await repeat(TRIES, async (index) => {
    const { echo, outcome } = await timeReaction(page, FIRST_ROW, () => table.act(page, index))
    // Whatever follows the change, such as a fresh read, must be over before the next try.
    await page.waitForTimeout(300)
    await page.evaluate(() => window.stopwatch.nextFrame())
    // A pause of 250 ms turns an outcome of 310 into 60. The echo has no pause taken off, so an
    // echo of 80 would then count instead.
    return Math.max(echo, outcome - (table.debounceMs ?? 0))
  })
  return median(times)
}

export const tables: Measure = async (lab) => {
  const results: Result[] = []
  for (const table of LARGE_TABLES) {
    const few = await timeTable(lab, table, FEW)
    const many = await timeTable(lab, table, MANY)
    // The larger table has no fixed limit: if the small one takes 40 ms, it may take up to 400.
    results.push({
      measure: `${table.name}, ${FEW} rows; ${MANY} rows`,
      target: `within ${LIMIT_MS} ms; at most ${MANY / FEW} times that`,
      result: `${ms(few)}; ${ms(many)} (${(many / few).toFixed(1)} times)`,
      met: few <= LIMIT_MS && many / few <= MANY / FEW,
    })
  }
  return results
}
