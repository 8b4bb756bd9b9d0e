import { STORAGE_KEYS } from '@/store/storageKeys'
import { ROUTES } from '@/utils/routes'
import { cycle } from '../../sandbox/core/collections'
import { NARROW } from '../support/test'
import { CLAN_LEGS, CONSOLE_LEGS, EVERYONE } from './stops'
import { test, WIDE } from './walk'

const LANGUAGES = ['uk', 'en', 'ru'] as const

/** Three turns in a row give every language and both widths. */
const settingAt = (turn: number) => ({ language: cycle([...LANGUAGES], turn), viewport: cycle([WIDE, NARROW], turn) })

const TOURS = [
  ...CLAN_LEGS.flatMap(({ name, stops }, legIndex) =>
    EVERYONE.map((login, loginIndex) => ({
      name,
      login,
      stops: stops.filter((stop) => stop.logins.includes(login)),
      withAxe: login === 'leader',
      ...settingAt(legIndex + loginIndex),
    })),
  ),
  ...CONSOLE_LEGS.flatMap((leg) =>
    LANGUAGES.map((_, turn) => ({ ...leg, login: 'sysadmin', withAxe: turn === 0, ...settingAt(turn) })),
  ),
]

for (const { name, login, stops, withAxe, language, viewport } of TOURS) {
  test(`${name} as ${login}, ${language}, ${viewport.width} px`, async ({ page, signIn, walk }) => {
    await page.setViewportSize(viewport)
    await signIn(login, stops[0]?.path, { language })
    await walk.settle()

    for (const stop of stops) {
      await walk.open(stop.path)
      await walk.settle()
      await walk.inspect('text', 'layout', 'pictures')
      const { pathname } = new URL(page.url())
      if (pathname !== (stop.leadsTo ?? stop.path)) walk.note(`led to ${pathname}`)
      if (withAxe && !stop.leadsTo) await walk.inspect('accessibility')
    }
  })
}

for (const [turn, language] of LANGUAGES.entries()) {
  const { viewport } = settingAt(turn)

  test(`${ROUTES.SIGN_IN} signed out, ${language}, ${viewport.width} px`, async ({ page, walk }) => {
    await page.setViewportSize(viewport)
    await page.addInitScript((stored) => void Object.assign(localStorage, stored), {
      [STORAGE_KEYS.LANGUAGE]: language,
    })
    await page.goto(ROUTES.SIGN_IN)
    await walk.settle()
    await walk.inspect('text', 'layout', 'pictures', 'accessibility')
  })
}
