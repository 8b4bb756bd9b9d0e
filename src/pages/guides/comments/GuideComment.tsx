/*
 * Draws a single comment with its author, age and text, plus a like button and, for those with the
 * right to it, a delete button. It holds no state: clicks go to the callbacks, and new likes
 * arrive with the refetched comment.
 */
import { useTranslation } from 'react-i18next'
import type { Comment } from '@/api/records/guide'
import { IconHeart } from '@/components/icons/IconHeart'
import { Typography } from '@/components/Typography/Typography'
import { timeAgo } from '@/utils/dateLabels'
import { singleClick } from '@/utils/singleClick'
import { AuthorAvatar } from '../AuthorAvatar'
import { canChangeWorkOf } from '../rights'
import styles from './comments.module.css'

interface GuideCommentProps {
  comment: Comment
  onLike: () => void
  onDelete: () => void
  /**
   * Both flags come from mutations shared by the whole list, so a pending like disables the like
   * button of every comment, and a pending deletion does the same for the delete buttons.
   */
  isLiking: boolean
  isDeleting: boolean
}

export function GuideComment({ comment, onLike, onDelete, isLiking, isDeleting }: GuideCommentProps) {
  const { t } = useTranslation()
  // The like count is compared with zero because React would print a bare 0; with the comparison a
  // comment without likes shows just the heart. An author with no nickname to show gets the
  // unknown author label.
  return (
    <li className={styles.entry}>
      <AuthorAvatar user={comment.user} />
      <div className={styles.body}>
        <div className={styles.byline}>
          <Typography type="m-strong" truncate>
            {comment.user?.nickname ?? t('guides.detail.unknown_author')}
          </Typography>
          <time dateTime={comment.createdAt} className={styles.note}>
            {timeAgo(comment.createdAt, t)}
          </time>
        </div>
        <p className={styles.text}>{comment.text}</p>
        <div className={styles.actions}>
          <button
            type="button"
            aria-label={t('guides.detail.like_comment', { count: comment.likes })}
            aria-pressed={comment.isLikedByCurrentUser}
            disabled={isLiking}
            onClick={singleClick(onLike)}
          >
            <IconHeart size={14} aria-hidden />
            {comment.likes > 0 && comment.likes}
          </button>
          {canChangeWorkOf(comment.userId) && (
            <button type="button" disabled={isDeleting} onClick={singleClick(onDelete)}>
              {t('guides.detail.delete_comment')}
            </button>
          )}
        </div>
      </div>
    </li>
  )
}
