/*
 * Signs demo accounts in and takes them along legs of pages, inspecting each page and noting
 * addresses that led somewhere unexpected. `TOURS` is computed once on loading and gives one test
 * per entry, and the signed-out page has tests of its own at the end. Findings gather in `walk`,
 * whose fixture fails the test when it is over, so one bad page does not hide the next.
 */
import { STORAGE_KEYS } from '@/store/storageKeys'
import { ROUTES } from '@/utils/routes'
import { cycle } from '../../sandbox/core/collections'
import { NARROW } from '../support/test'
import { CLAN_LEGS, CONSOLE_LEGS, EVERYONE, type Stop } from './stops'
import { onEveryTab } from './tabs'
import { test, WIDE } from './walk'

const LANGUAGES = ['uk', 'en', 'ru'] as const

/** Three turns in a row give every language and both widths. */
const settingAt = (turn: number) => ({ language: cycle([...LANGUAGES], turn), viewport: cycle([WIDE, NARROW], turn) })

/** The second clan has no locations, and its voice bot is switched off. */
const inSecondClan = (stops: Stop[]): Stop[] =>
  stops
    .filter(({ path }) => path !== '/locations/1')
    .map((stop) =>
      (stop.leadsTo ?? stop.path) === ROUTES.MUMBLE_SETTINGS ? { ...stop, leadsTo: ROUTES.SETTINGS } : stop,
    )

/**
 * Five clan legs make 25 tours of the first clan and 5 of the second, and the single console leg
 * makes 3. Adding the two indexes shifts the setting: on the second leg `member` has turn 1 (en,
 * narrow) and `leader` turn 2 (ru, wide).
 */
const TOURS = [
  ...CLAN_LEGS.flatMap(({ name, stops }, legIndex) =>
    EVERYONE.map((login, loginIndex) => ({
      name,
      login,
      stops: stops.filter((stop) => stop.logins.includes(login)),
      // The two ends of the ranks, whose turns fall on different widths.
      isThorough: login === 'leader' || login === 'member',
      ...settingAt(legIndex + loginIndex),
    })),
  ),
  ...CLAN_LEGS.map(({ name, stops }, turn) => ({
    name,
    stops: inSecondClan(stops),
    login: 'otherleader',
    isThorough: false,
    ...settingAt(turn),
  })),
  ...CONSOLE_LEGS.flatMap((leg) =>
    LANGUAGES.map((_, turn) => ({ ...leg, login: 'sysadmin', isThorough: turn < 2, ...settingAt(turn) })),
  ),
]

for (const { name, login, stops, isThorough, language, viewport } of TOURS) {
  test(`${name} as ${login}, ${language}, ${viewport.width} px`, async ({ page, signIn, walk }) => {
    await page.setViewportSize(viewport)
    await signIn(login, stops[0]?.path, { language })
    await walk.settle()

    for (const stop of stops) {
      await walk.open(stop.path)
      await walk.settle()
      const { pathname } = new URL(page.url())
      if (pathname !== (stop.leadsTo ?? stop.path)) walk.note(`led to ${pathname}`)

      // A redirect ends on a page that has a stop of its own, so the slow look at the tabs is left
      // to that stop.
      if (isThorough && !stop.leadsTo) {
        await onEveryTab(page.getByRole('main'), walk, () =>
          walk.inspect('text', 'layout', 'pictures', 'accessibility'),
        )
      } else {
        await walk.inspect('text', 'layout', 'pictures')
      }
    }
  })
}

for (const [turn, language] of LANGUAGES.entries()) {
  const { viewport } = settingAt(turn)

  test(`${ROUTES.SIGN_IN} signed out, ${language}, ${viewport.width} px`, async ({ page, walk }) => {
    await page.setViewportSize(viewport)
    // Registered before `goto`, so that the language is stored by the time the page's own scripts
    // run.
    await page.addInitScript((stored) => void Object.assign(localStorage, stored), {
      [STORAGE_KEYS.LANGUAGE]: language,
    })
    await page.goto(ROUTES.SIGN_IN)
    await walk.settle()
    await walk.inspect('text', 'layout', 'pictures', 'accessibility')
  })
}
