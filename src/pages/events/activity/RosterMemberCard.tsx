/*
 * Renders one player as a list item with class picture, name and an optional line about a party.
 * It returns an li, so it has to be placed inside a list.
 */
import { ActivityReportStatus, type CharacterClass } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Avatar } from '@/components/Avatar/Avatar'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { getAssetUrl } from '@/utils/assets'
import { lowerCase } from '@/utils/text'
import styles from './RosterMemberCard.module.css'

/**
 * The keys double as the allowed variants, so a new entry here also extends the variant prop.
 */
const PARTY_LINE_COLORS = { default: 'tertiary', borrowed: 'accent', lent: 'warning' } as const

interface RosterMemberCardProps {
  name?: string
  characterClass?: CharacterClass | null
  partyInfo?: string
  variant?: keyof typeof PARTY_LINE_COLORS
  /** Of the report of the party that a lent member played in. */
  status?: ActivityReportStatus | null
  action?: ReactNode
}

export function RosterMemberCard({
  name,
  characterClass,
  partyInfo,
  variant = 'default',
  status,
  action,
}: RosterMemberCardProps) {
  const { t } = useTranslation()
  // Any status but APPROVED shows as pending, FILLED included. The badge needs the "lent" variant
  // as well as a status; for other variants a status has no effect.
  const isApproved = status === ActivityReportStatus.APPROVED

  // Without a name the avatar shows a question mark, and without a class its alternative text is
  // "unknown".
  return (
    <li className={styles.card}>
      <Avatar
        size="s"
        shape="square"
        bordered
        src={getAssetUrl('characterClass', characterClass)}
        text={name}
        placeholder={name ? undefined : '?'}
        alt={t(characterClass ? `common.character_class.${lowerCase(characterClass)}` : 'common.states.unknown')}
      />
      <div className={styles.text}>
        <Typography type="s-midi" truncate>
          {name}
        </Typography>
        {partyInfo && (
          <Typography type="xs-body" color={PARTY_LINE_COLORS[variant]} truncate>
            {partyInfo}
          </Typography>
        )}
      </div>
      {variant === 'lent' && status && (
        <Status color={isApproved ? 'success' : 'warning'} live={false}>
          {t(isApproved ? 'common.statuses.approved' : 'common.statuses.pending')}
        </Status>
      )}
      {action}
    </li>
  )
}
