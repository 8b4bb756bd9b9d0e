import { ROUTES } from '@/utils/routes'
import type { Login } from '../../sandbox/accounts'

const CLAN_LEADERS: Login[] = ['leader', 'coleader']
const ALL_LEADERS: Login[] = [...CLAN_LEADERS, 'partyleader', 'subleader']
export const EVERYONE: Login[] = [...ALL_LEADERS, 'member']
const ADMIN: Login[] = ['sysadmin']

interface Visit {
  /** Those who may see the page. */
  logins: Login[]
  /** For a route with parameters, the address of a demo record. */
  path?: string
  leadsTo?: string
  /** What the page says, in English, while its reads fail. A page that needs no read has none. */
  failure?: string
}

/** A route that is missing here is a type error. The sign-in page is visited signed out, by a test of its own. */
const VISITS: Record<Exclude<keyof typeof ROUTES, 'SIGN_IN'>, Visit> = {
  HOME: { logins: EVERYONE, leadsTo: ROUTES.EVENTS },
  EVENT_DETAIL: { logins: EVERYONE, path: '/events/1' },
  EVENTS: { logins: EVERYONE },
  DIVISION: { logins: EVERYONE, path: '/events/1/divisions/1' },
  EVENTS_SETTINGS: { logins: CLAN_LEADERS },
  ACTIVITIES: { logins: EVERYONE },
  MY_PARTY_ACTIVITY: { logins: EVERYONE },
  SKILLS: { logins: EVERYONE },
  SHORTCUTS: { logins: EVERYONE },
  PARTY_SKILLS: { logins: EVERYONE },
  GENERAL_SKILLS_WINDOW: { logins: EVERYONE },
  PARTY_SKILLS_WINDOW: { logins: EVERYONE },
  KM_WINDOW: { logins: EVERYONE, path: '/km-window/1' },
  PARTIES: { logins: EVERYONE },
  PARTIES_STATISTICS: { logins: EVERYONE },
  PARTY_DETAIL: { logins: EVERYONE, path: '/parties/1' },
  MY_PARTY: { logins: EVERYONE },
  PARTY_SETUP: { logins: EVERYONE },
  MEMBERS: { logins: CLAN_LEADERS },
  RECRUITING: { logins: ALL_LEADERS },
  RECRUITING_STATISTICS: { logins: ALL_LEADERS },
  LEADERSHIP: { logins: EVERYONE },
  BOOST_CHECK: { logins: EVERYONE },
  BOOST_CHECK_SCHEMAS: { logins: CLAN_LEADERS },
  BOOST_CHECK_CONSTRUCTOR: { logins: CLAN_LEADERS, path: '/boost-check/constructor/1' },
  DROP_SPLITTING: { logins: EVERYONE },
  DROP_SPLIT_NEW: { logins: EVERYONE },
  DROP_SPLIT_NEW_SETTINGS: { logins: CLAN_LEADERS },
  PARTY_DROP_SPLITTING: { logins: EVERYONE },
  CLAN_BUDGET: { logins: EVERYONE },
  GUIDES: { logins: EVERYONE },
  GUIDE_HOW_TO: { logins: EVERYONE },
  GUIDE_DETAIL: { logins: EVERYONE, path: '/guides/1' },
  MEDIA_LIBRARY_ACCESS: { logins: CLAN_LEADERS },
  LOCATIONS: { logins: EVERYONE },
  LOCATION_RULES: { logins: EVERYONE },
  LOCATION_DETAIL: { logins: EVERYONE, path: '/locations/1' },
  MUMBLE_BOT: { logins: CLAN_LEADERS, leadsTo: ROUTES.MUMBLE_SETTINGS },
  SETTINGS: { logins: EVERYONE },
  MUMBLE_SETTINGS: { logins: CLAN_LEADERS },
  TELEGRAM_BOT_SETTINGS: { logins: ALL_LEADERS },
  AI_EXTRACT_ACCESS: { logins: CLAN_LEADERS },
  PROFILE_SETTINGS: { logins: EVERYONE },
  SYSTEM_STATUS: { logins: CLAN_LEADERS },
  SERVICES: { logins: CLAN_LEADERS },
  VANDREL: { logins: EVERYONE },
  CHANGELOG: { logins: EVERYONE },
  FEEDBACK: { logins: EVERYONE },
  COMPONENTS_SHOWCASE: { logins: ['leader'] },
  ADMIN_TENANTS: { logins: ADMIN },
  ADMIN_TENANT_DETAIL: { logins: ADMIN, path: '/admin/tenants/demo' },
  ADMIN_FEEDBACK: { logins: ADMIN },
  ADMIN_ITEM_ICONS: { logins: ADMIN },
  ADMIN_OVERLAY: { logins: ADMIN },
  ADMIN_SETTINGS: { logins: ADMIN },
}

export type Stop = Visit & { path: string }

/** The stops that one test goes through after signing in once. */
interface Leg {
  name: string
  stops: Stop[]
}

const STOPS_PER_LEG = 10

const STOPS: Stop[] = Object.entries(ROUTES).flatMap(([name, path]) =>
  Object.entries(VISITS).flatMap(([visited, visit]) => (visited === name ? [{ path, ...visit }] : [])),
)

function cutIntoLegs(logins: Login[]): Leg[] {
  const reachable = STOPS.filter((stop) => stop.logins.some((login) => logins.includes(login)))
  return Array.from({ length: Math.ceil(reachable.length / STOPS_PER_LEG) }, (_, index) => {
    const stops = reachable.slice(index * STOPS_PER_LEG, (index + 1) * STOPS_PER_LEG)
    return { name: `${stops.at(0)?.path} to ${stops.at(-1)?.path}`, stops }
  })
}

export const CLAN_LEGS = cutIntoLegs(EVERYONE)
export const CONSOLE_LEGS = cutIntoLegs(ADMIN)

/** Every page once, each seen by whoever sees the most of it. */
export const FULLEST_LEGS = [
  ...CLAN_LEGS.map((leg) => ({ ...leg, login: 'leader' })),
  ...CONSOLE_LEGS.map((leg) => ({ ...leg, login: 'sysadmin' })),
].map((leg) => ({ ...leg, stops: leg.stops.filter((stop) => !stop.leadsTo) }))
