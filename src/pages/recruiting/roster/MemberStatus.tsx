/*
 * Shows a member's status as a coloured pill with a translated label.
 */
import type { UserStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Status, type StatusColor } from '@/components/Status/Status'
import { lowerCase } from '@/utils/text'

/**
 * A status without an entry, such as UNACTIVE, passes undefined as its colour.
 */
const TONES: Partial<Record<UserStatus, StatusColor>> = { ACTIVE: 'success', PENDING: 'warning' }

export function MemberStatus({ status }: { status: UserStatus }) {
  const { t } = useTranslation()
  return (
    <Status pill dot color={TONES[status]}>
      {t(`common.statuses.${lowerCase(status)}`)}
    </Status>
  )
}
