function isPlainObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype
}

/** `next`, with every part that equals its counterpart in `previous` being that very part. */
export function reuseEqualParts<Value>(previous: unknown, next: Value): Value
export function reuseEqualParts(previous: unknown, next: unknown): unknown {
  if (Object.is(previous, next)) return previous
  if (next instanceof Date) return previous instanceof Date && Object.is(+previous, +next) ? previous : next
  if (Array.isArray(next)) {
    const old: unknown[] | undefined = Array.isArray(previous) ? previous : undefined
    const copy = next.map((item, index) => reuseEqualParts<unknown>(old?.[index], item))
    return old?.length === copy.length && copy.every((item, index) => Object.is(item, old[index])) ? old : copy
  }
  if (isPlainObject(next)) {
    const old = isPlainObject(previous) ? previous : undefined
    const copy = Object.fromEntries(Object.entries(next).map(([key, item]) => [key, reuseEqualParts(old?.[key], item)]))
    return old && Object.keys({ ...old, ...copy }).every((key) => Object.is(copy[key], old[key])) ? old : copy
  }
  return next
}

export function areEqual(first: unknown, second: unknown): boolean {
  return Object.is(reuseEqualParts(first, second), first)
}

/** A list such as a multiple choice, whose items are plain values and tell themselves apart. */
function isChoice(value: unknown): value is unknown[] {
  return (
    Array.isArray(value) &&
    value.every((item) => typeof item === 'string' || typeof item === 'number') &&
    new Set(value).size === value.length
  )
}

/**
 * Carries the changes made between `base` and `mine` over to `theirs`. Records are compared field by field, and choices
 * item by item. Any other list is one value, because its places do not say which items belong together.
 */
export function rebase<Value>(base: unknown, mine: Value, theirs: Value): Value
export function rebase(base: unknown, mine: unknown, theirs: unknown): unknown {
  if (areEqual(base, mine)) return theirs
  if (areEqual(base, theirs)) return mine
  if (isChoice(base) && isChoice(mine) && isChoice(theirs)) {
    const kept = mine.filter((item) => theirs.includes(item) || !base.includes(item))
    return [...kept, ...theirs.filter((item) => !base.includes(item) && !mine.includes(item))]
  }
  if (!isPlainObject(mine) || !isPlainObject(theirs)) return mine
  const old = isPlainObject(base) ? base : {}
  const merged: Record<string, unknown> = {}
  for (const key of Object.keys({ ...theirs, ...mine })) {
    const isChanged = !areEqual(old[key], mine[key])
    if (key in (isChanged ? mine : theirs)) merged[key] = rebase(old[key], mine[key], theirs[key])
  }
  return merged
}

/** What a dotted path leads to. */
export function valueAt(record: unknown, path: string): unknown {
  return path
    .split('.')
    .reduce<unknown>((part, key) => (part as Record<string, unknown> | null | undefined)?.[key], record)
}

/** A copy with the value at a dotted path replaced; what lies beside the path is shared. */
export function withValueAt<Whole>(whole: Whole, path: string, value: unknown): Whole
export function withValueAt(whole: unknown, path: string, value: unknown): unknown {
  const [key = '', ...rest] = path.split('.')
  const copy: Record<string, unknown> | unknown[] = Array.isArray(whole) ? [...whole] : { ...(whole as object) }
  const next = rest.length > 0 ? withValueAt(valueAt(whole, key), rest.join('.'), value) : value
  return Object.assign(copy, { [key]: next })
}

/** The record as the latest read of its list has it, or as it was when that list no longer holds it. */
export function latestOf<Item extends { id: number | string }>(
  list: readonly Item[] | null | undefined,
  item: Item,
): Item
export function latestOf<Item extends { id: number | string }>(
  list: readonly Item[] | null | undefined,
  item: Item | undefined,
): Item | undefined
export function latestOf<Item extends { id: number | string }>(
  list: readonly Item[] | null | undefined,
  item: Item | undefined,
): Item | undefined {
  return list?.find(({ id }) => id === item?.id) ?? item
}
