import { useTranslation } from 'react-i18next'
import type { InPartyMemberDrop, InPartyReportEvent } from '@/api/records/partySplit'
import { FormSideModal } from '@/components/form/FormSideModal'
import { useSaveAttendance } from '../queries'
import { attendanceUpdate, attendanceValues } from './attendanceForm'
import { AttendanceTable } from './AttendanceTable'

interface AttendanceModalProps {
  open: boolean
  onClose: () => void
  members: InPartyMemberDrop[]
  event: InPartyReportEvent | undefined
  readOnly: boolean
}

export function AttendanceModal({ open, onClose, members, event, readOnly }: AttendanceModalProps) {
  const { t } = useTranslation()
  const save = useSaveAttendance(onClose)

  return (
    <FormSideModal
      open={open}
      onClose={onClose}
      size="xl"
      title={event && `${t('attendance.title', { type: event.name || event.type })} (${event.date})`}
      submitLabel={t('common.actions.save')}
      initialValues={attendanceValues(members, event)}
      hideFooter={readOnly}
      isLoading={save.isPending}
      onSubmit={(values) => event && !readOnly && save.mutate(attendanceUpdate(event, values))}
    >
      <AttendanceTable members={members} disabled={readOnly} />
    </FormSideModal>
  )
}
