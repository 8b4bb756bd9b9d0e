import type { PartyMember } from '@/api/records/party'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'

export const MAIN_MEMBERS_LIMIT = 9

/** By role alone: whether it is the user's own party is for the server to judge. */
export const isPartyEditor = () => isPartyLeadership() || isClanLeadership()

/** Empty when neither the character nor its user has a name. */
export const memberName = (member: PartyMember | null) => member?.nickname || member?.user?.nickname || ''

export function credentialsFileName(partyTitle: string, member: PartyMember): string {
  return `${partyTitle} - ${memberName(member) || member.userId}`.replaceAll(/[/\\]/g, '')
}
