/*
 * Shows one member's media sections as checkboxes and stores each tick as a change of that
 * member's grant. The row holds no ticks of its own: they come from the grant passed in. A click
 * is reduced to one section and a direction, and the mutation applies that to the stored list,
 * then updates the cached grants.
 */
import { useQueryClient } from '@tanstack/react-query'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import { mediaGrantsQuery } from '@/api/mediaQueries'
import { readNow } from '@/api/readLatest'
import type { MediaGrant, MediaSection } from '@/api/records/media'
import { UserAvatar } from '@/components/Avatar/UserAvatar'
import { CheckboxGroup } from '@/components/Checkbox/CheckboxGroup'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import styles from './MediaLibraryAccess.module.css'

/**
 * The server takes a member's whole list, so two quick ticks, or two leaders, could undo each other. A member's changes
 * therefore queue up, and each starts from the list that is stored by then.
 */
function useGrantChange(userId: number) {
  const queryClient = useQueryClient()
  const { queryKey } = mediaGrantsQuery

  // Mutations that share a scope id run one after another, so the id contains the user; changes
  // for different members don't wait for each other.
  return useMutationWithToast({
    scope: { id: `media-grant-${userId}` },
    mutationFn: async ({ section, isGranted }: { section: MediaSection; isGranted: boolean }) => {
      // Read inside the mutation, after its turn has come. Reading at the click would miss a
      // change still waiting in the queue.
      const grants = await readNow(mediaGrantsQuery)
      const held = grants.find((grant) => grant.userId === userId)?.sections ?? []
      // The section is taken out first in both cases, so granting one that is already held cannot
      // list it twice. With 1 and 2 held, ticking 3 sends 1, 2, 3, and unticking 2 sends 1.
      const others = held.filter(({ id }) => id !== section.id)
      const sections = isGranted ? [...others, section] : others
      await mediaLibraryApi.updateGrant({ params: { userId }, body: { sectionIds: sections.map(({ id }) => id) } })
      return sections
    },
    onDone: (sections) => {
      // Puts the stored sections into the cache at once, leaving other members' grants as they
      // are; the invalidation that follows fetches the server's view.
      queryClient.setQueryData(queryKey, (grants) =>
        grants?.map((grant) => (grant.userId === userId ? { ...grant, sections } : grant)),
      )
      void queryClient.invalidateQueries({ queryKey })
    },
    success: 'media_library_access.update_success',
    failure: 'media_library_access.update_error',
  }).mutate
}

export function GrantRow({ grant, sections }: { grant: MediaGrant; sections: readonly MediaSection[] }) {
  const change = useGrantChange(grant.userId)
  const ticked = grant.sections.map(({ id }) => String(id))

  // The group reports the whole new selection, so the clicked section is the one whose ticked
  // state differs. From 1, 2 to 1, 2, 3, that is section 3, and 3 being more than 2 means it was
  // granted. If nothing differs, no request is sent.
  function toggle(next: string[]) {
    const section = sections.find(({ id }) => next.includes(String(id)) !== ticked.includes(String(id)))
    if (section) change({ section, isGranted: next.length > ticked.length })
  }

  return (
    <div role="group" aria-label={grant.nickname} className={styles.grant}>
      <div className={styles.member}>
        <UserAvatar user={grant} size="sm" aria-hidden />
        <Typography type="s-midi" truncate>
          {grant.nickname}
        </Typography>
      </div>
      <CheckboxGroup
        direction="horizontal"
        size="s"
        options={sections.map(({ id, title }) => ({ value: String(id), label: title }))}
        value={ticked}
        onChange={toggle}
      />
    </div>
  )
}
