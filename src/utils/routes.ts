/*
 * Holds the page paths in one table and derives from it the route type, the overlay check and the
 * filled-in addresses. A path with placeholders goes through `buildPath`, which takes the names it
 * requires from the literal text of the route. Two overlay paths come from the host's messages
 * module, so a change there changes the routes here too.
 */
import { HOST_OVERLAY_ROUTES } from '@host/messages'
import { fillPathParams, type PathParams } from './pathParams'

/**
 * `as const` keeps every path a literal type. Widened to `string`, the paths would no longer tell
 * `buildPath` which parameters to demand.
 */
export const ROUTES = {
  SIGN_IN: '/sign-in',
  HOME: '/',
  MEMBERS: '/members',
  PARTIES: '/parties',
  PARTIES_STATISTICS: '/parties/statistics',
  PARTY_DETAIL: '/parties/:id',
  EVENTS: '/events',
  EVENT_DETAIL: '/events/:id',
  DIVISION: '/events/:eventId/divisions/:divisionId',
  SETTINGS: '/settings',
  SKILLS: '/skills',
  SHORTCUTS: '/shortcuts',
  GENERAL_SKILLS_WINDOW: HOST_OVERLAY_ROUTES.general,
  KM_WINDOW: '/km-window/:divisionId',
  EVENTS_SETTINGS: '/events-settings',
  AI_EXTRACT_ACCESS: '/ai-extract-access',
  MEDIA_LIBRARY_ACCESS: '/media-library-access',
  TELEGRAM_BOT_SETTINGS: '/telegram-bot-settings',
  ACTIVITIES: '/activities',
  MY_PARTY_ACTIVITY: '/my-party-activity',
  MY_PARTY: '/my-party',
  PARTY_SKILLS: '/party-skills',
  PARTY_SKILLS_WINDOW: HOST_OVERLAY_ROUTES.party,
  PARTY_SETUP: '/party-setup',
  PARTY_DROP_SPLITTING: '/party-drop-splitting',
  LOCATIONS: '/locations',
  LOCATION_RULES: '/locations/rules',
  LOCATION_DETAIL: '/locations/:id',
  RECRUITING: '/recruiting',
  RECRUITING_STATISTICS: '/recruiting/statistics',
  BOOST_CHECK: '/boost-check',
  BOOST_CHECK_SCHEMAS: '/boost-check/schemas',
  BOOST_CHECK_CONSTRUCTOR: '/boost-check/constructor',
  DROP_SPLITTING: '/drop-splitting',
  DROP_SPLIT_NEW: '/drop-split-new',
  DROP_SPLIT_NEW_SETTINGS: '/drop-split-new/settings',
  LEADERSHIP: '/leadership',
  CLAN_BUDGET: '/clan-budget',
  GUIDES: '/guides',
  GUIDE_HOW_TO: '/guides/how-to-write',
  GUIDE_DETAIL: '/guides/:id',
  MUMBLE_BOT: '/bots/mumble',
  MUMBLE_SETTINGS: '/settings/mumble',
  PROFILE_SETTINGS: '/profile-settings',
  SYSTEM_STATUS: '/system-status',
  ADMIN_TENANTS: '/admin/tenants',
  ADMIN_TENANT_DETAIL: '/admin/tenants/:slug',
  ADMIN_FEEDBACK: '/admin/feedback',
  ADMIN_ITEM_ICONS: '/admin/item-icons',
  ADMIN_OVERLAY: '/admin/overlay',
  ADMIN_SETTINGS: '/admin/settings',
  CHANGELOG: '/changelog',
  FEEDBACK: '/feedback',
  SERVICES: '/services',
  COMPONENTS_SHOWCASE: '/components-showcase',
  VANDREL: '/tools/vandrel',
} as const

export type Route = (typeof ROUTES)[keyof typeof ROUTES]

/** The pages that are small windows of their own, without the frame. */
const OVERLAY_ROUTES = [ROUTES.GENERAL_SKILLS_WINDOW, ROUTES.PARTY_SKILLS_WINDOW, ROUTES.KM_WINDOW]

/** The route as far as its first placeholder. */
export const startOfRoute = (route: string) => route.replace(/:.*/, '')

/**
 * Compares beginnings, so "/km-window/7" matches the "/km-window/" left of its route. A route that
 * shortens to "/" must stay out of the overlay list, as it would match every path.
 */
export const isOverlayPath = (path: string) => OVERLAY_ROUTES.some((route) => path.startsWith(startOfRoute(route)))

/** `buildPath(ROUTES.PARTY_DETAIL, { id: 12 })` gives "/parties/12". */
export function buildPath<Path extends string>(route: Path, params: PathParams<Path>): string {
  // An id of 0 is filled in as "0", while an empty string leaves ":id" in the path. A slash inside
  // a value is encoded and adds no segment.
  return fillPathParams(route, params)
}
