import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { aiExtractApi } from '@/api/aiExtract'
import { applyAnswer } from '@/api/invalidation'
import type { AiExtractPermission } from '@/api/records/extraction'
import { useToast } from '@/components/Toast/useToast'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { aiExtractPermissionsQuery } from '../queries'

const { queryKey } = aiExtractPermissionsQuery
const DEFAULT_WEEKLY_LIMIT = 10
/** A run of clicks on the field's buttons is one change. */
const STEP_PAUSE_MS = 400

/**
 * The limits typed but not yet saved, by user id. The page keeps them, since a search takes rows away; and not as
 * state, since the field settles its value and reports the blur in one event, before any render.
 */
export type PendingEdits = Map<number, number>

/** One member's limit: what the field shows, and when that is sent. */
export function useAllowance({ userId, weeklyLimit: saved }: AiExtractPermission, edits: PendingEdits) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const [shownEdit, setShownEdit] = useState(edits.get(userId))
  const stepTimer = useRef<number>(undefined)

  function setEdit(value: number | undefined) {
    if (value === undefined) edits.delete(userId)
    else edits.set(userId, value)
    setShownEdit(value)
  }

  const update = useMutation({
    scope: { id: `allowance-${userId}` },
    mutationFn: (weeklyLimit: number | null) =>
      aiExtractApi.updatePermission({ params: { userId }, body: { weeklyLimit } }),
    onMutate: () => ({ editWhenSent: edits.get(userId) }),
    onSuccess: async (_answer, weeklyLimit, { editWhenSent }) => {
      showToast('success', t('ai_extract_access.update_success'))
      await applyAnswer(
        client,
        queryKey,
        (list) =>
          list && {
            ...list,
            data: list.data.map((member) => (member.userId === userId ? { ...member, weeklyLimit } : member)),
          },
      )
      void client.invalidateQueries({ queryKey })
      if (edits.get(userId) === editWhenSent) setEdit(undefined)
    },
    onError: () => showToast('danger', t('ai_extract_access.update_error')),
  })

  /** As it will be once all that was sent has arrived. */
  const latest = update.isPending ? update.variables : saved

  function cancelStep() {
    window.clearTimeout(stepTimer.current)
    stepTimer.current = undefined
  }

  const handlers = useStableHandlers({
    commit() {
      cancelStep()
      const edit = edits.get(userId)
      if (edit === undefined || latest === null) return
      if (edit !== latest) update.mutate(edit)
      // Kept, it would hide, and later undo, a change that another leader makes.
      else if (!update.isPending) setEdit(undefined)
    },
  })

  useEffect(
    () => () => {
      if (stepTimer.current !== undefined) handlers.commit()
    },
    [handlers],
  )

  return {
    isGranted: latest !== null,
    shownLimit: shownEdit ?? saved ?? 0,
    commit: handlers.commit,
    /** What is typed waits for the field to be left. The buttons take no focus, so a step cannot. */
    change(value: number, wasTyped: boolean) {
      setEdit(value)
      cancelStep()
      if (!wasTyped) stepTimer.current = window.setTimeout(handlers.commit, STEP_PAUSE_MS)
    },
    setGranted(isGranted: boolean) {
      cancelStep()
      update.mutate(isGranted ? (saved ?? DEFAULT_WEEKLY_LIMIT) : null)
    },
  }
}
