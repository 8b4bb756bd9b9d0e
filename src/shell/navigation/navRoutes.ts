/*
 * Maps the address of a page to the navigation entry it belongs to. navIdForPath first tests the
 * pages grouped under Settings, then walks NAV_ROUTES in insertion order and returns the id of the
 * first route that begins the path. Tools join the same map through TOOLS_LIST, so adding one
 * there is enough for its page to be matched. Matching is by plain text prefix, which makes the
 * order of the map part of its behaviour.
 */
import { IconVandrel } from '@/components/icons/IconVandrel'
import { ROUTES } from '@/utils/routes'

/**
 * MY_PARTY_GROUP, PARTIES_MANAGEMENT, RECRUITING_GROUP and TOOLS_GROUP have no entry in
 * NAV_ROUTES, so navIdForPath cannot return them.
 */
export const NAV_IDS = {
  EVENTS: 'events',
  MY_PARTY_GROUP: 'my-party-group',
  MY_PARTY: 'my-party',
  MY_PARTY_ACTIVITY: 'my-party-activity',
  PARTY_SKILLS: 'party-skills',
  PARTY_DROP_SPLITTING: 'party-drop-splitting',
  PARTIES_MANAGEMENT: 'parties-management',
  PARTIES: 'parties',
  PARTIES_STATISTICS: 'parties-statistics',
  ACTIVITIES: 'activities',
  PARTY_SETUP: 'party-setup',
  BOOST_CHECK: 'boost-check',
  LEADERSHIP: 'leadership',
  MEMBERS: 'members',
  RECRUITING_GROUP: 'recruiting-group',
  RECRUITING: 'recruiting',
  RECRUITING_STATISTICS: 'recruiting-statistics',
  DROP_SPLITTING: 'drop-splitting',
  DROP_SPLIT_NEW: 'drop-split-new',
  CLAN_BUDGET: 'clan-budget',
  GUIDES: 'guides',
  LOCATIONS: 'locations',
  SETTINGS: 'settings',
  SYSTEM_STATUS: 'system-status',
  TOOLS_GROUP: 'tools-group',
  PROFILE_SETTINGS: 'profile-settings',
  CHANGELOG: 'changelog',
  FEEDBACK: 'feedback',
  SERVICES: 'services',
  ADMIN_TENANTS: 'admin-tenants',
  ADMIN_FEEDBACK: 'admin-feedback',
  ADMIN_ITEM_ICONS: 'admin-item-icons',
  ADMIN_OVERLAY: 'admin-overlay',
} as const

/**
 * Spread in at the end of NAV_ROUTES. An id that equals an earlier key would replace that key's
 * route in place, so tool ids have to differ from the values of NAV_IDS.
 */
export const TOOLS_LIST = [
  { id: 'vandrel', icon: IconVandrel, nameKey: 'tools.overlay.name', route: ROUTES.VANDREL },
] as const

/** Looked up in this order, so a route stands before any route that is a prefix of it. */
export const NAV_ROUTES: ReadonlyMap<string, string> = new Map<string, string>([
  [NAV_IDS.ADMIN_TENANTS, ROUTES.ADMIN_TENANTS],
  [NAV_IDS.ADMIN_FEEDBACK, ROUTES.ADMIN_FEEDBACK],
  [NAV_IDS.ADMIN_ITEM_ICONS, ROUTES.ADMIN_ITEM_ICONS],
  [NAV_IDS.ADMIN_OVERLAY, ROUTES.ADMIN_OVERLAY],
  [NAV_IDS.PARTY_SETUP, ROUTES.PARTY_SETUP],
  [NAV_IDS.PARTIES_STATISTICS, ROUTES.PARTIES_STATISTICS],
  [NAV_IDS.PARTIES, ROUTES.PARTIES],
  [NAV_IDS.ACTIVITIES, ROUTES.ACTIVITIES],
  [NAV_IDS.MY_PARTY_ACTIVITY, ROUTES.MY_PARTY_ACTIVITY],
  [NAV_IDS.MY_PARTY, ROUTES.MY_PARTY],
  [NAV_IDS.PARTY_SKILLS, ROUTES.PARTY_SKILLS],
  [NAV_IDS.PARTY_DROP_SPLITTING, ROUTES.PARTY_DROP_SPLITTING],
  [NAV_IDS.MEMBERS, ROUTES.MEMBERS],
  [NAV_IDS.RECRUITING_STATISTICS, ROUTES.RECRUITING_STATISTICS],
  [NAV_IDS.RECRUITING, ROUTES.RECRUITING],
  [NAV_IDS.EVENTS, ROUTES.EVENTS],
  [NAV_IDS.BOOST_CHECK, ROUTES.BOOST_CHECK],
  [NAV_IDS.LEADERSHIP, ROUTES.LEADERSHIP],
  [NAV_IDS.DROP_SPLITTING, ROUTES.DROP_SPLITTING],
  [NAV_IDS.DROP_SPLIT_NEW, ROUTES.DROP_SPLIT_NEW],
  [NAV_IDS.CLAN_BUDGET, ROUTES.CLAN_BUDGET],
  [NAV_IDS.GUIDES, ROUTES.GUIDES],
  [NAV_IDS.LOCATIONS, ROUTES.LOCATIONS],
  [NAV_IDS.PROFILE_SETTINGS, ROUTES.PROFILE_SETTINGS],
  [NAV_IDS.SETTINGS, ROUTES.SETTINGS],
  [NAV_IDS.SYSTEM_STATUS, ROUTES.SYSTEM_STATUS],
  [NAV_IDS.CHANGELOG, ROUTES.CHANGELOG],
  [NAV_IDS.FEEDBACK, ROUTES.FEEDBACK],
  [NAV_IDS.SERVICES, ROUTES.SERVICES],
  ...TOOLS_LIST.map((tool) => [tool.id, tool.route] as const),
])

/** Pages that are reached from Settings and count as part of that entry. */
const SETTINGS_SUBROUTES = [
  ROUTES.SKILLS,
  ROUTES.SHORTCUTS,
  ROUTES.EVENTS_SETTINGS,
  ROUTES.AI_EXTRACT_ACCESS,
  ROUTES.MEDIA_LIBRARY_ACCESS,
  ROUTES.TELEGRAM_BOT_SETTINGS,
  ROUTES.MUMBLE_SETTINGS,
]

export function navIdForPath(path: string): string {
  // This test has to come first: '/events-settings' also begins with '/events', so the loop below
  // could hand it to Events.
  if (SETTINGS_SUBROUTES.some((route) => path.startsWith(route))) return NAV_IDS.SETTINGS
  for (const [id, route] of NAV_ROUTES) {
    // No slash is required after the match, so '/party-skills-window' falls under '/party-skills'
    // just as '/parties/12' falls under '/parties'.
    if (path.startsWith(route)) return id
  }
  // A path that no route begins, such as '/km-window/3', counts as part of Events.
  return NAV_IDS.EVENTS
}
