/*
 * Draws the heading of the party list: the count, a search field, the discharge group filter and,
 * when a handler is given, the create button. It keeps no state of its own; the parent owns the
 * chosen group and gets each change through the callbacks. The search text travels one way only,
 * since the field reports it but is not given a value back.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconInfo } from '@/components/icons/IconInfo'
import { IconPlus } from '@/components/icons/IconPlus'
import { PageHeader } from '@/components/Page/PageHeader'
import { SearchField } from '@/components/SearchField/SearchField'
import { SelectField } from '@/components/SelectField/SelectField'
import { Status } from '@/components/Status/Status'
import { NO_DISCHARGE_GROUP } from '../grid/partyList'
import styles from './Parties.module.css'

interface PartiesHeaderProps {
  count: number
  groups: readonly number[]
  group: string | undefined
  onGroupChange: (group: string | undefined) => void
  onSearchChange: (search: string) => void
  /**
   * Leaving this out hides the create button, which is how the parent withholds it from users who
   * may not manage parties.
   */
  onCreate?: () => void
}

export function PartiesHeader({ count, groups, group, onGroupChange, onSearchChange, onCreate }: PartiesHeaderProps) {
  const { t } = useTranslation()
  // A search may leave none of the chosen group's parties; the filter must still show that it is on.
  const chosen = Number(group)
  // With groups 1 and 3 loaded and "2" chosen, the options become 1, 2, 3. With nothing chosen,
  // Number gives NaN, which is falsy, so the groups are used as they are. toSorted works on a copy
  // and compares as numbers, so 10 comes after 9.
  const numbers = chosen && !groups.includes(chosen) ? [...groups, chosen].toSorted((a, b) => a - b) : groups
  const options = [
    ...numbers.map((number) => ({ value: String(number), label: t('parties.discharge_group.option', { number }) })),
    { value: NO_DISCHARGE_GROUP, label: t('parties.discharge_group.none') },
  ]

  return (
    <PageHeader
      title={t('parties.all_parties')}
      titleAddon={<Status pill>{count}</Status>}
      subtitle={
        <span className={styles.hint}>
          <IconInfo size={14} aria-hidden />
          {t('parties.click_hint')}
        </span>
      }
      actions={
        <>
          <SearchField
            size="s"
            className={styles.control}
            placeholder={t('parties.search_placeholder')}
            debounce={250}
            onChange={onSearchChange}
          />
          <SelectField
            size="s"
            className={styles.control}
            placeholder={t('parties.discharge_group.filter_all')}
            clearable
            showAvatar={false}
            options={options}
            value={group}
            onChange={onGroupChange}
          />
          {onCreate && (
            <Button size="s" startIcon={<IconPlus />} data-tour="parties-create" onClick={onCreate}>
              {t('parties.create_party')}
            </Button>
          )}
        </>
      }
    />
  )
}
