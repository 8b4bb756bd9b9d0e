import type { DropSplitSettings } from '@/api/records/dropSplit'

/** The prefix keeps the list's order: a record puts keys that are numbers first. */
const byId = <Entry>(list: readonly Entry[], idOf: (entry: Entry) => number | string): Record<string, Entry> =>
  Object.fromEntries(list.map((entry) => [`#${idOf(entry)}`, entry]))

const fieldsOf = (part: unknown): [string, unknown][] =>
  typeof part === 'object' && part !== null && !Array.isArray(part) ? Object.entries(part) : []

/** The path of every field, from the first to the last. */
const pathsOf = (part: unknown, path = ''): string[] =>
  fieldsOf(part).flatMap(([key, value]) => [path + key, ...pathsOf(value, `${path}${key}.`)])

function arrange<Part>(part: Part, places: ReadonlyMap<string, number>, path = ''): Part {
  const fields = fieldsOf(part)
  if (fields.length === 0) return part
  const placeOf = (key: string) => places.get(path + key) ?? places.size
  return Object.fromEntries(
    fields
      .sort(([first], [second]) => placeOf(first) - placeOf(second))
      .map(([key, value]) => [key, arrange(value, places, `${path}${key}.`)]),
  ) as Part
}

/**
 * The settings with their lists as records, so that leaders who change different entries keep each other's changes. The
 * order is a field of its own: it is what the entries are shown in, and equal records may differ in it.
 */
export function toEntries(settings: DropSplitSettings) {
  const { types, pointsPerPerson, bonuses } = settings
  const entries = {
    ...settings,
    types: byId(types, ({ partyTypeId }) => partyTypeId),
    pointsPerPerson: pointsPerPerson && byId(pointsPerPerson, ({ clanEventTypeId }) => clanEventTypeId),
    bonuses: bonuses && byId(bonuses, ({ id }) => id),
  }
  return { ...entries, order: pathsOf(entries) }
}

export type SettingsEntries = ReturnType<typeof toEntries>

export function fromEntries({ order, ...entries }: SettingsEntries): DropSplitSettings {
  const arranged = arrange(entries, new Map(order.map((path, place) => [path, place])))
  const { types, pointsPerPerson, bonuses } = arranged
  return {
    ...arranged,
    types: Object.values(types),
    pointsPerPerson: pointsPerPerson && Object.values(pointsPerPerson),
    bonuses: bonuses && Object.values(bonuses),
  }
}
