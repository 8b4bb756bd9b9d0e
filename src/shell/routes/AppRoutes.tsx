/*
 * Declares the route tree of the app. Sign-in stands alone, while the other pages render inside
 * PrivateLayout, and the console pages additionally sit behind AdminGuard and AdminLayout. Pages
 * are listed in two tables from path to component, which pageRoutes turns into Route elements.
 * React Router ranks routes by how specific they are, so the order within the tables does not
 * decide which page wins.
 */
import type { ComponentType } from 'react'
import { Route, Routes } from 'react-router'
import { ROUTES } from '@/utils/routes'
import { PrivateLayout } from '../layout/PrivateLayout'
import { SignIn } from '../sign-in/SignIn'
import { AdminGuard } from './AdminGuard'
import { assistant, releaseNotes } from './optionalParts'
import { pages } from './pages'
import { Redirect } from './Redirect'

type PagesByPath = Record<string, ComponentType>

/**
 * Two paths may share a component, as MY_PARTY_ACTIVITY and ACTIVITIES do, but a path can occur
 * only once: if two keys had the same value, the later page would silently replace the earlier
 * one.
 */
const CLAN_PAGES: PagesByPath = {
  [ROUTES.MEMBERS]: pages.Members,
  [ROUTES.PARTIES]: pages.Parties,
  [ROUTES.PARTIES_STATISTICS]: pages.PartiesStatistics,
  [ROUTES.PARTY_DETAIL]: pages.PartyDetail,
  [ROUTES.EVENTS]: pages.Events,
  [ROUTES.EVENT_DETAIL]: pages.EventDetail,
  [ROUTES.DIVISION]: pages.Division,
  [ROUTES.SETTINGS]: pages.Settings,
  [ROUTES.SKILLS]: pages.Skills,
  [ROUTES.SHORTCUTS]: pages.Shortcuts,
  [ROUTES.GENERAL_SKILLS_WINDOW]: pages.GeneralSkillsWindow,
  [ROUTES.KM_WINDOW]: pages.KMWindowRoute,
  [ROUTES.PARTY_SKILLS_WINDOW]: pages.PartySkillsWindowRoute,
  [ROUTES.EVENTS_SETTINGS]: pages.EventsSettings,
  [ROUTES.AI_EXTRACT_ACCESS]: pages.AiExtractAccess,
  [ROUTES.MEDIA_LIBRARY_ACCESS]: pages.MediaLibraryAccess,
  [ROUTES.TELEGRAM_BOT_SETTINGS]: pages.TelegramBotSettings,
  [ROUTES.MUMBLE_SETTINGS]: pages.MumbleSettings,
  [ROUTES.MY_PARTY]: pages.MyParty,
  [ROUTES.PARTY_SKILLS]: pages.PartySkillsPage,
  [ROUTES.MY_PARTY_ACTIVITY]: pages.Activities,
  [ROUTES.PARTY_SETUP]: pages.PartySetupList,
  [ROUTES.PARTY_DROP_SPLITTING]: pages.PartyDropSplitting,
  [ROUTES.RECRUITING]: pages.Recruiting,
  [ROUTES.RECRUITING_STATISTICS]: pages.RecruitingStatistics,
  [ROUTES.ACTIVITIES]: pages.Activities,
  [ROUTES.BOOST_CHECK]: pages.BoostCheck,
  [ROUTES.BOOST_CHECK_SCHEMAS]: pages.BoostCheckSchemas,
  [`${ROUTES.BOOST_CHECK_CONSTRUCTOR}/:schemaId`]: pages.BoostCheckConstructor,
  [ROUTES.DROP_SPLITTING]: pages.DropSplitting,
  [ROUTES.DROP_SPLIT_NEW]: pages.DropSplitNew,
  [ROUTES.DROP_SPLIT_NEW_SETTINGS]: pages.DropSplitBeta,
  [ROUTES.LEADERSHIP]: pages.Leadership,
  [ROUTES.CLAN_BUDGET]: pages.ClanBudget,
  [ROUTES.GUIDES]: pages.Guides,
  [ROUTES.GUIDE_HOW_TO]: pages.GuideHowTo,
  [ROUTES.GUIDE_DETAIL]: pages.GuideDetail,
  [ROUTES.LOCATIONS]: pages.Locations,
  [ROUTES.LOCATION_RULES]: pages.LocationRules,
  [ROUTES.LOCATION_DETAIL]: pages.LocationDetail,
  [ROUTES.PROFILE_SETTINGS]: pages.ProfileSettings,
  [ROUTES.SYSTEM_STATUS]: pages.SystemStatus,
  [ROUTES.CHANGELOG]: pages.Changelog,
  [ROUTES.FEEDBACK]: pages.Feedback,
  [ROUTES.SERVICES]: pages.Services,
  [ROUTES.VANDREL]: pages.Vandrel,
  [ROUTES.COMPONENTS_SHOWCASE]: pages.ComponentsShowcase,
}

/**
 * A page listed here is covered by AdminGuard. The same page placed in CLAN_PAGES would render
 * without that check.
 */
const CONSOLE_PAGES: PagesByPath = {
  [ROUTES.ADMIN_TENANTS]: pages.TenantsPage,
  [ROUTES.ADMIN_TENANT_DETAIL]: pages.TenantDetailPage,
  [ROUTES.ADMIN_FEEDBACK]: pages.FeedbackPage,
  [ROUTES.ADMIN_ITEM_ICONS]: pages.ItemIconsPage,
  [ROUTES.ADMIN_OVERLAY]: pages.OverlayDevicesPage,
  [ROUTES.ADMIN_SETTINGS]: pages.AdminSettingsPage,
}

/**
 * Called as a plain function and not used as a component, because Routes accepts only Route
 * elements and fragments as children and throws on anything else.
 */
function pageRoutes(pagesByPath: PagesByPath) {
  return Object.entries(pagesByPath).map(([path, Page]) => <Route key={path} path={path} element={<Page />} />)
}

/** The bot's page has moved under Settings; old links still lead there. */
function MumbleBotRedirect() {
  return <Redirect to={ROUTES.MUMBLE_SETTINGS} />
}

/**
 * Built once when the module loads, as nothing in it depends on props or state. The routes without
 * a path add a layout or a check around their children and leave the address unchanged. AdminGuard
 * is the outer one of its pair, so AdminLayout does not mount for someone who is turned away. An
 * unknown address matches '*', goes to HOME and from there on to EVENTS.
 */
const ROUTE_TREE = (
  <>
    <Route path={ROUTES.SIGN_IN} element={<SignIn />} />
    <Route element={<PrivateLayout releaseNotes={releaseNotes} assistant={assistant} />}>
      <Route path={ROUTES.HOME} element={<Redirect to={ROUTES.EVENTS} />} />
      {pageRoutes(CLAN_PAGES)}
      <Route path={ROUTES.MUMBLE_BOT} element={<MumbleBotRedirect />} />
      <Route element={<AdminGuard />}>
        <Route element={<pages.AdminLayout />}>{pageRoutes(CONSOLE_PAGES)}</Route>
      </Route>
      <Route path="*" element={<Redirect to={ROUTES.HOME} />} />
    </Route>
  </>
)

export function AppRoutes() {
  return <Routes>{ROUTE_TREE}</Routes>
}
