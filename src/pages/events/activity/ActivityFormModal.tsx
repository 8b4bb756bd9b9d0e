import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { PartyActivity } from '@/api/records/activity'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { FormSideModal } from '@/components/form/FormSideModal'
import { activityFormSchema, type ActivityFormMode, initialActivityValues } from './form/activityForm'
import { ActivityScreenshotField } from './form/ActivityScreenshotField'
import { ActivityAttendedFields, ActivityNotAttendedNotice } from './form/attendance'
import { BorrowSection } from './form/BorrowSection'
import { FormSection } from './form/FormSection'
import { MemberActivitySection } from './form/MemberActivitySection'
import { borrowedEntriesOf, memberRowsOf } from './form/roster'
import { AdjustmentFields, CountFields, DamageTotalFields } from './form/totalFields'
import { useSubmitActivity } from './form/useSubmitActivity'
import { borrowablePartiesQuery } from './queries'

interface ActivityFormModalProps {
  open: boolean
  onClose: () => void
  activity: PartyActivity
  mode: ActivityFormMode
}

/** Fills in or corrects one report. Key it by the report's id. */
export function ActivityFormModal({ open, onClose, activity, mode }: ActivityFormModalProps) {
  const { t } = useTranslation()
  const [rows, setRows] = useState(() => memberRowsOf(activity))
  const [borrowedMembers, setBorrowedMembers] = useState(() => borrowedEntriesOf(activity, t))
  const [borrowPartyId, setBorrowPartyId] = useState('')

  const [wasOpen, setWasOpen] = useState(open)
  if (open !== wasOpen) {
    setWasOpen(open)
    if (open) {
      setRows(memberRowsOf(activity))
      setBorrowedMembers(borrowedEntriesOf(activity, t))
    }
  }

  const borrowable = useQuery({ ...borrowablePartiesQuery(activity.partyId), enabled: open })
  const { submitActivity, isSubmitting } = useSubmitActivity(activity, mode, onClose)
  const totalsFromRows = rows.length > 0

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="xl"
      title={t('activities.form.title', { event: activity.title })}
      initialValues={initialActivityValues(activity)}
      enableReinitialize
      validationSchema={activityFormSchema(Boolean(activity.screenshot))}
      isLoading={isSubmitting}
      onSubmit={(values) => submitActivity({ values, rows, borrowedMembers })}
    >
      <BoundSwitch name="excludeFromStats" label={t('activities.form.exclude_from_stats')} />
      <ActivityNotAttendedNotice />
      <ActivityAttendedFields>
        <ActivityScreenshotField existingScreenshot={activity.screenshot} />
      </ActivityAttendedFields>
      <CountFields mode={mode} totalsFromRows={totalsFromRows} />
      <ActivityAttendedFields>
        <DamageTotalFields totalsFromRows={totalsFromRows} />
        <MemberActivitySection
          activity={activity}
          borrowedMembers={borrowedMembers}
          rows={rows}
          onRowsChange={setRows}
        />
        {mode === 'cl' && (
          <FormSection title={t('activities.form.adjustments')}>
            <AdjustmentFields />
          </FormSection>
        )}
        <BorrowSection
          availableParties={borrowable.data?.parties ?? []}
          selectedPartyId={borrowPartyId}
          onSelectedPartyIdChange={setBorrowPartyId}
          borrowedMembers={borrowedMembers}
          onBorrowedMembersChange={setBorrowedMembers}
        />
      </ActivityAttendedFields>
    </FormSideModal>
  )
}
