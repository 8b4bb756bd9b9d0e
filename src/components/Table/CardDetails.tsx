import styles from './CardDetails.module.css'
import { cellContent } from './columns'
import type { TableColumn } from './types'

/** The columns that a card keeps folded away. */
export function CardDetails<Row extends object>({ columns, row }: { columns: readonly TableColumn<Row>[]; row: Row }) {
  return columns.map((column) => {
    const { key, header, renderHeader, onCellClick } = column
    const content = cellContent(column, row)
    return (
      <div key={key} className={styles.line}>
        <div className={styles.label}>{renderHeader ? renderHeader() : header}</div>
        {onCellClick ? (
          <button type="button" className={styles.value} onClick={() => onCellClick(row)}>
            {content}
          </button>
        ) : (
          <div className={styles.value}>{content}</div>
        )}
      </div>
    )
  })
}
