import { useEffectEvent, useLayoutEffect, useMemo, useState } from 'react'
import { useLocation } from 'react-router'
import type { DropSplitSettings } from '@/api/records/dropSplit'
import { useDraft } from '@/hooks/useDraft'
import { rebase } from '@/utils/records'
import { fromEntries, toEntries } from './settingsEntries'

/** The settings with the user's unsaved changes. Those not changed follow the stored ones. */
export function useWorkingCopy(stored: DropSplitSettings, isStoredRead: boolean) {
  const { key, state } = useLocation()
  // The assistant opens the page with the settings it proposes.
  const proposal = (state as { draft?: DropSplitSettings } | null)?.draft
  const source = toEntries(stored)
  const { values, isDirty, draft } = useDraft(source, isStoredRead)
  const settings = useMemo(() => fromEntries(values), [values])
  const [isFromAssistant, setFromAssistant] = useState(false)
  const [entryKey, setEntryKey] = useState<string>()

  if (entryKey !== key) {
    setEntryKey(key)
    if (proposal) setFromAssistant(true)
  }

  function edit(patch: Partial<DropSplitSettings>) {
    const edited = toEntries({ ...settings, ...patch })
    for (const field of Object.keys(patch)) draft.setAt(field, edited[field as keyof typeof patch])
  }

  function discard() {
    draft.reset()
    setFromAssistant(false)
  }

  const takeProposal = useEffectEvent(() => {
    if (!proposal) return
    draft.reset()
    edit(proposal)
  })
  useLayoutEffect(() => takeProposal(), [key])

  function markSaved() {
    draft.markSaved(values)
    setFromAssistant(false)
  }

  /** Makes the user's changes to settings that others may have changed since. */
  const applyTo = (latest: DropSplitSettings) => fromEntries(rebase(source, values, toEntries(latest)))

  return { settings, isDirty, isFromAssistant, edit, discard, applyTo, markSaved }
}
