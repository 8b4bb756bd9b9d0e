import { useLayoutEffect, useState } from 'react'
import type { BoostCheckAnswer, BoostCheckMember, BoostCheckScope, UserBoostCheck } from '@/api/records/boostCheck'
import { useDraft } from '@/hooks/useDraft'
import { hasChanges, toAnswers, toValues, type AnswerValues } from './answers'

interface Subject {
  member: BoostCheckMember | undefined
  scope: BoostCheckScope
  check: UserBoostCheck | undefined
  readAt: number
}

/** The panel's values. Unsaved ones outlive its closing, but not a change of member, class or view. */
export function useAnswerForm({ member, scope, check, readAt }: Subject) {
  const stored = check && member?.class ? toValues(check, member.class) : {}
  const { values, draft } = useDraft<AnswerValues>(stored, readAt)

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
    startSave() {
      const { over, markSaved } = draft.startSave()
      /** The whole check with the changes made here, which starts from its latest read. */
      function answersTo(latest: UserBoostCheck): BoostCheckAnswer[] {
        if (!member?.class) return []
        return toAnswers(latest, over(toValues(latest, member.class)), member.class)
      }
      return { answersTo, markSaved }
    },
  }
}
