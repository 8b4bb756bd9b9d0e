/*
 * Fills the panel that opens from a party card with the party's names, an action toolbar, its
 * members and its recent statistics. The heading is drawn from the party record that the card
 * already has, so it appears at once. The member list is fetched separately by party id and has
 * its own loading state, so a slow answer leaves the heading and the toolbar usable.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import type { Party } from '@/api/records/party'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { IconButton } from '@/components/IconButton/IconButton'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconUsers } from '@/components/icons/IconUsers'
import { MemberItem } from '@/components/Member/MemberItem'
import { Spinner } from '@/components/Spinner/Spinner'
import { Typography } from '@/components/Typography/Typography'
import { memberName } from '../roster/members'
import styles from './PartyCardPopover.module.css'
import { RecentStatistics } from './RecentStatistics'

interface PartyCardPopoverProps {
  /**
   * Supplies the heading and the id for the two sections below it.
   */
  party: Party
  /**
   * Each handler doubles as a permission to show its button. With none of the three given, the
   * toolbar is left out altogether, so no empty toolbar is announced to screen readers.
   */
  onEdit?: () => void
  onDelete?: () => void
  onOpenDetail?: () => void
}

export function PartyCardPopover({ party, onEdit, onDelete, onOpenDetail }: PartyCardPopoverProps) {
  const { t } = useTranslation()
  return (
    <div className={styles.panel}>
      <div className={styles.header}>
        <ClassAvatar size="sm" icon={party.partyType?.icon} text={party.partyType?.title ?? party.title} />
        <div className={styles.names}>
          <Typography type="m-strong" truncate>
            {party.shortName ? `${party.title} (${party.shortName})` : party.title}
          </Typography>
          <Typography type="xs-body" color="tertiary" truncate>{`PL: ${party.pl?.nickname || '-'}`}</Typography>
        </div>
        {(onOpenDetail || onEdit || onDelete) && (
          <div role="toolbar" aria-label={t('common.actions.title')} className={styles.toolbar}>
            {onOpenDetail && (
              <IconButton
                variant="ghost"
                size="s"
                icon={<IconUsers />}
                aria-label={t('parties.card.manage_members')}
                onClick={onOpenDetail}
              />
            )}
            {onEdit && (
              <IconButton
                variant="ghost"
                size="s"
                icon={<IconEdit />}
                aria-label={t('common.actions.edit')}
                onClick={onEdit}
              />
            )}
            {onDelete && <RemoveButton onClick={onDelete} />}
          </div>
        )}
      </div>
      <Members partyId={party.id} />
      <RecentStatistics partyId={party.id} />
    </div>
  )
}

/**
 * Loads and lists the members of one party. The count is added to the heading only once data
 * exists, so the user does not see "(0)" while the request is still running.
 */
function Members({ partyId }: { partyId: number }) {
  const { t } = useTranslation()
  // The key contains the party id, so each party has its own cache entry and reopening a panel can
  // show the members fetched before.
  const { data, isLoading } = useQuery({
    queryKey: queryKeys.partyPopoverDetails.byParty(partyId),
    queryFn: () => partiesApi.getOne({ params: { id: partyId } }),
  })
  // Falls back to an empty list while there is no data, so the length check below leads to the
  // placeholder. There isLoading chooses between the spinner and the text. A member without a name
  // is still listed, under a translated substitute.
  const members = data?.members ?? []

  return (
    <div className={styles.section}>
      <Typography type="xs-strong" color="tertiary" uppercase>
        {t('parties.detail.members')}
        {data && ` (${members.length})`}
      </Typography>
      {members.length > 0 ? (
        <div role="list" className={styles.pairs}>
          {members.map((member) => (
            <MemberItem
              key={member.id}
              nickname={memberName(member) || t('my_party.member.unnamed')}
              characterClass={member.class}
              isMain={member.isMain}
            />
          ))}
        </div>
      ) : (
        <div className={styles.placeholder}>
          {isLoading ? (
            <Spinner size="s" />
          ) : (
            <Typography type="s-body" color="tertiary">
              {t('parties.no_parties')}
            </Typography>
          )}
        </div>
      )}
    </div>
  )
}
