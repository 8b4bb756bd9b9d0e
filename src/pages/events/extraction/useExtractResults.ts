import { useState } from 'react'
import type { ExtractReviewItem, ReviewMemberRow } from './reviewItems'

/** The review's state. Items come and go, so they are addressed by their screenshot's `index`, never by position. */
export function useExtractResults() {
  const [results, setResults] = useState<ExtractReviewItem[] | null>(null)
  const [wantedPosition, setActiveIndex] = useState(0)
  const [compareKey, setCompareKey] = useState<string | null>(null)
  const items = results ?? []
  const activeIndex = Math.max(0, Math.min(wantedPosition, items.length - 1))

  const edit = (index: number, change: (item: ExtractReviewItem) => Partial<ExtractReviewItem>) =>
    setResults((list) => list?.map((item) => (item.index === index ? { ...item, ...change(item) } : item)) ?? null)

  function chooseWinner(index: number) {
    const winner = items.find((item) => item.index === index)
    if (!winner?.assignedKey) return
    const kept = items.filter((item) => item === winner || item.assignedKey !== winner.assignedKey)
    const position = kept.indexOf(winner)
    setResults(kept.with(position, { ...winner, duplicateOfIndex: null }))
    setActiveIndex(position)
    setCompareKey(null)
  }

  return {
    results,
    setResults,
    activeIndex,
    setActiveIndex,
    compareKey,
    setCompareKey,
    chooseWinner,
    updateResult: (index: number, fields: Partial<ExtractReviewItem>) => edit(index, () => fields),
    updateMemberRow: (index: number, position: number, fields: Partial<ReviewMemberRow>) =>
      edit(index, ({ members }) => ({
        members: members.map((row, at) => (at === position ? { ...row, ...fields } : row)),
      })),
    discardResult: (index: number) => setResults(items.filter((item) => item.index !== index)),
  }
}

export type ExtractReview = ReturnType<typeof useExtractResults>
