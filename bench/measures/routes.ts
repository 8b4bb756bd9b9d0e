import { ROUTES } from '@/utils/routes'
import { median, mostlyWithin, ms, repeat, type Measure } from '../support/results'
import { goRound, TOURS } from '../support/tour'

const LIMIT_MS = 100
const ROUNDS = 3

export const routes: Measure = async (lab) => {
  const changes: { path: string; time: number }[] = []
  for (const { login, paths } of TOURS) {
    const page = await lab.signIn(login, paths.at(-1) ?? ROUTES.HOME)
    // The first round fills the caches.
    await goRound(page, paths)
    changes.push(...(await repeat(ROUNDS, () => goRound(page, paths))).flat())
    await lab.reset()
  }

  const timesOf = (some: typeof changes) => some.map(({ time }) => time)
  for (const [path, visits] of Map.groupBy(changes, (change) => change.path)) {
    const usual = median(timesOf(visits))
    if (usual > LIMIT_MS) console.error(`  ${path} takes ${ms(usual)}`)
  }
  return [mostlyWithin(LIMIT_MS, 'route change with code and data cached', timesOf(changes))]
}
