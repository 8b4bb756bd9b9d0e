import { ErrorCode, type UserRole } from '@tarnwick/common'
import { Hono, type Context } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { PagedList } from '@/api/paging'
import { byId } from './collections'
import type { Clan, Session, StoredUser } from './model'
import type { World } from './world'

export interface SandboxEnv {
  Variables: { world: World; session: Session; clan: Clan; user: StoredUser }
}

export type Call = Context<SandboxEnv>

/** A feature's routes, with paths relative to "/api/v1". */
export const createRoutes = () => new Hono<SandboxEnv>()

/** Ends the request the way the server refuses one: the code travels as the body's `message`. */
export function refuse(status: ContentfulStatusCode, code: string): never {
  throw new HTTPException(status, { message: code })
}

export const found = <Item>(record: Item | null | undefined): Item => record ?? refuse(404, 'NOT_FOUND')

/** The record that a path parameter names, or a 404. */
export const pathRecord = <Item extends { id: number }>(c: Call, records: readonly Item[], name = 'id') =>
  found(byId(records, c.req.param(name)))

export function requireRole(c: Call, roles: readonly UserRole[]): void {
  if (!roles.includes(c.var.user.role)) refuse(403, ErrorCode.FORBIDDEN)
}

export const queryList = (c: Call, name: string) => c.req.queries(`${name}[]`) ?? c.req.queries(name) ?? []

/** Whether any of the texts holds the query's `search`; true without one. */
export function matchesSearch(c: Call, ...texts: (string | null | undefined)[]): boolean {
  const search = c.req.query('search')?.trim().toLowerCase()
  return !search || texts.some((text) => text?.toLowerCase().includes(search))
}

/** Whether a "yyyy-MM-dd" day lies within the query's `min_date` and `max_date`. */
export function withinDates(c: Call, day: string): boolean {
  const { min_date: min, max_date: max } = c.req.query()
  return (!min || day >= min) && (!max || day <= max)
}

/** Pages "0" and "1" both mean the first; without a `limit` everything fits on it. */
export function paged<Row>(c: Call, rows: Row[]): PagedList<Row> {
  const limit = Number(c.req.query('limit')) || Math.max(rows.length, 1)
  const start = (Math.max(Number(c.req.query('page')) || 1, 1) - 1) * limit
  return {
    data: rows.slice(start, start + limit),
    pagination: { totalPages: Math.ceil(rows.length / limit), totalRows: rows.length },
  }
}

/** The answer of a write that has nothing to say. */
export const done = (c: Call) => c.json({ success: true })
