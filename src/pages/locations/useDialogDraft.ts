import { useState } from 'react'

/** A dialog's fields: taken from `initial` at every opening, and left alone by refetches while it is open. */
export function useDialogDraft<Draft extends object>(open: boolean, initial: Draft) {
  const [draft, setDraft] = useState(initial)
  const [wasOpen, setWasOpen] = useState(open)
  if (open !== wasOpen) {
    setWasOpen(open)
    if (open) setDraft(initial)
  }
  const change = (fields: Partial<Draft>) => setDraft((current) => ({ ...current, ...fields }))
  return [draft, change] as const
}
