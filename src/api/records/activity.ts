import type { ActivityReportStatus, ActivityReviewAction, CharacterClass } from '@tarnwick/common'
import type { PageQuery } from '../paging'
import type { ClanEventTypeSummary } from './event'
import type { PartyMember } from './party'

export interface CombatFigures {
  kills: number
  deaths: number
  pvpDamage: number
  pveDamage: number
}

interface Character {
  nickname: string
  class?: CharacterClass | null
}

export interface MemberActivityInput extends CombatFigures {
  /** Null for a name from a screenshot that matches nobody in the clan. */
  userId: number | null
  rawName: string
}

export interface MemberActivity extends MemberActivityInput {
  id: number
  user?: Character | null
}

export interface BorrowedMemberInput {
  userId: number
  /** Null for a guest who has no party. */
  sourcePartyId: number | null
}

export interface BorrowedMember extends BorrowedMemberInput {
  id: number
  user?: Character | null
  sourceParty?: { title: string } | null
}

export interface LentMember {
  id: number
  user?: Character | null
  targetParty?: { title: string } | null
  /** The status of the report of the party they played in. */
  activityStatus: ActivityReportStatus
}

/** One party's report for one division of one event. */
export interface PartyActivity {
  id: number
  clanEventDivisionId: number
  partyId: number
  /** The event's title, day and type. */
  title: string
  date?: string | null
  type?: ClanEventTypeSummary | null
  status: ActivityReportStatus
  partyTitle: string
  partyTypeTitle?: string | null
  partyTypeIcon?: CharacterClass | null
  screenshot?: string | null
  /** How many of the party's people took part, 0 to 9. */
  points: number
  kills?: number | null
  deaths?: number | null
  pvpDamage?: number | null
  pveDamage?: number | null
  bonus?: number | null
  penalty?: number | null
  excludeFromStats?: boolean | null
  isEditable: boolean
  partyMembers?: PartyMember[] | null
  memberActivities: MemberActivity[]
  borrowedMembers?: BorrowedMember[] | null
  lentMembers?: LentMember[] | null
}

/** The one request that files, corrects, approves or rejects a report. */
export interface ActivityReportRequest extends Partial<CombatFigures> {
  action?: ActivityReviewAction
  points?: number
  bonus?: number
  penalty?: number
  excludeFromStats?: boolean
  memberActivities?: MemberActivityInput[]
  borrowedMembers?: BorrowedMemberInput[]
  keepSavedGuests?: true
  soloGuestIds?: number[]
  screenshot?: string | File
}

export interface ActivityFilter extends PageQuery {
  status?: ActivityReportStatus
  archived?: 'true'
  partyId?: string
  eventTypeId?: string
}

export interface BorrowableParty {
  /** Null for the entry that gathers the members without a party. */
  id: number | null
  title: string
  partyTypeIcon?: CharacterClass | null
  members: { userId: number; name: string; characterClass?: CharacterClass | null }[]
}
