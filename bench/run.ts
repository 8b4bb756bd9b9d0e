// `npm run bench` takes every measure; `npm run bench -- tables heap` takes only those.
import { availableParallelism, loadavg } from 'node:os'
import { heap } from './measures/heap'
import { overlay } from './measures/overlay'
import { routes } from './measures/routes'
import { scriptSize } from './measures/script-size'
import { shortcut } from './measures/shortcut'
import { signIn } from './measures/sign-in'
import { skillClick } from './measures/skill-click'
import { tables } from './measures/tables'
import { openLab } from './support/lab'
import { markdownTable, type Measure, type Result } from './support/results'

/**
 * The order here is the order of measuring. Names on the command line only select, so `heap
 * tables` still takes the tables first.
 */
const MEASURES: Record<string, Measure> = {
  'script-size': scriptSize,
  'sign-in': signIn,
  shortcut,
  'skill-click': skillClick,
  overlay,
  routes,
  tables,
  heap,
}

const asked = process.argv.slice(2)
/**
 * Looks at own keys only, so an inherited name such as `toString` is refused too. This comes
 * before the build, so a typing error costs no waiting.
 */
const unknown = asked.find((name) => !Object.hasOwn(MEASURES, name))
if (unknown) {
  console.error(`There is no measure "${unknown}". Choose from: ${Object.keys(MEASURES).join(', ')}.`)
  process.exit(1)
}

console.error('Building the pages…')
/**
 * Read before the lab opens, since the builds would raise the load themselves.
 */
const loadBefore = loadavg()[0]?.toFixed(1)
const lab = await openLab()
const results: Result[] = []
// If a measure throws, no table is printed, but the lab still closes its browser and sandbox and
// removes its folder.
try {
  for (const [name, measure] of Object.entries(MEASURES)) {
    if (asked.length > 0 && !asked.includes(name)) continue
    console.error(`Measuring ${name}…`)
    results.push(...(await measure(lab)))
    await lab.reset()
  }
  console.log(markdownTable(results))
  console.log(`\nChromium ${lab.browser.version()}, ${availableParallelism()} cores, load ${loadBefore} at the start.`)
} finally {
  await lab.close()
}
