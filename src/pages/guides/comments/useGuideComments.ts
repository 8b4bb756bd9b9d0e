/*
 * Loads a guide's comments, holds the draft of a new one and offers the actions to add, like and
 * delete. Each action calls the API and then invalidates the comments query, so the list changes
 * through a refetch and is not patched by hand.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { guidesApi } from '@/api/guides'
import { invalidateKeys } from '@/api/invalidation'
import { guideCommentsQuery } from '../queries'

function useGuideCommentMutations(id: string, onPosted: () => void) {
  const queryClient = useQueryClient()
  // The promise is returned because React Query waits for what onSettled returns, and the mutation
  // counts as pending until then.
  const refresh = () => invalidateKeys(queryClient, [guideCommentsQuery(id).queryKey])

  // The draft is cleared on success alone, so a failed post keeps its text. The refresh runs in
  // either case.
  const addCommentMutation = useMutation({
    mutationFn: (text: string) => guidesApi.addComment({ params: { id }, body: { text } }),
    onSuccess: onPosted,
    onSettled: refresh,
  })
  const likeCommentMutation = useMutation({
    mutationFn: (commentId: number) => guidesApi.likeComment({ params: { id, commentId } }),
    onSettled: refresh,
  })
  const deleteCommentMutation = useMutation({
    mutationFn: (commentId: number) => guidesApi.deleteComment({ params: { id, commentId } }),
    onSettled: refresh,
  })

  return { addCommentMutation, likeCommentMutation, deleteCommentMutation }
}

/** Everything `CommentsSection` takes. The page holds it, so a half-written comment survives a visit to the editor. */
export function useGuideComments(id: string) {
  const { data: comments = [], isLoading } = useQuery(guideCommentsQuery(id))
  const [newComment, setNewComment] = useState('')
  const clearComposer = () => setNewComment('')
  const { addCommentMutation, likeCommentMutation, deleteCommentMutation } = useGuideCommentMutations(id, clearComposer)

  // `mutate` is handed out, not `mutateAsync`, so callers get no promise to handle when a request
  // fails.
  return {
    comments,
    isLoading,
    newComment,
    onNewCommentChange: setNewComment,
    onAddComment: addCommentMutation.mutate,
    onLikeComment: likeCommentMutation.mutate,
    onDeleteComment: deleteCommentMutation.mutate,
    isAdding: addCommentMutation.isPending,
    isLiking: likeCommentMutation.isPending,
    isDeleting: deleteCommentMutation.isPending,
  }
}
