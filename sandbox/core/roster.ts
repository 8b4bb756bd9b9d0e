/*
 * Looks up parties and members in a clan's stored data, adds and edits accounts, and shapes users
 * and parties for answers. Membership lives in the parties' member lists, so a user's party is
 * found by searching those lists. The roster entry also copies the nickname and class, which a
 * character change has to carry over. The sign-in answer extends the current-user answer, so a
 * field added there shows up in both.
 */
import { SettingType, UserRole, UserStatus } from '@tarnwick/common'
import type { PartyMember, PartySummary } from '@/api/records/party'
import { findSetting } from '@/api/records/setting'
import type { SignedInUser } from '@/api/records/signIn'
import type { CurrentUser } from '@/store/currentUser'
import { PASSWORD } from '../accounts'
import { byId, insert } from './collections'
import type { Clan, Session, StoredMember, StoredParty, StoredUser } from './model'
import { isoNow } from './time'

export const partyOf = (clan: Clan, userId: number) =>
  clan.parties.find((party) => party.members.some((member) => member.userId === userId))

export function addUser(clan: Clan, fields: Pick<StoredUser, 'login' | 'nickname'> & Partial<StoredUser>): StoredUser {
  // The given fields are spread last, so they win over the defaults, and a key passed as undefined
  // blanks its default too.
  return insert(clan.users, {
    password: PASSWORD,
    role: UserRole.MEMBER,
    status: UserStatus.ACTIVE,
    createdAt: isoNow(),
    lastActivity: null,
    aiExtractWeeklyLimit: null,
    aiExtractUsedThisWeek: 0,
    ...fields,
  })
}

/** A party's roster keeps its own copy of the name and the class. */
export function updateCharacter(clan: Clan, user: StoredUser, character: Pick<StoredUser, 'nickname' | 'class'>): void {
  // The account changes first, because the roster copy below is filled from it. A user without a
  // party has no copy to update.
  Object.assign(user, character)
  const member = partyOf(clan, user.id)?.members.find(({ userId }) => userId === user.id)
  if (member) Object.assign(member, { nickname: user.nickname, class: user.class ?? member.class })
}

export function partySummary(clan: Clan, party: StoredParty): PartySummary {
  const type = byId(clan.partyTypes, party.partyTypeId)
  const leader = byId(clan.users, party.partyLeaderId)
  return {
    id: party.id,
    title: party.title,
    shortName: party.shortName,
    dischargeGroup: party.dischargeGroup,
    partyType: type ? { id: type.id, title: type.title, icon: type.icon } : null,
    pl: leader ? { id: leader.id, nickname: leader.nickname, class: leader.class } : null,
  }
}

export function partyMembers(clan: Clan, party: StoredParty): (StoredMember & Pick<PartyMember, 'user'>)[] {
  return party.members.map((member) => {
    const user = byId(clan.users, member.userId)
    // The spread makes a new object, so the stored roster entry gains no user key. If the account
    // isn't found, user stays undefined and the member is still listed.
    return { ...member, user: user && { nickname: user.nickname, role: user.role, class: user.class } }
  })
}

export function currentUser({ clan, user, viewAs }: Session): CurrentUser {
  const party = partyOf(clan, user.id)
  // Without the setting or its meta, the empty object keeps the destructuring from throwing and
  // the four values are undefined.
  const { clanName, clanLogo, goldName, goldIcon } = findSetting(clan.settings, SettingType.CLAN_DATA)?.meta ?? {}
  return {
    id: user.id,
    login: user.login,
    nickname: user.nickname,
    class: user.class,
    avatar: user.avatar,
    role: user.role,
    party: party
      ? {
          id: party.id,
          title: party.title,
          partyTypeId: party.partyTypeId,
          dischargeGroup: party.dischargeGroup ?? null,
        }
      : null,
    isSystemAdmin: user.isSystemAdmin ?? false,
    isTemporaryPassword: user.isTemporaryPassword ?? false,
    viewAs,
    clanData: { clanName, clanLogo, goldName, goldIcon },
    disabledFeatures: clan.disabledFeatures,
    isTelegramLinked: user.telegramUsername !== undefined,
    telegramUsername: user.telegramUsername,
    weeklyDigest: user.weeklyDigest ?? false,
    aiExtractWeeklyLimit: user.aiExtractWeeklyLimit,
  }
}

export const signedInUser = (session: Session): SignedInUser => ({
  ...currentUser(session),
  token: session.token,
  tenant: session.user.isSystemAdmin ? undefined : { slug: session.clan.slug },
})
