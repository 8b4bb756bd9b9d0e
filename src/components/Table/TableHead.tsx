/*
 * Draws the table's header row: an empty cell above the expand buttons, a select-all checkbox,
 * then one cell for each column. Which of these appear is decided by the shared `shape`, so the
 * header lines up with rows drawn from the same shape. No sort state is held here: a cell asks
 * `sort` for its direction and calls `sort.cycle` on a click, and the new direction comes back
 * through the props.
 */
import type { MouseEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { cellClass, cellStyle } from './columns'
import { SortIcon } from './SortIcon'
import styles from './Table.module.css'
import type { SelectAll, TableColumn, TableShape, TableSort } from './types'

interface TableHeadProps<Row> {
  shape: TableShape<Row>
  sort: TableSort
  selectAll: SelectAll
  isLoading: boolean
}

/**
 * Has a `none` entry because `null`, the direction of an unsorted column, cannot serve as a key
 * here.
 */
const ARIA_SORT = { asc: 'ascending', desc: 'descending', none: 'none' } as const

export function TableHead<Row>({ shape, sort, selectAll, isLoading }: TableHeadProps<Row>) {
  const { t } = useTranslation()
  return (
    <thead className={styles.head}>
      <tr>
        {shape.hasExpandColumn && <td className={cx(styles.cell, styles.expandCell)} />}
        {shape.hasSelectColumn && (
          <th scope="col" className={cx(styles.cell, styles.selectCell)}>
            <Checkbox size="s" aria-label={t('common.actions.select_all')} disabled={isLoading} {...selectAll} />
          </th>
        )}
        {shape.columns.map((column) => (
          <HeaderCell key={column.key} column={column} sort={sort} isLoading={isLoading} isMobile={shape.isMobile} />
        ))}
      </tr>
    </thead>
  )
}

interface HeaderCellProps<Row> {
  column: TableColumn<Row>
  sort: TableSort
  isLoading: boolean
  isMobile: boolean
}

function HeaderCell<Row>({ column, sort, isLoading, isMobile }: HeaderCellProps<Row>) {
  const { key, header, renderHeader, sortable, onHeaderContextMenu } = column
  const direction = sort.directionOf(key)
  const content = renderHeader ? (
    renderHeader()
  ) : (
    <Typography type="xs-strong" color="inherit">
      {header}
    </Typography>
  )
  // A column of row actions has no name, and an empty header cell is noise to a screen reader.
  const Cell = header || renderHeader || sortable ? 'th' : 'td'

  // Without a handler the browser's own menu opens as usual; with one, it is held back first.
  function openContextMenu(event: MouseEvent) {
    if (!onHeaderContextMenu) return
    event.preventDefault()
    onHeaderContextMenu()
  }

  // The click handler sits on the cell, so the space around the button sorts as well. Pressing the
  // button by keyboard fires a click that bubbles up to the same handler, so it needs none of its
  // own.
  return (
    <Cell
      scope={Cell === 'th' ? 'col' : undefined}
      aria-sort={sortable ? ARIA_SORT[direction ?? 'none'] : undefined}
      className={cx(cellClass(column), direction && styles.sorted)}
      style={cellStyle(column, isMobile)}
      onClick={sortable && !isLoading ? () => sort.cycle(key) : undefined}
      onContextMenu={openContextMenu}
    >
      {sortable ? (
        <button type="button" disabled={isLoading} className={styles.sortButton}>
          {content}
          <SortIcon direction={direction} />
        </button>
      ) : (
        content
      )}
    </Cell>
  )
}
