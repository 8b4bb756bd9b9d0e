/*
 * Tells which accounts visit which page and what a page shows while its reads fail, and turns that
 * into legs for the sweep's tests to walk. `VISITS` is joined with `ROUTES` into `STOPS` when the
 * module loads, `cutIntoLegs` picks the stops of a group of accounts and cuts them into tens, and
 * `FULLEST_LEGS` gives each leg one account and drops the redirects. Legs keep the order of
 * `ROUTES`, so moving a route there changes their names and with them the test titles.
 */
import { ROUTES } from '@/utils/routes'
import type { Login } from '../../sandbox/accounts'

const CLAN_LEADERS: Login[] = ['leader', 'coleader']
const ALL_LEADERS: Login[] = [...CLAN_LEADERS, 'partyleader', 'subleader']
/**
 * The order counts: the page tests add an account's index to the turn, so `member` at 0 and
 * `leader` at 1, the two that get the thorough look, fall on different widths.
 */
export const EVERYONE: Login[] = ['member', ...ALL_LEADERS]
const IN_A_PARTY = EVERYONE.filter((login) => login !== 'coleader')
const ADMIN: Login[] = ['sysadmin']

/**
 * Only `logins` is required. A page without a `path` is visited at its route's own address.
 */
interface Visit {
  /** Those who may see the page. */
  logins: Login[]
  /** For a route with parameters, the address of a demo record. */
  path?: string
  /**
   * Where the visitor ends up when the page redirects. The page tests compare the final address
   * with this instead of `path`, and give such a stop only the short inspection.
   */
  leadsTo?: string
  /** What the page says, in English, while its reads fail, and no longer once they succeed. */
  failure?: string
  /** The page has nothing to draw before its first answer, and goes on waiting for one. */
  keepsLoading?: boolean
  /** For a page that words no failure: a text that only the server's answer brings. */
  data?: string
}

/** A route that is missing here is a type error. The sign-in page is visited signed out, by a test of its own. */
const VISITS: Record<Exclude<keyof typeof ROUTES, 'SIGN_IN'>, Visit> = {
  HOME: { logins: EVERYONE, leadsTo: ROUTES.EVENTS },
  EVENT_DETAIL: { logins: EVERYONE, path: '/events/1', failure: 'Event not found' },
  EVENTS: { logins: EVERYONE, failure: 'Nothing here yet' },
  DIVISION: { logins: EVERYONE, path: '/events/1/divisions/1', failure: 'Division not found' },
  EVENTS_SETTINGS: { logins: CLAN_LEADERS, data: 'Castle Siege' },
  ACTIVITIES: { logins: EVERYONE, failure: 'No activities' },
  MY_PARTY_ACTIVITY: { logins: EVERYONE },
  SKILLS: { logins: EVERYONE, failure: 'No skills configured' },
  SHORTCUTS: { logins: EVERYONE, failure: 'No skills to assign' },
  PARTY_SKILLS: { logins: EVERYONE, failure: 'No party skills' },
  GENERAL_SKILLS_WINDOW: { logins: EVERYONE, data: 'Clan Gate' },
  PARTY_SKILLS_WINDOW: { logins: EVERYONE, data: 'War Drums' },
  KM_WINDOW: { logins: EVERYONE, path: '/km-window/1', keepsLoading: true, data: 'Noise' },
  PARTIES: { logins: EVERYONE, failure: 'No parties found' },
  PARTIES_STATISTICS: { logins: EVERYONE, failure: "Couldn't load statistics" },
  PARTY_DETAIL: { logins: EVERYONE, path: '/parties/1', failure: 'No Party' },
  MY_PARTY: { logins: EVERYONE, failure: 'No Party' },
  PARTY_SETUP: { logins: EVERYONE, failure: 'No Party Setups' },
  MEMBERS: { logins: CLAN_LEADERS, failure: 'No members found' },
  RECRUITING: { logins: ALL_LEADERS, failure: 'No open applications' },
  RECRUITING_STATISTICS: { logins: ALL_LEADERS, failure: 'No recruitment data' },
  LEADERSHIP: { logins: EVERYONE, failure: 'No data' },
  BOOST_CHECK: { logins: EVERYONE, failure: 'No boost check data' },
  BOOST_CHECK_SCHEMAS: { logins: ALL_LEADERS, failure: 'No schemas available' },
  BOOST_CHECK_CONSTRUCTOR: { logins: ALL_LEADERS, path: '/boost-check/constructor/3', failure: 'Untitled Schema' },
  DROP_SPLITTING: { logins: EVERYONE, failure: 'No party activity data' },
  DROP_SPLIT_NEW: { logins: EVERYONE, failure: 'No party activity data' },
  DROP_SPLIT_NEW_SETTINGS: { logins: CLAN_LEADERS, keepsLoading: true, data: 'Night Owls' },
  PARTY_DROP_SPLITTING: { logins: IN_A_PARTY, failure: 'No party activity data' },
  CLAN_BUDGET: { logins: EVERYONE, failure: 'No Budgets' },
  GUIDES: { logins: EVERYONE, failure: 'Failed to load guides' },
  GUIDE_HOW_TO: { logins: EVERYONE },
  GUIDE_DETAIL: { logins: EVERYONE, path: '/guides/1', failure: 'failed to load' },
  MEDIA_LIBRARY_ACCESS: { logins: CLAN_LEADERS, failure: 'No sections yet' },
  LOCATIONS: { logins: EVERYONE, failure: 'Could not complete the action' },
  LOCATION_RULES: { logins: EVERYONE, failure: 'Could not complete the action' },
  LOCATION_DETAIL: { logins: EVERYONE, path: '/locations/1', failure: 'Location not found' },
  MUMBLE_BOT: { logins: CLAN_LEADERS, leadsTo: ROUTES.MUMBLE_SETTINGS },
  SETTINGS: { logins: EVERYONE, failure: 'No one granted yet', data: 'Clan Data' },
  MUMBLE_SETTINGS: { logins: CLAN_LEADERS, failure: 'Could not load the bot settings' },
  TELEGRAM_BOT_SETTINGS: { logins: ALL_LEADERS, failure: 'Could not load the bound chats' },
  AI_EXTRACT_ACCESS: { logins: CLAN_LEADERS, failure: 'No party leaders yet' },
  PROFILE_SETTINGS: { logins: EVERYONE, data: 'Connected (2)' },
  SYSTEM_STATUS: { logins: CLAN_LEADERS, failure: 'Offline' },
  SERVICES: { logins: CLAN_LEADERS, data: 'AI assistant' },
  VANDREL: { logins: EVERYONE },
  CHANGELOG: { logins: EVERYONE },
  FEEDBACK: { logins: EVERYONE, failure: 'will show up here' },
  COMPONENTS_SHOWCASE: { logins: ['leader'] },
  ADMIN_TENANTS: { logins: ADMIN, failure: 'No data' },
  ADMIN_TENANT_DETAIL: { logins: ADMIN, path: '/admin/tenants/demo', failure: 'Tenant not found' },
  ADMIN_FEEDBACK: { logins: ADMIN, failure: 'Nothing here yet' },
  ADMIN_ITEM_ICONS: { logins: ADMIN, failure: 'No items yet' },
  ADMIN_OVERLAY: { logins: ADMIN, failure: 'No one has linked' },
  ADMIN_SETTINGS: { logins: ADMIN, data: 'Off' },
}

/**
 * A visit may lack a `path`, but a stop has one, because the join below fills it in from `ROUTES`.
 */
export type Stop = Visit & { path: string }

/** The stops that one test goes through after signing in once. */
interface Leg {
  /**
   * Becomes part of test titles, which Playwright requires to be unique within a file, so two legs
   * must not share a name.
   */
  name: string
  /**
   * Some of these may be closed to a given account of the group, so a test that walks as one
   * account has to filter them by `logins`.
   */
  stops: Stop[]
}

/**
 * A smaller number means more tests and more sign-ins, a larger one means longer tests against the
 * same time limit.
 */
const STOPS_PER_LEG = 10

/**
 * The visit is spread last, so its own `path` wins: `EVENT_DETAIL` is visited at `/events/1`,
 * while `EVENTS` keeps the address from `ROUTES`. `SIGN_IN` matches no visit and gives no stop.
 */
const STOPS: Stop[] = Object.entries(ROUTES).flatMap(([name, path]) =>
  Object.entries(VISITS).flatMap(([visited, visit]) => (visited === name ? [{ path, ...visit }] : [])),
)

function cutIntoLegs(logins: Login[]): Leg[] {
  // One shared login is enough, so `COMPONENTS_SHOWCASE`, open to `leader` alone, is still part of
  // the clan legs.
  const reachable = STOPS.filter((stop) => stop.logins.some((login) => logins.includes(login)))
  // Rounding up keeps the remainder: 49 clan stops give 5 legs, the last of them with 9 stops. A
  // group that reaches nothing gets no legs.
  return Array.from({ length: Math.ceil(reachable.length / STOPS_PER_LEG) }, (_, index) => {
    const stops = reachable.slice(index * STOPS_PER_LEG, (index + 1) * STOPS_PER_LEG)
    return { name: `${stops.at(0)?.path} to ${stops.at(-1)?.path}`, stops }
  })
}

/**
 * The two groups have no login in common and no visit mixes them, so a page falls into one set of
 * legs only. The 6 console pages fit into a single leg.
 */
export const CLAN_LEGS = cutIntoLegs(EVERYONE)
export const CONSOLE_LEGS = cutIntoLegs(ADMIN)

/** Every page once, each seen by whoever sees the most of it. */
export const FULLEST_LEGS = [
  ...CLAN_LEGS.map((leg) => ({ ...leg, login: 'leader' })),
  ...CONSOLE_LEGS.map((leg) => ({ ...leg, login: 'sysadmin' })),
].map((leg) => ({ ...leg, stops: leg.stops.filter((stop) => !stop.leadsTo) }))
