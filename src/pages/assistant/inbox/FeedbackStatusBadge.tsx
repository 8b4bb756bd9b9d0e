/*
 * Draws a feedback status as a coloured label with an icon and a translated name.
 */
import type { FeedbackStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Status } from '@/components/Status/Status'
import { lowerCase } from '@/utils/text'
import { FEEDBACK_STATUS_STYLE, knownFeedbackStatus } from './feedbackStatusStyle'

export function FeedbackStatusBadge({ status }: { status: FeedbackStatus }) {
  const { t } = useTranslation()
  // The status has to be mapped before the lookup: one without an entry in the table would make
  // the destructuring below throw.
  const shown = knownFeedbackStatus(status)
  const { color, icon } = FEEDBACK_STATUS_STYLE[shown]
  return (
    <Status color={color} startIcon={icon} live={false}>
      {t(`feedback.status.${lowerCase(shown)}`)}
    </Status>
  )
}
