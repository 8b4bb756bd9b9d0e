import type { GuideDocument } from '@/api/records/guide'

const OUTLINE_ACTIVE_OFFSET_PX = 140
const SCROLL_END_TOLERANCE_PX = 4

export interface OutlineEntry {
  key: string
  level: 2 | 3
  text: string
}

export function collectOutlineHeadings({ content = [] }: GuideDocument): OutlineEntry[] {
  return content
    .filter(({ type }) => type === 'heading')
    .map((heading, index): OutlineEntry => ({
      key: String(index),
      level: heading.attrs?.level === 3 ? 3 : 2,
      text: (heading.content ?? []).map(({ text = '' }) => text).join(''),
    }))
    .filter(({ text }) => text.trim())
}

/** Top-level ones only, like the entries: a heading inside a callout would shift every jump after it. */
export function findRenderedHeadings(body: Element | null): Element[] {
  return [...(body?.querySelectorAll('.ProseMirror > :is(h2, h3)') ?? [])].filter((heading) =>
    heading.textContent.trim(),
  )
}

export function findActiveHeading(headings: Element[], scroller: Element | undefined): number {
  const tops = headings.map((heading) => heading.getBoundingClientRect().top)
  const isAtEnd =
    scroller && scroller.scrollTop + scroller.clientHeight >= scroller.scrollHeight - SCROLL_END_TOLERANCE_PX
  // A short last section can never be scrolled up to the top.
  if (isAtEnd && (tops.at(-1) ?? Infinity) < window.innerHeight) return tops.length - 1
  return Math.max(
    0,
    tops.findLastIndex((top) => top <= OUTLINE_ACTIVE_OFFSET_PX),
  )
}
