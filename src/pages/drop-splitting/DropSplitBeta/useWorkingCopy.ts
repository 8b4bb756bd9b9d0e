import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { useLocation } from 'react-router'
import type { DropSplitSettings } from '@/api/records/dropSplit'
import { useDraft } from '@/hooks/useDraft'

/** The settings with the user's unsaved changes. Those not changed follow the stored ones. */
export function useWorkingCopy(stored: DropSplitSettings, isStoredRead: boolean) {
  const { key, state } = useLocation()
  // The assistant opens the page with the settings it proposes.
  const proposal = (state as { draft?: DropSplitSettings } | null)?.draft
  const { values: settings, isDirty, draft } = useDraft(stored, isStoredRead)
  const [isFromAssistant, setFromAssistant] = useState(false)
  const [entryKey, setEntryKey] = useState<string>()

  if (entryKey !== key) {
    setEntryKey(key)
    if (proposal) setFromAssistant(true)
  }

  function edit(patch: Partial<DropSplitSettings>) {
    for (const [field, value] of Object.entries(patch)) draft.setAt(field, value)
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

  function markSaved(saved: DropSplitSettings) {
    draft.markSaved(saved)
    setFromAssistant(false)
  }

  return { settings, isDirty, isFromAssistant, edit, discard, markSaved }
}
