/*
 * Reduces the bot's settings to a single state, testing for absence first, then failure, then
 * closure.
 */
import type { RecruitingBotSettings } from '@/api/records/recruiting'

export type BotPlateState = 'missing' | 'down' | 'closed' | 'open'

export function botPlateState(bot: RecruitingBotSettings, hasSettings: boolean): BotPlateState {
  if (!bot.botUsername) return 'missing'
  if (!bot.isActive || bot.lastError) return 'down'
  // Without settings, isOpen is disregarded: false still gives "open".
  return hasSettings && !bot.isOpen ? 'closed' : 'open'
}
