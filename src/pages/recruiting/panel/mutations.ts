/*
 * The writes of the recruiting panel: marking an application viewed, changing its status and
 * adding an event. On success each invalidates the recruiting queries, so that lists and the open
 * application catch up with the server. The last two also report their result in a toast, whose
 * text depends on what was sent.
 */
import { RecruitingEventKind, RecruitingStatus } from '@tarnwick/common'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { serverErrorCode } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { RecruitingEntry, RecruitingEventInput } from '@/api/records/recruiting'
import { recruitingApi } from '@/api/recruiting'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { getStoredUser } from '@/store/session'
import { lowerCase } from '@/utils/text'
import { applicationQuery } from '../entries/queries'
import { recruitingEventErrorKey } from './conversation'

/** What a leader can make of an application; reopening it makes it viewed. */
export type Verdict = Extract<RecruitingStatus, 'ACCEPTED' | 'REJECTED' | 'VIEWED'>

/** Tells the server, once per opening, that a new application has been looked at. A failure is not worth a toast. */
export function useMarkViewed(entry: RecruitingEntry | undefined) {
  const client = useQueryClient()
  const { mutate } = useMutation({
    mutationFn: (id: number) => recruitingApi.markViewed({ params: { id } }),
    onSuccess: () => invalidateKeys(client, [queryKeys.recruiting.all]),
  })
  // Someone viewing as another user in read-only mode must not change the application just by
  // opening it.
  const isUnseen = entry?.status === RecruitingStatus.NEW && !getStoredUser()?.viewAs?.readOnly
  const unseenId = isUnseen ? entry.id : null
  // Remembers the id last handled, so a repeated effect run doesn't send it twice. For a new
  // application 7 the effect sends 7 and stores it; once the status is no longer NEW it stores
  // null, and a later return to NEW is sent again.
  const markedId = useRef<number>(null)

  useEffect(() => {
    if (unseenId !== null && unseenId !== markedId.current) mutate(unseenId)
    markedId.current = unseenId
  }, [unseenId, mutate])
}

/**
 * On success the new status is also written into the cached application; if none is cached, the
 * updater returns undefined and the cache stays untouched.
 */
export function useChangeStatus() {
  const client = useQueryClient()
  return useMutationWithToast({
    mutationFn: ({ id, status }: { id: number; status: Verdict }) =>
      recruitingApi.updateStatus({ params: { id }, body: { status } }),
    invalidates: [queryKeys.recruiting.all],
    // Shown even when the application can't be read again.
    onDone: (_, { id, status }) =>
      client.setQueryData(applicationQuery(id).queryKey, (entry) => entry && { ...entry, status }),
    success: ({ status }) => `recruiting.toast.status_${lowerCase(status)}`,
    failure: 'recruiting.toast.status_error',
  })
}

/**
 * The kind selects the toast in both outcomes; for a failed message the server's error code
 * refines it further.
 */
export function useCreateEvent(id: number) {
  return useMutationWithToast({
    mutationFn: (body: RecruitingEventInput) => recruitingApi.createEvent({ params: { id }, body }),
    invalidates: [queryKeys.recruiting.all],
    success: ({ kind }) =>
      kind === RecruitingEventKind.NOTE ? 'recruiting.toast.note_saved' : 'recruiting.toast.message_sent',
    failure: ({ kind }, error) => recruitingEventErrorKey(kind, serverErrorCode(error)),
  })
}
