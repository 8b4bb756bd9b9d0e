/*
 * Small helpers without state that turn a column or shape into content, classes, widths and a cell
 * count, so that the parts of the table treat a column alike.
 */
import type { ReactNode } from 'react'
import { cssLength, type StyleWithVariables } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import styles from './Table.module.css'
import type { TableColumn, TableShape } from './types'

export function cellContent<Row extends object>(column: TableColumn<Row>, row: Row): ReactNode {
  // Null and undefined give an empty cell, while 0 and false are shown as text.
  return column.render ? column.render(row) : String(Reflect.get(row, column.key) ?? '')
}

export function textHeader<Row>({ header }: TableColumn<Row>): string | undefined {
  return typeof header === 'string' ? header : undefined
}

export function cellClass<Row>({ align = 'left', className }: TableColumn<Row>): string {
  return cx(styles.cell, align !== 'left' && styles[align], className)
}

/** On narrow screens the width is only offered to the style sheet, which has no use for it on a card. */
export function cellStyle<Row>({ width }: TableColumn<Row>, isMobile: boolean): StyleWithVariables | undefined {
  const length = cssLength(width)
  if (!length) return undefined
  return isMobile ? { '--cell-width': length } : { width: length }
}

/**
 * A boolean counts as 1 or 0: five columns with an expand column and no select column make 6.
 */
export function columnCount<Row>({ columns, hasExpandColumn, hasSelectColumn }: TableShape<Row>): number {
  return columns.length + Number(hasExpandColumn) + Number(hasSelectColumn)
}
