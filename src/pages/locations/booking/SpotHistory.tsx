/*
 * Shows the claims in a spot's history page by page, with their times, who claimed them and who
 * released them. The page number is local state and part of the query, so a choice in the
 * pagination asks for that page. A spinner stands in while there is no data yet, and a short text
 * when there is nothing to list.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Pagination } from '@/components/Pagination/Pagination'
import { Spinner } from '@/components/Spinner/Spinner'
import { claimHistoryQuery } from '../queries'
import { endOf, startOf } from './claims'
import styles from './SpotHistory.module.css'

const TIME_FORMAT = { day: '2-digit', month: '2-digit', hour: '2-digit', minute: '2-digit' } as const

/** The history opens at the foot of a tall card, out of sight. The frame lets the card's own scrolling go first. */
function reveal(list: HTMLElement | null): void {
  // React passes null when the list goes away. The function lives outside the component so that
  // its identity stays the same: an inline ref would be called again on each render, and every
  // change of `now` would scroll the page.
  if (list) requestAnimationFrame(() => list.scrollIntoView({ block: 'nearest', behavior: 'smooth' }))
}

export function SpotHistory({ spotId, now }: { spotId: number; now: number }) {
  const { t, i18n } = useTranslation()
  const [page, setPage] = useState(1)
  const { data, isPending } = useQuery(claimHistoryQuery(spotId, page))
  const format = (instant: number) => new Date(instant).toLocaleString(i18n.language, TIME_FORMAT)

  // A cancelled booking can take the last page with it.
  if (data?.data.length === 0 && page > 1) setPage(page - 1)

  // This has to come before the check for an empty list, which would otherwise call a history
  // empty while it is still loading.
  if (isPending) return <Spinner size="s" className={styles.spinner} />
  if (!data?.data.length) return <p>{t('locations.historyEmpty')}</p>

  return (
    <>
      <ul ref={reveal} className={styles.list} aria-label={t('locations.history')}>
        {data.data.map((claim) => {
          // The end is exclusive: a claim that ends exactly at `now` shows its end time and no
          // longer the text for now.
          const isRunning = startOf(claim) <= now && now < endOf(claim)
          return (
            <li key={claim.id} className={styles.item}>
              <strong className={styles.party}>{claim.partyName}</strong>
              <span>
                {format(startOf(claim))} – {isRunning ? t('locations.historyNow') : format(endOf(claim))}
              </span>
              <span className={styles.people}>
                {t('locations.historyClaimedBy', { name: claim.claimedByNickname })}
                {claim.releasedByNickname &&
                  `. ${t('locations.historyReleasedBy', { name: claim.releasedByNickname })}`}
              </span>
            </li>
          )
        })}
      </ul>
      <Pagination currentPage={page} totalPages={data.pagination.totalPages} onChange={setPage} />
    </>
  )
}
