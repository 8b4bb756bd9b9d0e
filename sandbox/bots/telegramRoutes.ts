/*
 * Serves the Telegram bots of a clan and of its parties: status, bound chats, language, pending
 * codes and weekly reminders. Stored bots are reached through `clanBot`, which demands a
 * leadership role, or `partyBot`, which takes its party from `editedParty`. Both give a
 * `BotOwner`, so the loop at the end can register the same code and reminder routes for either
 * path.
 */
import { randomBytes } from 'node:crypto'
import { CLAN_LEADERSHIP_ROLES, type BotLanguage } from '@tarnwick/common'
import type {
  BotStatus,
  ChatLanguage,
  ClanBotStatus,
  ClanChatUpdate,
  PartyBotStatus,
  ReminderInput,
} from '@/api/records/telegram'
import { removeWhere } from '../core/collections'
import { createRoutes, done, found, pathRecord, requireRole, type Call } from '../core/http'
import { MINUTE } from '../core/time'
import { editedParty } from '../parties/access'
import { clanBotOf, newChat, partyBotOf, type BotOwner } from './data'
import { answerAvatar, answerChatAvatar, SAMPLE_PICTURES } from './pictures'

const CODE_LIFETIME = 5 * MINUTE

function clanBot(c: Call) {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return clanBotOf(c.var.clan)
}

const partyBot = (c: Call) => partyBotOf(c.var.clan, editedParty(c))

/**
 * Answers with a copy, so the chat's own stored language survives while it follows the clan's.
 */
const presentChat = <Chat extends ChatLanguage>(c: Call, chat: Chat): Chat =>
  chat.languageFollowsClan ? { ...chat, language: clanBotOf(c.var.clan).language } : chat

/**
 * Uses `clanBotOf` and not `clanBot`, so that a party's status does not demand a clan leadership
 * role.
 */
const botStatus = (c: Call, { code }: BotOwner): BotStatus => ({
  clanLanguage: clanBotOf(c.var.clan).language,
  botUsername: 'example_tarnwick_bot',
  pendingCode: code?.code ?? null,
  pendingCodeExpiresAt: code?.expiresAt ?? null,
})

function partyStatus(c: Call): PartyBotStatus {
  const bot = partyBot(c)
  // Without a chat, a blank one fills in the fields, and `isBound` tells the two cases apart.
  return { ...botStatus(c, bot), ...presentChat(c, bot.chat ?? newChat('')), isBound: bot.chat !== undefined }
}

/** A chat that is given a language stops following the clan. */
async function updateChat<Chat extends ChatLanguage>(c: Call, chat: Chat): Promise<Chat> {
  const change = await c.req.json<ClanChatUpdate>()
  // Without a language, `Object.assign` skips the falsy middle argument. The change comes last, so
  // a `languageFollowsClan` of its own wins.
  return Object.assign(chat, change.language && { languageFollowsClan: false }, change)
}

export const telegramRoutes = createRoutes()

telegramRoutes.get('/clan-bot', (c) => {
  const bot = clanBot(c)
  return c.json<ClanBotStatus>({ ...botStatus(c, bot), bindings: bot.bindings.map((chat) => presentChat(c, chat)) })
})

telegramRoutes.get('/clan-bot/bot-avatar', (c) => answerAvatar(c, 'tower-flag', 185))

// An unknown or absent kind gets an empty list, not an error.
telegramRoutes.get('/clan-bot/preview-images', (c) =>
  c.json({ images: SAMPLE_PICTURES[c.req.query('kind') ?? ''] ?? [] }),
)

telegramRoutes.put('/clan-bot/language', async (c) => {
  clanBot(c).language = (await c.req.json<{ language: BotLanguage }>()).language
  return done(c)
})

telegramRoutes.get('/clan-bot/:id/avatar', (c) => answerChatAvatar(c, pathRecord(c, clanBot(c).bindings).id))

telegramRoutes.put('/clan-bot/:id/notifications', async (c) =>
  c.json(presentChat(c, await updateChat(c, pathRecord(c, clanBot(c).bindings)))),
)

telegramRoutes.delete('/clan-bot/:id', (c) => {
  const { bindings } = clanBot(c)
  // Looked up first, so that an unknown id gets a 404 and not a success that removed nothing.
  const unbound = pathRecord(c, bindings)
  removeWhere(bindings, (chat) => chat === unbound)
  return done(c)
})

telegramRoutes.get('/party-bot/:id', (c) => c.json(partyStatus(c)))

telegramRoutes.get('/party-bot/:id/avatar', (c) => answerAvatar(c, 'owl', 260))

telegramRoutes.put('/party-bot/:id/notifications', async (c) => {
  await updateChat(c, found(partyBot(c).chat))
  return c.json(partyStatus(c))
})

telegramRoutes.delete('/party-bot/:id', (c) => {
  // Only the chat goes; the party's reminders and pending code stay.
  partyBot(c).chat = undefined
  return done(c)
})

const OWNERS: [path: string, ownerOf: (c: Call) => BotOwner][] = [
  ['/clan-bot', clanBot],
  ['/party-bot/:id', partyBot],
]

for (const [path, ownerOf] of OWNERS) {
  const removeReminder = (c: Call) =>
    removeWhere(ownerOf(c).reminders, ({ weekday }) => weekday === Number(c.req.param('weekday')))

  telegramRoutes.post(`${path}/code`, (c) => {
    // Three bytes make six hex digits: 0a, 1f, c3 become "0A1FC3". A new code replaces the owner's
    // previous one.
    const code = {
      code: randomBytes(3).toString('hex').toUpperCase(),
      expiresAt: new Date(c.var.world.now() + CODE_LIFETIME).toISOString(),
    }
    ownerOf(c).code = code
    return c.json(code)
  })

  telegramRoutes.get(`${path}/reminder-schedules`, (c) => c.json({ data: ownerOf(c).reminders }))

  telegramRoutes.put(`${path}/reminder-schedules/:weekday`, async (c) => {
    // The path's weekday is spread last and overrides one in the body. The body is read before the
    // removal, so a malformed one leaves the old reminder in place.
    const reminder = { ...(await c.req.json<ReminderInput>()), weekday: Number(c.req.param('weekday')) }
    // Removing before adding keeps one reminder per weekday.
    removeReminder(c)
    ownerOf(c).reminders.push(reminder)
    return c.json(reminder)
  })

  telegramRoutes.delete(`${path}/reminder-schedules/:weekday`, (c) => {
    removeReminder(c)
    return done(c)
  })
}
