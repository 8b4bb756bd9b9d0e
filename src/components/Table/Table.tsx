/*
 * Turns records and column settings into a table, drawn as rows under a header or as cards on a
 * mobile layout. useTableState supplies the keys, selection, open rows and sorting, and the
 * component derives a single shape from the columns and the layout. The header, placeholders and
 * rows all draw from that shape, which keeps their cells in step. During loading a body of
 * placeholders is shown while the real one stays hidden.
 */
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Pagination } from '@/components/Pagination/Pagination'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cssLength, type StyleWithVariables } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import { CardControls } from './CardControls'
import { CardDetails } from './CardDetails'
import { columnCount } from './columns'
import { SkeletonRows } from './SkeletonRows'
import styles from './Table.module.css'
import { TableHead } from './TableHead'
import { TableRow } from './TableRow'
import type { RowKey, TableColumn, TableExpandable, TableProps, TableShape } from './types'
import { useAreaOverflow } from './useAreaOverflow'
import { useTableState } from './useTableState'

const SCROLLABLE_HEIGHT = 694

/**
 * Wraps the columns placed in 'details' as an expandable, so cards unfold by the same path as rows
 * with a caller's own expandable. With no such columns it returns undefined, and no expand column
 * appears.
 */
function foldedColumns<Row extends object>(columns: readonly TableColumn<Row>[]): TableExpandable<Row> | undefined {
  const folded = columns.filter((column) => column.mobilePlacement === 'details')
  return folded.length > 0 ? { render: (row) => <CardDetails columns={folded} row={row} /> } : undefined
}

/** Shows the records, order, selection and page it is given, and reports every wish to change them. */
export function Table<Row extends object, Key extends RowKey = RowKey>(props: TableProps<Row, Key>) {
  const { columns, data, selectable = false, isLoading = false, loadingRows = 10, scrollable = false } = props
  const { t } = useTranslation()
  const { keyOf, selected, open, sort, selectAll, actions } = useTableState(props)
  const areaRef = useAreaOverflow(isLoading)

  const isMobile = useIsMobileLayout()
  // With mobileLayout 'scroll' the table keeps its header on mobile, and no column is folded or
  // left out.
  const asCards = isMobile && props.mobileLayout !== 'scroll'
  // An expandable from the caller takes precedence over the folded columns.
  const expandable = props.expandable ?? (asCards ? foldedColumns(columns) : undefined)
  const hasExpandColumn = expandable !== undefined
  // Each row gets this object, so a new one per render would redraw them all when a single
  // selection changes. The list names hasExpandColumn and not expandable because foldedColumns
  // builds a new object every time. It relies on the caller keeping the columns array stable.
  const shape = useMemo<TableShape<Row>>(
    () => ({
      columns: asCards ? columns.filter((column) => !column.mobilePlacement) : columns,
      hasExpandColumn,
      hasSelectColumn: selectable,
      isMobile,
    }),
    [columns, asCards, hasExpandColumn, selectable, isMobile],
  )

  // One column with a width is enough to make the layout fixed. For the height, true stands for
  // SCROLLABLE_HEIGHT, a given length is used as it is, and false becomes undefined.
  const layout: StyleWithVariables = {
    '--table-layout': shape.columns.some((column) => column.width !== undefined) ? 'fixed' : 'auto',
    '--table-width': props.autoWidth ? 'fit-content' : '100%',
    '--table-max-height': cssLength(scrollable === true ? SCROLLABLE_HEIGHT : scrollable || undefined),
  }

  // Boils the shared sets down to flags for one row, so a row whose flags stay the same can skip
  // drawing. Details are rendered only for an open row and are made anew each time.
  function renderRow(row: Row, index: number) {
    const key = keyOf(row)
    // Without rowExpandable every row can open. A key left in the open set has no effect once its
    // row may no longer open.
    const canOpen = hasExpandColumn && (expandable.rowExpandable?.(row) ?? true)
    const isOpen = canOpen && open.has(key)
    return (
      <TableRow
        key={key}
        row={row}
        shape={shape}
        actions={actions}
        t={t}
        isClickable={props.onRowClick !== undefined}
        hasContextMenu={props.onRowContextMenu !== undefined}
        isSelected={selected.has(key)}
        canSelect={props.isRowSelectable?.(row) ?? true}
        isOpen={isOpen}
        canOpen={canOpen}
        details={isOpen ? expandable?.render(row) : undefined}
        className={props.rowClassName?.(row, index)}
      />
    )
  }

  function renderBody() {
    if (data.length > 0) return data.map(renderRow)
    // During a first load the real body stays empty, since "no data" cannot be claimed before the
    // answer is in.
    if (isLoading) return null
    return (
      <tr>
        <td colSpan={columnCount(shape)} className={styles.empty}>
          {props.emptyState ?? <EmptyState title={t('common.states.no_data')} />}
        </td>
      </tr>
    )
  }

  // The caller's style is spread last and so can override the layout variables. The card controls
  // wait until there are rows to sort or select.
  return (
    <div
      className={cx(styles.root, isMobile && (asCards ? styles.cards : styles.sideways), props.className)}
      style={{ ...layout, ...props.style }}
    >
      {asCards && !isLoading && data.length > 0 && <CardControls shape={shape} sort={sort} selectAll={selectAll} />}
      <div
        ref={areaRef}
        className={cx(
          styles.area,
          !props.plain && styles.framed,
          Boolean(scrollable) && styles.scrollable,
          props.stickyHeader && styles.sticky,
        )}
      >
        <table aria-label={props['aria-label']} aria-busy={isLoading} className={styles.table}>
          {!asCards && <TableHead shape={shape} sort={sort} selectAll={selectAll} isLoading={isLoading} />}
          {isLoading && (
            <tbody>
              <SkeletonRows shape={shape} count={loadingRows} />
            </tbody>
          )}
          {/* Rows that are read again stay mounted, which is quicker and keeps the keyboard's place among them. */}
          <tbody hidden={isLoading}>{renderBody()}</tbody>
        </table>
      </div>
      {props.pagination && <Pagination {...props.pagination} />}
    </div>
  )
}
