/*
 * Turns stored clans and users into the shapes that the administration routes answer with. The
 * clan is found by the slug in the path, and the presenters read its records to build a new
 * object. Both presenters take the online state from clientsOf, so a clan's counts agree with the
 * flags of its users.
 */
import { ClientType, SettingType } from '@tarnwick/common'
import { findSetting } from '@/api/records/setting'
import type { Tenant, TenantUser } from '@/api/records/tenant'
import { assistantLimitsOf } from '../assistant/data'
import { byId } from '../core/collections'
import { found, type Call } from '../core/http'
import type { Clan, StoredUser } from '../core/model'
import type { World } from '../core/world'
import { clanServices } from '../services/data'

/**
 * Returns the stored clan and not a copy: handlers assign to the result to change the world.
 */
export const pathClan = (c: Call) => found(c.var.world.clans.find(({ slug }) => slug === c.req.param('slug')))

/** An administrator who views the clan as somebody does not put them online. */
function clientsOf(world: World, user: StoredUser): ClientType[] {
  // The map makes a new array, so the push below does not touch the world's connections.
  const clients = world.realtime
    .connections()
    .filter(({ session }) => session.user === user && !session.viewAs)
    .map(({ client }) => client)
  // A user who only seems online gets a client fixed by the id, the same on each request: id 9 is
  // on the web, id 10 on the desktop.
  if (user.seemsOnline) clients.push(user.id % 3 === 0 ? ClientType.WEB : ClientType.DESKTOP)
  // Two connections from the same kind of client count once.
  return [...new Set(clients)]
}

export function presentTenant(world: World, clan: Clan): Tenant {
  // One list of clients per online user, so its length counts people. Somebody on both clients is
  // in both counts below: one such user gives onlineCount 1, desktop 1 and web 1.
  const online = clan.users.map((user) => clientsOf(world, user)).filter((clients) => clients.length > 0)
  return {
    id: clan.id,
    name: clan.name,
    slug: clan.slug,
    status: 'ACTIVE',
    logoUrl: findSetting(clan.settings, SettingType.CLAN_DATA)?.meta?.clanLogo,
    membersCount: clan.users.length,
    onlineCount: online.length,
    onlineDesktopCount: online.filter((clients) => clients.includes(ClientType.DESKTOP)).length,
    onlineWebCount: online.filter((clients) => clients.includes(ClientType.WEB)).length,
    createdAt: clan.createdAt,
    services: clanServices(clan),
    disabledFeatures: clan.disabledFeatures,
    aiAssistantLimits: assistantLimitsOf(clan),
  }
}

/**
 * The parties are those the user leads, not those the user is a member of. Two-factor sign-in
 * counts as enabled while recovery codes are stored, the same test that the login route makes.
 */
export function presentTenantUser(world: World, clan: Clan, user: StoredUser): TenantUser {
  const onlineClients = clientsOf(world, user)
  return {
    id: user.id,
    login: user.login,
    nickname: user.nickname,
    class: user.class ?? null,
    role: user.role,
    status: user.status,
    twoFactorEnabled: Boolean(user.recoveryCodes),
    lastActivity: user.lastActivity,
    createdAt: user.createdAt,
    isOnline: onlineClients.length > 0,
    onlineClients,
    parties: clan.parties
      .filter((party) => party.partyLeaderId === user.id)
      .map((party) => ({
        id: party.id,
        title: party.title,
        isActive: party.isActive ?? true,
        icon: byId(clan.partyTypes, party.partyTypeId)?.icon,
        psl: party.partySubLeaderId ? { id: party.partySubLeaderId } : null,
        members: party.members.map(({ userId, isMain }) => ({ userId, isMain })),
      })),
  }
}
