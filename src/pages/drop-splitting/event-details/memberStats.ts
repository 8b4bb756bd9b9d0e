/*
 * Holds the logic behind the member table: the name to show, the order of the rows and the note on
 * a borrowed member. Sorting by name uses the displayed name, so the order matches what is read.
 */
import { safeRatio } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { BorrowedMember, MemberActivity } from '@/api/records/activity'
import type { SortDirection } from '@/components/Table/types'

/**
 * `||` also skips an empty nickname.
 */
export const memberDisplayName = (row: MemberActivity) => row.user?.nickname || row.rawName

/**
 * Names are compared in lower case, so capitals don't form a group of their own.
 */
function memberSortValue(row: MemberActivity, key: string): string | number {
  if (key === 'name') return memberDisplayName(row).toLowerCase()
  if (key === 'kd') return safeRatio(row.kills, row.deaths)
  return key === 'kills' || key === 'deaths' || key === 'pveDamage' ? row[key] : row.pvpDamage
}

export function sortMembers(rows: MemberActivity[], key: string, direction: SortDirection): MemberActivity[] {
  // Without a direction the rows keep the order they came in.
  if (!direction) return rows
  return rows.toSorted((first, second) => {
    const a = memberSortValue(first, key)
    const b = memberSortValue(second, key)
    // Works for strings and numbers alike: 5 against 3 gives 1 − 0 = 1, equal values give 0, and
    // the stable sort leaves those as they were.
    const order = Number(a > b) - Number(a < b)
    return direction === 'asc' ? order : -order
  })
}

export function borrowedNote(row: MemberActivity, borrowedMembers: BorrowedMember[], t: TFunction): string | undefined {
  const borrowed = borrowedMembers.find(({ userId }) => userId === row.userId)
  if (!borrowed) return undefined
  // Only null means a guest without a party. A party id whose party has no title at hand gets the
  // unknown party wording.
  if (borrowed.sourcePartyId === null) return t('activities.party_setup.solo_guest')
  return t('drop_splitting.event_details.borrowed_from', {
    party: borrowed.sourceParty?.title ?? t('common.states.unknown_party'),
  })
}
