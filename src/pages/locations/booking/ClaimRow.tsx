/*
 * Renders one claim of a spot as a list item: a role icon, the party's avatar and name, the
 * nickname of whoever claimed it, a time text and sometimes a cancel button. The row formats no
 * time and checks no rights: its caller passes the finished text, and the button exists only if a
 * cancel callback comes with it. The role icon and the avatar are exported and take just the role
 * or the two party fields that they draw.
 */
import { SpotRole } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { SpotClaim } from '@/api/records/spot'
import type { AvatarSize } from '@/components/Avatar/Avatar'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconClose } from '@/components/icons/IconClose'
import { IconShieldBadge } from '@/components/icons/IconShieldBadge'
import { IconSwords } from '@/components/icons/IconSwords'
import { singleClick } from '@/utils/singleClick'
import styles from './ClaimRow.module.css'

interface ClaimRowProps {
  claim: SpotClaim
  time: string
  cancelLabel?: string
  isCancelDisabled?: boolean
  /**
   * Without it there is no button at all, whereas `isCancelDisabled` keeps the button in place but
   * inert. Pass `cancelLabel` along with it: the button holds only an icon, so that label is its
   * accessible name.
   */
  onCancel?: () => void
}

export function ClaimRow({ claim, time, cancelLabel = '', isCancelDisabled, onCancel }: ClaimRowProps) {
  return (
    <li className={styles.row}>
      <RoleIcon role={claim.role} />
      <ClaimParty claim={claim} />
      <span className={styles.time}>{time}</span>
      {onCancel && (
        <IconButton
          variant="ghost"
          size="xs"
          icon={<IconClose />}
          aria-label={cancelLabel}
          disabled={isCancelDisabled}
          onClick={singleClick(onCancel)}
        />
      )}
    </li>
  )
}

function ClaimParty({ claim }: { claim: SpotClaim }) {
  return (
    <span className={styles.party}>
      <PartyAvatar party={claim} size="s" />
      <span className={styles.names}>
        <span className={styles.partyName}>
          {claim.partyName} <OverrideMark claim={claim} />
        </span>
        {claim.claimedByNickname}
      </span>
    </span>
  )
}

function OverrideMark({ claim }: { claim: SpotClaim }) {
  const { t } = useTranslation()
  return claim.isOverride ? <span className={styles.override}>{t('locations.overrideMark')}</span> : null
}

export function RoleIcon({ role }: { role: SpotRole }) {
  const { t } = useTranslation()
  // The key is built from the role's value, so each role needs its own `locations.role…` text.
  const label = t(`locations.role${role}`)
  const Icon = role === SpotRole.FARM ? IconSwords : IconShieldBadge
  return (
    <span role="img" aria-label={label} title={label} className={styles.role} data-role={role}>
      <Icon size={13} />
    </span>
  )
}

/** Always stands beside the party's name. */
export function PartyAvatar({
  party,
  size = 'xxs',
}: {
  party: Pick<SpotClaim, 'partyName' | 'partyIcon'>
  size?: AvatarSize
}) {
  return <ClassAvatar size={size} icon={party.partyIcon} text={party.partyName} />
}
