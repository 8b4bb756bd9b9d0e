/*
 * Opens the attendance of one event in a side modal, as a form with a row for each member.
 * `attendanceValues` fills the form from the members and the event, `AttendanceTable` edits it,
 * and `submit` hands the result to the save mutation together with the filters.
 */
import { useTranslation } from 'react-i18next'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { InPartyMemberDrop, InPartyReportEvent } from '@/api/records/partySplit'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { Submission } from '@/components/form/types'
import { Typography } from '@/components/Typography/Typography'
import { toDay, toIsoDate } from '@/utils/dates'
import { useSaveAttendance } from '../queries'
import { attendanceValues, type AttendanceValues } from './attendanceForm'
import { AttendanceTable } from './AttendanceTable'

interface AttendanceModalProps {
  open: boolean
  onClose: () => void
  filters: DropSplitFilterValue
  members: InPartyMemberDrop[]
  /**
   * While undefined, the modal has no title and a submit saves nothing.
   */
  event: InPartyReportEvent | undefined
  readOnly: boolean
}

export function AttendanceModal({ open, onClose, filters, members, event, readOnly }: AttendanceModalProps) {
  const { t } = useTranslation()
  const save = useSaveAttendance()

  async function submit(values: AttendanceValues, { over }: Submission<AttendanceValues>) {
    // Read-only mode already hides the footer; the check here also stops a submit that arrives
    // some other way. Awaiting the mutation lets a failed save reach the form as a rejection.
    if (event && !readOnly) await save.mutateAsync({ filters, event, values, over })
  }

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="xl"
      title={
        event && (
          // Unlike a plain title it wraps: on a phone the date would be cut off.
          <Typography tag="h2" type="l-strong">
            {t('attendance.title', { type: event.name || event.type })}{' '}
            <Typography type="l-strong" noWrap>
              ({toIsoDate(toDay(event.date))})
            </Typography>
          </Typography>
        )
      }
      submitLabel={t('common.actions.save')}
      initialValues={attendanceValues(members, event)}
      hideFooter={readOnly}
      onSubmit={submit}
    >
      <AttendanceTable members={members} disabled={readOnly} />
    </FormSideModal>
  )
}
