/*
 * Draws the comments of a guide: a title with the count, a composer, and the list or a loading or
 * empty notice. It takes its data and callbacks as props in the exact shape that useGuideComments
 * returns, and keeps neither the draft nor the list itself. Each comment is given callbacks
 * already bound to its id.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ChatInput } from '@/components/ChatInput/ChatInput'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Typography } from '@/components/Typography/Typography'
import { getStoredUser } from '@/store/session'
import { AuthorAvatar } from '../AuthorAvatar'
import styles from './comments.module.css'
import { GuideComment } from './GuideComment'
import type { useGuideComments } from './useGuideComments'

/**
 * Links the section to its heading through aria-labelledby. The id is fixed, so the page must not
 * hold two of these sections at once.
 */
const TITLE_ID = 'guide-comments-title'

/**
 * The props are derived from the hook's return type, so a field changed there shows up here as a
 * type error.
 */
export function CommentsSection({
  comments,
  isLoading,
  newComment,
  onNewCommentChange,
  onAddComment,
  onLikeComment,
  onDeleteComment,
  isAdding,
  isLiking,
  isDeleting,
}: ReturnType<typeof useGuideComments>) {
  const { t } = useTranslation()
  // The function is passed, not called, so the stored user is read once on mount and not on each
  // render.
  const [me] = useState(getStoredUser)

  // The empty notice waits for loading to end, otherwise it would flash before the first comments
  // arrive. The count is left out at zero. The draft is trimmed when sent, while the composer
  // keeps the text as typed.
  return (
    <section aria-labelledby={TITLE_ID} className={styles.section}>
      <Typography id={TITLE_ID} tag="h2" type="xl-strong">
        {t('guides.detail.comments')} {comments.length > 0 && <span className={styles.count}>{comments.length}</span>}
      </Typography>
      <div className={styles.entry}>
        <AuthorAvatar user={me} />
        <div className={styles.body}>
          <ChatInput
            className={styles.composer}
            placeholder={t('guides.detail.comment_placeholder')}
            sendLabel={t('guides.detail.post_comment')}
            value={newComment}
            disabled={isAdding}
            onChange={onNewCommentChange}
            onSend={() => onAddComment(newComment.trim())}
          />
          <p className={styles.note}>{t('guides.detail.comment_hint')}</p>
        </div>
      </div>
      {isLoading && <LoadingState title={t('common.states.loading')} />}
      {!isLoading && comments.length === 0 && (
        <Typography tag="p" type="s-body" color="secondary" align="center">
          {t('guides.detail.no_comments')}. {t('guides.detail.be_first')}
        </Typography>
      )}
      {comments.length > 0 && (
        <ul className={styles.list}>
          {comments.map((comment) => (
            <GuideComment
              key={comment.id}
              comment={comment}
              isLiking={isLiking}
              isDeleting={isDeleting}
              onLike={() => onLikeComment(comment.id)}
              onDelete={() => onDeleteComment(comment.id)}
            />
          ))}
        </ul>
      )}
    </section>
  )
}
