/*
 * Decides what a notification looks like and says: icon and colour variant, an optional picture,
 * and the translated title and message. The cards call these functions while rendering, and the
 * results depend only on the notification and the translator. VISUALS doubles as the list of known
 * types, so a type missing from it gets the bell, a general title and an empty message. A new type
 * needs an entry there plus its title and message translations.
 */
import { NotificationType, type CharacterClass } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ReactElement } from 'react'
import type { Notification, NotificationMetadata } from '@/api/records/notification'
import { IconBell } from '@/components/icons/IconBell'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconChecklist } from '@/components/icons/IconChecklist'
import { IconClose } from '@/components/icons/IconClose'
import { IconCoins } from '@/components/icons/IconCoins'
import { IconSend } from '@/components/icons/IconSend'
import { IconShieldBadge } from '@/components/icons/IconShieldBadge'
import { IconUser } from '@/components/icons/IconUser'
import { IconUsers } from '@/components/icons/IconUsers'
import { getAssetUrl } from '@/utils/assets'
import { classLabel } from '@/utils/options'
import { lowerCase } from '@/utils/text'

interface NotificationVisual {
  icon: ReactElement
  variant: 'info' | 'success' | 'danger'
}

interface NotificationText {
  title: string
  message: string
}

// A newer server may send types that this version has never heard of.
const VISUALS: Partial<Record<string, NotificationVisual>> = {
  CANDIDATE_WAITING: { icon: <IconUser />, variant: 'info' },
  RECRUITING_APPLICATION: { icon: <IconSend />, variant: 'info' },
  MEMBER_ADDED: { icon: <IconUser />, variant: 'info' },
  PARTY_CREATED: { icon: <IconUsers />, variant: 'info' },
  ACTIVITY_SUBMITTED: { icon: <IconChecklist />, variant: 'info' },
  ACTIVITY_APPROVED: { icon: <IconCheck />, variant: 'success' },
  ACTIVITY_REJECTED: { icon: <IconClose />, variant: 'danger' },
  DROP_SHARED: { icon: <IconCoins />, variant: 'info' },
  ROLE_CHANGED: { icon: <IconShieldBadge />, variant: 'info' },
} satisfies Record<NotificationType, NotificationVisual>

/**
 * The lookup table is typed as partial, which forces this fallback for unknown types, while its
 * satisfies clause still makes the compiler demand an entry for every NotificationType.
 */
export function getNotificationVisual(type: NotificationType): NotificationVisual {
  return VISUALS[type] ?? { icon: <IconBell />, variant: 'info' }
}

const portraitOf = (characterClass?: CharacterClass | null) =>
  characterClass ? getAssetUrl('characterClass', characterClass) : undefined

export function getNotificationThumbnail({ type, metadata }: Notification): string | undefined {
  switch (type) {
    case NotificationType.ACTIVITY_SUBMITTED:
    case NotificationType.ACTIVITY_APPROVED:
    case NotificationType.ACTIVITY_REJECTED:
      // An empty string counts as no picture too, so the card falls back to the icon and does not
      // try to load an empty address.
      return metadata?.imageUrl || undefined
    case NotificationType.RECRUITING_APPLICATION:
      // Only the first class is pictured, although applicationText names them all. A missing or
      // empty list gives undefined.
      return portraitOf(metadata?.characterClass?.[0])
    case NotificationType.MEMBER_ADDED:
      return portraitOf(metadata?.memberClass)
    default:
      return undefined
  }
}

/**
 * Applications have their own wording because the sentence depends on which details the applicant
 * gave: a written message, a list of classes, or neither.
 */
function applicationText(metadata: NotificationMetadata, t: TFunction): NotificationText {
  const key = 'notifications.types.recruiting_application'
  const { nickname, username, reason, text, characterClass } = metadata
  const player = nickname || (username ? `@${username.replace(/^@/, '')}` : t('notifications.fallback.someone'))

  if (reason === 'message') {
    return { title: t(`${key}.message_title`), message: t(`${key}.message_text`, { player, text: text ?? '' }) }
  }

  // In English ['TITAN', 'CARDINAL'] becomes 'Titan, Cardinal'. A missing list gives undefined and
  // an empty one gives '', and both select the sentence without classes.
  const classes = characterClass?.map((name) => classLabel(name, t)).join(', ')
  return {
    title: t(`${key}.title`),
    message: classes ? t(`${key}.message`, { player, classes }) : t(`${key}.message_no_class`, { player }),
  }
}

export function buildNotificationText(notification: Notification, t: TFunction): NotificationText {
  const { type } = notification
  const metadata = notification.metadata ?? {}

  // This has to run before a key is built from the type: i18next returns the key itself when a
  // translation is missing, so an unknown type would put raw keys on the card.
  if (!VISUALS[type]) return { title: t('notifications.title'), message: '' }
  if (type === NotificationType.RECRUITING_APPLICATION) return applicationText(metadata, t)
  if (type === NotificationType.CANDIDATE_WAITING) {
    return { title: t('notifications.types.candidate_waiting.title'), message: t('notifications.candidate_waiting') }
  }

  const key = `notifications.types.${lowerCase(type)}` as const
  return {
    title: t(`${key}.title`),
    // Each message picks the values it needs.
    message: t(`${key}.message`, {
      actor: metadata.actorName || t('notifications.fallback.someone'),
      party: metadata.partyName || t('notifications.fallback.group'),
      member: metadata.memberName ?? '',
      role: metadata.role ? t(`common.roles.${lowerCase(metadata.role)}`) : '',
    }),
  }
}
