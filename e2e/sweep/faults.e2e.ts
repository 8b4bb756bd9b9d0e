/*
 * Opens pages while their reads fail, checks that they say so, then ends the outage and checks
 * that the data comes back. There are three ways in: a fresh load while reads answer 500, a move
 * within the program with the network cut, and a click on another tab. Each passes the page to
 * `failAndRecover` together with the function that ends its outage. Findings are noted on the
 * walk. The clock is a fake one, so that cached data can be aged without waiting.
 */
import type { Page } from '@playwright/test'
import { ROUTES } from '@/utils/routes'
import { sidebar } from '../shell/frame'
import { failingReads, networkCut } from './outages'
import { FULLEST_LEGS } from './stops'
import { test, type Walk } from './walk'

/**
 * `failure` is text expected only during the outage, `data` text expected only outside it. With
 * neither, as for the "AI Extract" tab, the text checks pass at once and no alert is asked for.
 */
interface Signs {
  failure?: string
  data?: string
  keepsLoading?: boolean
}

interface TabVisit extends Signs {
  path: string
  tab: string
  /** The failed page has no tabs, so the outage begins once it has loaded. */
  onceLoaded?: boolean
}

/**
 * Each key is a login and becomes one test, which goes through its visits in order.
 */
const TABS: Record<string, TabVisit[]> = {
  leader: [
    { path: ROUTES.ACTIVITIES, tab: 'Approved', failure: 'No activities' },
    { path: ROUTES.ACTIVITIES, tab: 'AI Extract' },
    { path: ROUTES.MY_PARTY_ACTIVITY, tab: 'Approved', failure: 'No activities' },
    { path: ROUTES.RECRUITING, tab: 'Parties', failure: 'No party is looking for players' },
    { path: ROUTES.LEADERSHIP, tab: 'Parties', failure: 'No data' },
    { path: ROUTES.BOOST_CHECK, tab: 'Party', failure: 'No boost check data' },
    { path: ROUTES.CLAN_BUDGET, tab: 'Completed', failure: 'No Budgets' },
    { path: ROUTES.GUIDES, tab: 'Saved', failure: 'Failed to load guides', onceLoaded: true },
    { path: ROUTES.MEDIA_LIBRARY_ACCESS, tab: 'Access', failure: 'No grantable sections' },
    { path: ROUTES.MEDIA_LIBRARY_ACCESS, tab: 'Unsorted', failure: 'Nothing unsorted' },
    { path: ROUTES.LOCATION_RULES, tab: 'What members see', failure: 'Could not load spots' },
    { path: ROUTES.PROFILE_SETTINGS, tab: 'Connections', data: 'Connected (2)' },
  ],
  sysadmin: [
    { path: ROUTES.ADMIN_FEEDBACK, tab: 'AI assistant', failure: 'No ratings yet' },
    { path: '/admin/tenants/demo', tab: 'Vandrel', failure: 'No one has linked', onceLoaded: true },
  ],
}

/** Inspects the page in the outage, ends the outage, and expects the page to refill without being opened again. */
async function failAndRecover(page: Page, walk: Walk, signs: Signs, endOutage: () => Promise<void>) {
  const { failure, data, keepsLoading } = signs

  // Looks up to three times and returns at the first text that fits; an omitted `shown` or
  // `hidden` counts as met. After three misses it notes the last text it read, cut to 200
  // characters.
  async function expectText({ shown, hidden }: { shown?: string; hidden?: string }, when: string) {
    let text = ''
    // A read that draws no spinner may still be waiting for its next try.
    for (let look = 0; look < 3; look += 1) {
      text = await page.getByRole('main').innerText()
      if ((!shown || text.includes(shown)) && !(hidden && text.includes(hidden))) return
      await walk.settleThroughRetries({ keepsLoading })
    }
    walk.note(`${when} it should show "${shown ?? ''}" and not "${hidden ?? ''}", but shows: ${text.slice(0, 200)}`)
  }

  await walk.settleThroughRetries({ keepsLoading })
  await expectText({ shown: failure, hidden: data }, 'in the outage')
  await walk.inspect('text', 'layout')
  // Overlay windows are exempt from both the alert and the sidebar check below.
  const isWindow = page.url().includes('-window')
  // An alert is expected only where there is a text to tell failure by, and not on the system
  // status page. "Approved" with "No activities" qualifies, "AI Extract" does not.
  const isMissed = (failure ?? data) !== undefined && !page.url().endsWith(ROUTES.SYSTEM_STATUS)
  const alerts = page.getByRole('main').getByRole('alert')
  // Without an alert, a failed read would look like an empty list. The count is taken anew at each
  // call, because the alert may appear only after the last retry.
  const looksEmpty = async () => isMissed && !isWindow && (await alerts.count()) === 0
  // A page that keeps its spinner looks settled before the last try has failed.
  for (let look = 0; look < 3 && (await looksEmpty()); look += 1) await walk.settleThroughRetries({ keepsLoading })
  if (await looksEmpty()) walk.note('looks empty, not failed')
  if (!isWindow && !(await sidebar(page).first().isVisible())) walk.note('has lost its frame')

  await endOutage()
  await walk.settle()
  // The same two texts with their roles swapped: the data has to be back and the failure text
  // gone.
  await expectText({ shown: data, hidden: failure }, 'after the outage')
  await walk.inspect('text')
  // An alert that stays above refilled data would pass the text check, so it is looked for
  // separately.
  if (isMissed && (await alerts.count()) > 0) walk.note('goes on saying that it failed')
}

const CACHE_LIFE_MS = 5 * 60_000

/** A page that reads next to nothing, so that the next one finds no data in the cache. */
const quietPage = (login: string) => (login === 'sysadmin' ? ROUTES.ADMIN_OVERLAY : ROUTES.VANDREL)

// The clock has to be in place before the first page loads, or moving it forward later would not
// reach that page's timers.
test.beforeEach(async ({ page, walk }) => {
  await page.clock.install()
  walk.expectFailedRequests()
})

for (const { name, login, stops } of FULLEST_LEGS) {
  test(`${name}, loaded while every read answers 500`, async ({ page, context, signIn, sandbox, walk }) => {
    await signIn(login, quietPage(login))
    for (const stop of stops) {
      // Begun before the load, so that the page's very first reads fail. Every stop needs a new
      // outage, since `failAndRecover` has ended the last one.
      const endOutage = await failingReads(context, sandbox)
      await walk.load(stop.path)
      await failAndRecover(page, walk, stop, endOutage)
    }
  })

  test(`${name}, opened with the network cut`, async ({ page, context, signIn, sandbox, walk }) => {
    await signIn(login, quietPage(login))
    await walk.settle()
    for (const stop of stops) {
      // The quiet page may itself be a stop. It is then approached from the home page, as opening
      // the page already on screen would not be a visit.
      const elsewhere = stop.path === quietPage(login) ? ROUTES.HOME : quietPage(login)
      // Time empties the cache more cheaply than a reload, but for the skill lists, which the frame holds on to.
      await (/skills|shortcuts/.test(stop.path) ? walk.load(elsewhere) : walk.open(elsewhere))
      await walk.settle()
      // The order matters: the other page loads while the network still works, five minutes pass
      // there, and only then is the network cut. With a shorter wait the stop could be drawn from
      // the cache and hide the outage.
      await page.clock.fastForward(CACHE_LIFE_MS)
      const endOutage = await networkCut(context, sandbox)
      await walk.open(stop.path)
      await failAndRecover(page, walk, stop, endOutage)
    }
  })
}

for (const [login, visits] of Object.entries(TABS)) {
  test(`the other tabs as ${login}, while every read answers 500`, async ({ page, context, signIn, sandbox, walk }) => {
    await signIn(login, quietPage(login))
    for (const { path, tab, onceLoaded, ...signs } of visits) {
      // Left undefined for a page that has to load first; `??=` below then begins the outage after
      // it has settled. For the others it is already running, and `??=` keeps it from being begun
      // twice.
      let endOutage = onceLoaded ? undefined : await failingReads(context, sandbox)
      await walk.load(path)
      await (onceLoaded ? walk.settle() : walk.settleThroughRetries())
      endOutage ??= await failingReads(context, sandbox)
      // Tab names match by part, so several may fit; the last one is taken.
      await page.getByRole('main').getByRole('tab', { name: tab }).last().click()
      await failAndRecover(page, walk, signs, endOutage)
    }
  })
}
