/*
 * Turns a statistics report into the flat list of rows a table shows. Parties are sorted once and
 * then either listed as they are or placed under their type, whose rows are sorted by the same
 * column; the totals come last. The figure used for sorting is read through figureOf, which works
 * out kd on the spot because the report does not carry it.
 */
import { type CharacterClass, safeRatio } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { PartiesStatisticsReport, PartyStatisticsRow, StatisticsFigures } from '@/api/records/partyStatistics'

export type FigureKey = keyof StatisticsFigures | 'kd'

export interface Sort {
  key: FigureKey
  direction: 'desc' | 'asc'
}

export interface DisplayRow extends StatisticsFigures {
  kind: 'party' | 'type' | 'total'
  key: string | number
  partyTitle: string
  partyTypeTitle?: string | null
  partyTypeIcon?: CharacterClass | null
  partyLeaderNickname?: string | null
  partyCount?: number
  isActive?: boolean
}

export function figureOf(row: StatisticsFigures, key: FigureKey): number {
  return key === 'kd' ? safeRatio(row.totalKills, row.totalDeaths) : row[key]
}

/** A column cycles descending, ascending, off: the best parties are what one looks for first. */
export function nextSort(sort: Sort | undefined, key: FigureKey): Sort | undefined {
  if (sort?.key !== key) return { key, direction: 'desc' }
  return sort.direction === 'desc' ? { key, direction: 'asc' } : undefined
}

function sorted<Row extends StatisticsFigures>(rows: Row[], sort?: Sort): Row[] {
  if (!sort) return rows
  const factor = sort.direction === 'asc' ? 1 : -1
  // toSorted copies, so the report keeps its own order. Descending with kd 2 and 6 gives -1 * (2 -
  // 6) = 4, which puts the 6 first.
  return rows.toSorted((a, b) => factor * (figureOf(a, sort.key) - figureOf(b, sort.key)))
}

// The table draws a row again only when it is another object, so sorting must hand it the same ones.
const partyRows = new WeakMap<PartyStatisticsRow, DisplayRow>()

function partyRow(party: PartyStatisticsRow): DisplayRow {
  // A party object seen before gets its earlier row back, even after a new sort or grouping; type
  // and total rows are built anew on each call.
  const row = partyRows.get(party) ?? { ...party, kind: 'party', key: party.partyId }
  partyRows.set(party, row)
  return row
}

export function buildDisplayRows(
  report: PartiesStatisticsReport,
  { sort, groupByType }: { sort?: Sort; groupByType: boolean },
  t: TFunction,
): DisplayRow[] {
  const parties = sorted(report.parties, sort)
  // The null type matches parties whose type is null and gets the key type-0. The text prefix
  // keeps type keys apart from the numeric party ids.
  const rows = groupByType
    ? sorted(report.partyTypes, sort).flatMap((type): DisplayRow[] => [
        {
          ...type,
          kind: 'type',
          key: `type-${type.partyTypeId ?? 0}`,
          partyTitle: type.partyTypeTitle || t('parties.statistics.no_type'),
        },
        ...parties.filter((party) => party.partyTypeId === type.partyTypeId).map(partyRow),
      ])
    : parties.map(partyRow)
  if (rows.length === 0 || !report.totals) return rows
  return [...rows, { ...report.totals, kind: 'total', key: -1, partyTitle: t('parties.statistics.total') }]
}
