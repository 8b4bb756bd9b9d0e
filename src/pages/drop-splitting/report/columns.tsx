/*
 * Builds column definitions from a few fixed shapes, so that widths, alignment and headers agree
 * wherever they are used. Callers supply the cell content as a `render` function of the row.
 * `goldHeading` differs from the others: it returns only the heading part of a column, to be
 * spread into one.
 */
import type { TFunction } from 'i18next'
import type { ReactNode } from 'react'
import type { DropSplitReportRow, DropType } from '@/api/records/dropSplit'
import type { TableColumn } from '@/components/Table/types'
import type { useCurrency } from '@/hooks/useCurrency'
import { formatNumber } from '@/utils/numbers'
import { ColumnHeader } from '../shared/ColumnHeader'
import { CurrencyHeader } from '../shared/CurrencyHeader'
import { EVENT_COLUMN_WIDTH, type EventColumnEntry } from '../shared/eventEntries'
import { EventHeader } from '../shared/EventHeader'

// The kinds of column that the report and the preview of the settings page are both made of.

export type ReportColumn = TableColumn<DropSplitReportRow>
type Render = (row: DropSplitReportRow) => ReactNode

export function partyColumn(label: string, render: Render): ReportColumn {
  return {
    key: 'party',
    width: 220,
    align: 'center',
    header: <ColumnHeader label={label} wordPerLine={false} />,
    render,
  }
}

/**
 * The label goes in twice, as an element for the table header and as plain text in `mobileLabel`.
 */
export function figureColumn(key: string, icon: ReactNode, label: string, width: number, render: Render): ReportColumn {
  return { key, width, align: 'center', mobileLabel: label, header: <ColumnHeader label={label} icon={icon} />, render }
}

/**
 * The caller has to add `key`, `width` and `render`. `as const` keeps `align` as the literal
 * 'center'; widened to a string, it would no longer fit the column type.
 */
export function goldHeading(
  currency: ReturnType<typeof useCurrency>,
  dropType: DropType,
  goldPerPoint: number,
  t: TFunction,
) {
  const name = currency.currencyName(dropType)
  const hint = t('drop_splitting.gold_per_point_short', { goldPerPoint: formatNumber(goldPerPoint) })
  return {
    align: 'center',
    mobileLabel: name,
    header: <CurrencyHeader iconSrc={currency.currencyIcon(dropType)} name={name} hint={hint} />,
  } as const
}

/**
 * A placeholder fills up the table's width, so it is hidden in the mobile layout, where real
 * events go under the details. The key must be unique among the table's columns.
 */
export function eventColumn(key: string, event: EventColumnEntry, render: Render): ReportColumn {
  return {
    key,
    width: EVENT_COLUMN_WIDTH,
    align: 'center',
    mobilePlacement: event.eventType === 'empty' ? 'hidden' : 'details',
    renderHeader: () => <EventHeader event={event} />,
    render,
  }
}
