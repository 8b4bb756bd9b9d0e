/*
 * Builds the clans the sandbox starts with: a full demo clan, a small second clan and a system
 * clan holding one administrator. Each starts from emptyClan and is then filled in place, roster
 * before events, because the event seeding reads the clan's parties.
 */
import { Feature, SettingType } from '@tarnwick/common'
import type { ClanSetting } from '@/api/records/setting'
import type { Clan } from '../core/model'
import { addUser } from '../core/roster'
import { DAY, isoAgo, isoNow } from '../core/time'
import { seedEvents, seedSchedule } from './events'
import { seedPartyTypes } from './partyTypes'
import { seedDemoRoster, seedSmallRoster } from './roster'

/** A clan as the console creates it: no members yet, and its settings at their defaults. */
export function emptyClan(id: number, slug: string, name: string, schedule = {}): Clan {
  // `motto` and `daysAhead` stand for the keys that only the server knows, which a write must not lose.
  const metas: [SettingType, ClanSetting['meta']][] = [
    [SettingType.CLAN_DATA, { clanName: name, clanLogo: null, goldName: null, goldIcon: null, motto: 'Hold the line' }],
    [SettingType.EVENTS_CREATE_SCHEDULE, { schedule, daysAhead: 7 }],
    [SettingType.TG_RECRUITMENT_BOT, { botUsername: null, isActive: false }],
  ]
  // Lists are created anew on each call, so no two clans share one. Setting ids follow the order
  // of metas, starting at 1.
  return {
    id,
    slug,
    name,
    createdAt: isoNow(),
    disabledFeatures: [],
    users: [],
    partyTypes: [],
    parties: [],
    dischargeGroupColors: {},
    eventTypes: [],
    events: [],
    divisions: [],
    reports: [],
    settings: metas.map(([type, meta], index) => ({ id: index + 1, type, meta })),
  }
}

/**
 * The slug alone decides whether a clan gets the sample devices, recruiting entries and active
 * bot.
 */
export const isDemo = (clan: Clan) => clan.slug === 'demo'

export function seedClans(): Clan[] {
  // The spread comes first so that the keys after it replace the empty defaults.
  const demo: Clan = {
    ...emptyClan(1, 'demo', 'Ashen Crown', seedSchedule()),
    createdAt: isoAgo(240 * DAY),
    partyTypes: seedPartyTypes(),
    dischargeGroupColors: { 1: '#38bdf8', 2: '#f59e0b' },
  }
  seedDemoRoster(demo)
  seedEvents(demo)

  const small: Clan = {
    ...emptyClan(2, 'dawn', 'Dawn Watch'),
    createdAt: isoAgo(90 * DAY),
    partyTypes: seedPartyTypes().slice(0, 2),
    disabledFeatures: [Feature.GUIDES, Feature.BOOST_CHECK, Feature.CLAN_BUDGET, Feature.MUMBLE, Feature.AI_ASSISTANT],
  }
  seedSmallRoster(small)
  // A type count of 1 keeps only the first event type, the castle siege.
  seedEvents(small, 1)
  return [demo, small]
}

export function seedSystemClan(): Clan {
  const system = emptyClan(0, 'system', 'Tarnwick')
  addUser(system, { login: 'sysadmin', nickname: 'sysadmin', isSystemAdmin: true })
  return system
}
