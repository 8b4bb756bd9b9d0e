import type { CharacterClass } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { MemberActivityInput, PartyActivity } from '@/api/records/activity'
import { figuresOf, NO_FIGURES } from '../figures'

export interface MemberActivityRow extends MemberActivityInput {
  /** Tells rows apart on the screen; never sent. */
  key: number
}

export interface BorrowedMemberEntry {
  /** The member's user id. */
  memberId: number
  /** Null for a guest without a party. */
  sourcePartyId: number | null
  memberName: string
  partyName: string
  characterClass?: CharacterClass | null
}

let lastRowKey = 0

export function newMemberRow(fields: Partial<MemberActivityInput> = {}): MemberActivityRow {
  return { key: ++lastRowKey, userId: null, rawName: '', ...NO_FIGURES, ...fields }
}

/** A stored row is known by its place, counted below zero, so that a repeated read does not make new rows of them. */
export function memberRowsOf({ memberActivities = [] }: PartyActivity): MemberActivityRow[] {
  return memberActivities.map((row, place) => ({
    key: -1 - place,
    userId: row.userId,
    rawName: row.rawName,
    ...figuresOf(row),
  }))
}

/** A user with several characters in the party is still one player: the first character stands for them. */
export function playersOf({ partyMembers }: PartyActivity) {
  const members = partyMembers ?? []
  return members.filter(({ userId }, index) => members.findIndex((other) => other.userId === userId) === index)
}

export function borrowedEntriesOf({ borrowedMembers }: PartyActivity, t: TFunction): BorrowedMemberEntry[] {
  const unknown = t('common.states.unknown')
  return (borrowedMembers ?? []).map(({ userId, sourcePartyId, user, sourceParty }) => ({
    memberId: userId,
    sourcePartyId,
    memberName: user?.nickname || unknown,
    partyName: sourcePartyId === null ? t('activities.party_setup.solo_guest') : sourceParty?.title || unknown,
    characterClass: user?.class,
  }))
}
