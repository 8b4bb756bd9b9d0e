/*
 * Times the route changes of each tour and holds them against one limit in three ways: until the
 * new page is drawn, until it has finished loading, and the latter without the pages that pause.
 * The changes of the tours are pooled first, so a path that occurs in several tours is judged by
 * one median. Those medians only inform; the results are made from the single changes.
 */
import { ROUTES } from '@/utils/routes'
import { median, mostlyWithin, ms, repeat, type Measure } from '../support/results'
import { goRound, TOURS, type RouteChange } from '../support/tour'

const LIMIT_MS = 100
const ROUNDS = 3

/** These let their filters rest for 300 ms (the settings for 600) before they ask for a report, also on opening. */
const PAUSING: string[] = [
  ROUTES.DROP_SPLITTING,
  ROUTES.DROP_SPLIT_NEW,
  ROUTES.DROP_SPLIT_NEW_SETTINGS,
  ROUTES.PARTY_DROP_SPLITTING,
]

export const routes: Measure = async (lab) => {
  const changes: RouteChange[] = []
  for (const { login, paths } of TOURS) {
    const page = await lab.signIn(login, paths.at(-1) ?? ROUTES.HOME)
    // The first round fills the caches.
    await goRound(page, paths)
    changes.push(...(await repeat(ROUNDS, () => goRound(page, paths))).flat())
    await lab.reset()
  }

  // Slow paths go to the error stream, which keeps them out of the table that the runner prints to
  // standard output.
  for (const [path, visits] of Map.groupBy(changes, (change) => change.path)) {
    const drawn = median(visits.map((visit) => visit.drawn))
    const complete = median(visits.map((visit) => visit.complete))
    if (complete > LIMIT_MS) console.error(`  ${path}: drawn in ${ms(drawn)}, complete in ${ms(complete)}`)
  }
  return [
    mostlyWithin(
      LIMIT_MS,
      'route change with code and data cached, to the new page drawn',
      changes.map(({ drawn }) => drawn),
    ),
    mostlyWithin(
      LIMIT_MS,
      'the same, until nothing in the page is still loading',
      changes.map(({ complete }) => complete),
    ),
    mostlyWithin(
      LIMIT_MS,
      `the same, without the ${PAUSING.length} split pages, which pause on purpose before they read`,
      changes.filter(({ path }) => !PAUSING.includes(path)).map(({ complete }) => complete),
    ),
  ]
}
