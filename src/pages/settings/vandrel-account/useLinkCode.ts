import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { applyAnswer } from '@/api/invalidation'
import { overlayLinkApi } from '@/api/overlayLink'
import { readNow } from '@/api/readLatest'
import { useNow } from '@/hooks/useNow'
import { overlayDevicesQuery } from '../queries'
import { advanceLinkCode, type PendingLinkCode } from './linkCode'

const DEVICE_POLL_MS = 5000
const TICK_MS = 1000

/** The code on show and its countdown. The only sign that the program has used it is a new device in the list. */
export function useLinkCode(onError: () => void) {
  const client = useQueryClient()
  const [pending, setPending] = useState<PendingLinkCode>()
  const [arrivedAt, setArrivedAt] = useState(0)
  const isWaiting = pending !== undefined
  // The clock has stood still until the code came.
  const now = Math.max(useNow(isWaiting && TICK_MS), arrivedAt)

  const devices = useQuery({
    ...overlayDevicesQuery,
    refetchInterval: isWaiting && DEVICE_POLL_MS,
    // The user is in the other program's window while the code matters.
    refetchIntervalInBackground: true,
  }).data?.data

  const request = useMutation({
    mutationFn: async () => {
      const list = await readNow(overlayDevicesQuery).catch(() => undefined)
      if (list) await applyAnswer(client, overlayDevicesQuery.queryKey, () => list)
      const known = client.getQueryData(overlayDevicesQuery.queryKey)
      return { ...(await overlayLinkApi.createCode()), knownIds: known?.data.map(({ id }) => id) }
    },
    onSuccess: ({ code, expiresInMs, knownIds }) => {
      const arrival = Date.now()
      setArrivedAt(arrival)
      setPending({ code, expiresAt: arrival + expiresInMs, knownIds })
    },
    onError,
  })

  const current = pending && advanceLinkCode(pending, devices, now)
  if (current !== pending) setPending(current)

  return {
    shown: current && { code: current.code, millisecondsLeft: current.expiresAt - now },
    isRequesting: request.isPending,
    requestCode: () => request.mutate(),
  }
}
