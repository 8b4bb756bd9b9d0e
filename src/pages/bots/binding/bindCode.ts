import type { BindCode, BotStatus } from '@/api/records/telegram'
import { MINUTE_MS, toDate } from '@/utils/dates'

export const CODE_POLL_INTERVAL_MS = 3000

/** The full length of the countdown bar. How long a code really lives is the server's choice. */
export const BIND_CODE_LIFETIME_MS = 5 * MINUTE_MS

export const BIND_COMMAND = '/bind '

/** Empty while no code is waiting to be sent. */
export type PendingCode = Partial<BindCode>

export function remainingCodeMs(expiresAt: string | undefined, now: number): number {
  return expiresAt ? Math.max(0, toDate(expiresAt).getTime() - now) : 0
}

export function isCodePending(code: string | null | undefined, expiresAt: string | null | undefined): boolean {
  return Boolean(code) && (!expiresAt || remainingCodeMs(expiresAt, Date.now()) > 0)
}

export function pendingCodeOf(status: BotStatus | undefined): PendingCode {
  const code = status?.pendingCode ?? undefined
  const expiresAt = status?.pendingCodeExpiresAt ?? undefined
  return isCodePending(code, expiresAt) ? { code, expiresAt } : {}
}
