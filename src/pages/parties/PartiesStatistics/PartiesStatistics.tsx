/*
 * Shows party statistics in a table that can be filtered, sorted and grouped by type. The filter
 * goes into the query and so decides which report is loaded, whereas sorting and grouping only
 * rearrange the loaded report into display rows. Grouping also changes the columns, so both the
 * columns and the rows must be built from the same flag.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { Table } from '@/components/Table/Table'
import { buildStatisticsColumns, FIGURE_COLUMNS } from '../table/columns'
import { buildDisplayRows, nextSort, type Sort } from '../table/displayRows'
import { statisticsReportQuery } from '../table/queries'
import { NO_FILTER, StatisticsFilters } from '../table/StatisticsFilters'
import styles from './PartiesStatistics.module.css'

/**
 * Looked up by the kind of each display row; party rows get no extra class.
 */
const ROW_CLASSES = { party: undefined, type: styles.typeRow, total: styles.totalRow }

export function PartiesStatistics() {
  const { t } = useTranslation()
  const [filter, setFilter] = useState(NO_FILTER)
  const [groupByType, setGroupByType] = useState(false)
  // Undefined until a figure column is pressed, so the table starts without a chosen sort.
  const [sort, setSort] = useState<Sort>()
  const { data: report, isLoading, isError } = useQuery(statisticsReportQuery(filter))
  const columns = useMemo(() => buildStatisticsColumns(groupByType, t), [groupByType, t])

  // The first column has nothing to sort by: its header switches the grouping.
  function pressHeader(key: string) {
    // A key found among the figure columns moves the sort on from its present state. Any other key
    // flips the grouping and leaves the sort untouched.
    const figure = FIGURE_COLUMNS.find((column) => column.key === key)
    if (figure) setSort(nextSort(sort, figure.key))
    else setGroupByType(!groupByType)
  }

  return (
    <Page>
      <PageHeader title={t('parties.statistics.title')} subtitle={t('parties.statistics.hint')} />
      <StatisticsFilters filter={filter} onChange={setFilter} />
      <Table
        aria-label={t('parties.statistics.title')}
        mobileLayout="scroll"
        className={styles.table}
        columns={columns}
        data={report ? buildDisplayRows(report, { sort, groupByType }, t) : []}
        rowKey="key"
        rowClassName={(row) => ROW_CLASSES[row.kind]}
        sortKey={sort?.key}
        sortDirection={sort?.direction}
        onSortChange={pressHeader}
        isLoading={isLoading}
        loadingRows={8}
        emptyState={<EmptyState title={t(isError ? 'parties.statistics.load_error' : 'parties.no_parties')} />}
      />
    </Page>
  )
}
