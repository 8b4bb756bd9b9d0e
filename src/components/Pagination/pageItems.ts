export interface PageItem {
  /** For an ellipsis, the page half-way into the ones it stands for. */
  page: number
  isEllipsis: boolean
}

function pages(from: number, to: number): PageItem[] {
  return Array.from({ length: to - from + 1 }, (_, offset) => ({ page: from + offset, isEllipsis: false }))
}

function ellipsis(from: number, to: number): PageItem {
  return { page: Math.floor((from + to) / 2), isEllipsis: true }
}

/** The page list. It keeps its length on every page, so the buttons stay under the pointer. */
export function pageItems(current: number, total: number, siblings: number): PageItem[] {
  if (total <= 2 * siblings + 5) return pages(1, total)

  const run = 2 * siblings + 3
  const left = Math.max(current - siblings, 1)
  const right = Math.min(current + siblings, total)
  const first = pages(1, 1)
  const last = pages(total, total)

  if (left <= 2) return [...pages(1, run), ellipsis(run, total), ...last]
  if (right >= total - 1) return [...first, ellipsis(1, total - run + 1), ...pages(total - run + 1, total)]
  return [...first, ellipsis(1, left), ...pages(left, right), ellipsis(right, total), ...last]
}
