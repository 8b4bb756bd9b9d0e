/*
 * Puts together the report table's columns: the static ones in their display order, then one for
 * each entry of the events list. All static columns are defined first and then filtered by key,
 * according to the report's hidden columns and the flags in the options. The options also decide
 * whether the extra points and the multiplier are editable or plain text. The result carries the
 * number of static columns left, which the split table needs along with the columns.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { DropSplitReportRow, DropType } from '@/api/records/dropSplit'
import { IconActivity } from '@/components/icons/IconActivity'
import { IconMultiply } from '@/components/icons/IconMultiply'
import { IconPercentRotate } from '@/components/icons/IconPercentRotate'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconStar } from '@/components/icons/IconStar'
import { Progress } from '@/components/Progress/Progress'
import type { TableColumn } from '@/components/Table/types'
import { useCurrency } from '@/hooks/useCurrency'
import { getAssetUrl } from '@/utils/assets'
import { formatNumber } from '@/utils/numbers'
import type { EventDetailsTarget } from '../event-details/EventDetailsModal'
import { goldHeading, splitColumns } from '../shared/columns'
import type { EventColumnEntry } from '../shared/eventEntries'
import { GoldCell } from '../shared/GoldCell'
import styles from './cells.module.css'
import { renderClanEventScoreCell } from './EventScoreCell'
import { ExtrasPicker } from './ExtrasPicker'
import { guestsOf, multiplierText } from './figures'
import { MultiplierEditor } from './MultiplierEditor'
import { PartyCell } from './PartyCell'
import type { BonusPicker } from './useBonusPicker'

/**
 * Ties the shared column helpers to the report's row type, once for the module, as they depend on
 * nothing in the hook.
 */
const { nameColumn, figureColumn, eventColumn } = splitColumns<DropSplitReportRow>()

interface ColumnsOptions {
  dropType: DropType
  goldPerPoint: number
  eventsList: EventColumnEntry[]
  hiddenColumns: string[]
  canEditMultiplier: boolean
  readAt: number
  showExtraPoints: boolean
  showDamageMultiplier: boolean
  /**
   * When present, it turns the extra points into pickers and keeps their column even if no party
   * has any yet.
   */
  extras?: BonusPicker
  /**
   * Gets the already formatted points as `text`, to wrap them in something; by default the text is
   * shown as it is.
   */
  renderFinalPoints?: (row: DropSplitReportRow, text: string) => ReactNode
  onEventScoreClick: (target: EventDetailsTarget) => void
}

/**
 * Without a picker the row's own figure is shown, and both a missing one and 0 give '0'. With a
 * picker `extraPoints` is not used: the cell's sum comes from the bonuses that the settings hold
 * for this party.
 */
function renderExtraPoints({ id, partyInfo, extraPoints }: DropSplitReportRow, extras: BonusPicker | undefined) {
  if (!extras) return extraPoints ? `+${formatNumber(extraPoints)}` : '0'
  return (
    <ExtrasPicker
      partyTitle={partyInfo.title}
      partyIconSrc={getAssetUrl('characterClass', partyInfo.partyType?.icon)}
      bonuses={extras.bonuses}
      value={extras.valueOf(id)}
      onChange={(bonusIds) => extras.onChange(id, bonusIds)}
    />
  )
}

export function useDropSplittingColumns(options: ColumnsOptions) {
  const { extras, renderFinalPoints = (_, text) => text } = options
  const { t } = useTranslation()
  const currency = useCurrency()

  // The keys are a contract: an entry of `hiddenColumns` hides a column only if it equals the key
  // here.
  const allStatic: TableColumn<DropSplitReportRow>[] = [
    nameColumn('party', t('drop_splitting.party'), (row) => <PartyCell row={row} />),
    figureColumn('initialPoints', <IconActivity />, t('drop_splitting.total_points'), 100, (row) =>
      formatNumber(row.initialNumberOfPoints, 2),
    ),
    figureColumn('extraPoints', <IconPlus />, t('drop_splitting.extra_points'), 100, (row) =>
      renderExtraPoints(row, extras),
    ),
    figureColumn('boostScore', <IconPercentRotate />, t('drop_splitting.boost_score'), 120, (row) => (
      <Progress
        showValue
        className={styles.boost}
        value={row.boostScore ?? 0}
        aria-label={t('drop_splitting.boost_score')}
      />
    )),
    figureColumn('typeMultiplier', <IconMultiply />, t('drop_splitting.type_multiplier'), 100, (row) =>
      multiplierText(row.partyTypeMultiplier),
    ),
    figureColumn('damageMultiplier', <IconMultiply />, t('drop_split_beta.col_damage_multiplier'), 100, (row) =>
      multiplierText(row.damageMultiplier),
    ),
    figureColumn('pointsMultiplier', <IconMultiply />, t('drop_splitting.points_multiplier'), 120, (row) =>
      options.canEditMultiplier ? (
        <MultiplierEditor row={row} readAt={options.readAt} />
      ) : (
        `${row.dropPointsMultiplier}%`
      ),
    ),
    figureColumn('totalPoints', <IconStar />, t('drop_splitting.total_points_final'), 100, (row) => (
      <strong>{renderFinalPoints(row, formatNumber(row.totalNumberOfPoints, 2))}</strong>
    )),
    {
      key: 'goldEarned',
      width: 105,
      ...goldHeading(currency, options.dropType, options.goldPerPoint, t),
      render: (row) => <GoldCell value={row.goldEarned} classBonusGold={row.classBonusGold} guests={guestsOf(row)} />,
    },
  ]

  // A new set, so the additions below leave the caller's array alone.
  const hidden = new Set(options.hiddenColumns)
  // With a picker the column has to stay when all extra points are 0, or there would be no place
  // to give the first bonus. A report that lists 'extraPoints' as hidden still hides it.
  if (!options.showExtraPoints && !extras) hidden.add('extraPoints')
  if (!options.showDamageMultiplier) hidden.add('damageMultiplier')
  const staticColumns = allStatic.filter(({ key }) => !hidden.has(key))

  // The index keeps the keys distinct even if two entries share an id.
  const eventColumns = options.eventsList.map((event, index) =>
    eventColumn(`event-${event.id}-${index}`, event, (row) =>
      renderClanEventScoreCell(event, row, options.onEventScoreClick),
    ),
  )

  // Counted after the hiding, with the static columns in front, so that the first
  // `visibleStaticColumnsCount` columns are exactly the static ones. With 9 defined and 2 hidden
  // it is 7.
  return { columns: [...staticColumns, ...eventColumns], visibleStaticColumnsCount: staticColumns.length }
}
