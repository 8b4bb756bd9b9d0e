/*
 * Prepares pages with tables of any wanted length, and says for each how to change its first row.
 * An opener fetches a small answer from the sandbox, multiplies its rows, sets the result as the
 * answer to the page's own requests and only then signs in. The act that goes with it is called
 * with a rising index, and where a single action would soon run out of effect, it alternates
 * between two. Sorting, searching and switching need answers that differ in their first row, so
 * some openers prepare several.
 */
import type { Page } from '@playwright/test'
import type { LeadershipMemberEntry } from '@/api/leadership'
import type { DataList, PagedList } from '@/api/paging'
import type { PartyBoostCheck } from '@/api/records/boostCheck'
import type { ClanDropReport } from '@/api/records/dropSplit'
import type { PartiesStatisticsReport } from '@/api/records/partyStatistics'
import type { User } from '@/api/records/user'
import { STORAGE_PREFIX } from '@/store/storageKeys'
import { ROUTES } from '@/utils/routes'
import { cycle } from '../../sandbox/core/collections'
import { DAY, toDay } from '../../sandbox/core/time'
import type { ReceivedRequest } from '../../sandbox/core/traffic'
import type { Lab } from './lab'

export interface LargeTable {
  name: string
  open: (lab: Lab, rows: number) => Promise<Page>
  /** One click or keystroke that changes the first row. */
  act: (page: Page, index: number) => Promise<void>
  /** The pause after typing that the page makes on purpose, which is not counted. */
  debounceMs?: number
}

type Query = ReceivedRequest['query']

/**
 * Gives an answer in the sandbox's own shape, to be multiplied. It must be called before an answer
 * is prepared for the same path, or it could get that one back. A failed request throws here
 * rather than leaving a table without rows.
 */
async function demoAnswer<Answer>({ sandbox }: Lab, path: string): Promise<Answer> {
  const headers = { authorization: `Bearer ${sandbox.signIn('leader').token}` }
  const response = await fetch(`${sandbox.url}/api/v1${path}`, { headers })
  if (!response.ok) throw new Error(`${path} answered ${response.status}.`)
  return response.json()
}

/** The answers are made ahead, so that the sandbox's own arithmetic is not timed. The first that fits is given. */
function serve({ sandbox }: Lab, path: string, answer: unknown, fits: (query: Query) => boolean = () => true) {
  // An answer stays in force for any number of requests. As the first that fits wins, narrow
  // conditions must be set before broad ones.
  sandbox.answerNext((request) => request.path === path && fits(request.query), answer, { times: Infinity })
}

/**
 * Goes round the demo rows until the count is reached, and hands out ids from 1.
 */
const multiply = <Row>(demo: Row[], count: number, vary: (row: Row, id: number) => Row) =>
  Array.from({ length: count }, (_, index) => vary(cycle(demo, index), index + 1))

/** Spreads the ids over a figure's range, so that sorting moves nearly every row. */
const scatter = (id: number) => (id * 7919) % 1009

const sortBy = (page: Page, header: string) => page.locator('thead button', { hasText: header }).first().click()

async function openRoster(lab: Lab, rows: number) {
  const demo = await demoAnswer<PagedList<User>>(lab, '/users')
  // For 100 rows there are 200 users. The plain list shows ids 1 to 100, the search finds the 100
  // even ones, and 50 of these were in the list. The id in the nickname tells repeated demo users
  // apart.
  const users = multiply(demo.data, rows * 2, (user, id) => ({ ...user, id, nickname: user.nickname + id }))
  // One page in total, so that the table shows all its rows at once.
  const pageOf = (data: User[]) => ({ data, pagination: { totalPages: 1, totalRows: rows } })
  const all = users.slice(0, rows)
  // The server searches and sorts. Half of what the search finds was on the page before.
  serve(lab, '/users', pageOf(users.filter(({ id }) => id % 2 === 0)), ({ search }) => Boolean(search))
  // The descending order must come before the next answer, which takes any value of `activity`.
  serve(lab, '/users', pageOf(all.toReversed()), ({ activity }) => activity === 'desc')
  // Ids 1, 2 and 3 scatter to 856, 703 and 550, so their order turns round. No two ids below 1009
  // share a figure, which leaves no ties even with 1000 rows.
  serve(lab, '/users', pageOf(all.toSorted((a, b) => scatter(a.id) - scatter(b.id))), ({ activity }) =>
    Boolean(activity),
  )
  serve(lab, '/users', pageOf(all))
  return lab.signIn('leader', ROUTES.MEMBERS, { [`${STORAGE_PREFIX}members`]: String(rows) })
}

async function openBoostCheck(lab: Lab, rows: number) {
  const demo = await demoAnswer<PartyBoostCheck>(lab, '/boost-check/2?scope=clan')
  const members = multiply(demo.members, rows, (row, id) => ({
    ...row,
    user: { ...row.user, id, nickname: row.user.nickname + id },
  }))
  // The path ends in a number that may vary, so it is matched by a pattern and not by the exact
  // comparison in `serve`.
  const isCheck = (scope: string) => (request: ReceivedRequest) =>
    /^\/boost-check\/-?\d+$/.test(request.path) && request.query.scope === scope
  lab.sandbox.answerNext(isCheck('clan'), { ...demo, members }, { times: Infinity })
  // The same members in reverse, so that a switch of scope changes the first row.
  lab.sandbox.answerNext(isCheck('party'), { ...demo, members: members.toReversed() }, { times: Infinity })
  return lab.signIn('leader', ROUTES.BOOST_CHECK)
}

async function openLeaderboard(lab: Lab, rows: number) {
  const path = '/leadership/members'
  const demo = await demoAnswer<DataList<LeadershipMemberEntry>>(lab, path)
  // Kills rise with the id while deaths are scattered, so going from one column to the other
  // reorders the rows.
  const data = multiply(demo.data, rows, (entry, id) => ({ ...entry, userId: id, kills: id, deaths: scatter(id) }))
  serve(lab, path, { data })
  return lab.signIn('leader', ROUTES.LEADERSHIP)
}

async function openStatistics(lab: Lab, rows: number) {
  const path = '/parties/statistics'
  const demo = await demoAnswer<PartiesStatisticsReport>(lab, path)
  const parties = multiply(demo.parties, rows, (party, id) => ({ ...party, partyId: id, totalKills: scatter(id) }))
  serve(lab, path, { ...demo, parties })
  return lab.signIn('leader', ROUTES.PARTIES_STATISTICS)
}

async function openDropSplit(lab: Lab, rows: number) {
  const path = '/clan-event-divisions/activity-report'
  // The last 14 days matter only for the demo answer. The prepared answers look at the gold alone
  // and fit any dates.
  const range = `start_date=${toDay(new Date(Date.now() - 14 * DAY))}&end_date=${toDay(new Date())}`
  const demo = await demoAnswer<ClanDropReport>(lab, `${path}?${range}&gold=0`)
  // A row with 12 points earns 60 at 5 gold a point and 600 at 50, so a new amount changes the
  // rows.
  const reportFor = (gold: number) => ({
    ...demo,
    goldPerPoint: gold,
    data: multiply(demo.data, rows, (row, id) => ({ ...row, id, goldEarned: row.totalNumberOfPoints * gold })),
  })
  // The answer for 50 comes first, because the one for 5 has no condition and would take its
  // place.
  serve(lab, path, reportFor(50), ({ gold }) => gold === '50')
  serve(lab, path, reportFor(5))
  const page = await lab.signIn('leader', ROUTES.DROP_SPLITTING)
  await page.getByPlaceholder('Enter amount').fill('5')
  // Lets the pause after typing and the answer to it pass before the first try is timed.
  await page.waitForTimeout(1000)
  return page
}

export const LARGE_TABLES: LargeTable[] = [
  { name: 'roster: sorting', open: openRoster, act: (page) => sortBy(page, 'Last active') },
  {
    name: 'roster: typing a search',
    open: openRoster,
    // Even tries type a letter and odd ones delete it, so the field never holds more than one.
    act: (page, index) => page.getByPlaceholder('Search').press(index % 2 ? 'Backspace' : 'a'),
    debounceMs: 250,
  },
  {
    // This table has neither an order to choose nor a field; another checklist is what replaces its rows.
    name: 'boost check: switching the checklist',
    open: openBoostCheck,
    // The first try goes to the second tab, the next one back to the first.
    act: (page, index) =>
      page
        .locator('[role="tab"]')
        .nth(index % 2 ? 0 : 1)
        .click(),
  },
  {
    name: 'leaderboard: sorting',
    open: openLeaderboard,
    act: (page, index) => sortBy(page, index % 2 ? 'Kills' : 'Deaths'),
  },
  { name: "parties' statistics: sorting", open: openStatistics, act: (page) => sortBy(page, 'Kills') },
  {
    name: 'drop split: typing the amount',
    open: openDropSplit,
    // The amount goes from 5 to 50 and back, the two for which answers are prepared.
    act: (page, index) => page.getByPlaceholder('Enter amount').press(index % 2 ? 'Backspace' : '0'),
    debounceMs: 300,
  },
]
