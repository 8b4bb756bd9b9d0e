import type { BoostCalculationScope, CharacterClass, Currency } from '@tarnwick/common'

/** A decimal column, which may arrive as text. */
type Decimal = number | string

export interface InPartyBonusRule {
  /** Percent of the events. */
  threshold?: number
  bonus?: number
}

export interface InPartyMemberTypeConfig {
  isToTrackBoostScore?: boolean
  clanEventsAttendance?: number
  inTimeAttendance?: number
  /** Points by the id of the party event type. */
  partyEventsAttendance?: Record<string, number | undefined>
  bonuses?: { alwaysPresent?: InPartyBonusRule; alwaysInTime?: InPartyBonusRule }
}

/** The server may keep further fields here; they go back to it unchanged. */
export interface InPartyDropSplitConfig {
  allEqually?: boolean
  plPercentage?: number
  pslPercentage?: number
  boostCalculationScope?: BoostCalculationScope
  /** User ids. */
  ignoreBoostScoreFor?: number[]
  mainMembers?: InPartyMemberTypeConfig
  additionalMembers?: InPartyMemberTypeConfig
}

export interface PartyEventType {
  id: number
  title: string
  imageUrl: string
}

export type PartyEventTypeInput = Omit<PartyEventType, 'id'> & { remember: boolean }

export interface PartyEventInput {
  /** "yyyy-MM-dd". */
  date: string
  /** "HH:mm". */
  time: string
  partyEventTypeId: number
}

export interface PartyEvent extends PartyEventInput {
  id: number
}

/** Clan events and party events are numbered apart, so only `id` and `eventType` together name an event. */
export interface InPartyReportEvent {
  id: number
  /** "empty" never comes from the server: such columns only fill the table's width. */
  eventType: 'clan' | 'party' | 'empty'
  /** The title of the event's type. */
  type: string
  name?: string | null
  date: string
  time?: string | null
  partyEventTypeId?: number | null
  logoUrl?: string | null
  imageUrl?: string | null
}

export interface MemberAttendance {
  present: boolean
  inTime: boolean
  bonus: number
  penalty: number
}

export interface InPartyAttendanceEntry extends Pick<MemberAttendance, 'present' | 'inTime'> {
  eventId: number
  eventType: InPartyReportEvent['eventType']
  bonus?: Decimal | null
  penalty?: Decimal | null
  points?: Decimal | null
}

export interface InPartyAttendanceUpdate extends Pick<InPartyAttendanceEntry, 'eventId' | 'eventType'> {
  /** By user id. */
  members: Record<string, MemberAttendance>
}

export interface InPartyMemberDrop {
  userId: number
  nickname: string
  class?: CharacterClass | null
  isMain: boolean
  attendanceDetails?: InPartyAttendanceEntry[] | null
  attendancePoints?: number | null
  /** Percent, in the clan's boost check. */
  boostScore?: number | null
  /** Percent, in the party's own boost check. */
  partyBoostScore?: number | null
  boostIgnored?: boolean | null
  bonusPoints?: number | null
  totalPoints?: number | null
  goldEarned?: number | null
}

export interface InPartyGuest {
  userId: number
  nickname: string
  class?: CharacterClass | null
  events?: { clanEventId: number; date: string; name: string }[] | null
  /** Null until the clan has split those events. */
  gold: number | null
}

export interface InPartyDropReport {
  partyData?: {
    dropSplitConfig?: InPartyDropSplitConfig | null
    memberDrops?: InPartyMemberDrop[] | null
    partyInfo?: { title: string } | null
  } | null
  eventsList?: InPartyReportEvent[] | null
  guests?: InPartyGuest[] | null
  guestsGold?: number | null
  goldPerPoint?: number | null
  currencyUnit?: Currency | null
}

export interface PartyPeriodInput {
  startDate: string
  endDate: string
  gold: number
  currencyUnit: Currency
}

/** A shared drop of one party, with its report as it stood then. */
export interface PartyPeriod extends PartyPeriodInput {
  id: number
  isPublished: boolean
  report?: InPartyDropReport | null
}
