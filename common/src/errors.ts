import { ErrorCode } from './enums/errorCode'

/** The body of an error answer. `message` is usually an `ErrorCode`; refused bookings have codes of their own. */
export interface ApiErrorBody {
  message: string
}

export const MEMBER_DELETE_BLOCK_KEYS = {
  [ErrorCode.USER_IS_PARTY_LEADER]: 'members.modal.delete_blocked_party_leader',
  [ErrorCode.USER_HAS_BUDGET_RECORDS]: 'members.modal.delete_blocked_budget',
  [ErrorCode.USER_CANNOT_DELETE_SELF]: 'members.modal.delete_blocked_self',
  [ErrorCode.USER_LAST_CLAN_LEADER]: 'members.modal.delete_blocked_last_leader',
} as const

export const PASSWORD_ERROR_KEYS = {
  [ErrorCode.WRONG_CURRENT_PASSWORD]: 'common.wrong_current_password',
} as const
