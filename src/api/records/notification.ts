import type { CharacterClass, NotificationType, UserRole } from '@tarnwick/common'

/** Each notification type fills only the fields its text needs. */
export interface NotificationMetadata {
  actorName?: string
  partyName?: string
  memberName?: string
  memberClass?: CharacterClass
  role?: UserRole
  imageUrl?: string
  nickname?: string
  /** A Telegram user name, with or without its "@". */
  username?: string
  characterClass?: CharacterClass[]
  /** "message" when a player wrote a message rather than applied. */
  reason?: string
  text?: string
  comment?: string
  recruitingId?: number
}

export interface Notification {
  id: number
  type: NotificationType
  isRead: boolean
  createdAt: string
  metadata?: NotificationMetadata
}
