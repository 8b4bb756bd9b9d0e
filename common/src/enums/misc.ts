/*
 * Names the guided tours, the kinds of audit record, the scopes of a target and the expiry state.
 */
import { enumOf, type ValueOf } from './enumOf'

export const TourId = enumOf([
  'CREATE_EVENT',
  'ADD_MEMBER',
  'ADD_TO_PARTY',
  'CREATE_PARTY',
  'PARTY_ACTIVITY',
  'PARTY_DROP_SPLIT',
  'BOOST_CHECK',
  'CREATE_GUIDE',
  'LINK_TELEGRAM',
])
export type TourId = ValueOf<typeof TourId>

export const AuditEntityType = enumOf(['USER_BOOST_CHECK'])
export type AuditEntityType = ValueOf<typeof AuditEntityType>

export const AuditAction = enumOf(['UPDATE'])
export type AuditAction = ValueOf<typeof AuditAction>

export const TargetScope = {
  MEMBER: 'member',
  CLAN: 'clan',
  SECTION: 'section',
} as const
export type TargetScope = ValueOf<typeof TargetScope>

/**
 * With a single member the type is exactly 'expired'; without `as const` it would widen to
 * `string` and accept anything.
 */
export const ExpiryStatus = {
  EXPIRED: 'expired',
} as const
export type ExpiryStatus = ValueOf<typeof ExpiryStatus>
