/*
 * Watches the whole query cache and shows a single alert while any query in it counts as a lost
 * read. `useOutage` boils the cache down to one word, and the component turns it into nothing, an
 * alert with a retry button, or the same alert with the button disabled. Retrying picks its
 * queries by the same predicate.
 */
import { notifyManager, useQueryClient } from '@tanstack/react-query'
import { useCallback, useSyncExternalStore } from 'react'
import { useTranslation } from 'react-i18next'
import { isLostRead } from '@/api/lostReads'
import { Alert } from '@/components/Alert/Alert'
import { TextButton } from '@/components/TextButton/TextButton'
import styles from './OutageNotice.module.css'

type Outage = 'none' | 'lasting' | 'retrying'

function useOutage(): Outage {
  const cache = useQueryClient().getQueryCache()
  // Kept stable per cache, or React would unsubscribe and subscribe again at every render.
  const subscribe = useCallback((onChange: () => void) => cache.subscribe(notifyManager.batchCalls(onChange)), [cache])

  // The snapshot is a plain string, so cache events that leave the word unchanged cause no render.
  // A new object each time would never compare equal.
  return useSyncExternalStore(subscribe, () => {
    const lost = cache.getAll().filter(isLostRead)
    if (lost.length === 0) return 'none'
    // With two lost reads and only one of them fetching this is 'lasting', so the button stays
    // usable for the other.
    return lost.every(({ state }) => state.fetchStatus === 'fetching') ? 'retrying' : 'lasting'
  })
}

/** Pages draw a read that failed like an empty answer. This says, for all of them, that the server gave none. */
export function OutageNotice() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const outage = useOutage()
  if (outage === 'none') return null

  return (
    <Alert
      compact
      color="danger"
      title={t('common.page_error.partial_title')}
      className={styles.notice}
      actions={
        <TextButton
          size="s"
          disabled={outage === 'retrying'}
          onClick={() => void client.refetchQueries({ predicate: isLostRead })}
        >
          {t('common.page_error.retry')}
        </TextButton>
      }
    >
      {t('common.page_error.description')}
    </Alert>
  )
}
