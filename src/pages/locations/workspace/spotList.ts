import type { MapSpot } from '@/api/records/spot'

/** The first mirror also takes the spots whose own was renamed or removed: no tab would show them otherwise. */
export const mirrorOf = ({ mirror }: Pick<MapSpot, 'mirror'>, mirrors: readonly string[]) =>
  mirrors.find((name) => name === mirror) ?? mirrors[0] ?? null

export function nextSpotName(spots: readonly Pick<MapSpot, 'name'>[], nameFor: (number: number) => string): string {
  const taken = new Set(spots.map(({ name }) => name))
  let number = spots.length + 1
  while (taken.has(nameFor(number))) number++
  return nameFor(number)
}
