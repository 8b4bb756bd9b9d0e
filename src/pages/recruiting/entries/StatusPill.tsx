/*
 * Shows a status as a coloured pill with its translated name.
 */
import { RecruitingStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Status } from '@/components/Status/Status'
import { lowerCase } from '@/utils/text'
import { RECRUITING_STATUS_TONES } from './statuses'

export function StatusPill({ status, className }: { status: RecruitingStatus; className?: string }) {
  const { t } = useTranslation()
  // The dot marks NEW alone; the colour comes from the shared table, so pill and card agree on the
  // tone.
  return (
    <Status
      pill
      live={false}
      dot={status === RecruitingStatus.NEW}
      color={RECRUITING_STATUS_TONES[status]}
      className={className}
    >
      {t(`recruiting.status.${lowerCase(status)}`)}
    </Status>
  )
}
