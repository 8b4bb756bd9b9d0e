import { useLayoutEffect } from 'react'
import { useDraft } from '@/hooks/useDraft'
import { useOpening } from '@/hooks/useOpening'

/** A dialog's fields. Every opening starts from `initial`, which the untouched ones go on to follow. */
export function useDialogDraft<Fields extends object>(open: boolean, initial: Fields) {
  const { values, draft } = useDraft(initial)
  const { count } = useOpening(open)
  useLayoutEffect(() => draft.reset(), [draft, count])

  function change(fields: Partial<Fields>) {
    for (const [name, value] of Object.entries(fields)) draft.setAt(name, value)
  }
  return [values, change] as const
}
