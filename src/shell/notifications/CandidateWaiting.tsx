/*
 * Shows a waiting candidate as a card with class portraits, name, quoted comment and a button that
 * opens a Telegram contact. CardFrame hands over the time and the mark-as-read button through its
 * render function, and the layout here puts the time at the end of the top row and the button in
 * the footer. The contact button passes on the username only, so using it does not mark the
 * notification as read.
 */
import { useTranslation } from 'react-i18next'
import type { Notification } from '@/api/records/notification'
import { AvatarGroup } from '@/components/AvatarGroup/AvatarGroup'
import { IconSend } from '@/components/icons/IconSend'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { getAssetUrl } from '@/utils/assets'
import { classLabel } from '@/utils/options'
import { CardFrame } from './CardFrame'
import { openTelegramContact } from '@/store/openTelegramContact'
import styles from './NotificationCard.module.css'

export function CandidateWaiting({ notification }: { notification: Notification }) {
  const { t } = useTranslation()
  // Without metadata the three values are undefined, and the card still renders with its fixed
  // text and buttons.
  const { username, comment, characterClass } = notification.metadata ?? {}

  // Missing classes give an empty array, which drops the avatar group from the row.
  const portraits = (characterClass ?? []).map((name) => ({
    src: getAssetUrl('characterClass', name),
    text: name,
    tooltip: classLabel(name, t),
  }))

  return (
    <CardFrame notification={notification}>
      {({ time, markButton }) => (
        <>
          <div className={styles.row}>
            {portraits.length > 0 && <AvatarGroup items={portraits} max={4} size="s" shape="square" />}
            <div className={styles.texts}>
              <Typography type="s-strong" truncate>
                {username}
              </Typography>
              <Typography type="s-body" color="secondary">
                {t('notifications.candidate_waiting')}
              </Typography>
            </div>
            {time}
          </div>
          {comment && <blockquote className={styles.comment}>{comment}</blockquote>}
          <div className={styles.footer}>
            <TextButton size="s" startIcon={<IconSend />} onClick={() => openTelegramContact(username)}>
              {t('notifications.contact')}
            </TextButton>
            {markButton}
          </div>
        </>
      )}
    </CardFrame>
  )
}
