/*
 * Draws placeholder rows for a table that is loading. They are built from the shape that the
 * header and the real rows also get, so all agree on which columns there are.
 */
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { cx } from '@/utils/cx'
import { cellClass, cellStyle } from './columns'
import styles from './Table.module.css'
import type { TableShape } from './types'

export function SkeletonRows<Row>({ shape, count }: { shape: TableShape<Row>; count: number }) {
  // One element can stand in several cells, since a React element is only a description of what to
  // draw.
  const box = <Skeleton width={16} height={16} />
  return Array.from({ length: count }, (_, index) => (
    <tr key={index} className={cx(styles.row, styles.skeletonRow)}>
      {shape.hasExpandColumn && <td className={cx(styles.cell, styles.expandCell)}>{box}</td>}
      {shape.hasSelectColumn && <td className={cx(styles.cell, styles.selectCell)}>{box}</td>}
      {shape.columns.map((column, place) => (
        <td
          key={column.key}
          className={cx(cellClass(column), place === 0 && styles.primary)}
          style={cellStyle(column, shape.isMobile)}
        >
          <Skeleton variant="text" height={14} width={column.align === 'center' ? 60 : '80%'} />
        </td>
      ))}
    </tr>
  ))
}
