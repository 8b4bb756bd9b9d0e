/*
 * Lays the user's edits, or a proposal from the router state, over the stored settings. The draft
 * works on the record form from `toEntries`, while callers see and pass plain settings, so each
 * way in or out converts.
 */
import { useEffectEvent, useLayoutEffect, useMemo, useState } from 'react'
import { useLocation } from 'react-router'
import type { DropSplitSettings } from '@/api/records/dropSplit'
import { useDraft } from '@/hooks/useDraft'
import { fromEntries, toEntries } from './settingsEntries'

/** The settings with the user's unsaved changes. Those not changed follow the stored ones. */
export function useWorkingCopy(stored: DropSplitSettings, readAt: number) {
  const { key, state } = useLocation()
  // The assistant opens the page with the settings it proposes.
  const proposal = (state as { draft?: DropSplitSettings } | null)?.draft
  const { values, isDirty, draft } = useDraft(toEntries(stored), readAt)
  const settings = useMemo(() => fromEntries(values), [values])
  const [isFromAssistant, setFromAssistant] = useState(false)
  const [entryKey, setEntryKey] = useState<string>()

  // Setting state during render makes React render again before painting. `entryKey` starts as
  // `undefined`, so the first visit counts as a new entry too.
  if (entryKey !== key) {
    setEntryKey(key)
    if (proposal) setFromAssistant(true)
  }

  // Reads the draft itself, not the rendered `settings`, so two edits before a render build on
  // each other.
  const latest = () => fromEntries(draft.read().values)

  function write(edited: DropSplitSettings, fields: Partial<DropSplitSettings>) {
    const entries = toEntries(edited)
    for (const field of Object.keys(fields)) draft.setAt(field, entries[field as keyof typeof fields])
    draft.setAt('order', entries.order)
  }

  const edit = (patch: Partial<DropSplitSettings>) => write({ ...latest(), ...patch }, patch)

  function discard() {
    draft.reset()
    setFromAssistant(false)
  }

  const takeProposal = useEffectEvent(() => {
    if (!proposal) return
    draft.reset()
    // The first spread only sets the key order, which `toEntries` records in `order`; the last
    // makes the proposal's values win.
    write({ ...proposal, ...latest(), ...proposal }, proposal)
  })
  useLayoutEffect(() => takeProposal(), [key])

  function startSave() {
    const { over, markSaved } = draft.startSave()
    return {
      over: (latest: DropSplitSettings) => fromEntries(over(toEntries(latest))),
      markSaved() {
        markSaved()
        setFromAssistant(false)
      },
    }
  }

  return { settings, isDirty, isFromAssistant, edit, discard, startSave }
}
