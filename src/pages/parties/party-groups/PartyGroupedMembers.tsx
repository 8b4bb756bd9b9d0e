/*
 * Renders groups that are already formed as a column of cards, each headed by the party's icon and
 * title. The caller supplies the member rows through renderMember, and the order of groups and
 * members is kept as given.
 */
import { Fragment, type ReactNode } from 'react'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Card } from '@/components/Card/Card'
import { Typography } from '@/components/Typography/Typography'
import type { GroupableMember, MemberGroup } from './groupMembersByParty'
import styles from './PartyGroupedMembers.module.css'

interface PartyGroupedMembersProps<Member> {
  groups: readonly MemberGroup<Member>[]
  noPartyLabel: string
  renderMember: (member: Member) => ReactNode
}

/**
 * Generic so that renderMember receives the caller's full member type, while only userId is needed
 * here, as the key. A null or empty title shows noPartyLabel, with a question mark as the avatar
 * text.
 */
export function PartyGroupedMembers<Member extends GroupableMember>({
  groups,
  noPartyLabel,
  renderMember,
}: PartyGroupedMembersProps<Member>) {
  return (
    <div className={styles.groups}>
      {groups.map(({ key, partyTitle, partyTypeIcon, members }) => (
        <Card
          key={key}
          padding="s"
          title={
            <div className={styles.header}>
              <ClassAvatar size="s" icon={partyTypeIcon} text={partyTitle || '?'} />
              <Typography type="m-strong" truncate>
                {partyTitle || noPartyLabel}
              </Typography>
            </div>
          }
        >
          <div className={styles.members}>
            {members.map((member) => (
              <Fragment key={member.userId}>{renderMember(member)}</Fragment>
            ))}
          </div>
        </Card>
      ))}
    </div>
  )
}
