/*
 * Keeps the page number and the status, party and event type filters of a report list in one state
 * object, next to the options to choose from. Each change goes through one function, which sets
 * the state and then calls the caller's callback.
 */
import type { ActivityReportStatus } from '@tarnwick/common'
import { useState } from 'react'
import { useClanEventTypeOptions } from '@/hooks/useClanEventTypeOptions'
import { usePartyOptions } from '@/hooks/usePartyOptions'
import type { ActivityFormMode } from '../activity/form/activityForm'

export function useActivityFilters(mode: ActivityFormMode, defaultStatus: ActivityReportStatus, onChange: () => void) {
  const [{ page, ...chosen }, setState] = useState({
    page: 1,
    statusFilter: defaultStatus,
    partyId: '',
    eventTypeId: '',
  })
  const eventTypeOptions = useClanEventTypeOptions({ includeInactive: true })
  const partyOptions = usePartyOptions({ enabled: mode === 'cl' })

  function change(fields: Partial<typeof chosen & { page: number }>) {
    // Page 1 stands before the spread fields, so a new filter goes back to the first page while
    // onPageChange overrides it. From page 4, a new status gives page 1, but change({ page: 5 })
    // gives 5.
    setState((state) => ({ ...state, page: 1, ...fields }))
    onChange()
  }

  const onPageChange = (next: number) => change({ page: next })
  return {
    page,
    onPageChange,
    filters: {
      ...chosen,
      partyOptions,
      eventTypeOptions,
      onStatusFilterChange: (statusFilter: ActivityReportStatus) => change({ statusFilter }),
      onPartyChange: (partyId = '') => change({ partyId }),
      onEventTypeChange: (eventTypeId = '') => change({ eventTypeId }),
    },
    getPagination: (totalPages: number) => ({ currentPage: page, totalPages, onPageChange }),
  }
}

export type ActivityFilters = ReturnType<typeof useActivityFilters>['filters']
export type ActivityPagination = ReturnType<ReturnType<typeof useActivityFilters>['getPagination']>
