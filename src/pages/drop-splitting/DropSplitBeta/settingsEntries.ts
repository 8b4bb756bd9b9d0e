import type { DropSplitSettings } from '@/api/records/dropSplit'

/** The prefix keeps the list's order: a record puts keys that are numbers first. */
const byId = <Entry>(list: readonly Entry[], idOf: (entry: Entry) => number | string): Record<string, Entry> =>
  Object.fromEntries(list.map((entry) => [`#${idOf(entry)}`, entry]))

/** The settings with their lists as records, so that leaders who change different entries keep each other's changes. */
export const toEntries = ({ types, pointsPerPerson, bonuses, ...settings }: DropSplitSettings) => ({
  ...settings,
  types: byId(types, ({ partyTypeId }) => partyTypeId),
  pointsPerPerson: pointsPerPerson && byId(pointsPerPerson, ({ clanEventTypeId }) => clanEventTypeId),
  bonuses: bonuses && byId(bonuses, ({ id }) => id),
})

export type SettingsEntries = ReturnType<typeof toEntries>

export const fromEntries = ({ types, pointsPerPerson, bonuses, ...settings }: SettingsEntries): DropSplitSettings => ({
  ...settings,
  types: Object.values(types),
  pointsPerPerson: pointsPerPerson && Object.values(pointsPerPerson),
  bonuses: bonuses && Object.values(bonuses),
})
