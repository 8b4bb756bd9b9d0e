import { ALPHANUMERIC_PATTERN } from '@tarnwick/common'

/** The login of a clan's built-in administrator account, on which pages offer no actions. */
export const ADMIN_LOGIN = 'admin'

export const ALPHANUMERIC_REGEX = new RegExp(ALPHANUMERIC_PATTERN)
