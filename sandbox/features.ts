/*
 * Collects the route groups of the sandbox's features into one array, so that whoever builds the
 * server can register them in a single pass. The event, event type, feedback and guide modules
 * each create their group with createRoutes and attach handlers as the module loads, so importing
 * this list is enough to have those groups filled. A new group needs both an import here and an
 * entry in the array; with the import alone its paths are not part of the list.
 */
import { activityRoutes } from './activity/routes'
import { adminRoutes } from './admin/routes'
import { adminUserRoutes } from './admin/userRoutes'
import { assistantRoutes } from './assistant/routes'
import { authRoutes } from './auth/routes'
import { twoFactorRoutes } from './auth/twoFactor'
import { boostCheckRoutes } from './boost-check/routes'
import { boostSchemaRoutes } from './boost-check/schemaRoutes'
import { boostTreeRoutes } from './boost-check/treeRoutes'
import { mumbleRoutes } from './bots/mumbleRoutes'
import { telegramRoutes } from './bots/telegramRoutes'
import { budgetRoutes } from './budget/routes'
import { divisionRoutes } from './events/divisionRoutes'
import { clanSplitRoutes } from './drop-splitting/routes'
import { eventRoutes } from './events/routes'
import { eventTypeRoutes } from './events/typeRoutes'
import { feedbackRoutes } from './feedback/routes'
import { leadershipRoutes } from './leadership/routes'
import { guideRoutes } from './guides/routes'
import { itemIconRoutes } from './item-icons/routes'
import { mediaImageRoutes } from './media/imageRoutes'
import { mediaSectionRoutes } from './media/sectionRoutes'
import { claimRoutes } from './locations/claimRoutes'
import { locationRoutes } from './locations/routes'
import { spotRoutes } from './locations/spotRoutes'
import { memberRoutes } from './members/routes'
import { notificationRoutes } from './notifications/routes'
import { partyMemberRoutes } from './parties/memberRoutes'
import { partyRoutes } from './parties/routes'
import { partyStatisticsRoutes } from './parties/statisticsRoutes'
import { partyTypeRoutes } from './parties/typeRoutes'
import { partySplitRoutes } from './party-split/routes'
import { recruitingBotRoutes } from './recruiting/bot'
import { recruitingRoutes } from './recruiting/routes'
import { profileRoutes } from './profile/routes'
import { serviceRoutes } from './services/routes'
import { allowanceRoutes } from './settings/allowanceRoutes'
import { settingRoutes } from './settings/routes'
import { skillRoutes } from './skills/routes'

/**
 * The groups carry full paths, such as '/clan-events' or '/user-feedback', so they need no prefix
 * of their own when mounted. Two groups can share a first segment, as eventRoutes and
 * eventTypeRoutes do, so look for overlapping patterns in the neighbouring groups before adding a
 * path. The sequence here is independent of the imports above: divisionRoutes is imported before
 * eventRoutes but listed after it.
 */
export const FEATURE_ROUTES = [
  authRoutes,
  twoFactorRoutes,
  notificationRoutes,
  assistantRoutes,
  feedbackRoutes,
  memberRoutes,
  recruitingRoutes,
  recruitingBotRoutes,
  leadershipRoutes,
  partyRoutes,
  partyMemberRoutes,
  partyStatisticsRoutes,
  partyTypeRoutes,
  eventRoutes,
  eventTypeRoutes,
  divisionRoutes,
  activityRoutes,
  settingRoutes,
  telegramRoutes,
  mumbleRoutes,
  allowanceRoutes,
  profileRoutes,
  serviceRoutes,
  skillRoutes,
  mediaSectionRoutes,
  mediaImageRoutes,
  guideRoutes,
  itemIconRoutes,
  clanSplitRoutes,
  partySplitRoutes,
  budgetRoutes,
  locationRoutes,
  spotRoutes,
  claimRoutes,
  boostCheckRoutes,
  boostSchemaRoutes,
  boostTreeRoutes,
  adminRoutes,
  adminUserRoutes,
]
