/*
 * Edits a party's roster: adds, renames and removes members, toggles the sub-leader, lists
 * possible leaders and issues new passwords. A person is held twice, as a user of the clan and as
 * an entry in a party's members, joined by userId, so a nickname or class has to change on both
 * sides. Routes with a member in the path start from pathMember, which settles access and finds
 * both records. Checks that can refuse come before the first write, because nothing here rolls a
 * change back.
 */
import { CLAN_LEADERSHIP_ROLES, ErrorCode, PARTY_LEADERSHIP_ROLES, UserRole } from '@tarnwick/common'
import { randomBytes } from 'node:crypto'
import type {
  GeneratedCredentials,
  PartyLeaderCandidate,
  PartyMemberInput,
  PartyMemberUpdate,
} from '@/api/records/party'
import { ADMIN_LOGIN } from '@/utils/logins'
import { byId, nextId } from '../core/collections'
import {
  createRoutes,
  done,
  found,
  matchesSearch,
  paged,
  pathRecord,
  refuse,
  requireRole,
  type Call,
} from '../core/http'
import type { Clan, StoredParty } from '../core/model'
import { addUser, partyOf } from '../core/roster'
import { changeRole } from '../members/changeRole'
import { deletionRefusal, removeUser } from '../members/deletion'
import { editedParty, requireEditor } from './access'

const CREDENTIAL_LABELS: Record<string, [login: string, password: string]> = {
  UK: ['Логін', 'Пароль'],
  RU: ['Логин', 'Пароль'],
}

/**
 * The id is drawn from the members of all the clan's parties, not just this one, so entries of two
 * parties don't share a number.
 */
export function addMember(clan: Clan, party: StoredParty, member: PartyMemberInput & { userId: number }): void {
  party.members.push({ ...member, id: nextId(clan.parties.flatMap(({ members }) => members)) })
}

/**
 * The member is looked up inside the path's party only, so an id from another party doesn't match.
 * partyMemberId numbers the entry, not the user.
 */
function pathMember(c: Call) {
  const party = editedParty(c)
  const member = pathRecord(c, party.members, 'partyMemberId')
  return { party, member, user: found(byId(c.var.clan.users, member.userId)) }
}

/**
 * An empty nickname matches nobody, so members without a name never clash with each other.
 */
const usersNamed = (clan: Clan, nickname: string) =>
  clan.users.filter((user) => nickname && user.nickname.toLowerCase() === nickname.toLowerCase())

/**
 * ownerId lets users keep their own name or change only its case, such as "Ann" to "ANN". Without
 * it, one match is enough to refuse.
 */
function requireFreeNickname(clan: Clan, nickname: string, ownerId?: number): void {
  if (usersNamed(clan, nickname).some((user) => user.id !== ownerId)) refuse(409, ErrorCode.USER_ALREADY_EXISTS)
}

export const partyMemberRoutes = createRoutes()

partyMemberRoutes.post('/parties/:id/members', async (c) => {
  const { clan } = c.var
  const party = editedParty(c)
  const input = await c.req.json<PartyMemberInput>()
  // Whoever has an account but no party takes the place. Still a leader, as after a party's deletion, they would be
  // this party's second one.
  const waiting = usersNamed(clan, input.nickname).find(({ id }) => !partyOf(clan, id))
  if (waiting) {
    if (PARTY_LEADERSHIP_ROLES.includes(waiting.role)) changeRole(c.var, waiting, UserRole.MEMBER)
    waiting.class = input.class
    addMember(clan, party, { ...input, nickname: waiting.nickname, userId: waiting.id })
    return done(c)
  }
  requireFreeNickname(clan, input.nickname)
  // An empty nickname still needs a login, so one is built from the next user id, such as
  // member12.
  const login = input.nickname.toLowerCase() || `member${nextId(clan.users)}`
  // A free nickname doesn't mean a free login, since renaming leaves the login alone: once "Ann"
  // with login "ann" becomes "Bea", a new "Ann" passes the nickname check and stops here.
  if (clan.users.some((user) => user.login === login)) refuse(409, ErrorCode.LOGIN_ALREADY_TAKEN)
  const user = addUser(clan, { login, nickname: input.nickname, class: input.class })
  addMember(clan, party, { ...input, userId: user.id })
  return done(c)
})

partyMemberRoutes.put('/parties/:id/members/:partyMemberId', async (c) => {
  const { member, user } = pathMember(c)
  // A nickname left out of the body falls back to the present one, which then passes the check as
  // the user's own.
  const { nickname = member.nickname, ...input } = await c.req.json<PartyMemberUpdate>()
  requireFreeNickname(c.var.clan, nickname, user.id)
  Object.assign(member, input, { nickname })
  Object.assign(user, { nickname, class: input.class })
  return done(c)
})

partyMemberRoutes.delete('/parties/:id/members/:partyMemberId', (c) => {
  const { user } = pathMember(c)
  // Whether the user may go depends on who asks as well. The account itself is then removed, not
  // just the place in the party.
  const refusal = deletionRefusal(c.var.clan, user, c.var.user)
  if (refusal) refuse(409, refusal)
  removeUser(c.var.clan, user)
  return done(c)
})

partyMemberRoutes.post('/parties/:id/members/:partyMemberId/sub-leader', (c) => {
  requireRole(c, [...CLAN_LEADERSHIP_ROLES, UserRole.PL])
  const { party, user } = pathMember(c)
  // Read before partySubLeaderId is overwritten, as the lines below compare the old holder with
  // the chosen user.
  const previous = byId(c.var.clan.users, party.partySubLeaderId)
  if (previous?.role === UserRole.PSL) changeRole(c.var, previous, UserRole.MEMBER)
  // Choosing the present sub-leader again clears the post; choosing someone else replaces the
  // holder.
  party.partySubLeaderId = previous === user ? null : user.id
  // Only a plain member is promoted, so a user with a higher role takes the post and keeps that
  // role.
  if (previous !== user && user.role === UserRole.MEMBER) changeRole(c.var, user, UserRole.PSL)
  return done(c)
})

partyMemberRoutes.get('/users/party-leaders', (c) => {
  const { clan } = c.var
  // The party being edited is left out, so its own leader stays on offer. Without partyId the
  // number is NaN, which equals no id, and the leaders of all parties drop out.
  const otherParties = clan.parties.filter((party) => party.id !== Number(c.req.query('partyId')))
  const candidates = clan.users
    .filter((user) => user.role !== UserRole.MEMBER && user.login !== ADMIN_LOGIN && matchesSearch(c, user.nickname))
    .filter((user) => !otherParties.some((party) => party.partyLeaderId === user.id))
    .map((user): PartyLeaderCandidate => ({
      id: user.id,
      nickname: user.nickname,
      avatar: user.avatar,
      class: user.class,
    }))
  return c.json(paged(c, candidates))
})

partyMemberRoutes.post('/users/:userId/generate-fake-credentials', (c) => {
  const user = pathRecord(c, c.var.clan.users, 'userId')
  requireEditor(c, partyOf(c.var.clan, user.id))
  // Six random bytes give twelve hex characters. They replace the old password at once, and the
  // text returned below carries the new one.
  Object.assign(user, { password: randomBytes(6).toString('hex'), isTemporaryPassword: true })
  const [login, password] = CREDENTIAL_LABELS[c.req.query('language') ?? ''] ?? ['Login', 'Password']
  return c.json<GeneratedCredentials>({ text: `${login}: ${user.login}\n${password}: ${user.password}\n` })
})
