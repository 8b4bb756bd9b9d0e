/*
 * Shows the section tree with a search box, and holds the one form and the one delete dialog that
 * the whole tree shares. The panels report clicks through callbacks, which set the form's target
 * or request a deletion. Saving and deleting both invalidate the sections query, and the refetched
 * list then redraws the tree. The search text is passed down to the panels, which apply it to
 * their images, so sections themselves are not filtered.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import { mediaSectionsQuery } from '@/api/mediaQueries'
import { readLatest } from '@/api/readLatest'
import type { MediaSection } from '@/api/records/media'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconImage } from '@/components/icons/IconImage'
import { IconPlus } from '@/components/icons/IconPlus'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { sectionTree } from '@/components/MediaImages/library'
import { LibrarySearch } from '@/components/MediaImages/LibrarySearch'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { latestOf } from '@/utils/records'
import { DeleteDialog } from './DeleteDialog'
import styles from './MediaLibraryAccess.module.css'
import { MediaLibrarySectionPanel } from './MediaLibrarySectionPanel'
import { SectionFormModal } from './SectionFormModal'
import { type SectionFormTarget, type SectionFormValues, toSectionInput, toSectionValues } from './sectionForm'

/**
 * What one save needs: the section or parent it is for, and the values with the `over` function
 * from the form.
 */
interface SectionSave extends SectionFormTarget, FormSave<SectionFormValues> {}

export function MediaLibraryManager() {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  const { data: sections = [], isLoading, isFetched } = useQuery(mediaSectionsQuery)
  const [search, setSearch] = useState('')
  // Undefined means the form is closed. An empty object opens it for a new top-level section,
  // `section` opens it for editing, and `parentSection` for a new subsection.
  const [form, setForm] = useState<SectionFormTarget>()

  const saving = useMutationWithToast({
    async mutationFn({ section, parentSection, values, over }: SectionSave) {
      // A missing section means creation, the one case in which a parent is passed on.
      if (!section) return mediaLibraryApi.createSection({ body: toSectionInput(values, parentSection) })
      // An edit is built on the latest stored section, not on the copy the form was opened with,
      // which may have gone stale in the meantime.
      const latest = await readLatest(section, mediaSectionsQuery, (stored) => latestOf(stored, section))
      // `over` takes the values of that latest section and yields the ones to send. No parent is
      // given here, so parentId stays undefined in an update.
      const body = toSectionInput(over(toSectionValues(latest)))
      return mediaLibraryApi.updateSection({ params: { id: section.id }, body })
    },
    invalidates: [mediaSectionsQuery.queryKey],
    // The key is put together from the save itself: section_update_success with a section,
    // section_create_success without one.
    success: ({ section }) => `media_library_access.section_${section ? 'update' : 'create'}_success`,
    failure: 'media_library_access.section_save_error',
  })

  const deletion = useConfirmAction({
    action: ({ id }: MediaSection) => mediaLibraryApi.deleteSection({ params: { id } }),
    refresh: () => queryClient.invalidateQueries({ queryKey: mediaSectionsQuery.queryKey }),
    successMessage: t('media_library_access.section_delete_success'),
    errorMessage: t('media_library_access.section_delete_error'),
  })

  // Once a first fetch has ended, even in failure, a later load no longer swaps the whole view for
  // the loading state. That would unmount an open form along with what was typed in it.
  if (isLoading && !isFetched) return <LoadingState title={t('common.states.loading')} />
  const tree = sectionTree(sections)
  // The section under edit is looked up again in the current list on each render, so the form
  // follows a refetch. The key stands after the spread because it must replace the older copy in
  // `form`.
  const target: SectionFormTarget = { ...form, section: latestOf(sections, form?.section) }

  return (
    <>
      <div className={styles.toolbar}>
        <LibrarySearch className={styles.search} value={search} onChange={setSearch} />
        <ActionButton icon={<IconPlus />} label={t('media_library_access.add_section')} onClick={() => setForm({})} />
      </div>
      {tree.length === 0 && <EmptyState icon={<IconImage />} title={t('media_library_access.no_sections')} />}
      {tree.map((branch) => (
        <MediaLibrarySectionPanel
          key={branch.section.id}
          {...branch}
          search={search}
          onEditSection={(section) => setForm({ section })}
          onDeleteSection={deletion.request}
          onAddSubsection={(parentSection) => setForm({ parentSection })}
        />
      ))}
      <SectionFormModal
        {...target}
        open={form !== undefined}
        onClose={() => setForm(undefined)}
        onSubmit={(save) => saving.mutateAsync({ ...save, ...target })}
      />
      <DeleteDialog
        {...deletion.modalProps}
        title={t('media_library_access.delete_section')}
        message={t('media_library_access.delete_section_message', { title: deletion.target?.title })}
      />
    </>
  )
}
