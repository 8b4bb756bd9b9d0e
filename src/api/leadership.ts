import type { CharacterClass } from '@tarnwick/common'
import type { BattleStats } from '@/utils/numbers'
import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'

export interface LeadershipFigures extends BattleStats {
  kda: number
}

export interface LeadershipMemberEntry extends LeadershipFigures {
  /** Null for a character who is known by nickname alone. */
  userId: number | null
  nickname: string
  class: CharacterClass | null
}

export interface LeadershipPartyEntry extends LeadershipFigures {
  partyId: number
  title: string
  leaderNickname: string | null
  /** Empty for a party without a type. */
  partyTypeIcon: CharacterClass | ''
}

/** What a member, a party or the whole clan made in one event. */
export interface LeadershipTrendPoint extends BattleStats {
  eventId: number
  label: string
  date: string
}

/** The events that count. Days are "yyyy-MM-dd". */
export interface LeadershipQuery {
  event_ids?: string[]
  start_date?: string
  end_date?: string
}

export const leadershipApi = {
  getMembers: jsonEndpoint<
    DataList<LeadershipMemberEntry>,
    { query: LeadershipQuery & { character_class?: CharacterClass } }
  >('get', '/leadership/members'),
  getParties: jsonEndpoint<DataList<LeadershipPartyEntry>, { query: LeadershipQuery }>('get', '/leadership/parties'),
  /** With neither id, the trend of the whole clan. */
  getTrend: jsonEndpoint<
    DataList<LeadershipTrendPoint>,
    { query: LeadershipQuery & { user_id?: string; party_id?: string } }
  >('get', '/leadership/trend'),
}
