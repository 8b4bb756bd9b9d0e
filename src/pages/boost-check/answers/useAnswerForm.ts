import { useState } from 'react'
import type { BoostCheckMember, BoostCheckScope, UserBoostCheck } from '@/api/records/boostCheck'
import { hasChanges, toValues, type AnswerValues } from './answers'

interface Draft {
  /** The member, class and view that the values belong to. */
  subject: string
  /** The answer of the server that the values were built from. */
  source: UserBoostCheck | undefined
  initial: AnswerValues
  values: AnswerValues
}

/** The panel's values. They outlive its closing, and follow the server for as long as nothing is unsaved. */
export function useAnswerForm(
  member: BoostCheckMember | undefined,
  scope: BoostCheckScope,
  check: UserBoostCheck | undefined,
) {
  const [draft, setDraft] = useState<Draft>({ subject: '', source: undefined, initial: {}, values: {} })
  const isChanged = hasChanges(draft.initial, draft.values)

  const stored = check && member?.class ? toValues(check, member.class) : {}

  if (member) {
    const subject = `${member.id} ${member.class} ${scope}`
    // A check that is gone from the cache was reset, and takes unsaved changes with it.
    const mayFollow = !isChanged || !check
    if (subject !== draft.subject || (check !== draft.source && mayFollow)) {
      setDraft({ subject, source: check, initial: stored, values: stored })
    }
  }

  return {
    // Answers that arrived after the typing began are not in the draft; without them Save would erase them.
    values: { ...stored, ...draft.values },
    isChanged,
    change: (changes: AnswerValues) =>
      setDraft((current) => ({ ...current, values: { ...current.values, ...changes } })),
    markSaved: () => setDraft((current) => ({ ...current, source: check, initial: current.values })),
  }
}
