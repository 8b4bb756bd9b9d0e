import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mediaLibraryApi } from '@/api/mediaLibrary'
import { mediaSectionsQuery } from '@/api/mediaQueries'
import type { MediaSection, MediaSectionInput } from '@/api/records/media'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconImage } from '@/components/icons/IconImage'
import { IconPlus } from '@/components/icons/IconPlus'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { sectionTree } from '@/components/MediaImages/library'
import { LibrarySearch } from '@/components/MediaImages/LibrarySearch'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { latestOf } from '@/utils/records'
import { DeleteDialog } from './DeleteDialog'
import styles from './MediaLibraryAccess.module.css'
import { MediaLibrarySectionPanel } from './MediaLibrarySectionPanel'
import { SectionFormModal, type SectionFormTarget } from './SectionFormModal'

export function MediaLibraryManager() {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  const list = useQuery(mediaSectionsQuery)
  const { data: sections = [], isLoading, isFetched } = list
  const [search, setSearch] = useState('')
  const [form, setForm] = useState<SectionFormTarget>()

  const saving = useMutationWithToast({
    mutationFn: ({ id, body }: { id?: number; body: MediaSectionInput }) =>
      id === undefined
        ? mediaLibraryApi.createSection({ body })
        : mediaLibraryApi.updateSection({ params: { id }, body }),
    invalidates: [mediaSectionsQuery.queryKey],
    success: ({ id }) =>
      id === undefined ? 'media_library_access.section_create_success' : 'media_library_access.section_update_success',
    failure: 'media_library_access.section_save_error',
  })

  const deletion = useConfirmAction({
    action: ({ id }: MediaSection) => mediaLibraryApi.deleteSection({ params: { id } }),
    refresh: () => queryClient.invalidateQueries({ queryKey: mediaSectionsQuery.queryKey }),
    successMessage: t('media_library_access.section_delete_success'),
    errorMessage: t('media_library_access.section_delete_error'),
  })

  if (isLoading && !isFetched) return <LoadingState title={t('common.states.loading')} />
  const tree = sectionTree(sections)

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
        parentSection={form?.parentSection}
        section={latestOf(sections, form?.section)}
        reads={[list]}
        open={form !== undefined}
        isLoading={saving.isPending}
        onClose={() => setForm(undefined)}
        onSubmit={(body) => saving.mutateAsync({ id: form?.section?.id, body })}
      />
      <DeleteDialog
        {...deletion.modalProps}
        title={t('media_library_access.delete_section')}
        message={t('media_library_access.delete_section_message', { title: deletion.target?.title })}
      />
    </>
  )
}
