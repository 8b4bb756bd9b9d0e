/** Logins and passwords. */
export const ALPHANUMERIC_PATTERN = '^[a-zA-Z0-9]+$'

/** An item icon's name: printable Latin-1, dashes and the typographic apostrophe. */
export const ITEM_NAME_PATTERN = '^[\\u0020-\\u007E\\u00A0-\\u00FF\\u2013\\u2014\\u2019]+$'

export function isHttpUrl(value: unknown): boolean {
  return typeof value === 'string' && /^https?:\/\/[^\s/?#]\S*$/i.test(value)
}
