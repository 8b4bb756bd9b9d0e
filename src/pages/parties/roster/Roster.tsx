/*
 * Lists a party's members in two sections, main and additional, and passes the actions on to each
 * card unchanged.
 */
import { useTranslation } from 'react-i18next'
import type { PartyWithMembers } from '@/api/records/party'
import { Typography } from '@/components/Typography/Typography'
import { type MemberActions, MemberCard } from './MemberCard'
import { MAIN_MEMBERS_LIMIT } from './members'
import styles from './Roster.module.css'

export function Roster({ party, actions }: { party: PartyWithMembers; actions: MemberActions }) {
  const { t } = useTranslation()
  // Both filters keep the order of party.members, and each member lands in exactly one list.
  const main = party.members.filter((member) => member.isMain)
  const additional = party.members.filter((member) => !member.isMain)
  // The main count is shown against the limit, such as "7/9", while the additional one is a bare
  // number.
  const lists = [
    { title: t('my_party.sections.main_members'), members: main, count: `${main.length}/${MAIN_MEMBERS_LIMIT}` },
    { title: t('my_party.sections.additional_members'), members: additional, count: additional.length },
  ]

  // A section without members is left out with its heading, so an empty party renders nothing.
  return lists
    .filter(({ members }) => members.length > 0)
    .map(({ title, members, count }) => (
      <section key={title} className={styles.section}>
        <Typography tag="h2" type="xs-strong" color="tertiary" uppercase>{`${title} (${count})`}</Typography>
        <div role="list" aria-label={title} className={styles.members}>
          {members.map((member) => (
            <MemberCard key={member.id} member={member} partySubLeaderId={party.partySubLeaderId} {...actions} />
          ))}
        </div>
      </section>
    ))
}
