/*
 * Names the values used for notifications, real-time events, clients, radio tracks, linked devices
 * and feedback. Since each type is derived from its constant, a member added to the object joins
 * the type without a second edit.
 */
import { enumOf, type ValueOf } from './enumOf'

/**
 * A name added here also needs a category in `NOTIFICATION_CATEGORY_BY_TYPE`, which does not
 * compile without it.
 */
export const NotificationType = enumOf([
  'CANDIDATE_WAITING',
  'RECRUITING_APPLICATION',
  'MEMBER_ADDED',
  'PARTY_CREATED',
  'ACTIVITY_SUBMITTED',
  'ACTIVITY_APPROVED',
  'ACTIVITY_REJECTED',
  'DROP_SHARED',
  'ROLE_CHANGED',
])
export type NotificationType = ValueOf<typeof NotificationType>

export const NotificationCategory = enumOf(['ACTIVITY', 'RECRUITING'])
export type NotificationCategory = ValueOf<typeof NotificationCategory>

/** What the server pushes over the real-time channel. */
export const SocketEvent = {
  USE_SKILL: 'USE_SKILL',
  MAKE_SCREENSHOT: 'MAKE_SCREENSHOT',
  ROLE_CHANGED: 'ROLE_CHANGED',
  NEW_NOTIFICATION: 'NEW_NOTIFICATION',
  PARTY_RADIO_QUEUE_CHANGED: 'PARTY_RADIO_QUEUE_CHANGED',
  PARTY_RADIO_STATE_CHANGED: 'PARTY_RADIO_STATE_CHANGED',
  MUMBLE_STATE: 'mumble:state',
  MAP_SPOTS_CHANGED: 'MAP_SPOTS_CHANGED',
} as const
/**
 * The union holds the values, not the keys: 'mumble:state' belongs to it and 'MUMBLE_STATE' does
 * not. A listener must therefore use the member `SocketEvent.MUMBLE_STATE` and not its name as a
 * string.
 */
export type SocketEvent = ValueOf<typeof SocketEvent>

/**
 * The values are lower case, unlike those of the `enumOf` constants around it.
 */
export const ClientType = {
  DESKTOP: 'desktop',
  WEB: 'web',
  UNKNOWN: 'unknown',
} as const
export type ClientType = ValueOf<typeof ClientType>

export const RadioTrackStatus = enumOf(['QUEUED', 'PLAYED', 'SKIPPED', 'REMOVED'])
export type RadioTrackStatus = ValueOf<typeof RadioTrackStatus>

/** The state of a linked companion-program device. */
export const DeviceStatus = enumOf(['ACTIVE', 'SUSPENDED', 'DELETED'])
export type DeviceStatus = ValueOf<typeof DeviceStatus>

export const FeedbackType = enumOf(['BUG', 'FEATURE', 'OTHER'])
export type FeedbackType = ValueOf<typeof FeedbackType>

export const FeedbackStatus = enumOf(['PENDING', 'IN_PROGRESS', 'RESOLVED', 'DISMISSED'])
export type FeedbackStatus = ValueOf<typeof FeedbackStatus>

export const AttachmentKind = enumOf(['IMAGE', 'VIDEO'])
export type AttachmentKind = ValueOf<typeof AttachmentKind>
