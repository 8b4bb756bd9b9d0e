import { insert } from '../core/collections'
import type { Clan, StoredUser } from '../core/model'
import { isoNow } from '../core/time'
import { devicesOf, linkCodesOf } from './data'

/** The user presses Start in the Telegram bot. */
export function pressStart(user: StoredUser, telegramUsername: string): void {
  user.telegramUsername = telegramUsername
}

/** The user types a link code into the companion program. */
export function redeemLinkCode(clan: Clan, typedCode: string, deviceName: string): void {
  const code = typedCode.replace('-', '')
  const userId = linkCodesOf(clan).get(code)
  if (userId === undefined) throw new Error(`Nobody was given the code "${typedCode}"`)
  linkCodesOf(clan).delete(code)
  insert(devicesOf(clan), { userId, deviceName, os: 'Windows 11 Pro', createdAt: isoNow(), lastSeenAt: isoNow() })
}
