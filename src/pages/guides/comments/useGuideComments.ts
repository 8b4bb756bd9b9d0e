import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { guidesApi } from '@/api/guides'
import { invalidateKeys } from '@/api/invalidation'
import { guideCommentsQuery } from '../queries'

/** Everything `CommentsSection` takes. The page holds it, so a half-written comment survives a visit to the editor. */
export function useGuideComments(id: string) {
  const queryClient = useQueryClient()
  const query = guideCommentsQuery(id)
  const { data: comments = [], isLoading } = useQuery(query)
  const [newComment, setNewComment] = useState('')
  const refresh = () => invalidateKeys(queryClient, [query.queryKey])

  const addCommentMutation = useMutation({
    mutationFn: (text: string) => guidesApi.addComment({ params: { id }, body: { text } }),
    onSuccess() {
      refresh()
      setNewComment('')
    },
  })
  const likeCommentMutation = useMutation({
    mutationFn: (commentId: number) => guidesApi.likeComment({ params: { id, commentId } }),
    onSuccess: refresh,
  })
  const deleteCommentMutation = useMutation({
    mutationFn: (commentId: number) => guidesApi.deleteComment({ params: { id, commentId } }),
    onSuccess: refresh,
  })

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
