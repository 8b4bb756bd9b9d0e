import { useState } from 'react'
import { useLocation } from 'react-router'
import type { DropSplitSettings } from '@/api/records/dropSplit'

interface WorkingCopy {
  settings: DropSplitSettings
  fromAssistant: boolean
}

/** The assistant opens the page with the settings it proposes. */
function draftOf(state: { draft?: DropSplitSettings } | null): WorkingCopy | undefined {
  return state?.draft && { settings: state.draft, fromAssistant: true }
}

/** The unsaved settings, laid over the stored ones. */
export function useWorkingCopy(stored: DropSplitSettings) {
  const location = useLocation()
  const [copy, setCopy] = useState(() => draftOf(location.state))
  const [entryKey, setEntryKey] = useState(location.key)

  if (entryKey !== location.key) {
    setEntryKey(location.key)
    setCopy(draftOf(location.state) ?? copy)
  }

  function edit(patch: Partial<DropSplitSettings>) {
    setCopy((current) => {
      const base = current?.settings ?? stored
      return { settings: { ...base, ...patch }, fromAssistant: current?.fromAssistant ?? false }
    })
  }

  return {
    settings: copy?.settings ?? stored,
    isDirty: copy !== undefined && JSON.stringify(copy.settings) !== JSON.stringify(stored),
    isFromAssistant: copy?.fromAssistant ?? false,
    edit,
    discard: () => setCopy(undefined),
    /** Keeps a copy that was edited further while it was being saved. */
    markSaved: (saved: DropSplitSettings) => setCopy((current) => (current?.settings === saved ? undefined : current)),
  }
}
