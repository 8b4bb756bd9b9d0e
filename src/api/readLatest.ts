import { type FetchQueryOptions, QueryClient, type QueryKey } from '@tanstack/react-query'
import { isOutage } from './errors'

type Read<Answer, Key extends QueryKey> = FetchQueryOptions<Answer, Error, Answer, Key>

/**
 * One read for a write that sends a map or list which others change too. It asks once, and joins no read of a page's
 * that is under way, since that one may be older than what somebody has saved meanwhile.
 */
export function readNow<Answer, Key extends QueryKey>(query: Read<Answer, Key>): Promise<Answer> {
  return new QueryClient().fetchQuery({ ...query, retry: false, staleTime: 0, gcTime: 0, networkMode: 'always' })
}

/**
 * The record as the server has it now, for the write that is about to replace it. `known` is the record that the form
 * shows: it fills in what the answer does not carry, and stands in where the server refuses the read or no longer has
 * the record, which the write then finds out. An outage fails the write instead.
 */
export function readLatest<Stored extends object, Key extends QueryKey>(
  known: Stored,
  query: Read<Stored, Key>,
): Promise<Stored>
export function readLatest<Stored extends object, Answer, Key extends QueryKey>(
  known: Stored,
  query: Read<Answer, Key>,
  /** Finds the record in the answer. */
  pick: (answer: Answer) => Stored | undefined,
): Promise<Stored>
export async function readLatest<Key extends QueryKey>(
  known: object,
  query: Read<unknown, Key>,
  pick: (answer: never) => unknown = (answer) => answer,
): Promise<object> {
  try {
    return { ...known, ...(pick((await readNow(query)) as never) as object | undefined) }
  } catch (error) {
    if (isOutage(error)) throw error
    return known
  }
}
