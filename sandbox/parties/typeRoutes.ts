/*
 * Manages the clan's party types and the setups nested inside each of them. Anyone who reaches the
 * list route can read it, while changes pass through editedType or a direct role check for clan
 * leadership. Setups have no list of their own: editedSetups hands out the array stored on the
 * type, and the handlers change it in place. Deleting a type also takes it off the parties and map
 * spots that refer to it.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import type { PartySetupInput, PartyTypeInput } from '@/api/records/party'
import { insert, nextId, removeWhere } from '../core/collections'
import { createRoutes, done, matchesSearch, paged, pathRecord, requireRole, type Call } from '../core/http'
import { atlasOf } from '../locations/data'
import { spotsChanged } from '../locations/present'

/**
 * Checks the role before looking the type up. The name says which path parameter holds the type,
 * since in the setup routes id means the setup.
 */
function editedType(c: Call, name = 'id') {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return pathRecord(c, c.var.clan.partyTypes, name)
}

/**
 * A type without setups gets an empty array stored on it, so that a later push reaches the type
 * and not a loose list.
 */
const editedSetups = (c: Call) => (editedType(c, 'partyTypeId').setups ??= [])

export const partyTypeRoutes = createRoutes()

partyTypeRoutes.get('/party-types', (c) => {
  const isActive = c.req.query('isActive')
  // isActive is compared as text, 'true' or 'false'; left out or empty, it filters nothing. A
  // search also finds a type by the title of one of its setups.
  const types = c.var.clan.partyTypes
    .filter((type) => !isActive || String(type.isActive) === isActive)
    .filter((type) => matchesSearch(c, type.title, ...(type.setups ?? []).map((setup) => setup.title)))
    .toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0))
  return c.json(paged(c, types))
})

partyTypeRoutes.post('/party-types', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  // The empty setups come last, so a new type starts without any, whatever the body holds.
  return c.json(insert(c.var.clan.partyTypes, { order: null, ...(await c.req.json<PartyTypeInput>()), setups: [] }))
})

// The defaults go in before the body, so a description or order left out is reset and not kept.
partyTypeRoutes.put('/party-types/:id', async (c) =>
  c.json(Object.assign(editedType(c), { description: '', order: null }, await c.req.json<PartyTypeInput>())),
)

partyTypeRoutes.delete('/party-types/:id', (c) => {
  const { clan } = c.var
  const type = editedType(c)
  for (const party of clan.parties) if (party.partyTypeId === type.id) party.partyTypeId = null
  for (const spot of atlasOf(clan).spots) {
    // Deleting type 5 turns [2, 5] into [2]. A list of just [5] would end up empty, so it becomes
    // null and the strict flag, which has no list left to apply to, goes off.
    const others = spot.allowedPartyTypeIds?.filter((id) => id !== type.id)
    if (others?.length) spot.allowedPartyTypeIds = others
    else Object.assign(spot, { allowedPartyTypeIds: null, requirementStrict: false })
  }
  removeWhere(clan.partyTypes, (other) => other === type)
  return spotsChanged(c)
})

partyTypeRoutes.post('/party-types/:partyTypeId/setups', async (c) => {
  const input = await c.req.json<PartySetupInput>()
  // Numbered across the setups of all types, so an id is not repeated under another type. Nothing
  // is stored until editedSetups has passed the caller.
  const setup = { ...input, id: nextId(c.var.clan.partyTypes.flatMap((type) => type.setups ?? [])) }
  editedSetups(c).push(setup)
  return c.json(setup)
})

partyTypeRoutes.put('/party-types/:partyTypeId/setups/:id', async (c) =>
  c.json(Object.assign(pathRecord(c, editedSetups(c)), { description: '' }, await c.req.json<PartySetupInput>())),
)

partyTypeRoutes.delete('/party-types/:partyTypeId/setups/:id', (c) => {
  const setups = editedSetups(c)
  const setup = pathRecord(c, setups)
  removeWhere(setups, (other) => other === setup)
  return done(c)
})
