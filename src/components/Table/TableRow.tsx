/*
 * Draws one row of data and, while it is open, a second row beneath it with the details. The row
 * keeps no state: clicks, selection and opening are reported through `actions` with the row as the
 * argument, and the result returns as props. The expand button, the select cell and clickable
 * cells lie inside a row that may be clickable itself, so they stop their clicks from reaching it.
 * The component is memoised, so props that keep their identity spare it a new drawing.
 */
import type { TFunction } from 'i18next'
import { memo, type MouseEvent, type ReactNode } from 'react'
import { Checkbox } from '@/components/Checkbox/Checkbox'
import { IconChevron } from '@/components/icons/IconChevron'
import { onActivationKey } from '@/utils/activationKeys'
import { cx } from '@/utils/cx'
import { cellClass, cellContent, cellStyle, columnCount, textHeader } from './columns'
import styles from './Table.module.css'
import type { TableShape } from './types'
import type { RowActions } from './useTableState'

interface TableRowProps<Row> {
  row: Row
  shape: TableShape<Row>
  actions: RowActions<Row>
  /** Handed down, so that a thousand rows do not each subscribe to the language. */
  t: TFunction
  isClickable: boolean
  hasContextMenu: boolean
  isSelected: boolean
  /**
   * False disables the checkbox, but a row that is already selected still shows its tick.
   */
  canSelect: boolean
  isOpen: boolean
  /**
   * Governs the expand button alone; whether the details are drawn depends on `isOpen`.
   */
  canOpen: boolean
  details: ReactNode
  className: string | false | undefined
}

/** React bubbles the events of a cell's menu or dialog through the row, though they lie elsewhere on the page. */
function happenedInside({ currentTarget, target }: MouseEvent): boolean {
  // `target` need not be a node by its type, hence the first test. `contains` is also true for the
  // element itself, so a click on the bare row counts as inside.
  return target instanceof Node && currentTarget.contains(target)
}

/**
 * Props that let a row or a cell be pressed by mouse or keyboard. A click is stopped once it is
 * accepted, so a clickable cell in a clickable row runs its own action and not the row's.
 */
function pressable(action: () => void) {
  return {
    tabIndex: 0,
    onKeyDown: onActivationKey(action),
    onClick: (event: MouseEvent) => {
      if (!happenedInside(event)) return
      event.stopPropagation()
      action()
    },
  }
}

function PlainTableRow<Row extends object>({
  row,
  shape,
  actions,
  t,
  isClickable,
  hasContextMenu,
  isSelected,
  canSelect,
  isOpen,
  canOpen,
  details,
  className,
}: TableRowProps<Row>) {
  // A right click in a cell's portalled menu fails the second test and keeps its normal behaviour.
  function openContextMenu(event: MouseEvent) {
    if (!hasContextMenu || !happenedInside(event)) return
    event.preventDefault()
    actions.contextMenu(row)
  }

  // Without the stop, opening the details of a clickable row would also run `actions.click`.
  function toggle(event: MouseEvent) {
    event.stopPropagation()
    actions.toggle(row)
  }

  // Spreading `false` adds no props, so a row that is not clickable gets neither a Tab stop nor
  // the press handlers.
  return (
    <>
      <tr
        className={cx(
          styles.row,
          isClickable && styles.clickable,
          isSelected && styles.selected,
          isOpen && styles.expanded,
          className,
        )}
        onContextMenu={openContextMenu}
        {...(isClickable && pressable(() => actions.click(row)))}
      >
        {shape.hasExpandColumn && (
          <td className={cx(styles.cell, styles.expandCell)}>
            {canOpen && (
              <button
                type="button"
                aria-label={t(isOpen ? 'common.actions.collapse' : 'common.actions.expand')}
                aria-expanded={isOpen}
                className={styles.expandButton}
                onClick={toggle}
              >
                <IconChevron direction={isOpen ? 'down' : 'right'} size={14} aria-hidden />
              </button>
            )}
          </td>
        )}
        {shape.hasSelectColumn && (
          <td className={cx(styles.cell, styles.selectCell)} onClick={(event) => event.stopPropagation()}>
            <Checkbox
              size="s"
              aria-label={t('common.a11y.select_row')}
              checked={isSelected}
              disabled={!canSelect}
              onChange={(checked) => actions.select(row, checked)}
            />
          </td>
        )}
        {shape.columns.map((column, index) => {
          // As a constant, it stays narrowed to a function inside the closure below, which a read
          // of `column.onCellClick` would not.
          const { onCellClick } = column
          return (
            <td
              key={column.key}
              data-label={column.mobileLabel ?? textHeader(column)}
              className={cx(
                cellClass(column),
                column.cellClassName?.(row),
                index === 0 && styles.primary,
                onCellClick && styles.clickable,
              )}
              // On a wide screen the header's cell sizes the column, and cells without a style of their own share one.
              style={shape.isMobile ? cellStyle(column, true) : undefined}
              {...(onCellClick && pressable(() => onCellClick(row)))}
            >
              {cellContent(column, row)}
            </td>
          )
        })}
      </tr>
      {isOpen && (
        <tr>
          <td colSpan={columnCount(shape)} className={styles.details}>
            {details}
          </td>
        </tr>
      )}
    </>
  )
}

// `memo` forgets the type parameter.
export const TableRow = memo(PlainTableRow) as typeof PlainTableRow
