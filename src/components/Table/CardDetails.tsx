/*
 * Draws the folded columns of one record as lines of label and value, for the part of a card that
 * opens. A value with a click handler becomes a real button, so the keyboard can reach it too.
 */
import { cx } from '@/utils/cx'
import styles from './CardDetails.module.css'
import { cellContent } from './columns'
import type { TableColumn } from './types'

/** The columns that a card keeps folded away. */
export function CardDetails<Row extends object>({ columns, row }: { columns: readonly TableColumn<Row>[]; row: Row }) {
  return columns.map((column) => {
    // When a column has both, renderHeader wins over the header text.
    const { key, header, renderHeader, onCellClick } = column
    const content = cellContent(column, row)
    const valueClass = cx(styles.value, column.cellClassName?.(row))
    return (
      <div key={key} className={styles.line}>
        <div className={styles.label}>{renderHeader ? renderHeader() : header}</div>
        {onCellClick ? (
          <button type="button" className={valueClass} onClick={() => onCellClick(row)}>
            {content}
          </button>
        ) : (
          <div className={valueClass}>{content}</div>
        )}
      </div>
    )
  })
}
