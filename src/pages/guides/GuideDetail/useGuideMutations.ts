/*
 * Holds the writes of one guide and keeps its cached record in step with them. The bookmark
 * changes the cache first and puts it back on failure; the other writes change it only after
 * success. Those merge what was stored into the guide, then have it and the queries under
 * `queryKeys.guides` read again. Components follow the outcome through the cached guide and each
 * mutation's pending state.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { guidesApi } from '@/api/guides'
import { applyAnswer, invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { Guide, GuideDocument } from '@/api/records/guide'
import { useToast } from '@/components/Toast/useToast'
import type { MessageKey } from '@/locales/i18n'
import { guideQuery } from '../queries'

/**
 * Merged into the guide after an undo or a keep, which takes the assistant's notice away even
 * before the reread.
 */
const DECIDED = { assistantEdit: null }

export function useGuideMutations(id: string) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const queryClient = useQueryClient()
  const { queryKey } = guideQuery(id)
  const params = { id }

  /** What a write has stored shows even when the guide can't be read again. */
  const show = (stored: Partial<Guide>) =>
    applyAnswer(queryClient, queryKey, (guide) => guide && { ...guide, ...stored })

  // Each await lasts until the queries in use under that key have been read again, the guide
  // itself first.
  async function refresh() {
    await queryClient.invalidateQueries({ queryKey })
    await queryClient.invalidateQueries({ queryKey: queryKeys.guides })
  }

  // Makes the handlers that four mutations spread into their options. `storedBy` derives the
  // changed fields from what was sent, not from the server's answer.
  const reporting = <Input>(success: MessageKey, failure: MessageKey, storedBy: (input: Input) => Partial<Guide>) => ({
    // The mutation stays pending until this ends. Buttons therefore remain disabled through the
    // reread, and the page's `mutateAsync` for the content resolves only after it.
    async onSuccess(_answer: unknown, input: Input) {
      await show(storedBy(input))
      await refresh()
      showToast('success', t(success))
    },
    onError: () => showToast('danger', t(failure)),
  })

  // With no guide in the cache the updater returns undefined, and the cache is left as it was.
  const markSaved = (isSavedByCurrentUser: boolean) =>
    queryClient.setQueryData(queryKey, (guide) => guide && { ...guide, isSavedByCurrentUser })

  const saveMutation = useMutation({
    // The argument is the state before the click: true means the guide was saved and is now to be
    // removed.
    mutationFn: (wasSaved: boolean) => (wasSaved ? guidesApi.unsave({ params }) : guidesApi.save({ params })),
    async onMutate(wasSaved) {
      // A read still under way would bring the old flag back.
      await queryClient.cancelQueries({ queryKey })
      markSaved(!wasSaved)
    },
    onSuccess: (_answer, wasSaved) =>
      showToast('success', t(wasSaved ? 'guides.detail.unsaved_toast' : 'guides.detail.saved_toast')),
    // Only the flag is put back, from the argument, so other fields that changed meanwhile are
    // kept.
    onError(_error, wasSaved) {
      markSaved(wasSaved)
      showToast('danger', t('guides.detail.save_toggle_error'))
    },
    // Runs after success and failure alike, and makes up for the read that `onMutate` cancelled.
    onSettled: () => invalidateKeys(queryClient, [queryKey, queryKeys.guides]),
  })

  const rateMutation = useMutation({
    // Of two quick ratings the later one has to arrive last.
    scope: { id: `guide-rating-${id}` },
    mutationFn: (rating: number) => guidesApi.rate({ params, body: { rating } }),
    async onSuccess(_answer, rating) {
      // Awaited, because `GuideRating` turns to the stored value as soon as the mutation is no
      // longer pending.
      await show({ currentUserRating: rating })
      // Not awaited: a next rating waits for this mutation to end, and need not wait for the
      // reread as well.
      void refresh()
    },
  })
  const updateContentMutation = useMutation({
    mutationFn: (content: GuideDocument) => guidesApi.updateContent({ params, body: { content } }),
    ...reporting('guides.detail.save_success', 'guides.detail.save_error', (content: GuideDocument) => ({ content })),
  })
  const publishMutation = useMutation({
    mutationFn: () => guidesApi.update({ params, body: { isPublished: true } }),
    ...reporting('guides.detail.publish_success', 'guides.detail.publish_error', () => ({ isPublished: true })),
  })
  // The restored text is not known here. Only the notice is cleared at once; the content comes
  // with the reread, and the page keeps the editor from opening until then.
  const undoAssistantEditMutation = useMutation({
    mutationFn: () => guidesApi.undoAssistantEdit({ params }),
    ...reporting('guides.detail.assistant_edit_undo_success', 'guides.detail.assistant_edit_undo_error', () => DECIDED),
  })
  const keepAssistantEditMutation = useMutation({
    mutationFn: () => guidesApi.keepAssistantEdit({ params }),
    ...reporting('guides.detail.assistant_edit_keep_success', 'guides.detail.assistant_edit_keep_error', () => DECIDED),
  })

  return {
    saveMutation,
    rateMutation,
    updateContentMutation,
    publishMutation,
    undoAssistantEditMutation,
    keepAssistantEditMutation,
  }
}

export type GuideMutations = ReturnType<typeof useGuideMutations>
