/*
 * Lets editors change the tree inside a schema, with the same four routes for sections, attributes
 * and options. serveLevel registers the routes for one level, and the calls at the end tell it
 * where the lists of that level lie and how a node is made. A request finds its list by id among
 * all the clan's schemas, passes edit for permission, and then alters the stored array in place.
 */
import type { BoostCheckSection } from '@/api/records/boostCheck'
import { byId, removeWhere } from '../core/collections'
import { createRoutes, done, found, pathRecord, refuse, type Call } from '../core/http'
import { boostDataOf } from './data'
import { newAttribute, newOption, newSection, type BoostData, type StoredSchema } from './model'
import { pathSchema, requireOwner } from './schemaRoutes'

export const boostTreeRoutes = createRoutes()
const routes = boostTreeRoutes

routes.get('/boost-check/schemas/:schemaId/sections', (c) => c.json<BoostCheckSection[]>(pathSchema(c).sections))

/** The children of one parent, whose id this is. */
interface Siblings<Node> {
  id: number
  /**
   * This has to be the schema's own array, as the routes push to it, sort it and remove from it.
   */
  nodes: Node[]
}

interface Level<Node> {
  name: string
  parentName: string
  listsOf: (schema: StoredSchema) => Siblings<Node>[]
  create: (data: BoostData, draft: Node) => Node
}

/** Sections, attributes and options are created, changed, deleted and reordered alike. */
function serveLevel<Node extends { id: number }>({ name, parentName, listsOf, create }: Level<Node>): void {
  // Ids are counted per kind across the clan's schemas, so an id is enough to find a node without
  // naming its schema. The spread copies only the wrapper; nodes is still the stored array.
  const allLists = (c: Call) =>
    boostDataOf(c.var.clan).schemas.flatMap((schema) => listsOf(schema).map((list) => ({ ...list, schema })))

  function edit(c: Call, { schema, nodes }: { schema: StoredSchema; nodes: Node[] }): Node[] {
    requireOwner(c, schema.partyId)
    schema.needsPublish = true
    return nodes
  }

  const children = (c: Call) => edit(c, pathRecord(c, allLists(c)))
  // children looks a list up by its parent's id, this one by the id of a node within it.
  const siblings = (c: Call) => edit(c, found(allLists(c).find(({ nodes }) => byId(nodes, c.req.param('id')))))

  routes.post(`/boost-check/${parentName}/:id/${name}`, async (c) => {
    const draft = await c.req.json<Node>()
    // children runs before create, so a refused request uses up no id. An id in the draft is
    // overwritten.
    children(c).push(create(boostDataOf(c.var.clan), draft))
    return done(c)
  })

  routes.put(`/boost-check/${parentName}/:id/${name}/reorder`, async (c) => {
    const { ids } = await c.req.json<{ ids: number[] }>()
    const nodes = children(c)
    // Equal length and the presence of every node together rule out missing, foreign and repeated
    // ids: for nodes 1, 2 and 3, the list 1, 2, 2 fails because 3 is absent.
    if (ids.length !== nodes.length || nodes.some(({ id }) => !ids.includes(id))) refuse(400, 'VALIDATION_ERROR')
    nodes.sort((first, second) => ids.indexOf(first.id) - ids.indexOf(second.id))
    return done(c)
  })

  routes.put(`/boost-check/${name}/:id`, async (c) => {
    // Object.assign keeps what the body doesn't mention. Clearing these three first lets a client
    // remove them by leaving them out.
    const cleared = { url: undefined, min: undefined, max: undefined }
    Object.assign(pathRecord(c, siblings(c)), cleared, await c.req.json())
    return done(c)
  })

  routes.delete(`/boost-check/${name}/:id`, (c) => {
    // The id in the path is text and would never strictly equal a number.
    removeWhere(siblings(c), ({ id }) => id === Number(c.req.param('id')))
    return done(c)
  })
}

serveLevel({
  name: 'sections',
  parentName: 'schemas',
  listsOf: ({ id, sections }) => [{ id, nodes: sections }],
  create: newSection,
})
serveLevel({
  name: 'attributes',
  parentName: 'sections',
  listsOf: ({ sections }) => sections.map(({ id, attributes }) => ({ id, nodes: attributes })),
  create: newAttribute,
})
serveLevel({
  name: 'options',
  parentName: 'attributes',
  // Attributes of all sections become one flat list of parents, including those without options,
  // so a first option can be added.
  listsOf: ({ sections }) =>
    sections.flatMap(({ attributes }) => attributes.map(({ id, options }) => ({ id, nodes: options }))),
  create: newOption,
})
