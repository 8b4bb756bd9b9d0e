/*
 * Shows a party's line-up for an activity: its main members first, then the players who were
 * borrowed from or lent to other parties. It only arranges the data it is given, and each player
 * is drawn by the same roster card, with a variant that tells the kinds apart.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { BorrowedMember, LentMember } from '@/api/records/activity'
import type { PartyMember } from '@/api/records/party'
import { Avatar } from '@/components/Avatar/Avatar'
import { Card } from '@/components/Card/Card'
import { Typography } from '@/components/Typography/Typography'
import { getAssetUrl } from '@/utils/assets'
import styles from './PartySetupCard.module.css'
import { RosterMemberCard } from './RosterMemberCard'

interface PartySetupCardProps {
  partyTitle: string
  /**
   * When missing or empty, the subtitle is the party's title alone and the avatar's alternative
   * text falls back to that title too.
   */
  partyTypeTitle?: string | null
  partyTypeIcon?: CharacterClass | null
  /** The party's main members. */
  members: readonly Pick<PartyMember, 'id' | 'nickname' | 'class'>[]
  borrowedMembers: readonly BorrowedMember[]
  /**
   * May be left out, which counts as nobody lent.
   */
  lentMembers?: readonly LentMember[]
}

export function PartySetupCard({
  partyTitle,
  partyTypeTitle,
  partyTypeIcon,
  members,
  borrowedMembers,
  lentMembers = [],
}: PartySetupCardProps) {
  const { t } = useTranslation()
  // Covers a party that is null or was not sent along with the transfer; the player is still
  // listed, with "unknown" as the party.
  const titleOf = (party?: { title: string } | null) => party?.title ?? t('common.states.unknown')

  const header = (
    <div className={styles.header}>
      <Avatar
        size="sm"
        shape="square"
        bordered
        src={getAssetUrl('characterClass', partyTypeIcon)}
        text={partyTitle}
        alt={partyTypeTitle || partyTitle}
      />
      <div className={styles.titles}>
        <Typography type="m-strong">{t('activities.party_setup.title')}</Typography>
        <Typography type="xs-body" color="secondary" truncate>
          {partyTypeTitle ? `${partyTitle} • ${partyTypeTitle}` : partyTitle}
        </Typography>
      </div>
    </div>
  )

  // The transfers block appears as soon as either list has an entry, so one lent player is enough.
  // A borrowed player whose sourcePartyId is null came without a party and is labelled a solo
  // guest. One with an id but no sourceParty record is labelled as borrowed from an unknown party
  // instead, which is why the test is on the id and not on the record. Only lent players pass on a
  // status, as their figures belong to the report of another party.
  return (
    <Card elevated={false} padding="s" title={header}>
      <ul className={styles.members}>
        {members.map((member) => (
          <RosterMemberCard key={member.id} name={member.nickname} characterClass={member.class} />
        ))}
      </ul>
      {borrowedMembers.length + lentMembers.length > 0 && (
        <div className={styles.transfers}>
          <Typography type="xs-strong" color="tertiary" uppercase>
            {t('my_party_activity.party_setup.transfers')}
          </Typography>
          <ul className={styles.transferred}>
            {borrowedMembers.map(({ id, user, sourcePartyId, sourceParty }) => (
              <RosterMemberCard
                key={`borrowed-${id}`}
                variant="borrowed"
                name={user?.nickname}
                characterClass={user?.class}
                partyInfo={
                  sourcePartyId === null
                    ? t('activities.party_setup.solo_guest')
                    : t('my_party_activity.party_setup.borrowed_from', { party: titleOf(sourceParty) })
                }
              />
            ))}
            {lentMembers.map(({ id, user, targetParty, activityStatus }) => (
              <RosterMemberCard
                key={`lent-${id}`}
                variant="lent"
                name={user?.nickname}
                characterClass={user?.class}
                partyInfo={t('my_party_activity.party_setup.lent_to', { party: titleOf(targetParty) })}
                status={activityStatus}
              />
            ))}
          </ul>
        </div>
      )}
    </Card>
  )
}
