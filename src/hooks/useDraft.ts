import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { areEqual, rebase, reuseEqualParts, valueAt, withValueAt } from '@/utils/records'

interface DraftState<Values> {
  values: Values
  /** What `values` are compared with to tell which fields the user has changed. */
  base: Values
}

export interface DraftSave<Values> {
  values: Values
  /** Lays the changes over the record as it is by now. */
  over: (latest: Values) => Values
  /** The server has taken the values, so only what was changed since then still counts as changed. */
  markSaved: () => void
}

/** Held outside React's state, so that a value just set can be read again in the same step. */
function createDraft<Values>(initial: Values) {
  let state: DraftState<Values> = { values: initial, base: initial }
  let source = initial
  const listeners = new Set<() => void>()

  function update(next: DraftState<Values>) {
    if (next.values === state.values && next.base === state.base) return
    state = next
    listeners.forEach((listener) => listener())
  }

  return {
    read: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Sets the field at a dotted path. A value equal to the one it has leaves that one in place. */
    setAt(path: string, value: unknown) {
      const previous = valueAt(state.values, path)
      const next = reuseEqualParts(previous, value)
      if (next !== previous || next === undefined) update({ ...state, values: withValueAt(state.values, path, next) })
    },
    /** Drops every change. Values given here stand in for the source until that changes. */
    reset(values: Values = source) {
      source = values
      update({ values, base: values })
    },
    /** Fixes what a save sends: the fields may change, and other reads come in, before it is answered. */
    startSave(): DraftSave<Values> {
      const { values, base } = state
      const over = (latest: Values) => rebase(base, values, latest)
      return {
        values,
        over,
        markSaved() {
          const isReset = state.values === state.base
          if (!isReset) update({ ...state, base: over(state.base) })
        },
      }
    },
    follow(latest: Values) {
      source = latest
      update({ values: reuseEqualParts(state.values, rebase(state.base, state.values, latest)), base: latest })
    },
  }
}

/**
 * A copy of `source` to edit. A field that the user has changed stays as it is and every other one follows the source,
 * so that saving the whole record writes nobody else's change over. `readAt` tells when the source was last read: a read
 * counts even when it brings what was there before, as the server may have put a saved value back.
 */
export function useDraft<Values>(source: Values, readAt?: number) {
  const [draft] = useState(() => createDraft(source))
  const { values, base } = useSyncExternalStore(draft.subscribe, draft.read)

  const [latest, setLatest] = useState(source)
  const received = reuseEqualParts(latest, source)
  if (received !== latest) setLatest(received)
  useLayoutEffect(() => draft.follow(latest), [draft, latest, readAt])

  return { values, isDirty: !areEqual(base, values), draft }
}
