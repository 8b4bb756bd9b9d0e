/** A held key is repeated after a pause of this length, and from then on faster than any finger presses. */
const PAUSE_MS = { min: 200, max: 1100 }
const REPEAT_MS = 60

/**
 * The system reports a held shortcut as press after press, and never its release. This passes on only what the user has
 * pressed. Where a report may be a repeat, after such a pause or after fast ones that have stopped, the next one tells:
 * a held key is reported again at once.
 */
export function ignoreRepeats(onPress: () => void): () => void {
  let reportedAt = -Infinity
  let isFast = false
  let undecided: NodeJS.Timeout | undefined

  return () => {
    const now = performance.now()
    const pause = now - reportedAt
    const wasFast = isFast
    const wasUndecided = undecided !== undefined
    reportedAt = now
    isFast = pause < REPEAT_MS
    clearTimeout(undecided)
    undecided = undefined

    if (isFast && (wasFast || wasUndecided)) return
    if (!wasFast && (pause < PAUSE_MS.min || pause > PAUSE_MS.max)) return onPress()
    undecided = setTimeout(() => {
      undecided = undefined
      onPress()
    }, REPEAT_MS)
  }
}
