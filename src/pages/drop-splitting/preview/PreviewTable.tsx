/*
 * Lays out the previewed split as a table with one row per party. Every static column is defined
 * first, then those of switched-off factors are filtered out, and the event columns are appended.
 * One explainer, made from the preview and the settings, supplies the party behind a row to the
 * damage multiplier cell, the gold cell and the sorting. Rows run from the highest damage to the
 * lowest.
 */
import { useTranslation } from 'react-i18next'
import type { DropSplitReportRow, DropType, SplitExplanation } from '@/api/records/dropSplit'
import { IconActivity } from '@/components/icons/IconActivity'
import { IconMultiply } from '@/components/icons/IconMultiply'
import { IconPercentRotate } from '@/components/icons/IconPercentRotate'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconStar } from '@/components/icons/IconStar'
import type { TableColumn } from '@/components/Table/types'
import { useCurrency } from '@/hooks/useCurrency'
import { formatGroupedInteger } from '@/utils/numbers'
import { makeSplitExplainer } from '../explanation/explainer'
import { PartyCalc } from '../explanation/PartyCalc'
import { formatTimes, switchedOffFactors } from '../method'
import { scoreAt } from '../report/figures'
import { PartyCell } from '../report/PartyCell'
import { goldHeading, splitColumns } from '../shared/columns'
import { asClanEntry } from '../shared/eventEntries'
import { SplitTable } from '../shared/SplitTable'
import { EventPointsCell, ExtraPointsCell, renderDamageMultiplierCell, renderGoldChangeCell } from './previewCells'
import styles from './SplitPreview.module.css'

const { nameColumn, figureColumn, eventColumn } = splitColumns<DropSplitReportRow>()

/**
 * Links a factor's name to the key of its column below, and the two must be kept in step: a key
 * that matches no column would leave that column visible. `eventAttendance` has no entry, because
 * no single static column stands for it.
 */
const COLUMN_OF_FACTOR: Partial<Record<string, string>> = {
  boostScore: 'boost',
  typeMultiplier: 'multiplier',
  damageMultiplier: 'damageMultiplier',
  pointsMultiplier: 'pointsMultiplier',
  extraPoints: 'extras',
}

/**
 * `dropType` is taken out so that the rest is exactly the explanation that `PartyCalc` and
 * `switchedOffFactors` take.
 */
export function PreviewTable({ dropType, ...explanation }: SplitExplanation & { dropType: DropType }) {
  const { t } = useTranslation()
  const currency = useCurrency()
  const { preview, settings } = explanation
  // Built anew on each render, so the cells follow the current preview and settings.
  const explainer = makeSplitExplainer(preview, settings, t)

  // Holds all nine static columns, including those that are about to be hidden. Party, points,
  // total and gold are tied to no factor and so stay.
  const allStatic: TableColumn<DropSplitReportRow>[] = [
    nameColumn('party', t('drop_split_beta.col_party'), (row) => (
      <PartyCell row={row} isTop={row.id === preview.topParty?.partyId} />
    )),
    figureColumn('points', <IconActivity />, t('drop_split_beta.col_points'), 80, (row) =>
      formatGroupedInteger(row.initialNumberOfPoints),
    ),
    figureColumn(
      'boost',
      <IconPercentRotate />,
      t('drop_splitting.boost_score'),
      90,
      (row) => `${Math.round(row.boostScore ?? 0)}%`,
    ),
    figureColumn('multiplier', <IconMultiply />, t('drop_splitting.type_multiplier'), 100, (row) =>
      formatTimes(row.partyTypeMultiplier ?? 1),
    ),
    figureColumn('damageMultiplier', <IconMultiply />, t('drop_split_beta.col_damage_multiplier'), 170, (row) =>
      renderDamageMultiplierCell(row, explainer, t),
    ),
    figureColumn(
      'pointsMultiplier',
      <IconMultiply />,
      t('drop_splitting.points_multiplier'),
      100,
      (row) => `${row.dropPointsMultiplier}%`,
    ),
    figureColumn('extras', <IconPlus />, t('drop_split_beta.col_extras'), 110, (row) => (
      <ExtraPointsCell points={row.extraPoints} />
    )),
    figureColumn('total', <IconStar />, t('drop_splitting.total_points_final'), 100, (row) => (
      <strong>
        <PartyCalc {...explanation} partyId={row.id}>
          {formatGroupedInteger(row.totalNumberOfPoints)}
        </PartyCalc>
      </strong>
    )),
    {
      key: 'gold',
      width: 120,
      ...goldHeading(currency, dropType, preview.goldPerPointNew, t),
      // The gold comes from the explainer's party rather than from the row, since the cell
      // compares the new amount with the present one. A row with no matching party gets a dash.
      render: (row) => renderGoldChangeCell(explainer.partyOf(row.id), t),
    },
  ]

  // `['boostScore', 'eventAttendance']` becomes `['boost', undefined]`. The undefined matches no
  // key, so just the boost column goes and 8 static ones remain.
  const hidden = switchedOffFactors(explanation).map((factor) => COLUMN_OF_FACTOR[factor])
  const staticColumns = allStatic.filter(({ key }) => !hidden.includes(key))
  // Event columns skip the filter, so they stay even when `eventAttendance` is switched off. Their
  // keys rest on the event's id alone, so ids must not repeat within the report.
  const eventColumns = preview.report.cmsList.map((event) =>
    eventColumn(`event-${event.id}`, asClanEntry(event), (row) => <EventPointsCell score={scoreAt(row, event.id)} />),
  )

  // A row whose party the explainer can't find counts as 0 and sinks to the end: 300, missing and
  // 500 come out as 500, 300, missing. `toSorted` copies the array, which matters because the
  // preview's data is a prop and must not be reordered in place. Equal damage keeps the report's
  // order.
  const damage = (row: DropSplitReportRow) => explainer.partyOf(row.id)?.damage ?? 0
  return (
    <SplitTable
      columns={[...staticColumns, ...eventColumns]}
      staticColumnsCount={staticColumns.length}
      data={preview.report.data.toSorted((a, b) => damage(b) - damage(a))}
      rowKey="id"
      plain
      className={styles.table}
    />
  )
}
