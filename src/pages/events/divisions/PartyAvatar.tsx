/*
 * Draws a party's avatar from its type's icon, with the short name or else the title as text.
 */
import type { PartySummary } from '@/api/records/party'
import type { AvatarSize } from '@/components/Avatar/Avatar'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'

export function PartyAvatar({ party, size }: { party: PartySummary; size: AvatarSize }) {
  return <ClassAvatar icon={party.partyType?.icon} text={party.shortName || party.title} size={size} />
}
