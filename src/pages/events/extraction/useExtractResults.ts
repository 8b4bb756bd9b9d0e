import { useState } from 'react'
import type { ExtractReviewItem, ReviewMemberRow } from './reviewItems'

/**
 * The review's state. Items come and go, so they are addressed by their screenshot's `index`, never by position. Their
 * keys are led into the chosen event whenever they are read, so that a party it lacks is found again in the next one.
 */
export function useExtractResults(keyInEvent: (key: string) => string) {
  const [stored, setResults] = useState<ExtractReviewItem[] | null>(null)
  const [wantedPosition, setActiveIndex] = useState(0)
  const [comparedKey, setCompareKey] = useState<string | null>(null)
  const items = stored ?? []
  const activeIndex = Math.max(0, Math.min(wantedPosition, items.length - 1))

  const results = stored?.map((item) => {
    const assignedKey = keyInEvent(item.assignedKey)
    return { ...item, assignedKey, duplicateOfIndex: assignedKey ? item.duplicateOfIndex : null }
  })
  const compareKey = comparedKey && keyInEvent(comparedKey)
  if (compareKey === '') setCompareKey(null)

  const edit = (index: number, change: (item: ExtractReviewItem) => Partial<ExtractReviewItem>) =>
    setResults((list) => list?.map((item) => (item.index === index ? { ...item, ...change(item) } : item)) ?? null)

  function chooseWinner(index: number) {
    const winner = items.find((item) => item.index === index)
    const key = winner && keyInEvent(winner.assignedKey)
    if (!key) return
    const kept = items.filter((item) => item === winner || keyInEvent(item.assignedKey) !== key)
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
