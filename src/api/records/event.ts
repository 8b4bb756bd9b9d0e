import type { ActivityReportStatus, ClanSkillType, DivisionTier } from '@tarnwick/common'
import type { PartySummary } from './party'

export interface ClanEventType {
  id: number
  title: string
  description: string
  /** The small icon; may be empty. */
  logoUrl: string
  /** The banner, which also stands in for a missing icon; may be empty. */
  imageUrl: string
  isActive: boolean
  order: number
}

export type ClanEventTypeSummary = Pick<ClanEventType, 'id' | 'title' | 'logoUrl' | 'imageUrl'>

export interface ClanEvent {
  id: number
  title: string
  /** "yyyy-MM-dd". With `time` it names a moment on the device's own clock. */
  date: string
  /** "HH:mm". */
  time: string
  clanEventTypeId: number
  type?: ClanEventTypeSummary | null
  /** Only in the answer for one event. */
  divisions?: ClanEventDivision[] | null
}

export interface ClanEventDivision {
  id: number
  division: DivisionTier
  /** Only in the answer for one division. */
  clanEvent?: { title: string; type?: { title: string } | null } | null
  parties?: DivisionParty[] | null
}

export interface DivisionParty {
  id: number
  partyId: number
  party?: PartySummary | null
  status: ActivityReportStatus
  availableSkills?: AvailableSkill[] | null
}

export interface AvailableSkill {
  type: ClanSkillType
  /** Charges ready now; absent counts as 0. */
  available?: number | null
  /** Whole minutes until the next charge is ready. */
  minCoolDown?: number | null
  nextReadyAt?: string | null
}

export type ClanEventInput = Pick<ClanEvent, 'title' | 'clanEventTypeId' | 'date' | 'time'>

export type ClanEventTypeInput = Pick<ClanEventType, 'title'> &
  Partial<Pick<ClanEventType, 'description' | 'logoUrl' | 'imageUrl' | 'isActive'>>

export interface DivisionInput {
  clanEventId: number
  ccLeaderId: null
  division: DivisionTier
  partyIds: number[]
}

/** How many charges of each clan skill a party brings to a division. */
export interface DivisionPartySkillCounts {
  skills?: { type: ClanSkillType; count: number }[] | null
}

export type SkillCountsInput = Partial<Record<ClanSkillType, number>>
