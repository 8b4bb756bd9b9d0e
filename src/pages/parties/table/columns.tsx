/*
 * Describes the columns of the party statistics table: a leading group column, then one
 * right-aligned column per figure. `FIGURE_COLUMNS` pairs each figure with its heading and format,
 * and `buildStatisticsColumns` translates the headings and adds the cell rendering.
 */
import type { TFunction } from 'i18next'
import type { TableColumn } from '@/components/Table/types'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import type { MessageKey } from '@/locales/i18n'
import { formatCompact } from '@/utils/numbers'
import { type DisplayRow, type FigureKey, figureOf } from './displayRows'
import { GroupCell } from './GroupCell'

const damage = (value: number) => formatCompact(Math.round(value))

/**
 * The order here is the order on screen. Each key names both the column and the figure read by
 * `figureOf`. Ratios keep two decimals, so 2 reads 2.00.
 */
export const FIGURE_COLUMNS: { key: FigureKey; headerKey: MessageKey; format: (value: number) => string }[] = [
  { key: 'eventCount', headerKey: 'parties.statistics.events', format: String },
  { key: 'totalKills', headerKey: 'parties.statistics.kills', format: String },
  { key: 'totalDeaths', headerKey: 'parties.statistics.deaths', format: String },
  { key: 'kd', headerKey: 'parties.statistics.kd', format: (value) => value.toFixed(2) },
  { key: 'totalDamage', headerKey: 'parties.statistics.pvp_total', format: damage },
  { key: 'totalPveDamage', headerKey: 'parties.statistics.pve_total', format: damage },
  { key: 'avgDamage', headerKey: 'parties.statistics.pvp_avg', format: damage },
  { key: 'avgPveDamage', headerKey: 'parties.statistics.pve_avg', format: damage },
]

/**
 * Grouping and translation are fixed into the result, so the columns have to be built again when
 * either changes.
 */
export function buildStatisticsColumns(groupByType: boolean, t: TFunction): TableColumn<DisplayRow>[] {
  return [
    {
      key: 'partyType',
      sortable: true,
      // A rendered header rather than plain text, as it needs a tooltip and is coloured while
      // grouping is on.
      renderHeader: () => (
        <Tooltip content={t('parties.statistics.group_by_type')}>
          <Typography type="xs-strong" color={groupByType ? 'accent' : 'inherit'}>
            {t('parties.statistics.group')}
          </Typography>
        </Tooltip>
      ),
      render: (row) => <GroupCell row={row} groupByType={groupByType} />,
    },
    ...FIGURE_COLUMNS.map(({ key, headerKey, format }): TableColumn<DisplayRow> => ({
      key,
      header: t(headerKey),
      sortable: true,
      align: 'right',
      render: (row) => format(figureOf(row, key)),
    })),
  ]
}
