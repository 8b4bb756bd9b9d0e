/*
 * Lists a party's saved snapshots and lets the user tick two of them to compare. The ticks are
 * kept as ids and matched with the loaded snapshots on each render, and the list, the action in
 * the header and the dialog all follow from that match. The dialog is mounted once two snapshots
 * are found, and isComparing decides whether it is open.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBalance } from '@/components/icons/IconBalance'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { StatisticsCard, StatisticsCardSkeleton } from '../statistics/StatisticsCard'
import { CompareStatisticsModal } from './CompareStatisticsModal'
import { SnapshotRow } from './SnapshotRow'
import styles from './SnapshotRow.module.css'

const MAX_COMPARED_SNAPSHOTS = 2

export function SavedStatisticsCard({ partyId }: { partyId: number }) {
  const { t } = useTranslation()
  // Ids and not snapshots, so that a fresh answer brings fresh titles and figures into the
  // comparison.
  const [tickedIds, setTickedIds] = useState<number[]>([])
  const [isComparing, setComparing] = useState(false)
  const { data, isLoading } = useQuery({
    queryKey: queryKeys.partyStatSnapshots(partyId),
    queryFn: () => partiesApi.getStatSnapshots({ params: { id: partyId } }),
  })
  if (isLoading) return <StatisticsCardSkeleton height={100} />

  const snapshots = data?.data ?? []
  // In the order they were ticked: the first is the side the second is compared with.
  const selected = tickedIds.flatMap((id) => snapshots.find((snapshot) => snapshot.id === id) ?? [])
  // With fewer than two ticked, snapshotB is undefined and the dialog isn't rendered.
  const [snapshotA, snapshotB] = selected
  // Counts the snapshots found, not the ids, so a ticked one that is gone from the list takes no
  // place. When full, the rows not ticked are disabled, which keeps the selection at two.
  const isFull = selected.length >= MAX_COMPARED_SNAPSHOTS

  // Starts from the snapshots found, which also clears ids that no longer match. The id is taken
  // out before it is added, so it can't appear twice. With 4 and 9 ticked, unticking 4 and ticking
  // it again gives 9, 4, and 9 becomes the first side.
  function tick(id: number, isTicked: boolean) {
    const others = selected.map((snapshot) => snapshot.id).filter((other) => other !== id)
    setTickedIds(isTicked ? [...others, id] : others)
  }

  // Two ticked give the button; otherwise a hint shows, provided there are at least two snapshots
  // to choose from.
  const action = isFull ? (
    <TextButton startIcon={<IconBalance />} onClick={() => setComparing(true)}>
      {t('my_party.compare_statistics.action')}
    </TextButton>
  ) : (
    snapshots.length >= MAX_COMPARED_SNAPSHOTS && (
      <Typography type="xs-body" color="tertiary">
        {t('my_party.compare_statistics.select_hint')}
      </Typography>
    )
  )

  return (
    <StatisticsCard
      title={t('my_party.saved_statistics.title')}
      description={t('my_party.saved_statistics.description')}
      actions={action}
    >
      {snapshots.length === 0 ? (
        <EmptyState
          title={t('my_party.saved_statistics.empty_title')}
          description={t('my_party.saved_statistics.empty_description')}
        />
      ) : (
        <ul aria-label={t('my_party.saved_statistics.title')} className={styles.list}>
          {snapshots.map((snapshot) => (
            <SnapshotRow
              key={snapshot.id}
              snapshot={snapshot}
              checked={selected.includes(snapshot)}
              disabled={isFull && !selected.includes(snapshot)}
              onChange={(isTicked) => tick(snapshot.id, isTicked)}
            />
          ))}
        </ul>
      )}
      {snapshotA && snapshotB && (
        <CompareStatisticsModal
          open={isComparing}
          snapshotA={snapshotA}
          snapshotB={snapshotB}
          onClose={() => setComparing(false)}
        />
      )}
    </StatisticsCard>
  )
}
