/*
 * Lays out a loaded party: a hero card with the roster, the performance figures, then the chart,
 * the member statistics and the saved snapshots. The party and the member callbacks come from the
 * parent, whereas the weekly and all-time statistics are queried here by the party's id. Nothing
 * is changed from here directly: adding, editing and the other member actions are passed up
 * through the callbacks, and the footer runs its own mutations.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { partyAllTimeStatisticsQuery } from '@/api/queries/parties'
import type { PartyMember, PartyWithMembers } from '@/api/records/party'
import type { AllTimeStatistics } from '@/api/records/partyStatistics'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { StatCard } from '@/components/Card/StatCard'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconUsers } from '@/components/icons/IconUsers'
import { PageHeader } from '@/components/Page/PageHeader'
import { isPartyEditor } from '../roster/members'
import { Roster } from '../roster/Roster'
import { SavedStatisticsCard } from '../snapshots/SavedStatisticsCard'
import { MemberStatsCard } from '../statistics/MemberStatsCard'
import { PartyChart } from '../statistics/PartyChart'
import { PartyStats } from '../statistics/PartyStats'
import { PARTY_STATISTICS_MONTHS, weeklyStatisticsQuery } from '../statistics/queries'
import styles from './PartyContent.module.css'
import { PartyFooter } from './PartyFooter'

interface PartyContentProps {
  party: PartyWithMembers
  onAddMember: () => void
  onEditMember: (member: PartyMember) => void
  onDeleteMember: (member: PartyMember) => void
  /**
   * Serves both directions: the parent compares the member with the current sub-leader to tell
   * setting from unsetting.
   */
  onSetSubLeader: (member: PartyMember) => void
  onGenerateCredentials: (member: PartyMember) => void
}

/**
 * `actions` collects the remaining callbacks, which reach `Roster` under their own names, while
 * edit and delete are renamed to `onEdit` and `onDelete`. A callback added to the props therefore
 * goes to the roster unless it's taken out here.
 */
export function PartyContent({ party, onAddMember, onEditMember, onDeleteMember, ...actions }: PartyContentProps) {
  const { t } = useTranslation()
  // The loading flag is passed to the chart alone, so the rest of the page doesn't wait for the
  // weekly statistics.
  const { data: statistics, isLoading: isStatsLoading } = useQuery(weeklyStatisticsQuery(party.id))
  // Undefined until the answer arrives. The totals show zeros in the meantime, not a loading
  // state.
  const allTime = useQuery(partyAllTimeStatisticsQuery(party.id)).data?.allTime
  // Controls the add button and the footer. `Roster` isn't given this flag and receives its
  // callbacks either way.
  const canEdit = isPartyEditor()
  const count = party.members.length

  // The avatar's text falls back to 'P' for an empty title. The member count has the role of an
  // image with a label, so that assistive technology announces the full phrase instead of a bare
  // number. `MemberStatsCard` takes the id as a string, hence the conversion.
  return (
    <>
      <div className={styles.top}>
        <Card padding="m" className={styles.hero}>
          <PageHeader
            title={party.title}
            startSlot={<ClassAvatar size="l" bordered icon={party.partyType?.icon} text={party.title || 'P'} />}
            subtitle={
              <span className={styles.facts}>
                {party.pl?.nickname && <span>{party.pl.nickname}</span>}
                <span role="img" aria-label={t('my_party.hero.member_count', { count })} className={styles.count}>
                  <IconUsers size={14} />
                  {count}
                </span>
              </span>
            }
            actions={
              canEdit && (
                <Button size="s" startIcon={<IconPlus />} data-tour="party-add-member" onClick={onAddMember}>
                  {t('my_party.actions.add_member')}
                </Button>
              )
            }
          />
          <Roster party={party} actions={{ ...actions, onEdit: onEditMember, onDelete: onDeleteMember }} />
          {canEdit && <PartyFooter party={party} />}
        </Card>
        <div className={styles.performance}>
          <PartyStats partyId={party.id}>
            <AllTimeTotals allTime={allTime} />
          </PartyStats>
        </div>
      </div>
      <PartyChart statistics={statistics} isLoading={isStatsLoading} months={PARTY_STATISTICS_MONTHS} />
      <MemberStatsCard partyId={String(party.id)} />
      <SavedStatisticsCard partyId={party.id} />
    </>
  )
}

function AllTimeTotals({ allTime }: Pick<AllTimeStatistics, 'allTime'>) {
  const { t } = useTranslation()
  // Null and undefined count as 0. Without an argument `toLocaleString` follows the runtime's
  // locale, so 12345 reads "12,345" in US English.
  const grouped = (value: number | null | undefined) => (value ?? 0).toLocaleString()
  const totals = allTime?.totals
  // The K/D ratio is taken from the averages in the answer and not worked out from the kills and
  // deaths beside it. It has two decimals: 1.5 shows as "1.50" and a missing one as "0.00".
  return (
    <div role="list" aria-label={t('my_party.stats.totals_title')} className={styles.totals}>
      <StatCard stat="kills" label={t('my_party.stats.total_kills')} value={grouped(totals?.kills)} />
      <StatCard stat="deaths" label={t('my_party.stats.total_deaths')} value={grouped(totals?.deaths)} />
      <StatCard
        stat="kd"
        label={t('my_party.stats.avg_kd_ratio')}
        value={(allTime?.averages.kdRatio ?? 0).toFixed(2)}
      />
      <StatCard stat="damage" label={t('my_party.stats.total_pvp_damage')} value={grouped(totals?.pvpDamage)} />
      <StatCard stat="activities" label={t('my_party.stats.total_activities')} value={grouped(totals?.activities)} />
    </div>
  )
}
