import type {
  BotLanguage,
  CharacterClass,
  OnlineTime,
  PrimeTime,
  RecruitingEventKind,
  RecruitingStatus,
  RecruitingType,
} from '@tarnwick/common'
import type { PartyTypeKey } from '@/utils/assets'
import type { PageQuery } from '../paging'

export interface RecruitingParty {
  title: string
  /** Names the type of a party that has no `partyType`. */
  type?: PartyTypeKey | null
  partyType?: { title: string; icon?: CharacterClass | null } | null
  pl?: { nickname: string } | null
}

/** A player's application, or a party's post. */
export interface RecruitingEntry {
  id: number
  status: RecruitingStatus
  nickname?: string | null
  /** In Telegram, with or without its "@". */
  username?: string | null
  /** The main class comes first. */
  class: CharacterClass[]
  level?: number | null
  online?: OnlineTime | null
  primeTime?: PrimeTime | null
  withMumble: boolean
  /** A core member, or else the tenth. */
  isMain: boolean
  comment?: string | null
  screenshotUrl?: string | null
  submittedAt?: string | null
  createdAt: string
  /** The bot has a chat with the player. */
  canMessage: boolean
  partyId?: number | null
  party?: RecruitingParty | null
}

export interface RecruitingFilter extends PageQuery {
  type: RecruitingType
  search: string
  class: CharacterClass[]
  /** Without it the server answers with the open applications. */
  status?: RecruitingStatus | 'ALL'
}

export type RecruitingStatusCounts = Partial<Record<RecruitingStatus, number>>

export interface RecruitingPostInput {
  class: CharacterClass[]
  primeTime: PrimeTime
  withMumble: boolean
  isMain: boolean
  comment: string
  partyId?: number
}

export interface RecruitingEvent {
  id: number
  kind: RecruitingEventKind
  /** Missing on the status event that records the sending of the application. */
  status?: RecruitingStatus | null
  text?: string | null
  imageUrl?: string | null
  createdAt: string
  author?: { nickname: string } | null
}

export interface RecruitingEventInput {
  kind: Extract<RecruitingEventKind, 'MESSAGE_OUT' | 'NOTE'>
  text: string
}

export interface RecruitingBotSettings {
  /** Without its "@"; null while no bot is connected. */
  botUsername: string | null
  isActive: boolean
  lastError: string | null
  language: BotLanguage
  /** The bot takes applications. */
  isOpen: boolean
}

export type ClassDistribution = Partial<Record<CharacterClass, { count: number; percentage: number }>>

export interface FormTotals {
  filled: {
    count: number
    pending: { count: number }
    completed: { count: number; helped: number; notHelped: number; recreated: number }
  }
  abandoned: { count: number }
  classDistribution?: ClassDistribution | null
}

export interface RecruitmentWeek {
  week?: string | null
  member: { count: number }
}

export interface RecruitmentStatistics {
  total: { member: FormTotals }
  weekly?: RecruitmentWeek[] | null
}
