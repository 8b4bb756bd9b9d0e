/*
 * Gathers the English texts, one JSON file for each section, into a single tree. A section's
 * property name is the first part of its keys: `common.filters.all_parties` is looked up under
 * `common`, then inside that file's own nesting. The catalogue test flattens this tree and uses it
 * as the model for Ukrainian and Russian, so a key added, removed or moved here has to be matched
 * there. Plural families are the exception, as those languages need more forms than English.
 */
import activities from './activities.json'
import admin from './admin.json'
import aiAssistant from './ai_assistant.json'
import aiExtractAccess from './ai_extract_access.json'
import attendance from './attendance.json'
import autoUpdater from './auto_updater.json'
import boostCheck from './boost_check.json'
import boostCheckConstructor from './boost_check_constructor.json'
import boostCheckSchemas from './boost_check_schemas.json'
import changelogPage from './changelog_page.json'
import clanBudget from './clan_budget.json'
import clanEventDivisionPage from './clan_event_division_page.json'
import clanFeatures from './clan_features.json'
import common from './common.json'
import division from './division.json'
import dropSplitBeta from './drop_split_beta.json'
import dropSplitConfig from './drop_split_config.json'
import dropSplitting from './drop_splitting.json'
import eventDetail from './event_detail.json'
import events from './events.json'
import feedback from './feedback.json'
import forcePasswordChange from './force_password_change.json'
import guides from './guides.json'
import inPartyDropSplitting from './in_party_drop_splitting.json'
import leadership from './leadership.json'
import locations from './locations.json'
import mediaLibrary from './media_library.json'
import mediaLibraryAccess from './media_library_access.json'
import members from './members.json'
import mumbleBot from './mumble_bot.json'
import myParty from './my_party.json'
import myPartyActivity from './my_party_activity.json'
import notifications from './notifications.json'
import online from './online.json'
import parties from './parties.json'
import partyDetail from './party_detail.json'
import partyEvents from './party_events.json'
import partyRoles from './party_roles.json'
import partySetup from './party_setup.json'
import profileSettings from './profile_settings.json'
import recruiting from './recruiting.json'
import recruitingBot from './recruiting_bot.json'
import releaseNotesModal from './release_notes_modal.json'
import services from './services.json'
import settings from './settings.json'
import sidebar from './sidebar.json'
import signIn from './sign_in.json'
import skills from './skills.json'
import systemStatus from './system_status.json'
import telegramBots from './telegram_bots.json'
import tools from './tools.json'
import topbar from './topbar.json'
import tours from './tours.json'
import twoFactor from './two_factor.json'
import userMenu from './user_menu.json'
import viewAs from './view_as.json'

/**
 * The import names are local, but the property names are part of every key: renaming
 * `ai_assistant` would break each lookup that begins with it, while renaming `aiAssistant` touches
 * this module alone. The order counts too, since the catalogue test compares the keys as an
 * ordered list; a section moved here must move in the other languages as well. A new section needs
 * its import, its entry here and an entry at the same place in each of the others. An imported
 * file that is not listed here adds no keys, so its texts cannot be found.
 */
export const translation = {
  activities,
  admin,
  ai_assistant: aiAssistant,
  ai_extract_access: aiExtractAccess,
  attendance,
  auto_updater: autoUpdater,
  boost_check: boostCheck,
  boost_check_constructor: boostCheckConstructor,
  boost_check_schemas: boostCheckSchemas,
  changelog_page: changelogPage,
  clan_budget: clanBudget,
  clan_event_division_page: clanEventDivisionPage,
  clan_features: clanFeatures,
  common,
  division,
  drop_split_beta: dropSplitBeta,
  drop_split_config: dropSplitConfig,
  drop_splitting: dropSplitting,
  event_detail: eventDetail,
  events,
  feedback,
  force_password_change: forcePasswordChange,
  guides,
  in_party_drop_splitting: inPartyDropSplitting,
  leadership,
  locations,
  media_library: mediaLibrary,
  media_library_access: mediaLibraryAccess,
  members,
  mumble_bot: mumbleBot,
  my_party: myParty,
  my_party_activity: myPartyActivity,
  notifications,
  online,
  parties,
  party_detail: partyDetail,
  party_events: partyEvents,
  party_roles: partyRoles,
  party_setup: partySetup,
  profile_settings: profileSettings,
  recruiting,
  recruiting_bot: recruitingBot,
  release_notes_modal: releaseNotesModal,
  services,
  settings,
  sidebar,
  sign_in: signIn,
  skills,
  system_status: systemStatus,
  telegram_bots: telegramBots,
  tools,
  topbar,
  tours,
  two_factor: twoFactor,
  user_menu: userMenu,
  view_as: viewAs,
}
