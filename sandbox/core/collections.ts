/** Outlasts the records: what others still keep under a removed one's id must not pass to a new one. */
const highestIds = new WeakMap<object, number>()

const highestId = (records: readonly unknown[]) =>
  Math.max(highestIds.get(records) ?? 0, ...records.map((record) => (record as { id?: number }).id ?? 0))

export const nextId = (records: readonly { id: number }[]) => highestId(records) + 1

/** Gives the record the next id, appends it and returns it. */
export function insert<Item extends { id: number }>(records: Item[], fields: NoInfer<Omit<Item, 'id'>>): Item {
  const record = { ...fields, id: nextId(records) } as Item
  records.push(record)
  return record
}

export function removeWhere<Item>(records: Item[], matches: (record: Item) => boolean): void {
  highestIds.set(records, highestId(records))
  records.splice(0, records.length, ...records.filter((record) => !matches(record)))
}

export const byId = <Item extends { id: number }>(records: readonly Item[], id: number | string | null | undefined) =>
  records.find((record) => record.id === Number(id))

export const sumBy = <Item>(records: readonly Item[], value: (record: Item) => number | null | undefined) =>
  records.reduce((sum, record) => sum + (value(record) ?? 0), 0)

/** The item at `index`, wrapping around: demo data picks from short lists with it. */
export function cycle<Item>(items: readonly Item[], index: number): Item {
  const item = items[index % items.length]
  if (item === undefined) throw new Error('Cannot pick from an empty list')
  return item
}

/** Whole numbers from `min` to `max`, the same ones on every run. */
export function seededRandom(seed: number): (min: number, max: number) => number {
  let state = seed
  return (min, max) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return min + Math.floor((state / 2 ** 32) * (max - min + 1))
  }
}
