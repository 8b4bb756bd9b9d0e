/*
 * Draws a select-all box and one button for each sortable column above a table shown as cards.
 * Both work through the same sort and selectAll objects that the header row gets in the other
 * layout, so a wish to sort or select takes the same path in either.
 */
import { useTranslation } from 'react-i18next'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { cx } from '@/utils/cx'
import styles from './CardControls.module.css'
import { textHeader } from './columns'
import { SortIcon } from './SortIcon'
import type { SelectAll, TableShape, TableSort } from './types'

interface CardControlsProps<Row> {
  shape: TableShape<Row>
  sort: TableSort
  selectAll: SelectAll
}

/** Stands in for the header row, which cards do not have. */
export function CardControls<Row>({ shape, sort, selectAll }: CardControlsProps<Row>) {
  const { t } = useTranslation()
  // The header serves as the button's text, so a column without a text header gets none. Folded
  // and hidden columns are already missing from the shape.
  const sortColumns = shape.columns.filter((column) => column.sortable && textHeader(column))
  if (!shape.hasSelectColumn && sortColumns.length === 0) return null

  return (
    <div className={styles.controls}>
      {shape.hasSelectColumn && (
        <Checkbox size="s" label={t('common.actions.select_all')} className={styles.selectAll} {...selectAll} />
      )}
      {sortColumns.map(({ key, header }) => {
        // A null direction leaves the button unpressed and gives it the neutral icon.
        const direction = sort.directionOf(key)
        return (
          <button
            key={key}
            type="button"
            aria-pressed={direction !== null}
            className={cx(styles.sort, direction && styles.sorted)}
            onClick={() => sort.cycle(key)}
          >
            {header}
            <SortIcon direction={direction} />
          </button>
        )
      })}
    </div>
  )
}
