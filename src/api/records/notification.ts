import type { CharacterClass, NotificationType, UserRole } from '@tarnwick/common'

/** Each notification type fills only the fields its text needs. */
export interface NotificationMetadata {
  actorName?: string | null
  partyName?: string | null
  memberName?: string | null
  memberClass?: CharacterClass | null
  role?: UserRole | null
  imageUrl?: string | null
  nickname?: string | null
  /** A Telegram user name, with or without its "@". */
  username?: string | null
  characterClass?: CharacterClass[] | null
  /** "message" when a player wrote a message rather than applied. */
  reason?: string | null
  text?: string | null
  comment?: string | null
  recruitingId?: number | null
}

export interface Notification {
  id: number
  type: NotificationType
  isRead: boolean
  createdAt: string
  metadata?: NotificationMetadata | null
}
