import { isFeatureEnabled, type Feature } from '@tarnwick/common'
import { useState } from 'react'
import { isSystemAdmin } from '@/store/session'
import { useMe } from './useMe'

/** A feature counts as on until the server says that the clan lacks it. */
export function useFeatureEnabled(feature: Feature): boolean {
  const [isAdmin] = useState(isSystemAdmin)
  const { data } = useMe({ enabled: !isAdmin })
  return isFeatureEnabled(data?.disabledFeatures, feature)
}
