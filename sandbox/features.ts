import { authRoutes } from './auth/routes'
import { twoFactorRoutes } from './auth/twoFactor'
import { eventRoutes } from './events/routes'
import { feedbackRoutes } from './feedback/routes'
import { memberRoutes } from './members/routes'
import { notificationRoutes } from './notifications/routes'
import { partyRoutes } from './parties/routes'
import { settingRoutes } from './settings/routes'

export const FEATURE_ROUTES = [
  authRoutes,
  twoFactorRoutes,
  notificationRoutes,
  feedbackRoutes,
  memberRoutes,
  partyRoutes,
  eventRoutes,
  settingRoutes,
]
