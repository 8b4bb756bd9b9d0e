import type { FeedbackStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Status } from '@/components/Status/Status'
import { lowerCase } from '@/utils/text'
import { FEEDBACK_STATUS_STYLE } from './feedbackStatusStyle'

export function FeedbackStatusBadge({ status }: { status: FeedbackStatus }) {
  const { t } = useTranslation()
  const { color, icon } = FEEDBACK_STATUS_STYLE[status]
  return (
    <Status color={color} startIcon={icon} live={false}>
      {t(`feedback.status.${lowerCase(status)}`)}
    </Status>
  )
}
