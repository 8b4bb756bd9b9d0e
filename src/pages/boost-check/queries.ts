/*
 * Defines the queries of the boost check pages, pairing each cache key with its request. Each
 * argument that changes the answer is part of the key, so switching scope, page or party reads a
 * separate cache entry. Some keys are also exported as prefixes, for reaching a group of entries
 * at once.
 */
import { queryOptions, skipToken } from '@tanstack/react-query'
import { boostCheckApi } from '@/api/boostCheck'
import { partiesApi } from '@/api/parties'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { queryKeys } from '@/api/queryKeys'
import type { BoostCheckScope } from '@/api/records/boostCheck'

const AUDIT_LOG_PAGE_SIZE = 10

/**
 * A prefix of the keys built in `schemasQuery`: invalidating it covers the lists of all parties.
 */
export const SCHEMAS_KEY = ['boost-check-schemas']

/** One member's check in both views. */
export const memberCheckKey = (userId: number | undefined) => ['user-boost-check', userId]

export const boostCheckPartiesQuery = queryOptions({
  queryKey: queryKeys.boostCheckParties,
  // Asks for one page of up to 100 parties; further ones would not appear in the picker.
  queryFn: () => partiesApi.getList({ query: { page: '0', limit: '100', search: '', sortedBy: 'classes' } }),
})

/** Without a party: the user's own. */
export const partyCheckQuery = (partyId: number | undefined, scope: BoostCheckScope) =>
  queryOptions({
    queryKey: queryKeys.boostCheck.detail(partyId, scope),
    // The key holds the given `partyId`, not the fallback, so the user's own party fetched without
    // an id and by its id are two entries.
    queryFn: () => boostCheckApi.getPartyBoostCheck({ params: { id: partyId ?? OWN_PARTY_ID }, query: { scope } }),
  })

/**
 * `skipToken` keeps the query idle until a member is known, and lets the request use `id` as a
 * number.
 */
export const memberCheckQuery = (id: number | undefined, scope: BoostCheckScope) =>
  queryOptions({
    queryKey: [...memberCheckKey(id), scope],
    queryFn: id === undefined ? skipToken : () => boostCheckApi.getUserBoostCheck({ params: { id }, query: { scope } }),
  })

export const auditLogQuery = (userId: number | undefined, page: number) =>
  queryOptions({
    queryKey: ['boost-check-audit-logs', userId, page],
    queryFn:
      userId === undefined
        ? skipToken
        : () => boostCheckApi.getAuditLogs({ params: { userId }, query: { page, limit: AUDIT_LOG_PAGE_SIZE } }),
  })

export const schemasQuery = (partyId: string | undefined) =>
  queryOptions({
    queryKey: [...SCHEMAS_KEY, partyId],
    queryFn: () => boostCheckApi.listSchemas({ query: { partyId } }),
    // Sorts a copy by ascending id for the reader; the cached answer keeps the server's order.
    select: (schemas) => schemas.toSorted((first, second) => first.id - second.id),
  })

export const schemaQuery = (schemaId: string) =>
  queryOptions({
    queryKey: queryKeys.boostCheckSchema(schemaId),
    queryFn: () => boostCheckApi.getSchema({ params: { schemaId } }),
    enabled: schemaId !== '',
  })

export const sectionsQuery = (schemaId: string) =>
  queryOptions({
    queryKey: queryKeys.boostCheckSections(schemaId),
    queryFn: () => boostCheckApi.getSections({ params: { schemaId } }),
    enabled: schemaId !== '',
  })
