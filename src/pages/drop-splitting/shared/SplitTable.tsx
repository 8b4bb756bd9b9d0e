/*
 * Wraps the shared Table and adds class names that tell the leading columns from the event
 * columns.
 */
import { useMemo } from 'react'
import { Table } from '@/components/Table/Table'
import type { TableProps } from '@/components/Table/types'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import styles from './SplitTable.module.css'

/** A split's dense table, whose first `staticColumnsCount` columns stand apart from the event columns. */
export function SplitTable<Row extends object>({
  columns,
  staticColumnsCount,
  className,
  ...props
}: TableProps<Row> & { staticColumnsCount: number }) {
  const isMobile = useIsMobileLayout()
  // With a staticColumnsCount of 3, columns 0 to 2 are static, column 2 is also the last static
  // one, and the rest are event columns. The mobile layout gets the columns unmarked.
  const marked = useMemo(
    () =>
      columns.map((column, index) => ({
        ...column,
        className: cx(
          column.className,
          index < staticColumnsCount ? styles.static : styles.event,
          index === staticColumnsCount - 1 && styles.lastStatic,
        ),
      })),
    [columns, staticColumnsCount],
  )
  return <Table {...props} columns={isMobile ? columns : marked} className={cx(styles.table, className)} />
}
