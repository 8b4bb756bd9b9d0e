/*
 * Types the requests for boost checks and for the schemas behind them. A schema holds sections, a
 * section holds attributes and an attribute holds options. A child is created under its parent's
 * id, but updated and deleted by its own id alone. Query and body shapes that several endpoints
 * share are small types, intersected where a request needs both. Many writes answer with unknown,
 * so a caller that needs the new state has to request it afterwards.
 */
import { bytesEndpoint, jsonEndpoint } from './endpoint'
import type { PagedList, PageQuery, UnsettledList } from './paging'
import type {
  BoostCheckAnswer,
  BoostCheckAttribute,
  BoostCheckAttributeInput,
  BoostCheckAuditEntry,
  BoostCheckOptionInput,
  BoostCheckSchema,
  BoostCheckSchemaExport,
  BoostCheckSchemaInput,
  BoostCheckScope,
  BoostCheckSection,
  BoostCheckSectionInput,
  PartyBoostCheck,
  UserBoostCheck,
} from './records/boostCheck'

/**
 * The query is required, so a call that leaves out the scope does not compile.
 */
type Scoped = { query: { scope: BoostCheckScope } }
/** Without a party the server takes the clan for its leadership, and their own party for everybody else. */
type Owned = { query: { partyId?: string } }
/** Every sibling's id, in the new order. */
type Reordering = { body: { ids: number[] } }

/**
 * Reordering goes to the parent's route: ids [3, 1, 2] sent for a section's attributes put
 * attribute 3 first. importSchema accepts any object rather than BoostCheckSchemaExport, so the
 * compiler does not check the shape of an imported schema. toggleAttribute declares no body, so
 * the caller cannot name the state it wants. The PDF comes through bytesEndpoint, which is given a
 * path but no verb. The audit log is the one path here outside /boost-check.
 */
export const boostCheckApi = {
  getPartyBoostCheck: jsonEndpoint<PartyBoostCheck, Scoped>('get', '/boost-check/:id'),
  getUserBoostCheck: jsonEndpoint<UserBoostCheck, Scoped>('get', '/boost-check/user/:id'),
  updateUserBoostCheck: jsonEndpoint<unknown, Scoped & { body: BoostCheckAnswer[] }>('put', '/boost-check/user/:id'),
  resetUserBoostCheck: jsonEndpoint<unknown, Scoped>('put', '/boost-check/user/:id/reset'),
  getAttributesList: jsonEndpoint<UnsettledList<BoostCheckAttribute>>('get', '/boost-check/attributes'),
  getAuditLogs: jsonEndpoint<PagedList<BoostCheckAuditEntry>, { query: PageQuery }>(
    'get',
    '/audit-logs/boost-check/:userId',
  ),
  getUserBoostCheckPdf: bytesEndpoint<Scoped>('/boost-check/analysis/:id/pdf'),
  listSchemas: jsonEndpoint<BoostCheckSchema[], Owned>('get', '/boost-check/schemas'),
  getSchema: jsonEndpoint<BoostCheckSchema>('get', '/boost-check/schemas/:schemaId'),
  createSchema: jsonEndpoint<unknown, Owned & { body: BoostCheckSchemaInput }>('post', '/boost-check/schemas'),
  updateSchema: jsonEndpoint<unknown, { body: BoostCheckSchemaInput }>('put', '/boost-check/schemas/:schemaId'),
  deleteSchema: jsonEndpoint('delete', '/boost-check/schemas/:schemaId'),
  activateSchema: jsonEndpoint('post', '/boost-check/schemas/:schemaId/activate'),
  publishSchema: jsonEndpoint('post', '/boost-check/schemas/:schemaId/publish'),
  copySchema: jsonEndpoint('post', '/boost-check/schemas/:schemaId/copy'),
  exportSchema: jsonEndpoint<BoostCheckSchemaExport>('get', '/boost-check/schemas/:schemaId/export'),
  importSchema: jsonEndpoint<unknown, Owned & { body: object }>('post', '/boost-check/schemas/import'),
  getSections: jsonEndpoint<BoostCheckSection[]>('get', '/boost-check/schemas/:schemaId/sections'),
  createSection: jsonEndpoint<unknown, { body: BoostCheckSectionInput }>(
    'post',
    '/boost-check/schemas/:schemaId/sections',
  ),
  updateSection: jsonEndpoint<unknown, { body: BoostCheckSectionInput }>('put', '/boost-check/sections/:sectionId'),
  deleteSection: jsonEndpoint('delete', '/boost-check/sections/:sectionId'),
  reorderSections: jsonEndpoint<unknown, Reordering>('put', '/boost-check/schemas/:schemaId/sections/reorder'),
  createAttribute: jsonEndpoint<unknown, { body: BoostCheckAttributeInput }>(
    'post',
    '/boost-check/sections/:sectionId/attributes',
  ),
  updateAttribute: jsonEndpoint<unknown, { body: BoostCheckAttributeInput }>(
    'put',
    '/boost-check/attributes/:attributeId',
  ),
  deleteAttribute: jsonEndpoint('delete', '/boost-check/attributes/:attributeId'),
  reorderAttributes: jsonEndpoint<unknown, Reordering>('put', '/boost-check/sections/:sectionId/attributes/reorder'),
  toggleAttribute: jsonEndpoint('post', '/boost-check/attributes/:attributeId/toggle'),
  createOption: jsonEndpoint<unknown, { body: BoostCheckOptionInput }>(
    'post',
    '/boost-check/attributes/:attributeId/options',
  ),
  updateOption: jsonEndpoint<unknown, { body: BoostCheckOptionInput }>('put', '/boost-check/options/:optionId'),
  deleteOption: jsonEndpoint('delete', '/boost-check/options/:optionId'),
  reorderOptions: jsonEndpoint<unknown, Reordering>('put', '/boost-check/attributes/:attributeId/options/reorder'),
}
