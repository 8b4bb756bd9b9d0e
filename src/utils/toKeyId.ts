export type KeyId = string | number | null | undefined

/** An id from the address is a text and one from a record is a number; both must name the same cache entry. */
export function toKeyId(id: KeyId): string | null {
  return id?.toString() ?? null
}
