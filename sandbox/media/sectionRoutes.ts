/*
 * Manages the sections of the media library and the grants that let party leaders fill them. Each
 * write first requires a clan leadership role and then changes the clan's library in place.
 * Sections are at most two levels deep, and both the grant lookup for uploads and the delete route
 * below depend on that. Grants store bare section ids, which presentGrant turns into titles when
 * they are read.
 */
import { CLAN_LEADERSHIP_ROLES, ErrorCode, MediaSectionAccessMode, PARTY_LEADERSHIP_ROLES } from '@tarnwick/common'
import type { MediaGrant, MediaSectionInput } from '@/api/records/media'
import { byId, insert, removeWhere } from '../core/collections'
import { createRoutes, done, found, pathRecord, refuse, requireRole } from '../core/http'
import type { Clan, StoredUser } from '../core/model'
import { partyOf } from '../core/roster'
import { libraryOf } from './data'

function presentGrant(
  clan: Clan,
  { id, login, nickname, avatar, role, class: characterClass }: StoredUser,
): MediaGrant {
  const { sections, grants } = libraryOf(clan)
  const party = partyOf(clan, id)
  // An id whose section no longer exists yields an empty array, which flatMap drops. A user
  // without an entry gets an empty list.
  const granted = (grants.get(id) ?? []).flatMap((sectionId) => byId(sections, sectionId) ?? [])
  return {
    userId: id,
    login,
    nickname,
    avatar,
    role,
    class: characterClass,
    partyId: party?.id ?? null,
    partyTitle: party?.title ?? null,
    partyTypeIcon: byId(clan.partyTypes, party?.partyTypeId)?.icon ?? null,
    sections: granted.map((section) => ({ id: section.id, title: section.title })),
  }
}

export const mediaSectionRoutes = createRoutes()

mediaSectionRoutes.get('/media-library/sections', (c) => c.json({ data: libraryOf(c.var.clan).sections }))

mediaSectionRoutes.post('/media-library/sections', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { sections } = libraryOf(c.var.clan)
  const { title, icon, description, parentId } = await c.req.json<MediaSectionInput>()
  const parent = parentId === undefined ? undefined : found(byId(sections, parentId))
  // A section that has a parent cannot become one itself. With 'Raid bosses' under 'Guides',
  // nothing can be added under 'Raid bosses'.
  if (!title || parent?.parentId) refuse(400, ErrorCode.NOT_VALID_BODY)
  // A child takes over its parent's access mode, so one under a party-scoped section is
  // party-scoped too.
  const accessMode = parent?.accessMode ?? MediaSectionAccessMode.GRANT_BASED
  return c.json(
    insert(sections, { title, icon, description, parentId: parent?.id ?? null, accessMode, isSystem: false }),
    201,
  )
})

mediaSectionRoutes.put('/media-library/sections/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const section = pathRecord(c, libraryOf(c.var.clan).sections)
  const { title, icon, description } = await c.req.json<MediaSectionInput>()
  // All three fields are overwritten, so the body has to carry the ones that should stay. A
  // parentId is not read, which means a section cannot be moved.
  return c.json(Object.assign(section, { title, icon, description }))
})

mediaSectionRoutes.delete('/media-library/sections/:id', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { sections, images, grants } = libraryOf(c.var.clan)
  const { id, isSystem } = pathRecord(c, sections)
  if (isSystem) refuse(403, ErrorCode.FORBIDDEN)
  // One pass catches the whole branch, because children have no children of their own.
  removeWhere(sections, (section) => section.id === id || section.parentId === id)
  // Relies on the sections being gone already: an image goes when its section no longer resolves.
  // Unsorted images have no section and are kept.
  removeWhere(images, ({ sectionId }) => sectionId !== null && !byId(sections, sectionId))
  for (const granted of grants.values()) removeWhere(granted, (sectionId) => sectionId === id)
  return done(c)
})

mediaSectionRoutes.get('/media-library/grants', (c) => {
  const { clan } = c.var
  const leaders = clan.users.filter(({ role }) => PARTY_LEADERSHIP_ROLES.includes(role))
  return c.json({ data: leaders.map((user) => presentGrant(clan, user)) })
})

mediaSectionRoutes.put('/media-library/grants/:userId', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan } = c.var
  const user = pathRecord(c, clan.users, 'userId')
  const { sectionIds } = await c.req.json<{ sectionIds: number[] }>()
  // Replaces the user's whole list, so an empty array takes every grant away.
  libraryOf(clan).grants.set(user.id, sectionIds)
  return c.json(presentGrant(clan, user))
})
