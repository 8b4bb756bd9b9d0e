/*
 * Shows how long each party held each spot over a chosen period. The period is part of the query
 * key, so picking another one reads another answer. `partyTotals` groups the rows by party, and
 * the columns are then built from the spots: party first, one for each spot, the total last.
 * Loading, failure and an empty answer each have their own display.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { MapSpot } from '@/api/records/spot'
import { Alert } from '@/components/Alert/Alert'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { Tabs } from '@/components/Tabs/Tabs'
import { PartyAvatar } from '../booking/ClaimRow'
import { spotStatsQuery } from '../queries'
import { formatHeldTime, type PartyTotal, partyTotals } from './partyTotals'
import styles from './Stats.module.css'

/**
 * Days, as strings because they serve as tab values, as the query parameter and as the end of a
 * translation key.
 */
const PERIODS = ['1', '7', '30'] as const

function Name({ text }: { text: string }) {
  return (
    <span className={styles.name} title={text}>
      {text}
    </span>
  )
}

export function Stats({ locationId, spots }: { locationId: number; spots: MapSpot[] }) {
  const { t } = useTranslation()
  const [days, setDays] = useState<(typeof PERIODS)[number]>('7')
  // `isFetched` also turns true after a failed request, so fetched without data means failure.
  // Data from an earlier success stays on show if a later read fails.
  const { data, isFetched } = useQuery(spotStatsQuery(locationId, days))
  const parties = partyTotals(data?.data ?? [])

  // The column key uses the id, since two spots may share a name.
  const spotColumn = (spot: MapSpot): TableColumn<PartyTotal> => ({
    key: `spot-${spot.id}`,
    header: <Name text={spot.name} />,
    align: 'right',
    render({ rows }) {
      // A party has no row for a spot missing from its part of the answer; the defaults then make
      // the cell a dash. With 90 farm and 30 deff minutes, the cell shows 1.5 hours with 30
      // minutes below it, and the party's total grows by 120 minutes.
      const { farmMinutes = 0, deffMinutes = 0 } = rows.find(({ spotId }) => spotId === spot.id) ?? {}
      return (
        <div className={styles.time}>
          {formatHeldTime(farmMinutes, t)}
          {deffMinutes > 0 && (
            <div className={styles.deff}>{t('locations.statsDeff', { time: formatHeldTime(deffMinutes, t) })}</div>
          )}
        </div>
      )
    },
  })

  const columns: TableColumn<PartyTotal>[] = [
    {
      key: 'party',
      header: t('locations.party'),
      render: (party) => (
        <span className={styles.party}>
          <PartyAvatar party={party} />
          <Name text={party.partyName} />
        </span>
      ),
    },
    ...spots.map(spotColumn),
    {
      key: 'total',
      header: t('locations.statsTotal'),
      align: 'right',
      // Comes from the whole answer, not from the columns shown, so it can exceed their sum if the
      // answer has a spot that `spots` lacks.
      render: ({ minutes }) => <span className={styles.total}>{formatHeldTime(minutes, t)}</span>,
    },
  ]

  return (
    <>
      <Tabs
        variant="pill"
        items={PERIODS.map((value) => ({ value, label: t(`locations.statsPeriod${value}`) }))}
        value={days}
        onChange={setDays}
      />
      {!isFetched && <LoadingState />}
      {isFetched && !data && <Alert color="danger">{t('locations.errors.default')}</Alert>}
      {data && parties.length === 0 && <EmptyState title={t('locations.statsEmpty')} />}
      {parties.length > 0 && (
        <Table
          aria-label={t('locations.statsTab')}
          columns={columns}
          data={parties}
          rowKey="key"
          mobileLayout="scroll"
          scrollable
        />
      )}
    </>
  )
}
