/*
 * Keeps an inbox of notifications for each user of a clan and delivers new ones. An inbox starts
 * with the entries from demoNotifications, and notify later adds to the same list and pushes the
 * stored record to the user. Routes mark entries as read on that list too, so every reader sees
 * the change.
 */
import { isClanLeadershipRole, SocketEvent, type NotificationType } from '@tarnwick/common'
import type { Notification, NotificationMetadata } from '@/api/records/notification'
import { insert } from '../core/collections'
import type { Clan, StoredUser } from '../core/model'
import { screenshotPicture } from '../core/pictures'
import { slice } from '../core/slice'
import { DAY, HOUR, isoAgo, isoNow } from '../core/time'
import type { World } from '../core/world'
import { isDemo } from '../seed/clans'

const UNREAD = 6

function demoNotifications(clan: Clan, user: StoredUser): [NotificationType, NotificationMetadata][] {
  // Nothing has happened yet to somebody who was only just added.
  if (user.createdAt > isoAgo(DAY)) return []
  if (!isDemo(clan)) return [['ROLE_CHANGED', { role: user.role }]]
  const forLeadership: [NotificationType, NotificationMetadata][] = [
    ['RECRUITING_APPLICATION', { recruitingId: 1, nickname: 'Frostbloom', characterClass: ['CARDINAL', 'EVAS_SAINT'] }],
    [
      'CANDIDATE_WAITING',
      {
        username: '@example_hawkmoor',
        characterClass: ['SAGITTARIUS', 'TRICKSTER'],
        comment: 'Evenings, five days a week.',
      },
    ],
    ['ACTIVITY_SUBMITTED', { actorName: 'Brannoc', partyName: 'Night Owls', imageUrl: screenshotPicture(0) }],
  ]
  // The order matters, because the index sets both age and read state. Clan leadership gets nine
  // entries, of which the last three are read; everybody else gets six, all unread.
  return [
    ...(isClanLeadershipRole(user.role) ? forLeadership : []),
    ['ACTIVITY_APPROVED', { partyName: 'Night Owls' }],
    ['DROP_SHARED', { actorName: 'Aldric' }],
    ['MEMBER_ADDED', { actorName: 'Brannoc', memberName: 'Wren', memberClass: 'MYSTIC_MUSE', partyName: 'Night Owls' }],
    ['ACTIVITY_REJECTED', { partyName: 'Ember Pact' }],
    ['PARTY_CREATED', { actorName: 'Seraphine', partyName: 'Fresh Blood' }],
    ['ROLE_CHANGED', { role: user.role }],
  ]
}

/**
 * Nested by clan and then by user. Ages grow with the square of the index: 0.4, 1.4, 4.4 and 9.4
 * hours for the first four.
 */
const inboxesOf = slice((clan: Clan) =>
  slice((user: StoredUser) =>
    demoNotifications(clan, user).map(([type, metadata], index): Notification => ({
      id: index + 1,
      type,
      metadata,
      isRead: index >= UNREAD,
      createdAt: isoAgo((index ** 2 + 0.4) * HOUR),
    })),
  ),
)

/**
 * Takes any object with a clan and a user, so routes can pass c.var as it is.
 */
export const notificationsOf = ({ clan, user }: { clan: Clan; user: StoredUser }) => inboxesOf(clan)(user)

/** Stores a notification for each of the users and pushes it to their open pages. */
export function notify(
  { world, clan }: { world: World; clan: Clan },
  users: StoredUser[],
  type: NotificationType,
  metadata: NotificationMetadata,
): void {
  for (const user of users) {
    // Each user gets a record of their own, since isRead is changed in place. It is stored first
    // because the push sends what insert returns.
    const notification = insert(notificationsOf({ clan, user }), { type, metadata, isRead: false, createdAt: isoNow() })
    world.realtime.push({ clan, userId: user.id }, SocketEvent.NEW_NOTIFICATION, notification)
  }
}
