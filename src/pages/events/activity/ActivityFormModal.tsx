/*
 * Edits one activity report in a side modal, from the screenshot and totals to the rows of single
 * members and borrowed players. The report starts out as the list has it and is replaced by the
 * form's own read once that arrives; initial values, validation and submission all use that newer
 * one. Inside the form, the member rows decide how the total fields behave, and the mode decides
 * whether adjustments appear.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { activityQuery } from '@/api/queries/activities'
import type { PartyActivity } from '@/api/records/activity'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { FormSideModal } from '@/components/form/FormSideModal'
import {
  activityFormSchema,
  type ActivityFormMode,
  type ActivityFormValues,
  initialActivityValues,
} from './form/activityForm'
import { ActivityScreenshotField } from './form/ActivityScreenshotField'
import { ActivityAttendedFields, ActivityNotAttendedNotice } from './form/attendance'
import { BorrowSection } from './form/BorrowSection'
import { FormSection } from './form/FormSection'
import { MemberActivitySection } from './form/MemberActivitySection'
import { AdjustmentFields, CountFields, DamageTotalFields } from './form/totalFields'
import { useSubmitActivity } from './form/useSubmitActivity'
import { borrowablePartiesQuery } from './queries'

interface ActivityFormModalProps {
  open: boolean
  onClose: () => void
  /** As its list has it. The form reads the report itself too, because a list may drop it or be older. */
  activity: PartyActivity
  mode: ActivityFormMode
}

/** Fills in or corrects one report. Key it by the report's id. */
export function ActivityFormModal({ open, onClose, activity: listed, mode }: ActivityFormModalProps) {
  const { t } = useTranslation()
  // The party to borrow from is only the picker's current choice, so it stays out of the form
  // values. It outlasts closing the modal for as long as the component is mounted.
  const [borrowPartyId, setBorrowPartyId] = useState('')

  // Until the read succeeds, the default keeps the listed report in use, so there is always one to
  // render. Neither query runs while the modal is closed.
  const { data: activity = listed } = useQuery({ ...activityQuery(listed.id), enabled: open })
  const borrowable = useQuery({ ...borrowablePartiesQuery(activity.partyId), enabled: open })
  const save = useSubmitActivity()

  // Stays as it is while the form is open, whatever somebody else makes of the report meanwhile.
  const [openedStatus, setOpenedStatus] = useState(listed.status)
  // Setting state during render is fine here, because the condition turns false once the two are
  // equal. If a report is opened as PENDING and approved by somebody else, openedStatus stays
  // PENDING until the modal closes and only then catches up.
  if (!open && openedStatus !== listed.status) setOpenedStatus(listed.status)

  // The submission takes "over" from the form's second argument and ignores the plain values.
  // Returning the promise of mutateAsync lets the modal follow the save to its end.
  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="xl"
      title={t('activities.form.title', { event: activity.title })}
      initialValues={initialActivityValues(activity, t)}
      validationSchema={activityFormSchema(Boolean(activity.screenshot))}
      onSubmit={(_values, { over }) => save.mutateAsync({ activity, mode, openedStatus, over })}
    >
      {({ values: { rows, borrowedMembers }, setFieldValue }) => {
        // A single member row is enough to switch both the count and the damage fields; removing
        // the last one switches them back.
        const totalsFromRows = rows.length > 0
        return (
          <>
            <BoundSwitch<ActivityFormValues> name="excludeFromStats" label={t('activities.form.exclude_from_stats')} />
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
                onRowsChange={(next) => setFieldValue('rows', next)}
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
                onBorrowedMembersChange={(change) => setFieldValue('borrowedMembers', change(borrowedMembers))}
              />
            </ActivityAttendedFields>
          </>
        )
      }}
    </FormSideModal>
  )
}
