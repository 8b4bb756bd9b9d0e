/*
 * Draws one guide as a card for the list: cover, tags, title, description, author and counters,
 * plus a menu of actions. The data arrives already shaped as a GuideListItem, and the card keeps
 * no state; clicks go back through the callbacks. Which callbacks are passed decides whether there
 * is a menu, so the card itself knows nothing about rights. Its root has the role listitem and
 * needs a parent with the role list.
 */
import { useTranslation } from 'react-i18next'
import { Card } from '@/components/Card/Card'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconBook } from '@/components/icons/IconBook'
import { IconEye } from '@/components/icons/IconEye'
import { IconMore } from '@/components/icons/IconMore'
import { IconSettings } from '@/components/icons/IconSettings'
import { IconStar } from '@/components/icons/IconStar'
import { IconTrash } from '@/components/icons/IconTrash'
import { Menu } from '@/components/Menu/Menu'
import { Picture } from '@/components/Picture/Picture'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { AuthorAvatar } from '../AuthorAvatar'
import { GuideTags } from '../GuideTags'
import styles from './GuideCard.module.css'
import type { GuideListItem } from './guideList'

interface GuideCardProps {
  guide: GuideListItem
  /**
   * Bound to the button around the title, which gives keyboard users a real control for opening
   * the guide.
   */
  onClick: () => void
  /**
   * Leave this or onDelete out to remove its entry from the menu; with both left out, the menu
   * button goes too.
   */
  onEditDetails?: () => void
  onDelete?: () => void
}

export function GuideCard({ guide, onClick, onEditDetails, onDelete }: GuideCardProps) {
  const { t } = useTranslation()
  // One decimal, also for whole numbers: 4 is shown as 4.0. The same string goes into the spoken
  // label, so both agree.
  const rating = guide.rating.toFixed(1)
  // Both entries are built first and those without a handler are then dropped, so a caller may
  // pass either one alone.
  const actions = [
    { label: t('guides.card.edit_details'), startIcon: <IconSettings />, onClick: onEditDetails },
    { label: t('guides.card.delete'), startIcon: <IconTrash />, onClick: onDelete },
  ].filter((action) => action.onClick)

  // The cover has an empty alt because the title next to it already names the guide. A guide
  // without ratings shows no star, since an average of 0.0 would read as a bad score. Each counter
  // has the role img with a label, so that icon and figure are announced as one phrase. The view
  // count is a string in the list item and becomes a number again for the message, where count can
  // select the plural form.
  return (
    <Card role="listitem" interactive className={styles.card}>
      <div className={styles.cover}>
        {guide.image ? <Picture src={guide.image} alt="" loading="lazy" /> : <IconBook size={40} aria-hidden />}
        {!guide.isPublished && (
          <Status color="warning" live={false} className={styles.draft}>
            {t('guides.card.draft')}
          </Status>
        )}
      </div>
      <div className={styles.body}>
        <GuideTags tags={guide.tags} />
        <h2>
          <button type="button" className={styles.open} onClick={onClick}>
            <span className={styles.twoLines}>{guide.title}</span>
          </button>
        </h2>
        {guide.description && <p className={styles.twoLines}>{guide.description}</p>}
      </div>
      <div className={styles.footer}>
        <AuthorAvatar user={guide.creatorUser} size="s" fallback={guide.creator} />
        <div className={styles.byline}>
          <Typography type="s-midi" truncate>
            {guide.creator}
          </Typography>
          <span>{guide.createdAt}</span>
        </div>
        {guide.ratingCount > 0 && (
          <span role="img" aria-label={t('guides.rating_label', { rating })} className={styles.counter}>
            <IconStar size={14} className={styles.star} /> {rating}
          </span>
        )}
        <span
          role="img"
          aria-label={t('guides.detail.views', { count: Number(guide.views) })}
          className={styles.counter}
        >
          <IconEye size={14} /> {guide.views}
        </span>
      </div>
      {actions.length > 0 && (
        <div className={styles.menu}>
          <Menu items={actions} position="bottom-end">
            <IconButton variant="ghost" size="s" icon={<IconMore />} aria-label={t('common.actions.more')} />
          </Menu>
        </div>
      )}
    </Card>
  )
}
