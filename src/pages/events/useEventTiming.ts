import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanEvent } from '@/api/records/event'
import { getEventTiming } from './eventTiming'

/** Worked out anew for a changed record or language, not as time passes. */
export function useEventTiming(event: ClanEvent) {
  const { t, i18n } = useTranslation()
  return useMemo(() => getEventTiming(event, t, i18n.language), [event, t, i18n.language])
}
