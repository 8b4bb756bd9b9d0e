/*
 * Fills a clan with sign-in accounts, parties and made-up members. The named accounts come first,
 * because some of them then take the opening slots of the first two parties while addFiller makes
 * up the rest. Names and activity times derive from the number of users already in the clan, so
 * the order of calls shapes the result. The clan's party types must be in place beforehand, since
 * addParty reads its classes from them.
 */
import { CharacterClass, UserRole, UserStatus } from '@tarnwick/common'
import { byId, cycle, insert, nextId, seededRandom } from '../core/collections'
import type { Clan, StoredParty, StoredUser } from '../core/model'
import { addUser } from '../core/roster'
import { DAY, HOUR, isoAgo, MINUTE } from '../core/time'

const NAME_STARTS = 'Ash Bel Cor Dra Eld Fen Gal Hal Iri Jor Kae Lor Mor Nyx Or Per Quil Rav Syl Tor Ul Val Yr'.split(
  ' ',
)
/**
 * There are 23 starts and 7 ends. With no common factor, stepping through both lists at once gives
 * 161 different pairs before one repeats; a list length that shares a factor with the other would
 * repeat sooner.
 */
const NAME_ENDS = 'wyn dor ith mar ael os ven'.split(' ')

type PartyPlan = [title: string, shortName: string, typeId: number | null, group: number | null, size: number]

const DEMO_PARTIES: PartyPlan[] = [
  ['Night Owls', 'OWL', 1, 1, 10],
  ['Iron Vanguard', 'IRON', 3, 1, 8],
  ['Ember Pact', 'EMBR', 1, 2, 8],
  ['Silver Arrows', 'SLVR', 2, 2, 8],
  ['Stormcallers', 'STRM', 1, 3, 7],
  ['Wolfpack', 'WOLF', 3, 3, 7],
  ['Long Shot', 'LONG', 2, 1, 7],
  ['Giant Slayers', 'GNT', 4, 4, 8],
  ['Last Bastion', 'BSTN', 5, 4, 7],
  ['Crimson Tide', 'TIDE', 3, 2, 7],
  ['Dragon Bait', 'BAIT', 4, null, 6],
  ['Fresh Blood', '', null, null, 5],
  ['Old Guard', 'OLD', 2, null, 4],
]

/**
 * Seeded by the index, so the same member gets the same age on every reset.
 */
const lastSeenAgo = (index: number, atMost: number) => seededRandom(index * 7919)(HOUR, atMost)

/** Adds a member with a made-up name that no other member of any clan has. */
function addFiller(clan: Clan, fields: Partial<StoredUser>): StoredUser {
  // Each clan starts 120 further along the name sequence: clan 1 counts from 0, clan 2 from 120. A
  // clan that outgrows 120 users would run into the names of the next. The index also has to stay
  // below 200 for createdAt to lie in the past.
  const index = clan.users.length + (clan.id - 1) * 120
  const nickname = cycle(NAME_STARTS, index) + cycle(NAME_ENDS, index)
  const seemsOnline = index % 6 === 0
  return addUser(clan, {
    login: nickname.toLowerCase(),
    nickname,
    seemsOnline,
    createdAt: isoAgo((200 - index) * DAY),
    lastActivity: isoAgo(seemsOnline ? 2 * MINUTE : lastSeenAgo(index, 200 * HOUR)),
    ...fields,
  })
}

/** The first of `named` leads the party; made-up members fill it up along its type's first setup. */
function addParty(
  clan: Clan,
  [title, shortName, typeId, group, size]: PartyPlan,
  named: StoredUser[] = [],
): StoredParty {
  // The loop below goes on changing this record, and nextId looks for its members through
  // clan.parties, so it has to be the stored object itself.
  const party = insert(clan.parties, {
    title,
    shortName,
    partyTypeId: typeId,
    partyLeaderId: null,
    partySubLeaderId: null,
    order: clan.parties.length + 1,
    dischargeGroup: group,
    isActive: true,
    deactivatedAt: null,
    dropPointsMultiplier: 100,
    members: [],
  })
  // A party without a type has no setup to follow and takes its classes from the enum, leaving out
  // the first twelve values.
  const classes = byId(clan.partyTypes, typeId)?.setups?.[0]?.classes ?? Object.values(CharacterClass).slice(12)
  for (let slot = 0; slot < size; slot++) {
    // A setup lists nine classes, so the tenth member of Night Owls starts the list again as
    // another ARCHMAGE. That member also falls outside the nine main places.
    const slotClass = cycle(classes, slot)
    const user = named[slot] ?? addFiller(clan, { class: slotClass, role: slot === 0 ? UserRole.PL : UserRole.MEMBER })
    // Member ids are unique across all parties of the clan, so the next one is worked out afresh
    // before each push.
    const id = nextId(clan.parties.flatMap(({ members }) => members))
    party.members.push({
      id,
      userId: user.id,
      nickname: user.nickname,
      class: user.class ?? slotClass,
      isMain: slot < 9,
    })
    // The leader goes by slot and the sub-leader by role. Fillers are never given PSL here, so
    // only a party with such a named member gets a sub-leader.
    if (slot === 0) party.partyLeaderId = user.id
    if (user.role === UserRole.PSL) party.partySubLeaderId = user.id
  }
  return party
}

function accountAdder(clan: Clan) {
  return (login: string, nickname: string, characterClass: CharacterClass, fields: Partial<StoredUser> = {}) =>
    addUser(clan, {
      login,
      nickname,
      class: characterClass,
      createdAt: clan.createdAt,
      lastActivity: isoAgo(lastSeenAgo(clan.users.length, 20 * HOUR)),
      ...fields,
    })
}

export function seedDemoRoster(clan: Clan): void {
  // The order of these accounts matters: sandbox/server.test.ts expects the leader to have id 1,
  // and sandbox/skills/data.ts refers to users 1, 3 and 4.
  const account = accountAdder(clan)
  const leader = account('leader', 'Aldric', 'PHOENIX_KNIGHT', { role: UserRole.CL, aiExtractWeeklyLimit: 50 })
  account('coleader', 'Seraphine', 'CARDINAL', { role: UserRole.CCL, aiExtractWeeklyLimit: 20 })
  const owls = [
    account('partyleader', 'Brannoc', 'ARCHMAGE', { role: UserRole.PL }),
    account('subleader', 'Isolde', 'STORM_SCREAMER', { role: UserRole.PSL }),
    account('member', 'Wren', 'MYSTIC_MUSE'),
  ]
  account('twofactor', 'Thessaly', 'WIND_RIDER', { recoveryCodes: ['AAAAA-22222', 'BBBBB-33333'] })
  account('temporary', 'Corwin', 'MAESTRO', { isTemporaryPassword: true })
  account('pending', 'Lark', 'SOULHOUND', { status: UserStatus.PENDING, lastActivity: null })
  account('deactivated', 'Osric', 'ADVENTURER', { status: UserStatus.UNACTIVE, lastActivity: isoAgo(60 * DAY) })

  // Only the first two plans have named members: the three owls join Night Owls and the clan
  // leader heads Iron Vanguard. From index 2 on the lookup gives undefined, which addParty turns
  // into an empty list.
  const parties = DEMO_PARTIES.map((plan, index) => addParty(clan, plan, [owls, [leader]][index]))
  // The last plan, Old Guard, becomes the example of a disbanded party, so a new plan belongs
  // above it.
  Object.assign(cycle(parties, parties.length - 1), { isActive: false, deactivatedAt: isoAgo(20 * DAY) })

  addFiller(clan, { class: 'ARCANA_LORD' })
  addFiller(clan, { class: 'ELEMENTAL_MASTER' })
  // A party leader without a party yet, so that a new party has somebody to lead it.
  addFiller(clan, { class: 'SPECTRAL_MASTER', role: UserRole.PL })
  addUser(clan, { login: 'admin', nickname: 'admin', role: UserRole.CL, createdAt: clan.createdAt })
}

export function seedSmallRoster(clan: Clan): void {
  const leader = accountAdder(clan)('otherleader', 'Maerwen', 'DOMINATOR', { role: UserRole.CL })
  // The clan leader heads this party, while the next one names nobody and so gets a made-up leader
  // with the PL role.
  addParty(clan, ['First Light', 'DAWN', 1, null, 5], [leader])
  addParty(clan, ['Second Wind', 'WIND', 2, null, 4])
}
