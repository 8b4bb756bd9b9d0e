/*
 * Shows the bell with its unread badge and the side panel behind it. useNotifications supplies the
 * unread list, the read list and the count; the tab and the switch then decide which items reach
 * NotificationList. The badge uses the count and not the length of the filtered list, so changing
 * tabs leaves it alone.
 */
import { NOTIFICATION_CATEGORY_BY_TYPE, NotificationCategory } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconBell } from '@/components/icons/IconBell'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { SideModal } from '@/components/SideModal/SideModal'
import { Switch } from '@/components/Switch/Switch'
import { Tabs } from '@/components/Tabs/Tabs'
import { TextButton } from '@/components/TextButton/TextButton'
import { toDate } from '@/utils/dates'
import { NotificationList } from './NotificationList'
import { useMarkAllAsRead, useNotifications } from './queries'
import styles from './Notifications.module.css'

const ALL = 'all'
/**
 * A count of 99 is shown as it is, while 100 becomes '99+'.
 */
const MAX_BADGE_COUNT = 99

const TABS = [
  { value: ALL, labelKey: 'notifications.tabs.all' },
  { value: NotificationCategory.ACTIVITY, labelKey: 'notifications.tabs.activity' },
  { value: NotificationCategory.RECRUITING, labelKey: 'notifications.tabs.recruiting' },
] as const

export function Notifications() {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  const [tab, setTab] = useState<string>(ALL)
  const [showRead, setShowRead] = useState(false)
  // Read notifications are requested only while the panel is open with the switch on. The unread
  // list and the count are polled regardless, since the badge is visible with the panel closed.
  const { isKnown, unread, read, unreadCount } = useNotifications({ fetchRead: isOpen && showRead })
  // Its mutate call gets no tab, so the chosen tab does not narrow what is marked.
  const markAll = useMarkAllAsRead()
  const close = () => setIsOpen(false)

  // The switch is checked again here because the read list can still be in the query cache after
  // it is turned off. A type with no category shows up only under ALL. Sorting is needed because
  // joining the lists would put an old unread item ahead of a newer read one.
  const shown = [...unread, ...(showRead ? read : [])]
    .filter(({ type }) => tab === ALL || NOTIFICATION_CATEGORY_BY_TYPE[type] === tab)
    .toSorted((a, b) => toDate(b.createdAt).getTime() - toDate(a.createdAt).getTime())

  // The loading state appears only while data is missing and there is nothing to show. Without the
  // isKnown check, the empty state would claim there are no notifications before the first answer
  // arrives.
  return (
    <>
      <div className={styles.bell}>
        <IconButton
          variant="ghost"
          icon={<IconBell />}
          aria-label={t('notifications.title')}
          onClick={() => setIsOpen(true)}
        />
        {unreadCount > 0 && (
          <span className={styles.badge}>{unreadCount > MAX_BADGE_COUNT ? `${MAX_BADGE_COUNT}+` : unreadCount}</span>
        )}
      </div>
      <SideModal open={isOpen} onClose={close} title={t('notifications.title')}>
        <div className={styles.panel}>
          <Tabs
            fullWidth
            items={TABS.map(({ value, labelKey }) => ({ value, label: t(labelKey) }))}
            value={tab}
            onChange={setTab}
          />
          <div className={styles.toolbar}>
            <Switch size="s" label={t('notifications.show_read')} checked={showRead} onChange={setShowRead} />
            {unreadCount > 0 && (
              <TextButton size="s" disabled={markAll.isPending} onClick={() => markAll.mutate()}>
                {t('notifications.mark_all_read')}
              </TextButton>
            )}
          </div>
          {isKnown || shown.length > 0 ? (
            <NotificationList notifications={shown} onApplicationOpen={close} />
          ) : (
            <LoadingState />
          )}
        </div>
      </SideModal>
    </>
  )
}
