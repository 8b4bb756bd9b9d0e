/*
 * Shows or hides parts of the activity form by its `excludeFromStats` value, which the components
 * read from the form state, so they must be rendered inside that form.
 */
import type { PropsWithChildren } from 'react'
import { useTranslation } from 'react-i18next'
import { Alert } from '@/components/Alert/Alert'
import { useFormState } from '@/components/form/useFormState'
import type { ActivityFormValues } from './activityForm'

const useIsExcluded = () => useFormState<ActivityFormValues>().values.excludeFromStats

/**
 * Hidden children are unmounted, not just disabled, so state of their own is lost when the flag
 * changes.
 */
export function ActivityAttendedFields({ children }: PropsWithChildren) {
  return useIsExcluded() ? null : children
}

export function ActivityNotAttendedFields({ children }: PropsWithChildren) {
  return useIsExcluded() ? children : null
}

export function ActivityNotAttendedNotice() {
  const { t } = useTranslation()
  return (
    <ActivityNotAttendedFields>
      <Alert color="info">{t('activities.form.exclude_from_stats_hint')}</Alert>
    </ActivityNotAttendedFields>
  )
}
