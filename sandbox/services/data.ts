/*
 * Keeps the terms of each clan's optional services, that is the end date and any waiting request,
 * and works out the status shown to the clan. A request is written straight into the terms, and
 * setService later settles it. The status is derived on every read, so it cannot drift from the
 * feature switch.
 */
import { type Feature, isFeatureEnabled, SERVICE_FEATURES, ServiceRequestStatus } from '@tarnwick/common'
import type { ClanService } from '@/api/clanServices'
import { found } from '../core/http'
import type { Clan } from '../core/model'
import { slice } from '../core/slice'
import { dayFromToday } from '../core/time'
import { isDemo } from '../seed/clans'

/** Whether a service runs is not kept here: that is the clan's feature switch. */
const termsOf = slice((clan: Clan): Omit<ClanService, 'status'>[] =>
  SERVICE_FEATURES.map((feature) => ({
    feature,
    activeUntil: isDemo(clan) ? dayFromToday(60) : null,
    requestedAt: null,
    requestedBy: null,
  })),
)

/**
 * Callers write to the result, so it has to be the stored record and not a copy.
 */
export const serviceTerms = (clan: Clan, feature: string) =>
  found(termsOf(clan).find((terms) => terms.feature === feature))

export function clanServices(clan: Clan): ClanService[] {
  return termsOf(clan).map((terms) => {
    // The switch wins over a request: a feature that is already on stays ACTIVE even when
    // requestedAt is set.
    if (isFeatureEnabled(clan.disabledFeatures, terms.feature)) return { ...terms, status: ServiceRequestStatus.ACTIVE }
    return { ...terms, status: terms.requestedAt ? ServiceRequestStatus.REQUESTED : ServiceRequestStatus.OFF }
  })
}

/** The administrator's decision. Either way it settles a waiting request. */
export function setService(clan: Clan, feature: Feature, isActive: boolean, activeUntil: string | null = null): void {
  Object.assign(serviceTerms(clan, feature), {
    activeUntil: isActive ? activeUntil : null,
    requestedAt: null,
    requestedBy: null,
  })
  // Taking the feature out first keeps it from being listed twice when it is switched off twice.
  const others = clan.disabledFeatures.filter((disabled) => disabled !== feature)
  clan.disabledFeatures = isActive ? others : [...others, feature]
}
