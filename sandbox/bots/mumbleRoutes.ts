/*
 * Answers the voice bot's setting and a made-up live state for the caller's clan. Clan leadership
 * reads and replaces the setting; the state is worked out from it and the member list on each
 * call, and nothing of it is stored.
 */
import { CLAN_LEADERSHIP_ROLES, SocketEvent } from '@tarnwick/common'
import type { MumbleBotSetting, MumbleBotState, MumbleSettingAnswer } from '@/api/records/mumble'
import { cycle } from '../core/collections'
import { createRoutes, done, requireRole } from '../core/http'
import type { Clan } from '../core/model'
import { slice } from '../core/slice'
import { isDemo } from '../seed/clans'

const DEMO_SETTING: MumbleBotSetting = {
  isActive: true,
  host: 'voice.example.com',
  port: 64738,
  password: '',
  certificate: btoa('A stand-in for the certificate of a Mumble client. '.repeat(3)),
}

const mumbleOf = slice((clan: Clan): MumbleSettingAnswer => (isDemo(clan) ? { meta: { ...DEMO_SETTING } } : {}))

const CHANNELS = ['Lobby', 'Officers', 'Parties', 'Night Owls', 'Iron Vanguard', 'Farming', 'Tavern', 'AFK', 'Guests']
/**
 * Keys and values are indexes into CHANNELS: 3 and 4 lie under 2, "Parties". The root, 0, has no
 * entry.
 */
const CHANNEL_PARENTS = { 1: 0, 2: 0, 3: 2, 4: 2, 5: 0, 6: 0, 7: 0, 8: 0 }
/** The channel of each of the clan's first members. */
const SEATS = [1, 1, 3, 3, 3, 3, 3, 4, 4, 4, 4, 5, 5, 6, 6, 0, 7]
/**
 * Must stay the index of "AFK" in CHANNELS.
 */
const AFK_CHANNEL = 7

function liveState(clan: Clan): MumbleBotState {
  if (!mumbleOf(clan).meta?.isActive) return {}
  // No more members than seats, so `cycle` never wraps here.
  const users = clan.users.slice(0, SEATS.length).map(({ nickname }, index) => {
    const ch = cycle(SEATS, index)
    // Ids start at 1, and `talking` refers to them. Indexes 4, 9 and 14 are muted, so speakers 1,
    // 3 and 9 are not.
    return [index + 1, { name: nickname, ch, self_mute: index % 5 === 4, self_deaf: ch === AFK_CHANNEL }] as const
  })
  return {
    status: 'Connected',
    users: Object.fromEntries(users),
    channels: Object.fromEntries(CHANNELS.entries()),
    chParents: CHANNEL_PARENTS,
    talking: [1, 3, 9],
  }
}

export const mumbleRoutes = createRoutes()

mumbleRoutes.get('/mumble-bot/setting', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return c.json(mumbleOf(c.var.clan))
})

mumbleRoutes.put('/mumble-bot/setting', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan, world } = c.var
  mumbleOf(clan).meta = await c.req.json<MumbleBotSetting>()
  // Comes after the assignment, because `liveState` reads the stored setting. With only `clan`
  // given, the whole clan hears it.
  world.realtime.push({ clan }, SocketEvent.MUMBLE_STATE, liveState(clan))
  return done(c)
})

mumbleRoutes.get('/mumble-bot/state', (c) => c.json(liveState(c.var.clan)))
