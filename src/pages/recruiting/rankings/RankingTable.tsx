/*
 * Shows a ranking as a sortable table with a place, a name and one column per metric. The rows
 * arrive already ranked and the table only flips them for ascending order; a click on a header is
 * turned into a new order and reported through onSort, and the parent answers with new props.
 */
import { memo, useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { cx } from '@/utils/cx'
import { EntityAvatar } from './EntityAvatar'
import { formatMetric, LEADERSHIP_METRICS, METRIC_LABEL_KEYS } from './metrics'
import type { RankedEntry } from './ranking'
import styles from './RankingTable.module.css'
import type { RankingAddress } from './useRankingAddress'

/**
 * Places from 1 up to and including this one get the podium style.
 */
const PODIUM = 3

function Place({ place, className }: { place: number; className?: string }) {
  return <span className={cx(styles.place, place <= PODIUM && styles.podium, className)}>{place}</span>
}

// Another order changes a row's place and emphasis, but not whose it is.
const Identity = memo(function Identity({ entry }: Pick<RankedEntry, 'entry'>) {
  return (
    <MemberIdentity
      avatar={<EntityAvatar entity={entry} size="sm" />}
      nickname={entry.name}
      subtitle={entry.sublabel ?? null}
    />
  )
})

interface RankingTableProps {
  /** Best first, whatever the direction. */
  ranking: RankedEntry[]
  /**
   * The order in force; view only chooses the heading of the name column.
   */
  address: RankingAddress
  onSort: (order: Omit<RankingAddress, 'view'>) => void
  label: string
}

export function RankingTable({ ranking, address: { view, sort, dir }, onSort, label }: RankingTableProps) {
  const { t } = useTranslation()

  // The sort is a dependency because the cells of the sorted metric carry their own class.
  const columns = useMemo<TableColumn<RankedEntry>[]>(
    () => [
      {
        key: 'place',
        header: '#',
        width: 56,
        align: 'center',
        className: styles.placeCell,
        // On a card the place stands beside the name instead of taking the first line for itself.
        mobilePlacement: 'hidden',
        render: ({ place }) => <Place place={place} />,
      },
      {
        key: 'name',
        header: t(`leadership.tabs.${view}`),
        className: styles.nameCell,
        // The place is rendered a second time here, under a class of its own, to stand in for the
        // hidden column on a card.
        render: ({ entry, place }) => (
          <>
            <Place place={place} className={styles.onCard} />
            <Identity entry={entry} />
          </>
        ),
      },
      ...LEADERSHIP_METRICS.map(({ key }): TableColumn<RankedEntry> => ({
        key,
        header: t(METRIC_LABEL_KEYS[key]),
        align: 'right',
        sortable: true,
        cellClassName: () => (key === sort ? styles.sorted : styles.figure),
        render: ({ entry }) => formatMetric(key, entry[key]),
      })),
    ],
    [t, view, sort],
  )

  function sortBy(columnKey: string) {
    // A key that matches no metric falls back to the current sort.
    const metric = LEADERSHIP_METRICS.find(({ key }) => key === columnKey)?.key ?? sort
    // Only a repeated click on a column sorted descending gives ascending. From kills descending,
    // a click on kills gives ascending and the next one descending again, while a click on deaths
    // starts at descending.
    onSort({ sort: metric, dir: metric === sort && dir === 'desc' ? 'asc' : 'desc' })
  }

  // Reversing makes a copy, so the caller's ranking stays as it was, and places travel with their
  // entries: three rows in ascending order read 3, 2, 1. Entries without an id are keyed by place,
  // which is unique within a ranking.
  return (
    <Table
      stickyHeader
      aria-label={label}
      columns={columns}
      data={dir === 'asc' ? ranking.toReversed() : ranking}
      rowKey={({ entry, place }) => entry.id ?? `place-${place}`}
      sortKey={sort}
      sortDirection={dir}
      onSortChange={sortBy}
    />
  )
}
