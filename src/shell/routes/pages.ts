/*
 * Maps page names to components that fetch their code on demand. Building the table calls
 * `lazyPage` for nearly every entry, and that call hands the loader to the idle prefetch at once,
 * so evaluating this module is what queues the prefetching. Pages that share a unit are given the
 * same loader function, and each entry picks its own export out of the loaded module by name. The
 * name is checked against the loader's result, so a misspelt or missing export is a type error and
 * not a blank page.
 */
import { lazyPage, lazyPart } from './lazyPage'

/**
 * Shared by the seven entries from `AdminLayout` to `TenantsPage`, so opening one of them brings
 * the code of the others along. The loader is handed to the prefetch once per entry, but a module
 * that has been loaded is not evaluated again: later calls resolve to the same module object.
 * `FeedbackPage` comes from this unit, whereas `Feedback` is a different page with an import of
 * its own.
 */
const loadConsole = () => import('@/pages/admin/consoleUnit')
/**
 * Serves `DropSplitting` and `DropSplitNew`, which therefore arrive together. `DropSplitBeta` is
 * not part of the unit and has its own import.
 */
const loadClanSplit = () => import('@/pages/drop-splitting/clanSplitUnit')
/**
 * Serves `GuideDetail` and `GuideHowTo`. The `Guides` page is imported separately and is queued
 * after the three location entries, so it comes later in the prefetch order than the reader.
 */
const loadGuideReader = () => import('@/pages/guides/readerUnit')

/**
 * `Locations`, `LocationDetail` and `LocationRules` all load through here, so the setup comes
 * first whichever of them is opened, and also when the prefetch gets there before the user. A
 * second call finds both modules evaluated and does not run the setup again. If the setup fails to
 * load, the function rejects without asking for the unit.
 */
async function loadLocations() {
  // The map's editing extension expects the map library to be set up before it is evaluated.
  await import('@/pages/locations/mapViewSetup')
  // This has to stay a dynamic import after the `await`. A static import would be evaluated before
  // the function ever ran, and starting both imports side by side would leave their order to
  // chance.
  return import('@/pages/locations/locationsUnit')
}

/** Every lazily loaded page. The idle prefetch fetches them in this order. */
export const pages = {
  Activities: lazyPage(() => import('@/pages/events/Activities/Activities'), 'Activities'),
  AdminLayout: lazyPage(loadConsole, 'AdminLayout'),
  AdminSettingsPage: lazyPage(loadConsole, 'AdminSettingsPage'),
  FeedbackPage: lazyPage(loadConsole, 'FeedbackPage'),
  OverlayDevicesPage: lazyPage(loadConsole, 'OverlayDevicesPage'),
  ItemIconsPage: lazyPage(loadConsole, 'ItemIconsPage'),
  TenantDetailPage: lazyPage(loadConsole, 'TenantDetailPage'),
  TenantsPage: lazyPage(loadConsole, 'TenantsPage'),
  Services: lazyPage(() => import('@/pages/settings/Services/Services'), 'Services'),
  AiExtractAccess: lazyPage(() => import('@/pages/settings/AiExtractAccess/AiExtractAccess'), 'AiExtractAccess'),
  BoostCheck: lazyPage(() => import('@/pages/boost-check/BoostCheck/BoostCheck'), 'BoostCheck'),
  BoostCheckConstructor: lazyPage(
    () => import('@/pages/boost-check/BoostCheckConstructor/BoostCheckConstructor'),
    'BoostCheckConstructor',
  ),
  BoostCheckSchemas: lazyPage(
    () => import('@/pages/boost-check/BoostCheckSchemas/BoostCheckSchemas'),
    'BoostCheckSchemas',
  ),
  Changelog: lazyPage(() => import('@/pages/assistant/Changelog/Changelog'), 'Changelog'),
  ClanBudget: lazyPage(() => import('@/pages/drop-splitting/ClanBudget/ClanBudget'), 'ClanBudget'),
  Division: lazyPage(() => import('@/pages/events/Division/Division'), 'Division'),
  DropSplitting: lazyPage(loadClanSplit, 'DropSplitting'),
  DropSplitNew: lazyPage(loadClanSplit, 'DropSplitNew'),
  DropSplitBeta: lazyPage(() => import('@/pages/drop-splitting/DropSplitBeta/DropSplitBeta'), 'DropSplitBeta'),
  EventDetail: lazyPage(() => import('@/pages/events/EventDetail/EventDetail'), 'EventDetail'),
  Events: lazyPage(() => import('@/pages/events/Events/Events'), 'Events'),
  EventsSettings: lazyPage(() => import('@/pages/events/EventsSettings/EventsSettings'), 'EventsSettings'),
  Feedback: lazyPage(() => import('@/pages/assistant/Feedback/Feedback'), 'Feedback'),
  GeneralSkillsWindow: lazyPage(
    () => import('@/pages/skills/GeneralSkillsWindow/GeneralSkillsWindow'),
    'GeneralSkillsWindow',
  ),
  GuideDetail: lazyPage(loadGuideReader, 'GuideDetail'),
  GuideHowTo: lazyPage(loadGuideReader, 'GuideHowTo'),
  Locations: lazyPage(loadLocations, 'Locations'),
  LocationDetail: lazyPage(loadLocations, 'LocationDetail'),
  LocationRules: lazyPage(loadLocations, 'LocationRules'),
  Guides: lazyPage(() => import('@/pages/guides/Guides/Guides'), 'Guides'),
  KMWindowRoute: lazyPage(() => import('@/pages/skills/KMWindowRoute/KMWindowRoute'), 'KMWindowRoute'),
  Vandrel: lazyPage(() => import('@/pages/settings/Vandrel/Vandrel'), 'Vandrel'),
  Leadership: lazyPage(() => import('@/pages/recruiting/Leadership/Leadership'), 'Leadership'),
  MediaLibraryAccess: lazyPage(
    () => import('@/pages/guides/MediaLibraryAccess/MediaLibraryAccess'),
    'MediaLibraryAccess',
  ),
  Members: lazyPage(() => import('@/pages/recruiting/Members/Members'), 'Members'),
  MyParty: lazyPage(() => import('@/pages/parties/MyParty/MyParty'), 'MyParty'),
  Parties: lazyPage(() => import('@/pages/parties/Parties/Parties'), 'Parties'),
  PartiesStatistics: lazyPage(() => import('@/pages/parties/PartiesStatistics/PartiesStatistics'), 'PartiesStatistics'),
  PartyDetail: lazyPage(() => import('@/pages/parties/PartyDetail/PartyDetail'), 'PartyDetail'),
  PartyDropSplitting: lazyPage(
    () => import('@/pages/drop-splitting/PartyDropSplitting/PartyDropSplitting'),
    'PartyDropSplitting',
  ),
  PartySetupList: lazyPage(() => import('@/pages/parties/PartySetupList/PartySetupList'), 'PartySetupList'),
  PartySkillsPage: lazyPage(() => import('@/pages/skills/PartySkillsPage/PartySkillsPage'), 'PartySkillsPage'),
  PartySkillsWindowRoute: lazyPage(
    () => import('@/pages/skills/PartySkillsWindowRoute/PartySkillsWindowRoute'),
    'PartySkillsWindowRoute',
  ),
  ProfileSettings: lazyPage(() => import('@/pages/settings/ProfileSettings/ProfileSettings'), 'ProfileSettings'),
  Recruiting: lazyPage(() => import('@/pages/recruiting/Recruiting/Recruiting'), 'Recruiting'),
  RecruitingStatistics: lazyPage(
    () => import('@/pages/recruiting/RecruitingStatistics/RecruitingStatistics'),
    'RecruitingStatistics',
  ),
  Settings: lazyPage(() => import('@/pages/settings/Settings/Settings'), 'Settings'),
  Shortcuts: lazyPage(() => import('@/pages/skills/Shortcuts/Shortcuts'), 'Shortcuts'),
  Skills: lazyPage(() => import('@/pages/skills/Skills/Skills'), 'Skills'),
  SystemStatus: lazyPage(() => import('@/pages/settings/SystemStatus/SystemStatus'), 'SystemStatus'),
  MumbleSettings: lazyPage(() => import('@/pages/bots/MumbleSettings/MumbleSettings'), 'MumbleSettings'),
  TelegramBotSettings: lazyPage(
    () => import('@/pages/bots/TelegramBotSettings/TelegramBotSettings'),
    'TelegramBotSettings',
  ),
  // A developers' page: not worth prefetching.
  ComponentsShowcase: lazyPart(
    () => import('@/pages/components-showcase/ComponentsShowcase/ComponentsShowcase'),
    'ComponentsShowcase',
  ),
}
