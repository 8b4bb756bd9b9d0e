import { useTranslation } from 'react-i18next'
import type { InPartyMemberDrop, InPartyReportEvent } from '@/api/records/partySplit'
import { FormSideModal } from '@/components/form/FormSideModal'
import type { FormRead } from '@/components/form/types'
import { toDay, toIsoDate } from '@/utils/dates'
import { useSaveAttendance } from '../queries'
import { attendanceUpdate, attendanceValues, type AttendanceValues } from './attendanceForm'
import { AttendanceTable } from './AttendanceTable'

interface AttendanceModalProps {
  open: boolean
  onClose: () => void
  members: InPartyMemberDrop[]
  event: InPartyReportEvent | undefined
  reads: readonly FormRead[]
  readOnly: boolean
}

export function AttendanceModal({ open, onClose, members, event, reads, readOnly }: AttendanceModalProps) {
  const { t } = useTranslation()
  const save = useSaveAttendance()

  async function submit(values: AttendanceValues) {
    if (event && !readOnly) await save.mutateAsync(attendanceUpdate(event, values))
  }

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="xl"
      title={event && `${t('attendance.title', { type: event.name || event.type })} (${toIsoDate(toDay(event.date))})`}
      submitLabel={t('common.actions.save')}
      initialValues={attendanceValues(members, event)}
      hideFooter={readOnly}
      isLoading={save.isPending}
      reads={reads}
      onSubmit={submit}
    >
      <AttendanceTable members={members} disabled={readOnly} />
    </FormSideModal>
  )
}
