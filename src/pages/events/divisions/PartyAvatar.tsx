import type { PartySummary } from '@/api/records/party'
import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'
import { partyTypeIconUrl } from '../divisionTiers'

export function PartyAvatar({ party, size }: { party: PartySummary; size: AvatarSize }) {
  return (
    <Avatar
      src={partyTypeIconUrl(party)}
      text={party.shortName || party.title}
      size={size}
      shape="square"
      aria-hidden
    />
  )
}
