/*
 * Loads the sections and the grants, then draws a search box above the members, grouped by party.
 * Each member's row receives the sections that can be granted, so the rows don't query for them.
 * The search text belongs to the parent and comes back to it through a callback.
 */
import { useQuery } from '@tanstack/react-query'
import { MediaSectionAccessMode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { mediaGrantsQuery, mediaSectionsQuery } from '@/api/mediaQueries'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconPeopleTeam } from '@/components/icons/IconPeopleTeam'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { LibrarySearch } from '@/components/MediaImages/LibrarySearch'
import { groupMembersByParty } from '@/pages/parties/party-groups/groupMembersByParty'
import { PartyGroupedMembers } from '@/pages/parties/party-groups/PartyGroupedMembers'
import { GrantRow } from './GrantRow'
import styles from './MediaLibraryAccess.module.css'

interface MediaLibraryGrantsProps {
  search: string
  onSearchChange: (search: string) => void
}

/** Which party leaders may fill which sections. */
export function MediaLibraryGrants({ search, onSearchChange }: MediaLibraryGrantsProps) {
  const { t } = useTranslation()
  const sections = useQuery(mediaSectionsQuery)
  const grants = useQuery(mediaGrantsQuery)
  // Both lists are awaited, because the sections decide whether the grants are drawn at all.
  if (grants.isLoading || sections.isLoading) return <LoadingState title={t('common.states.loading')} />

  // Top-level sections in grant-based mode are kept. A subsection is dropped whatever its own
  // mode, since its parentId is not null.
  const grantable = (sections.data ?? []).filter(
    ({ parentId, accessMode }) => parentId === null && accessMode === MediaSectionAccessMode.GRANT_BASED,
  )

  function drawList() {
    // This check comes before the grouping: with no section to grant, the members aren't listed,
    // whatever the search holds.
    if (grantable.length === 0) {
      return (
        <EmptyState
          icon={<IconPeopleTeam />}
          title={t('media_library_access.no_grantable_sections')}
          description={t('media_library_access.no_grantable_sections_description')}
        />
      )
    }
    const groups = groupMembersByParty(grants.data ?? [], search)
    // An empty result has two meanings: with search text nothing matched, and without it there are
    // no grants to show.
    if (groups.length === 0)
      return <EmptyState title={t(search ? 'common.states.no_results' : 'media_library_access.empty')} />
    return (
      <PartyGroupedMembers
        groups={groups}
        noPartyLabel={t('media_library_access.no_party')}
        renderMember={(grant) => <GrantRow grant={grant} sections={grantable} />}
      />
    )
  }

  return (
    <>
      <div className={styles.toolbar}>
        <LibrarySearch
          className={styles.search}
          placeholder={t('media_library_access.search_placeholder')}
          value={search}
          onChange={onSearchChange}
        />
      </div>
      {drawList()}
    </>
  )
}
