/*
 * Keeps what the Telegram bot knows of a clan and its parties: languages, bound chats, reminders
 * and a bind code until it is redeemed. Callers change the objects from clanBotOf and partyBotOf
 * in place, so repeated calls have to reach the same ones. A demo clan starts with chats and
 * reminders, any other without.
 */
import { BotLanguage } from '@tarnwick/common'
import type { BindCode, BoundChat, ChatBinding, PartyChatFlags, ReminderSchedule } from '@/api/records/telegram'
import type { Clan, StoredParty } from '../core/model'
import { slice } from '../core/slice'
import { isDemo } from '../seed/clans'

/** What the bot keeps for a clan and for a party alike. */
export interface BotOwner {
  code?: BindCode
  reminders: ReminderSchedule[]
}

interface ClanBot extends BotOwner {
  language: BotLanguage
  bindings: ChatBinding[]
}

interface PartyBot extends BotOwner {
  chat?: BoundChat & PartyChatFlags
}

/**
 * notifyRecruiting isn't set here, since only a clan's bindings have it and they add it
 * themselves.
 */
export const newChat = (chatTitle: string): BoundChat & PartyChatFlags => ({
  chatTitle,
  topicName: null,
  language: BotLanguage.UK,
  languageFollowsClan: true,
  notifyClanEventReminder: true,
  notifyWeeklyStats: true,
  notifyDropSplitPublished: true,
})

/**
 * The names in braces stay in the template as plain text; nothing here fills them in.
 */
const reminder = (weekday: number, hour: number, template: string): ReminderSchedule => ({
  weekday,
  hour,
  minute: 0,
  pinMessage: true,
  unpinAfterEvent: true,
  template,
  imageUrl: null,
})

/**
 * As a function it builds new objects on each call, so changing one result can't alter another.
 */
const demoClanBot = (): ClanBot => ({
  language: BotLanguage.UK,
  bindings: [
    { ...newChat('Ashen Crown'), id: 1, notifyRecruiting: false },
    {
      ...newChat('Officers'),
      id: 2,
      topicName: 'recruits',
      notifyClanEventReminder: false,
      notifyWeeklyStats: false,
      notifyRecruiting: true,
    },
    {
      ...newChat('Night shift'),
      id: 3,
      language: BotLanguage.EN,
      languageFollowsClan: false,
      notifyDropSplitPublished: false,
      notifyRecruiting: false,
    },
  ],
  reminders: [
    reminder(1, 18, '{eventTitle} tonight at {eventTime}. Be in voice ten minutes early.'),
    reminder(3, 19, '{eventTitle} starts at {eventTime}. Check your shots and potions.'),
    reminder(6, 15, 'Siege day! {eventTitle}, {eventDate} at {eventTime}.\nParty leaders, confirm your line-ups.'),
  ],
})

export const clanBotOf = slice((clan: Clan): ClanBot =>
  isDemo(clan) ? demoClanBot() : { language: BotLanguage.UK, bindings: [], reminders: [] },
)

/**
 * Keyed by party id. Parties without an entry get one when partyBotOf first asks for them.
 */
const partyBotsOf = slice((clan: Clan) => {
  const nightOwls = { chat: newChat('Night Owls'), reminders: [reminder(6, 17, 'Owls, {eventTitle} at {eventTime}!')] }
  return new Map<number, PartyBot>(isDemo(clan) ? [[1, nightOwls]] : [])
})

export function partyBotOf(clan: Clan, { id }: Pick<StoredParty, 'id'>): PartyBot {
  const bots = partyBotsOf(clan)
  const bot = bots.get(id) ?? { reminders: [] }
  // Without this, a chat or code written to a newly made bot would be gone on the next call. For a
  // bot already in the map it changes nothing.
  bots.set(id, bot)
  return bot
}
