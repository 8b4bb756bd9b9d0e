/*
 * Draws the heading of the party setup list, with a create button for clan leadership, a search
 * field and a row of status chips. It holds no state: the list owns the search text and the chosen
 * status, and each input reports its change upwards. The chips and the status type both come from
 * one table, so they cannot drift apart.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { Chip } from '@/components/Chip/Chip'
import { IconPlus } from '@/components/icons/IconPlus'
import { PageHeader } from '@/components/Page/PageHeader'
import { Permissions } from '@/components/Permissions/Permissions'
import { SearchField } from '@/components/SearchField/SearchField'
import { Typography } from '@/components/Typography/Typography'
import styles from './PartySetupHeader.module.css'

/**
 * Each entry pairs a filter value with the translation key of its chip, and the chips appear in
 * this order. The "as const" keeps the values as literals; without it StatusFilter would widen to
 * string.
 */
const STATUS_FILTERS = [
  ['all', 'party_setup.filter_all'],
  ['active', 'party_setup.active'],
  ['inactive', 'party_setup.inactive'],
] as const

/**
 * Takes the first element of each pair, giving 'all' | 'active' | 'inactive'. A value added to the
 * table joins this type too, and the list's lookup by status then needs an entry for it.
 */
export type StatusFilter = (typeof STATUS_FILTERS)[number][0]

interface PartySetupHeaderProps {
  /**
   * Decides which chip is selected, so a press shows only after the parent has passed the new
   * value back.
   */
  statusFilter: StatusFilter
  onSearchChange: (search: string) => void
  onStatusFilterChange: (status: StatusFilter) => void
  onCreate: () => void
}

export function PartySetupHeader({
  statusFilter,
  onSearchChange,
  onStatusFilterChange,
  onCreate,
}: PartySetupHeaderProps) {
  const { t } = useTranslation()
  return (
    <>
      <PageHeader
        title={t('sidebar.party_builder')}
        actions={
          <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
            <Button size="s" startIcon={<IconPlus />} onClick={onCreate}>
              {t('party_setup.create_new')}
            </Button>
          </Permissions>
        }
      />
      <div className={styles.filters}>
        <div className={styles.search}>
          <Typography type="xs-midi" color="tertiary">
            {t('party_setup.filter_search')}
          </Typography>
          <SearchField
            size="s"
            placeholder={t('party_setup.search_placeholder')}
            debounce={0}
            onChange={onSearchChange}
          />
        </div>
        <div className={styles.status}>
          <Typography type="xs-midi" color="tertiary">
            {t('party_setup.filter_status')}
          </Typography>
          <div role="group" aria-label={t('party_setup.filter_status')} className={styles.toggles}>
            {STATUS_FILTERS.map(([status, labelKey]) => (
              <Chip
                key={status}
                color="accent"
                selected={status === statusFilter}
                onSelect={() => onStatusFilterChange(status)}
              >
                {t(labelKey)}
              </Chip>
            ))}
          </div>
        </div>
      </div>
    </>
  )
}
