/*
 * Reads the bot's status, a plain string, and turns it into a translated label. Connected is
 * matched exactly, while failures and attempts to connect are known by how the text begins.
 */
import type { TFunction } from 'i18next'
import type { MumbleBotState } from '@/api/records/mumble'

/**
 * Each prefix includes its trailing space, because its length is what gets cut off to leave the
 * reason.
 */
const FAILURES = [
  { prefix: 'Error: ', key: 'mumble_bot.status.error' },
  { prefix: 'Rejected: ', key: 'mumble_bot.status.rejected' },
] as const

const failureOf = (status: string | null | undefined) => FAILURES.find(({ prefix }) => status?.startsWith(prefix))

export const isConnected = ({ status }: MumbleBotState) => status === 'Connected'

export const hasFailed = ({ status }: MumbleBotState) => failureOf(status) !== undefined

export function mumbleStatusLabel(status: string | null | undefined, t: TFunction): string {
  if (!status) return t('mumble_bot.status.inactive')
  if (status === 'Disconnected') return t('mumble_bot.status.disconnected')
  // Matched by prefix because the text goes on with details such as a host, which the label leaves
  // out.
  if (status.startsWith('Connecting')) return t('mumble_bot.status.connecting')
  if (status.startsWith('Reconnecting')) return t('mumble_bot.status.reconnecting')
  const failure = failureOf(status)
  // For 'Error: timeout' the reason is 'timeout'. A status that matches nothing is shown
  // unchanged.
  return failure ? t(failure.key, { reason: status.slice(failure.prefix.length) }) : status
}

/** How many are online while the bot is connected; otherwise why it is not. */
export function mumbleStateLabel(state: MumbleBotState, t: TFunction): string {
  return isConnected(state)
    ? t('mumble_bot.status.online', { count: Object.keys(state.users ?? {}).length })
    : mumbleStatusLabel(state.status, t)
}
