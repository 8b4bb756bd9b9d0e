/*
 * Lets a party borrow members from other parties or solo guests for an activity. The first select
 * picks a party, which narrows the second to members not yet borrowed; picking one there adds an
 * entry to the list below. The selected party and the borrowed list both belong to the parent, and
 * this component derives the rest from them on each render. Changes to the list go up as functions
 * of the previous list.
 */
import { useTranslation } from 'react-i18next'
import type { BorrowableParty } from '@/api/records/activity'
import { Alert } from '@/components/Alert/Alert'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { SelectField } from '@/components/SelectField/SelectField'
import { memberToOption, partyToOption } from '@/utils/options'
import { singleClick } from '@/utils/singleClick'
import { RosterMemberCard } from '../RosterMemberCard'
import styles from './form.module.css'
import { FormSection } from './FormSection'
import type { BorrowedMemberEntry } from './roster'

/**
 * Stands in for the null id of the group of players without a party, because a select option needs
 * a string value.
 */
const SOLO_PARTY_VALUE = 'solo'

interface BorrowSectionProps {
  availableParties: readonly BorrowableParty[]
  selectedPartyId: string
  onSelectedPartyIdChange: (partyId: string) => void
  borrowedMembers: readonly BorrowedMemberEntry[]
  onBorrowedMembersChange: (change: (previous: BorrowedMemberEntry[]) => BorrowedMemberEntry[]) => void
}

export function BorrowSection({
  availableParties,
  selectedPartyId,
  onSelectedPartyIdChange,
  borrowedMembers,
  onBorrowedMembersChange,
}: BorrowSectionProps) {
  const { t } = useTranslation()
  const noParty = t('activities.party_setup.no_party')
  const partyOptions = availableParties.map(({ id, title, partyTypeIcon }) =>
    id === null
      ? { value: SOLO_PARTY_VALUE, label: noParty, avatar: { text: noParty } }
      : partyToOption({ id, title, icon: partyTypeIcon }),
  )
  // Ids are compared as strings: a party with id 12 matches '12', and the one with id null matches
  // 'solo'. When nothing matches, `party` is undefined, which empties the first select and
  // disables the second.
  const party = availableParties.find(({ id }) => String(id ?? SOLO_PARTY_VALUE) === selectedPartyId)
  // Members already borrowed are left out, so the same user cannot be picked twice, even through
  // another party. Giving one back makes them a candidate again on the next render.
  const candidates =
    party?.members.filter(({ userId }) => !borrowedMembers.some(({ memberId }) => memberId === userId)) ?? []

  // Looks the member up among the current candidates, so a cleared select or a value no longer on
  // offer changes nothing.
  function borrow(value: string | undefined) {
    const member = candidates.find(({ userId }) => String(userId) === value)
    if (!party || !member) return
    // Names are copied into the entry because it must still be readable after another party is
    // selected. For a guest, `sourcePartyId` stays null and the party name becomes the solo guest
    // text.
    const entry = {
      memberId: member.userId,
      sourcePartyId: party.id,
      memberName: member.name,
      partyName: party.id === null ? t('activities.party_setup.solo_guest') : party.title,
      characterClass: member.characterClass,
    }
    onBorrowedMembersChange((previous) => [...previous, entry])
  }

  // The user id alone identifies an entry, which works because the candidates exclude anyone
  // already borrowed.
  const giveBack = (memberId: number) =>
    onBorrowedMembersChange((previous) => previous.filter((entry) => entry.memberId !== memberId))

  return (
    <FormSection title={t('activities.party_setup.borrowed')}>
      <Alert color="info" compact>
        {t('my_party_activity.form.borrow_info')}
      </Alert>
      <div className={styles.pair}>
        <SelectField
          clearable
          avatarShape="square"
          placeholder={t('activities.form.select_party')}
          options={partyOptions}
          value={party && selectedPartyId}
          onChange={(value) => onSelectedPartyIdChange(value ?? '')}
        />
        <SelectField
          avatarShape="square"
          placeholder={t('activities.form.select_member')}
          disabled={!party}
          options={candidates.map(({ userId, name, characterClass }) =>
            memberToOption({ id: userId, nickname: name, class: characterClass }),
          )}
          value=""
          onChange={borrow}
        />
      </div>
      {borrowedMembers.length > 0 && (
        <ul className={styles.pair}>
          {borrowedMembers.map(({ memberId, memberName, partyName, characterClass }) => (
            <RosterMemberCard
              key={memberId}
              name={memberName}
              characterClass={characterClass}
              partyInfo={partyName}
              action={
                <RemoveButton
                  title={t('common.actions.remove')}
                  aria-label={t('common.actions.remove')}
                  onClick={singleClick(() => giveBack(memberId))}
                />
              }
            />
          ))}
        </ul>
      )}
    </FormSection>
  )
}
