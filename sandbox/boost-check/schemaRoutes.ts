/*
 * Lists, creates, imports, changes, publishes, activates and deletes schemas as a whole, leaving
 * their sections out of the answers. A schema belongs to a party, or to the clan when its partyId
 * is null. Changes to an existing schema go through editedSchema and new ones through editedOwner,
 * so requireOwner runs before anything is stored.
 */
import { isClanLeadershipRole } from '@tarnwick/common'
import type { BoostCheckSchema, BoostCheckSchemaExport, BoostCheckSchemaInput } from '@/api/records/boostCheck'
import { byId, removeWhere } from '../core/collections'
import { createRoutes, done, found, pathRecord, refuse, type Call } from '../core/http'
import { partyOf } from '../core/roster'
import { requireEditor } from '../parties/access'
import { addSchema, boostDataOf } from './data'
import { activeSchema, type StoredSchema } from './model'

export const boostSchemaRoutes = createRoutes()
const routes = boostSchemaRoutes

const present = ({ sections: _, ...schema }: StoredSchema): BoostCheckSchema => schema

export const pathSchema = (c: Call) => pathRecord(c, boostDataOf(c.var.clan).schemas, 'schemaId')

export const requireOwner = (c: Call, partyId: number | null | undefined) =>
  requireEditor(c, byId(c.var.clan.parties, partyId))

function editedSchema(c: Call): StoredSchema {
  const schema = pathSchema(c)
  requireOwner(c, schema.partyId)
  return schema
}

/** The party whose schemas a request means; null is the clan. */
function ownerOf(c: Call): number | null {
  const { clan, user } = c.var
  // Outside the leadership, the user's own party is meant and a partyId in the query is ignored.
  // Leaders mean the clan unless they name a party.
  if (!isClanLeadershipRole(user.role)) return found(partyOf(clan, user.id)).id
  const asked = c.req.query('partyId')
  return asked ? found(byId(clan.parties, asked)).id : null
}

function editedOwner(c: Call): number | null {
  const partyId = ownerOf(c)
  requireOwner(c, partyId)
  return partyId
}

routes.get('/boost-check/schemas', (c) => {
  const owner = ownerOf(c)
  return c.json(
    boostDataOf(c.var.clan)
      .schemas.filter(({ partyId }) => partyId === owner)
      .map(present),
  )
})

routes.post('/boost-check/schemas', async (c) => {
  const fields = await c.req.json<BoostCheckSchemaInput>()
  // partyId follows the spread, so the owner worked out here wins over one in the body.
  return c.json(present(addSchema(boostDataOf(c.var.clan), { ...fields, partyId: editedOwner(c) })))
})

routes.post('/boost-check/schemas/import', async (c) => {
  const { name, description, sections = [] } = await c.req.json<BoostCheckSchemaExport>()
  // The type given to json checks nothing at run time. Missing sections have become an empty list
  // by now, but null is refused, since a default replaces only undefined.
  if (typeof name !== 'string' || !Array.isArray(sections)) refuse(400, 'VALIDATION_ERROR')
  const fields = { name, description, partyId: editedOwner(c), needsPublish: true }
  return c.json(present(addSchema(boostDataOf(c.var.clan), fields, sections)))
})

routes.get('/boost-check/schemas/:schemaId', (c) => c.json(present(pathSchema(c))))

// Arguments are evaluated from left to right, so permission is settled before the body is read and
// the stored schema changed in place.
routes.put('/boost-check/schemas/:schemaId', async (c) =>
  c.json(present(Object.assign(editedSchema(c), await c.req.json<BoostCheckSchemaInput>()))),
)

routes.delete('/boost-check/schemas/:schemaId', (c) => {
  const schema = editedSchema(c)
  // Activating another schema of the same owner switches this one off, after which it can be
  // deleted.
  if (schema.isActive) refuse(400, 'SCHEMA_IS_ACTIVE')
  removeWhere(boostDataOf(c.var.clan).schemas, (other) => other === schema)
  return done(c)
})

routes.post('/boost-check/schemas/:schemaId/publish', (c) => {
  // Only the mark is cleared. Members are asked the edited attributes of an active schema whether
  // it is set or not.
  editedSchema(c).needsPublish = false
  return done(c)
})

routes.post('/boost-check/schemas/:schemaId/activate', (c) => {
  const schema = editedSchema(c)
  const former = activeSchema(boostDataOf(c.var.clan), schema.partyId ?? null)
  // activeSchema takes the first match, so an owner should have one active schema. Switching off
  // comes first because former may be this very schema, which would otherwise end up inactive.
  if (former) former.isActive = false
  schema.isActive = true
  return done(c)
})
