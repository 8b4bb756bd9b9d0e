/*
 * Plays two outside events for a clan: a bind command sent in a chat, and a new Mumble state. The
 * first uses up a matching code and binds the chat to its owner, trying the clan before the
 * parties; the second is only pushed on to realtime.
 */
import { SocketEvent } from '@tarnwick/common'
import type { MumbleBotState } from '@/api/records/mumble'
import { insert } from '../core/collections'
import type { Clan } from '../core/model'
import type { World } from '../core/world'
import { clanBotOf, newChat, partyBotOf, type BotOwner } from './data'

interface Place {
  world: World
  clan: Clan
}

/** Somebody sends "/bind <code>" in a Telegram group. Tells whether the bot took the code. */
export function sendBindCommand({ world, clan }: Place, message: string, chatTitle: string): boolean {
  function redeem(owner: BotOwner): boolean {
    const { code } = owner
    // The message has to match to the letter, and a code is already void at the exact moment it
    // expires.
    if (!code || message !== `/bind ${code.code}` || Date.parse(code.expiresAt) <= world.now()) return false
    owner.code = undefined
    return true
  }

  const clanBot = clanBotOf(clan)
  if (redeem(clanBot)) {
    insert(clanBot.bindings, { ...newChat(chatTitle), notifyRecruiting: false })
    return true
  }
  // find stops at the first party that takes the code, so one message can't use up two codes.
  const partyBot = clan.parties.map((party) => partyBotOf(clan, party)).find(redeem)
  // A party has a single chat, so a new one replaces it, whereas the clan collects bindings.
  if (partyBot) partyBot.chat = newChat(chatTitle)
  return partyBot !== undefined
}

export function pushMumbleState({ world, clan }: Place, state: MumbleBotState): void {
  world.realtime.push({ clan }, SocketEvent.MUMBLE_STATE, state)
}
