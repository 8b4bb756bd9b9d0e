import { useLayoutEffect, useState } from 'react'
import type { BoostCheckAnswer, BoostCheckMember, BoostCheckScope, UserBoostCheck } from '@/api/records/boostCheck'
import { useDraft } from '@/hooks/useDraft'
import { rebase } from '@/utils/records'
import { hasChanges, toAnswers, toValues, type AnswerValues } from './answers'

interface Subject {
  member: BoostCheckMember | undefined
  scope: BoostCheckScope
  check: UserBoostCheck | undefined
  isUpToDate: boolean
}

/** The panel's values. Unsaved ones outlive its closing, but not a change of member, class or view. */
export function useAnswerForm({ member, scope, check, isUpToDate }: Subject) {
  const stored = check && member?.class ? toValues(check, member.class) : {}
  const { values, draft } = useDraft<AnswerValues>(stored, isUpToDate)

  // A check that is gone from the cache was reset, and takes unsaved changes with it.
  const subject = member && `${member.id} ${member.class} ${scope} ${check !== undefined}`
  const [lastSubject, setLastSubject] = useState(subject)
  if (subject && subject !== lastSubject) setLastSubject(subject)
  useLayoutEffect(() => draft.reset(), [draft, lastSubject])

  return {
    values,
    isChanged: hasChanges(stored, values),
    change(changes: AnswerValues) {
      for (const [key, value] of Object.entries(changes)) draft.setAt(key, value)
    },
    /** The whole check with the changes made here, which starts from its latest read. */
    answersTo(latest: UserBoostCheck): BoostCheckAnswer[] {
      if (!member?.class) return []
      return toAnswers(latest, rebase(stored, values, toValues(latest, member.class)), member.class)
    },
    markSaved: () => draft.markSaved(draft.read().values),
  }
}
