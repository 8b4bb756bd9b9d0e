/*
 * Turns the clan's event types into select options, leaving out inactive ones unless asked, with
 * the id as a string value.
 */
import { useMemo } from 'react'
import type { PortraitOption } from '@/utils/options'
import { useClanEventTypes } from './useClanEventTypes'

export function useClanEventTypeOptions({ includeInactive = false } = {}): PortraitOption[] {
  const { types } = useClanEventTypes()
  // The array keeps its identity until the types or the flag change.
  return useMemo(
    () =>
      types
        .filter((type) => includeInactive || type.isActive)
        .map(({ id, title, logoUrl, imageUrl }) => ({
          value: String(id),
          label: title,
          avatar: { src: logoUrl || imageUrl || undefined, text: title },
        })),
    [types, includeInactive],
  )
}
