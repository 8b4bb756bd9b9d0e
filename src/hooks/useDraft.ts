import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { areEqual, rebase, reuseEqualParts, valueAt, withValueAt } from '@/utils/records'

interface DraftState<Values> {
  values: Values
  /** What `values` are compared with to tell which fields the user has changed. */
  base: Values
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
    /** The server has taken these values, so only what differs from them still counts as changed. */
    markSaved(saved: Values) {
      const isReset = state.values === state.base
      if (!isReset) update({ ...state, base: saved })
    },
    follow(latest: Values) {
      source = latest
      update({ values: reuseEqualParts(state.values, rebase(state.base, state.values, latest)), base: latest })
    },
  }
}

/**
 * A copy of `source` to edit. A field that the user has changed stays as it is and every other one follows the source,
 * so that saving the whole record writes nobody else's change over.
 */
export function useDraft<Values>(source: Values, isSourceRead = true) {
  const [draft] = useState(() => createDraft(source))
  const { values, base } = useSyncExternalStore(draft.subscribe, draft.read)

  const [latest, setLatest] = useState(source)
  const received = reuseEqualParts(latest, source)
  if (received !== latest) setLatest(received)
  // A finished read counts even when it brings what was there before: the server may have put a saved value back.
  useLayoutEffect(() => draft.follow(latest), [draft, latest])
  useLayoutEffect(() => {
    if (isSourceRead) draft.follow(latest)
    // oxlint-disable-next-line react/exhaustive-deps -- a change of `latest` is followed above
  }, [draft, isSourceRead])

  return { values, isDirty: !areEqual(base, values), draft }
}
