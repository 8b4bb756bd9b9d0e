/*
 * Turns the flat user list into parties, clan leaders outside them and everyone else. A shared map
 * of unplaced users shrinks as parties claim people, so input order decides who lands where.
 */
import { type CharacterClass, isClanLeadershipRole } from '@tarnwick/common'
import type { TenantUser } from '@/api/records/tenant'

export interface StructureParty {
  id: number
  title: string
  isActive: boolean
  icon: CharacterClass | null
  leader: TenantUser
  deputy: TenantUser | null
  main: TenantUser[]
  reserve: TenantUser[]
}

export interface ClanStructureModel {
  leadership: TenantUser[]
  parties: StructureParty[]
  free: TenantUser[]
}

/** Everybody stands in the first party that names them; only a leader shows again, in each party they lead. */
export function buildClanStructure(users: readonly TenantUser[]): ClanStructureModel {
  const unplaced = new Map(users.map((user) => [user.id, user]))

  // Hands out a user once; a later call with the same id, or an unknown id, gives null.
  function take(id: number): TenantUser | null {
    const user = unplaced.get(id) ?? null
    unplaced.delete(id)
    return user
  }

  const parties = users.flatMap((leader) =>
    leader.parties.map(({ id, title, isActive, icon = null, psl, members }) => {
      // Claimed before the deputy and members, so leaders listed among their own members are not
      // added twice.
      take(leader.id)
      const deputy = psl ? take(psl.id) : null
      const party: StructureParty = { id, title, isActive, icon, leader, deputy, main: [], reserve: [] }
      for (const { userId, isMain } of members) {
        const member = take(userId)
        if (member) party[isMain ? 'main' : 'reserve'].push(member)
      }
      return party
    }),
  )

  // Sorted before the split, as filter keeps the order.
  const rest = [...unplaced.values()].toSorted((a, b) => a.nickname.localeCompare(b.nickname))
  return {
    leadership: rest.filter(({ role }) => isClanLeadershipRole(role)),
    parties: parties.toSorted((a, b) => Number(b.isActive) - Number(a.isActive)),
    free: rest.filter(({ role }) => !isClanLeadershipRole(role)),
  }
}

/**
 * Leaves the reserve out.
 */
export const mainLineUp = ({ leader, deputy, main }: StructureParty) => [leader, ...(deputy ? [deputy] : []), ...main]
