export interface AvatarGroupItem {
  src?: string | null
  text?: string
  tooltip?: string
  onClick?: () => void
  /** Marks an empty slot. */
  placeholder?: boolean
}

interface Arrangement {
  shown: AvatarGroupItem[]
  /** How many of the first shown ones are drawn large. */
  largeCount: number
  /** Those behind the "+N" avatar. */
  overflow: AvatarGroupItem[]
}

const VACANT: AvatarGroupItem = { text: '?', placeholder: true }
const FEATURED_CELLS = 8

function padded(items: AvatarGroupItem[], length: number): AvatarGroupItem[] {
  return Array.from({ length }, (_, index) => items[index] ?? VACANT)
}

export function arrangeInLine(items: readonly AvatarGroupItem[], max: number): Arrangement {
  return { shown: items.slice(0, max), largeCount: 0, overflow: items.slice(max).filter((item) => !item.placeholder) }
}

/** Fills a grid of two by four cells, of which a large avatar takes four. */
export function arrangeFeatured(items: readonly AvatarGroupItem[]): Arrangement {
  const people = items.filter((item) => !item.placeholder)
  if (people.length === 2) return { shown: people, largeCount: 2, overflow: [] }
  if (people.length < 6) {
    const largeCount = Math.min(people.length, 1)
    return { shown: padded(people, largeCount + 4), largeCount, overflow: [] }
  }
  if (people.length <= FEATURED_CELLS) return { shown: padded(people, FEATURED_CELLS), largeCount: 0, overflow: [] }
  return arrangeInLine(people, FEATURED_CELLS - 1)
}
