/*
 * Builds the column definitions for the in-party member table. Summary columns come first in a
 * fixed order, the boost column among them can be left out, and the event columns follow. Wording
 * and currency come from the chosen language, while the three event callbacks travel together to
 * each event column. Callers can rely on the event columns being last and matching `eventsList` in
 * number.
 */
import { BoostCalculationScope } from '@tarnwick/common'
import type { ReactNode } from 'react'
import type { DropType } from '@/api/records/dropSplit'
import type { InPartyMemberDrop, InPartyReportEvent } from '@/api/records/partySplit'
import { IconActivity } from '@/components/icons/IconActivity'
import { IconPercentRotate } from '@/components/icons/IconPercentRotate'
import { IconStar } from '@/components/icons/IconStar'
import { IconTrophy } from '@/components/icons/IconTrophy'
import type { TableColumn } from '@/components/Table/types'
import { useCurrency } from '@/hooks/useCurrency'
import type { CatalogueLanguage } from '@/locales/i18n'
import { useTranslator } from '@/locales/useTranslator'
import { formatNumber } from '@/utils/numbers'
import { goldHeading, splitColumns } from '../../shared/columns'
import { GoldCell } from '../../shared/GoldCell'
import { MemberCell } from '../../shared/MemberCell'
import { numberOrZero } from '../report'
import { AttendanceCell, BoostCell } from './cells'
import { PartyEventHeader } from './PartyEventHeader'

type Column = TableColumn<InPartyMemberDrop>

export interface InPartyEventActions {
  onEditEvent: (event: InPartyReportEvent) => void
  onDeleteEvent: (event: InPartyReportEvent) => void
  onAttendanceClick: (event: InPartyReportEvent) => void
}

interface InPartyMemberColumnsOptions extends InPartyEventActions {
  goldPerPoint: number
  dropType: DropType
  /**
   * Order matters: it sets the order of the columns and is part of their keys.
   */
  eventsList: readonly InPartyReportEvent[]
  /**
   * Picks which of a member's two boost scores is shown; without it the cell reads `boostScore`.
   */
  boostCalculationScope?: BoostCalculationScope
  showBoostColumn?: boolean
  /** In place of the interface's language. */
  language?: CatalogueLanguage
}

/**
 * Made once for the module, so the columns below share the same helpers and the `secondary`
 * variant.
 */
const { nameColumn, figureColumn, eventColumn } = splitColumns<InPartyMemberDrop>('secondary')

/**
 * The key serves both as the column's key and as the member field to read, so it must name a
 * numeric field. Values are formatted with two decimals.
 */
function pointsColumn(key: 'attendancePoints' | 'bonusPoints' | 'totalPoints', label: string, icon: ReactNode): Column {
  return figureColumn(key, icon, label, 100, (member) => formatNumber(numberOrZero(member[key]), 2))
}

/**
 * The position is in the key so that entries sharing an id stay apart: id 5 at positions 0 and 3
 * gives `event-5-0` and `event-5-3`. The price is that an event's key changes when its position
 * does.
 */
function attendanceColumn(event: InPartyReportEvent, position: number, actions: InPartyEventActions): Column {
  return {
    ...eventColumn(`event-${event.id}-${position}`, event, (member) => (
      <AttendanceCell member={member} event={event} onClick={actions.onAttendanceClick} />
    )),
    // Comes after the spread, so this heading wins over one that `eventColumn` may set.
    renderHeader: () => (
      <PartyEventHeader event={event} onEdit={actions.onEditEvent} onDelete={actions.onDeleteEvent} />
    ),
  }
}

/** The summary columns of a party's split, followed by one column for each entry of `eventsList`. */
export function useInPartyMemberColumns({
  goldPerPoint,
  dropType,
  eventsList,
  boostCalculationScope,
  showBoostColumn = true,
  language,
  ...actions
}: InPartyMemberColumnsOptions): Column[] {
  const t = useTranslator(language)
  const currency = useCurrency(language)
  // Only the field read changes with the scope; the column's key stays `boostScore` either way. An
  // undefined scope takes the second branch.
  const boostField = boostCalculationScope === BoostCalculationScope.PARTY ? 'partyBoostScore' : 'boostScore'

  const boostColumn = figureColumn(
    'boostScore',
    <IconPercentRotate />,
    t('in_party_drop_splitting.table.boost_score'),
    120,
    (member) => <BoostCell score={member[boostField]} isIgnored={member.boostIgnored} t={t} />,
  )

  // There are 6 summary columns with boost and 5 without. `MemberTable` finds that number by
  // subtracting the events from the total, so a new summary column needs no change there as long
  // as it stands before the events.
  return [
    nameColumn('member', t('in_party_drop_splitting.table.member'), (member) => (
      <MemberCell nickname={member.nickname} characterClass={member.class} />
    )),
    pointsColumn('attendancePoints', t('in_party_drop_splitting.table.attendance_points'), <IconActivity />),
    ...(showBoostColumn ? [boostColumn] : []),
    pointsColumn('bonusPoints', t('in_party_drop_splitting.table.bonus_points'), <IconTrophy />),
    pointsColumn('totalPoints', t('in_party_drop_splitting.table.total_points'), <IconStar />),
    {
      key: 'goldEarned',
      width: 105,
      ...goldHeading(currency, dropType, goldPerPoint, t),
      render: (member) => <GoldCell compact value={member.goldEarned} />,
    },
    ...eventsList.map((event, position) => attendanceColumn(event, position, actions)),
  ]
}
