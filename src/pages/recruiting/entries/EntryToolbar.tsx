/*
 * Offers the controls that narrow the list of entries, in one of two layouts chosen by the
 * filter's type. Posts get the class filter and a button for creating a post; applications get
 * status tabs, a search field and the same class filter. The toolbar holds no filter state: each
 * control reports just the field it changed, and the owner merges that into the filter and passes
 * the result back.
 */
import { LEADERSHIP_ROLES, RecruitingType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { RecruitingStatusCounts } from '@/api/records/recruiting'
import { Button } from '@/components/Button/Button'
import { IconPlus } from '@/components/icons/IconPlus'
import { Permissions } from '@/components/Permissions/Permissions'
import { SearchField } from '@/components/SearchField/SearchField'
import { SelectField } from '@/components/SelectField/SelectField'
import { Tabs } from '@/components/Tabs/Tabs'
import { lowerCase } from '@/utils/text'
import { useClassOptions } from '../characterClasses'
import styles from './EntryToolbar.module.css'
import { STATUS_FILTERS, statusFilterCount } from './statuses'
import type { EntryFilter } from './useEntryList'

interface EntryToolbarProps {
  filter: EntryFilter
  /**
   * Takes only the changed fields, so the owner must merge them with the current filter rather
   * than replace it.
   */
  onChange: (change: Partial<EntryFilter>) => void
  /**
   * While undefined, the tabs are shown without numbers.
   */
  counts: RecruitingStatusCounts | undefined
  onCreatePost: () => void
}

export function EntryToolbar({ filter, onChange, counts, onCreatePost }: EntryToolbarProps) {
  const { t } = useTranslation()
  const classOptions = useClassOptions()

  // Built once before the branch because both layouts place it. Clearing or choosing passes the
  // whole new array of classes, not the single class that changed.
  const classFilter = (
    <SelectField
      multiple
      searchable
      clearable
      size="s"
      maxVisibleChips={2}
      avatarShape="square"
      className={styles.classes}
      aria-label={t('recruiting.filters.class')}
      placeholder={t('recruiting.filters.class_placeholder')}
      options={classOptions}
      value={filter.classes}
      onChange={(classes) => onChange({ classes })}
    />
  )

  // Search and status have no controls here, in step with the list query, which leaves both out
  // for posts. The create button is wrapped in a role check, while the class filter is there for
  // everyone.
  if (filter.type === RecruitingType.PARTY) {
    return (
      <div className={styles.toolbar}>
        {classFilter}
        <Permissions allowedRoles={LEADERSHIP_ROLES}>
          <Button size="s" startIcon={<IconPlus />} onClick={onCreatePost}>
            {t('recruiting.actions.create_post')}
          </Button>
        </Permissions>
      </div>
    )
  }

  // The tabs follow the order of STATUS_FILTERS. The search is debounced so that typing does not
  // change the filter, and with it the list query, at every keystroke.
  return (
    <div className={styles.toolbar}>
      <Tabs
        variant="pill"
        aria-label={t('recruiting.status_tabs_label')}
        items={STATUS_FILTERS.map((value) => ({
          value,
          label: t(`recruiting.status_tabs.${lowerCase(value)}`),
          count: statusFilterCount(value, counts),
        }))}
        value={filter.status}
        onChange={(status) => onChange({ status })}
      />
      <div className={styles.fields}>
        <SearchField
          size="s"
          debounce={300}
          className={styles.search}
          aria-label={t('recruiting.filters.search')}
          placeholder={t('recruiting.filters.search_placeholder')}
          value={filter.search}
          onChange={(search) => onChange({ search })}
        />
        {classFilter}
      </div>
    </div>
  )
}
