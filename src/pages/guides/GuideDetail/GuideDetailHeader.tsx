/*
 * Fills the header of the guide page with the guide's title, tags, author, counters and buttons.
 * It holds no state: clicks go up through the callbacks, and their effect comes back as a changed
 * `guide`. That is why the bookmark flips at once, as the save mutation marks the cached guide
 * before the request is answered.
 */
import { isHttpUrl } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { Guide } from '@/api/records/guide'
import { ActionButton } from '@/components/IconButton/ActionButton'
import { IconBookmark } from '@/components/icons/IconBookmark'
import { IconComment } from '@/components/icons/IconComment'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconEye } from '@/components/icons/IconEye'
import { IconStar } from '@/components/icons/IconStar'
import { formatDate } from '@/utils/dates'
import { AuthorAvatar } from '../AuthorAvatar'
import { GuideTags } from '../GuideTags'
import { GuideHeader } from '../reading/GuideHeader'
import styles from './GuideDetail.module.css'

interface GuideDetailHeaderProps {
  guide: Guide
  /**
   * The page takes this from the comments it has loaded, not from the guide record.
   */
  commentCount: number
  /** Absent for a member who may not edit the guide. */
  onEdit?: () => void
  /**
   * The page ignores the call while an earlier toggle is still pending, so a quick second click
   * sends nothing.
   */
  onToggleSaved: () => void
}

export function GuideDetailHeader({ guide, commentCount, onEdit, onToggleSaved }: GuideDetailHeaderProps) {
  const { t } = useTranslation()
  const editLabel = t('guides.detail.edit_guide')
  // The label names what a click will do, while `aria-pressed` tells how things stand: a saved
  // guide is pressed and offers removal.
  const saveLabel = t(guide.isSavedByCurrentUser ? 'guides.detail.remove_saved' : 'guides.detail.save_guide')

  // An image that `isHttpUrl` turns down leaves the header without a cover. A guide without a
  // creator gets the avatar's fallback and the unknown author text. `Number` lets the rating come
  // as text too, so "4" is shown as 4.0.
  return (
    <GuideHeader
      title={guide.title}
      description={guide.description}
      cover={isHttpUrl(guide.image) ? guide.image : undefined}
      eyebrow={<GuideTags tags={guide.tags} />}
      actions={
        <>
          {onEdit && <ActionButton icon={<IconEdit />} label={editLabel} onClick={onEdit} />}
          <ActionButton
            icon={<IconBookmark />}
            label={saveLabel}
            aria-pressed={guide.isSavedByCurrentUser}
            onClick={onToggleSaved}
          />
        </>
      }
    >
      <div className={styles.meta}>
        <div className={styles.byline}>
          <AuthorAvatar user={guide.creator} />
          <div>
            <strong>{guide.creator?.nickname ?? t('guides.detail.unknown_author')}</strong>
            <p>{formatDate(guide.createdAt)}</p>
          </div>
        </div>
        <ul className={styles.counters}>
          <li>
            <IconStar size={16} className={styles.star} aria-hidden />
            <strong>{Number(guide.rating).toFixed(1)}</strong> (
            {t('guides.detail.rating', { count: guide.ratingCount })})
          </li>
          <li>
            <IconEye size={16} aria-hidden />
            {t('guides.detail.views', { count: guide.views })}
          </li>
          <li>
            <IconComment size={16} aria-hidden />
            {t('guides.detail.comments_count', { count: commentCount })}
          </li>
        </ul>
      </div>
    </GuideHeader>
  )
}
