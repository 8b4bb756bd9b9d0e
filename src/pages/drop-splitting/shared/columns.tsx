/*
 * Builds the column definitions and headings that the split tables share. splitColumns fixes the
 * row type and the heading colour once and returns builders that use both; the caller supplies
 * keys and cell renderers. goldHeading stands apart, as it needs the currency and the rate.
 */
import type { TFunction } from 'i18next'
import type { ReactNode } from 'react'
import type { DropType } from '@/api/records/dropSplit'
import type { TableColumn } from '@/components/Table/types'
import type { TypographyColor } from '@/components/Typography/Typography'
import type { useCurrency } from '@/hooks/useCurrency'
import { formatNumber } from '@/utils/numbers'
import { ColumnHeader } from './ColumnHeader'
import { CurrencyHeader } from './CurrencyHeader'
import { EVENT_COLUMN_WIDTH, type EventColumnEntry } from './eventEntries'
import { EventHeader } from './EventHeader'

/** The kinds of column that every split's table is made of, for rows of parties or of members. */
export function splitColumns<Row extends object>(headerColor?: TypographyColor) {
  type Column = TableColumn<Row>
  type Render = (row: Row) => ReactNode

  // The label stays on one line here, unlike in figureColumn, where each word gets its own.
  function nameColumn(key: string, label: string, render: Render): Column {
    const header = <ColumnHeader label={label} color={headerColor} wordPerLine={false} />
    return { key, width: 220, align: 'center', header, render }
  }

  // The header is an element, so the plain label is passed again as mobileLabel.
  function figureColumn(key: string, icon: ReactNode, label: string, width: number, render: Render): Column {
    const header = <ColumnHeader label={label} icon={icon} color={headerColor} />
    return { key, width, align: 'center', mobileLabel: label, header, render }
  }

  // Placeholder columns only pad the table's width, so the mobile layout hides them.
  function eventColumn(key: string, event: EventColumnEntry, render: Render): Column {
    return {
      key,
      width: EVENT_COLUMN_WIDTH,
      align: 'center',
      mobilePlacement: event.eventType === 'empty' ? 'hidden' : 'details',
      renderHeader: () => <EventHeader event={event} />,
      render,
    }
  }

  return { nameColumn, figureColumn, eventColumn }
}

/**
 * Returns only the heading part of a column; key, width and render are left to the caller.
 */
export function goldHeading(
  currency: ReturnType<typeof useCurrency>,
  dropType: DropType,
  goldPerPoint: number,
  t: TFunction,
) {
  const name = currency.currencyName(dropType)
  const hint = t('drop_splitting.gold_per_point_short', { goldPerPoint: formatNumber(goldPerPoint) })
  // The const assertion keeps align as the literal 'center'; a plain string would not fit a
  // column's narrower type.
  return {
    align: 'center',
    mobileLabel: name,
    header: <CurrencyHeader iconSrc={currency.currencyIcon(dropType)} name={name} hint={hint} />,
  } as const
}
