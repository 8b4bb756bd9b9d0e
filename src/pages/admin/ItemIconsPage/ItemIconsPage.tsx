/*
 * Puts together the admin page for item icons: filters beside or above a table, a form for adding
 * and editing, and a confirmation before deleting. `useCatalogue` owns the search, the categories
 * and the paging, and the page passes its values and change functions on to the filter controls,
 * the chips and the table. Row buttons reach back through `useItemColumns`: edit opens the form
 * with that item, delete asks `remove` for confirmation. After a delete the item icon queries are
 * invalidated, so the table is read again.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { itemIconsApi } from '@/api/itemIcons'
import { queryKeys } from '@/api/queryKeys'
import type { ItemIcon } from '@/api/records/itemIcon'
import { Button } from '@/components/Button/Button'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconImage } from '@/components/icons/IconImage'
import { IconPlus } from '@/components/icons/IconPlus'
import { buildFilterChips } from '@/components/MobileFilters/buildFilterChips'
import { MobileFilters } from '@/components/MobileFilters/MobileFilters'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { SearchField } from '@/components/SearchField/SearchField'
import { Table } from '@/components/Table/Table'
import { useToast } from '@/components/Toast/useToast'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { latestOf } from '@/utils/records'
import { categoryChipLabel } from './categories'
import { CategoryPanel } from './CategoryPanel'
import { ItemIconFormModal } from './form/ItemIconFormModal'
import styles from './ItemIconsPage.module.css'
import { useCatalogue } from './useCatalogue'
import { useItemColumns } from './useItemColumns'

export function ItemIconsPage() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const isMobile = useIsMobileLayout()
  const catalogue = useCatalogue()
  const { search, categories, changeSearch, changeCategories } = catalogue
  // Closing changes `open` alone and leaves `item` in place, so the form does not switch to its
  // wording for a new item while it closes. The add button sets an object without `item`, which is
  // what turns the form into one for adding.
  const [form, setForm] = useState<{ open: boolean; item?: ItemIcon }>({ open: false })

  // `remove.request` receives the row's item from the delete button, and the confirmation modal at
  // the end of the page takes its state from `remove.modalProps`. `refresh` invalidates the same
  // key as a save in the form.
  const remove = useConfirmAction({
    action: ({ id }: ItemIcon) => itemIconsApi.delete({ params: { id } }),
    refresh: () => client.invalidateQueries({ queryKey: queryKeys.adminItemIcons.all }),
    successMessage: t('admin.item_icons.toast.delete_success'),
    onError: () => showToast('danger', t('admin.item_icons.toast.delete_error')),
  })
  const columns = useItemColumns({ onEdit: (item) => setForm({ open: true, item }), onDelete: remove.request })

  const categoryOptions = categories.map((value) => ({ value, label: categoryChipLabel(value, t) }))
  // The chips are also the test for an active filter: `emptyState` looks at their number. A search
  // of nothing but spaces is trimmed to an empty string by `useCatalogue` and makes no chip.
  const chips = [
    ...(search
      ? [
          {
            key: 'search',
            label: t('admin.item_icons.filter.search_chip', { text: search }),
            onRemove: () => changeSearch(''),
          },
        ]
      : []),
    ...buildFilterChips('category', categoryOptions, categories, changeCategories),
  ]

  function resetFilters() {
    changeSearch('')
    changeCategories([])
  }

  const addButton = (
    <Button size="s" startIcon={<IconPlus />} onClick={() => setForm({ open: true })}>
      {t('admin.item_icons.add')}
    </Button>
  )
  // With filters active, an empty table says that nothing matched, and the search wording wins
  // when both a search and categories are set. Without filters the catalogue itself is empty, so
  // the add button is offered there.
  const emptyState =
    chips.length > 0 ? (
      <EmptyState
        icon={<IconImage />}
        title={t(search ? 'admin.item_icons.empty_search' : 'admin.item_icons.empty_filter')}
      />
    ) : (
      <EmptyState icon={<IconImage />} title={t('admin.item_icons.empty')} action={addButton} />
    )

  // The search field is given the raw `searchText`, not the trimmed `search`, so a space typed
  // between two words is not taken away. The form gets `catalogue.query` to read the same list
  // again before it saves an edit.
  return (
    <Page>
      <PageHeader title={t('admin.item_icons.title')} subtitle={t('admin.item_icons.hint')} actions={addButton} />
      <div className={isMobile ? styles.stacked : styles.columns}>
        <MobileFilters chips={chips} onReset={resetFilters}>
          <div className={styles.filters}>
            <SearchField
              debounce={300}
              placeholder={t('admin.item_icons.search_placeholder')}
              value={catalogue.searchText}
              onChange={changeSearch}
            />
            <CategoryPanel counts={catalogue.counts} value={categories} onChange={changeCategories} />
          </div>
        </MobileFilters>
        <Table
          aria-label={t('admin.item_icons.title')}
          columns={columns}
          data={catalogue.items}
          rowKey="id"
          isLoading={catalogue.isLoading}
          emptyState={emptyState}
          pagination={catalogue.pagination}
        />
      </div>
      <ItemIconFormModal
        open={form.open}
        item={latestOf(catalogue.items, form.item)}
        listQuery={catalogue.query}
        onClose={() => setForm({ ...form, open: false })}
      />
      <ConfirmModal
        {...remove.modalProps}
        variant="danger"
        title={t('admin.item_icons.delete.title')}
        message={t('admin.item_icons.delete.message', { name: remove.target?.name })}
        confirmLabel={t('common.actions.delete')}
      />
    </Page>
  )
}
