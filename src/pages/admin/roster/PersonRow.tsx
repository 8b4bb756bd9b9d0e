/*
 * Draws one user as a compact button that opens a popover with their PersonCard. The row owns only
 * the open state; the action handlers pass through it untouched to the card, whose onLeave sets
 * that state back to false.
 */
import { type UserRole, UserStatus } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { TenantUser } from '@/api/records/tenant'
import { Popover } from '@/components/Popover/Popover'
import { type Tone, toneClass } from '@/components/styles/tone'
import { cx } from '@/utils/cx'
import { OnlineClients } from '../presence/OnlineClients'
import { OnlineDot } from '../presence/OnlineDot'
import { ClassTile } from './ClassTile'
import styles from './person.module.css'
import { PersonCard, type PersonHandlers } from './PersonCard'
import { leadershipTag, type PersonPlace } from './personTag'

/**
 * Roles without an entry, such as MEMBER, get the default tone.
 */
const TAG_TONES: Partial<Record<UserRole, Tone>> = { CL: 'warning', CCL: 'warning', PL: 'accent', PSL: 'info' }

interface PersonRowProps extends PersonHandlers, PersonPlace {
  person: TenantUser
  highlighted: boolean
}

/**
 * The default tag applies only when the caller passes none, so a party can show somebody as PSL
 * whatever their clan role is.
 */
export function PersonRow({ person, tag = leadershipTag(person), lead, highlighted, ...handlers }: PersonRowProps) {
  const { t } = useTranslation()
  const [isOpen, setOpen] = useState(false)

  // A false highlighted becomes undefined because React would otherwise write data-match="false",
  // which a bare [data-match] selector still matches.
  return (
    <Popover
      fullWidth
      placement="bottom-start"
      offset={4}
      aria-label={person.nickname}
      open={isOpen}
      onOpenChange={setOpen}
      content={<PersonCard person={person} onLeave={() => setOpen(false)} {...handlers} />}
    >
      <button type="button" data-match={highlighted || undefined} className={cx(styles.row, lead && styles.lead)}>
        <ClassTile characterClass={person.class} size={24} />
        <span className={styles.nickname}>{person.nickname}</span>
        {tag && <span className={cx(styles.tag, toneClass(TAG_TONES[tag] ?? 'default'))}>{tag}</span>}
        {person.status !== UserStatus.ACTIVE && <span className={styles.pending}>{t('admin.clan.pending')}</span>}
        {person.isOnline && (
          <span className={styles.presence}>
            <OnlineClients kinds={person.onlineClients} />
            <OnlineDot label={t('online.now')} />
          </span>
        )}
      </button>
    </Popover>
  )
}
