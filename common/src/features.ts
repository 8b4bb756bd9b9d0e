import { Feature } from './enums/features'

/** Features that a clan requests as a service rather than simply has switched on. */
export const SERVICE_FEATURES: readonly Feature[] = [Feature.AI_ASSISTANT]

export function isFeatureEnabled(disabledFeatures: readonly Feature[] | null | undefined, feature: Feature): boolean {
  return !disabledFeatures?.includes(feature)
}
