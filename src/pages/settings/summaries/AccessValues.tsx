/*
 * Shows who has been given access to AI extraction and to the media library, as tiles or a text
 * when there is nobody.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { mediaGrantsQuery } from '@/api/mediaQueries'
import { aiExtractPermissionsQuery } from '../queries'
import { MemberTile, TileGrid } from './TileGrid'

export function AiExtractAccessValue() {
  const { t } = useTranslation()
  // A limit of null marks a member without access; the comparison is strict, so a limit of 0 still
  // counts as granted.
  const granted = useQuery(aiExtractPermissionsQuery).data?.data.filter(({ weeklyLimit }) => weeklyLimit !== null)
  return (
    <TileGrid emptyText={t('settings.ai_extract_access.no_granted')}>
      {granted?.map((member) => (
        <MemberTile key={member.userId} member={member} detail={member.partyTitle || '-'} />
      ))}
    </TileGrid>
  )
}

export function MediaLibraryAccessValue() {
  const { t } = useTranslation()
  // A grant with no sections left gives access to nothing and is dropped; the others list their
  // section titles, joined by commas.
  const granted = useQuery(mediaGrantsQuery).data?.filter(({ sections }) => sections.length > 0)
  return (
    <TileGrid emptyText={t('settings.media_library_access.no_granted')}>
      {granted?.map((grant) => (
        <MemberTile key={grant.userId} member={grant} detail={grant.sections.map(({ title }) => title).join(', ')} />
      ))}
    </TileGrid>
  )
}
