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
import { ColumnHeader } from '../../shared/ColumnHeader'
import { CurrencyHeader } from '../../shared/CurrencyHeader'
import { EVENT_COLUMN_WIDTH } from '../../shared/eventEntries'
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
  eventsList: readonly InPartyReportEvent[]
  boostCalculationScope?: BoostCalculationScope
  showBoostColumn?: boolean
  /** In place of the interface's language. */
  language?: CatalogueLanguage
}

function heading(label: string, icon: ReactNode) {
  return { mobileLabel: label, renderHeader: () => <ColumnHeader label={label} icon={icon} color="secondary" /> }
}

function pointsColumn(key: 'attendancePoints' | 'bonusPoints' | 'totalPoints', label: string, icon: ReactNode): Column {
  return { key, width: 100, ...heading(label, icon), render: (member) => formatNumber(numberOrZero(member[key]), 2) }
}

function eventColumn(event: InPartyReportEvent, position: number, actions: InPartyEventActions): Column {
  return {
    key: `event-${event.id}-${position}`,
    width: EVENT_COLUMN_WIDTH,
    mobilePlacement: event.eventType === 'empty' ? 'hidden' : 'details',
    renderHeader: () => (
      <PartyEventHeader event={event} onEdit={actions.onEditEvent} onDelete={actions.onDeleteEvent} />
    ),
    render: (member) => <AttendanceCell member={member} event={event} onClick={actions.onAttendanceClick} />,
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
  const { currencyIcon, currencyName } = useCurrency(language)
  const boostField = boostCalculationScope === BoostCalculationScope.PARTY ? 'partyBoostScore' : 'boostScore'

  const boostColumn: Column = {
    key: 'boostScore',
    width: 120,
    ...heading(t('in_party_drop_splitting.table.boost_score'), <IconPercentRotate />),
    render: (member) => <BoostCell score={member[boostField]} isIgnored={member.boostIgnored} t={t} />,
  }
  const columns: Column[] = [
    {
      key: 'member',
      width: 220,
      renderHeader: () => (
        <ColumnHeader label={t('in_party_drop_splitting.table.member')} color="secondary" wordPerLine={false} />
      ),
      render: (member) => <MemberCell nickname={member.nickname} characterClass={member.class} />,
    },
    pointsColumn('attendancePoints', t('in_party_drop_splitting.table.attendance_points'), <IconActivity />),
    ...(showBoostColumn ? [boostColumn] : []),
    pointsColumn('bonusPoints', t('in_party_drop_splitting.table.bonus_points'), <IconTrophy />),
    pointsColumn('totalPoints', t('in_party_drop_splitting.table.total_points'), <IconStar />),
    {
      key: 'goldEarned',
      width: 105,
      mobileLabel: currencyName(dropType),
      renderHeader: () => (
        <CurrencyHeader
          iconSrc={currencyIcon(dropType)}
          name={currencyName(dropType)}
          hint={t('drop_splitting.gold_per_point_short', { goldPerPoint: formatNumber(goldPerPoint) })}
        />
      ),
      render: (member) => <GoldCell compact value={member.goldEarned} />,
    },
    ...eventsList.map((event, position) => eventColumn(event, position, actions)),
  ]
  return columns.map((column) => ({ ...column, align: 'center' }))
}
