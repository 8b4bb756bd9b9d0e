/*
 * Stores a clan's recruiting entries, both player applications and party posts, in one list told
 * apart by type. New entries go through addEntry, which fills in defaults and opens the event log;
 * later status changes go through setStatus, so the current status and the log stay in step. The
 * demo clan is seeded through these same functions, with times counted back from now.
 */
import {
  type CharacterClass,
  OnlineTime,
  PrimeTime,
  type RecruitingStatus,
  type RecruitingType,
} from '@tarnwick/common'
import type { RecruitingEntry, RecruitingEvent } from '@/api/records/recruiting'
import { cycle, insert } from '../core/collections'
import type { Clan } from '../core/model'
import { screenshotPicture, tablePicture } from '../core/pictures'
import { slice } from '../core/slice'
import { DAY, HOUR, isoAgo, isoNow } from '../core/time'
import { isDemo } from '../seed/clans'

/**
 * The party itself is not stored, only its id; the routes look the party up when they answer.
 */
export interface StoredEntry extends Omit<RecruitingEntry, 'party'> {
  type: RecruitingType
  events: RecruitingEvent[]
}

/**
 * Fields are spread last, so they win over the defaults, and a key passed as undefined also
 * replaces its default. The creation time is settled first so that the entry and its opening event
 * share it.
 */
export function addEntry(entries: StoredEntry[], fields: Partial<StoredEntry>): StoredEntry {
  const createdAt = fields.createdAt ?? isoNow()
  return insert(entries, {
    type: 'MEMBER',
    status: 'NEW',
    class: [],
    withMumble: true,
    isMain: true,
    canMessage: true,
    events: [{ id: 1, kind: 'STATUS', createdAt }],
    createdAt,
    ...fields,
  })
}

export function addEvent(entry: StoredEntry, fields: Omit<RecruitingEvent, 'id' | 'createdAt'>, createdAt = isoNow()) {
  return insert(entry.events, { ...fields, createdAt })
}

/**
 * Each call logs an event, even if the status does not change. Without a nickname the event has no
 * author, and without a time addEvent uses the current one.
 */
export function setStatus(entry: StoredEntry, status: RecruitingStatus, nickname?: string, at?: string): void {
  entry.status = status
  addEvent(entry, { kind: 'STATUS', status, author: nickname ? { nickname } : null }, at)
}

type Applicant = [nickname: string, RecruitingStatus, hoursAgo: number, CharacterClass[], comment?: string]

const APPLICANTS: Applicant[] = [
  [
    'Frostbloom',
    'NEW',
    0.4,
    ['CARDINAL', 'EVAS_SAINT'],
    'Healed in a siege party for two years. Looking for a steady evening group that turns up for the epics.',
  ],
  ['Hawkmoor', 'NEW', 5, ['SAGITTARIUS', 'TRICKSTER'], 'Evenings, five days a week.'],
  [
    'Emberlyn',
    'CONTACTED',
    52,
    ['ARCHMAGE', 'STORM_SCREAMER', 'MYSTIC_MUSE'],
    'My old clan broke up last month. I have my own buffer and can swap to any nuker you need.',
  ],
  ['Grimtusk', 'VIEWED', 75, ['TITAN'], 'Happy to be the tenth until a place frees up.'],
  ['Lullaby', 'VIEWED', 100, ['SWORD_MUSE', 'SPECTRAL_DANCER']],
  ['', 'VIEWED', 170, ['DOMINATOR'], 'Back after a year away, catching up on gear.'],
  ['Stonewake', 'ACCEPTED', 200, ['PHOENIX_KNIGHT'], 'Tank, used to calling targets.'],
  ['Nettlefox', 'REJECTED', 290, ['ADVENTURER', 'GHOST_HUNTER'], 'Only weekends.'],
  ['Marrowind', 'ACCEPTED', 370, ['CARDINAL']],
  ['Duskpetal', 'WITHDRAWN', 400, ['SOULTAKER'], 'Also talking to another clan.'],
  ['Ironquill', 'ACCEPTED', 450, ['SAGITTARIUS']],
  ['Sootwing', 'REJECTED', 560, ['ARCHMAGE']],
  ['Tidecaller', 'ACCEPTED', 720, ['EVAS_SAINT', 'CARDINAL']],
  ['Ashvane', 'REJECTED', 900, ['DUELIST']],
]

const POSTS: [partyId: number, CharacterClass[], comment: string][] = [
  [
    1,
    ['CARDINAL', 'EVAS_SAINT'],
    'We need a second healer for sieges and the Sunday epics. Calm voice chat, no drama.',
  ],
  [2, ['DOMINATOR'], 'A tenth who can stand in twice a week.'],
  [4, ['TITAN', 'GRAND_KHAVATARI', 'DOOMCRYER'], 'Raid party, gear help for the right player.'],
]

/**
 * Enchant falls with the variant and the slot, with the slot's part capped at 3. For variant 2 the
 * weapon shows 8 - 2 - 0 = +6 and the boots 8 - 2 - 3 = +3.
 */
const gearPicture = (variant: number) =>
  tablePicture(
    `gear-${variant}`,
    variant,
    ['Slot', 'Grade', 'Enchant', 'Attribute'],
    ['Weapon', 'Helmet', 'Armor', 'Gloves', 'Boots', 'Necklace'].map((slot, index) => [
      slot,
      index < 3 ? 'S84' : 'S80',
      `+${8 - variant - Math.min(index, 3)}`,
      index === 0 ? 300 : 120,
    ]),
  )

/**
 * Hours count forward from the application, so it has to be at least 29 hours old or the last
 * lines would land in the future. For one sent 52 hours ago, the first message is 50 hours old and
 * the note 23.
 */
function seedConversation(entry: StoredEntry, hoursAgo: number): void {
  const after = (hours: number) => isoAgo((hoursAgo - hours) * HOUR)
  const write = (kind: RecruitingEvent['kind'], nickname: string, text: string, hours: number) =>
    addEvent(entry, { kind, text, author: { nickname } }, after(hours))

  write('MESSAGE_OUT', 'Seraphine', 'Hello! Could you show us how your last siege went?', 2)
  addEvent(entry, { kind: 'MESSAGE_IN', text: 'Sure, this was Sunday.', imageUrl: screenshotPicture(1) }, after(27))
  write('MESSAGE_OUT', 'Aldric', 'Looks good. Join us on voice tomorrow at eight?', 28)
  write('NOTE', 'Brannoc', 'Played with her last season: reliable, listens to calls.', 29)
}

function seedEntries(): StoredEntry[] {
  const entries: StoredEntry[] = []
  APPLICANTS.forEach(([nickname, status, hoursAgo, classes, comment], index) => {
    const sentAt = isoAgo(hoursAgo * HOUR)
    const cameThroughBot = nickname !== 'Grimtusk'
    // The level runs from 85 down to 78 and wraps: row 3 gives 9 % 8 = 1, so 84. Class, comment
    // and times come from the row, while the remaining answers vary with its position.
    const entry = addEntry(entries, {
      nickname,
      username: cameThroughBot ? `example_${nickname.toLowerCase() || 'wanderer'}` : null,
      canMessage: cameThroughBot,
      class: classes,
      level: 85 - ((index * 3) % 8),
      online: cycle(Object.values(OnlineTime), index + 1),
      primeTime: cycle([PrimeTime.EVENING, PrimeTime.EVENING, PrimeTime.NIGHT, PrimeTime.DAY], index),
      withMumble: index % 4 !== 1,
      isMain: index % 5 !== 3,
      comment,
      screenshotUrl: index % 2 === 0 ? gearPicture(index % 3) : null,
      createdAt: sentAt,
      submittedAt: sentAt,
    })
    const decider = status === 'WITHDRAWN' ? undefined : cycle(['Seraphine', 'Aldric'], index)
    // addEntry has already logged the opening event, so new applications need no second one. The
    // others changed status an hour after applying, which is before the first seeded message at
    // two hours. For one sent 0.4 hours ago, that time would still lie ahead.
    if (status !== 'NEW') setStatus(entry, status, decider, isoAgo((hoursAgo - 1) * HOUR))
    if (status === 'CONTACTED') seedConversation(entry, hoursAgo)
  })
  // Posts are dated 2, 6 and 10 days back and keep the default status NEW.
  POSTS.forEach(([partyId, classes, comment], index) => {
    const wishes = { class: classes, comment, isMain: index !== 1, withMumble: index !== 2 }
    addEntry(entries, {
      ...wishes,
      type: 'PARTY',
      partyId,
      primeTime: 'EVENING',
      createdAt: isoAgo((index * 4 + 2) * DAY),
    })
  })
  return entries
}

/**
 * Callers insert into the returned array and change its entries, so each call for a clan has to
 * give the same array.
 */
export const entriesOf = slice((clan: Clan) => (isDemo(clan) ? seedEntries() : []))

/**
 * This is a filtered copy holding the stored entries themselves: edits to an entry persist, but
 * adding to or removing from this array would not.
 */
export const applicationsOf = (clan: Clan) => entriesOf(clan).filter(({ type }) => type === 'MEMBER')
