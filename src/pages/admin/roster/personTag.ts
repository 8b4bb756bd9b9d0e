import { isClanLeadershipRole, type UserRole } from '@tarnwick/common'
import type { TenantUser } from '@/api/records/tenant'

/** How somebody stands in a party, which need not be their role in the clan. */
export interface PersonPlace {
  tag?: UserRole
  lead?: boolean
}

export const leadershipTag = ({ role }: TenantUser) => (isClanLeadershipRole(role) ? role : undefined)
