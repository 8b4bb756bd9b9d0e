/*
 * Fetches a party's all-time statistics and frames them as a radar, with the caller's children
 * beneath. During the first load a loading card replaces everything, children included. Afterwards
 * the frame and the children appear even if no figures came back, while the radar needs `allTime`.
 */
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { partyAllTimeStatisticsQuery } from '@/api/queries/parties'
import { Card } from '@/components/Card/Card'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { PerformanceRadar } from './PerformanceRadar'
import { StatisticsCard } from './StatisticsCard'

export function PartyStats({ partyId, children }: { partyId: number; children?: ReactNode }) {
  const { t } = useTranslation()
  const { data, isLoading } = useQuery(partyAllTimeStatisticsQuery(partyId))
  if (isLoading)
    return (
      <Card padding="m">
        <LoadingState title={t('common.states.loading')} />
      </Card>
    )

  return (
    <StatisticsCard title={t('my_party.stats.title')} description={t('my_party.stats.description')}>
      {data?.allTime && <PerformanceRadar average={data.allTime.averages} currentWeek={data.currentWeek} />}
      {children}
    </StatisticsCard>
  )
}
