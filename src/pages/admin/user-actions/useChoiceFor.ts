import { useState } from 'react'
import type { TenantUser } from '@/api/records/tenant'

/** A dialog's choice, which starts from `initial` at every opening and for every other user. */
export function useChoiceFor<Value>(user: TenantUser | null, initial: Value): [Value, (value: Value) => void] {
  const userId = user?.id
  const [choice, setChoice] = useState({ userId, value: initial })
  if (choice.userId !== userId) setChoice({ userId, value: initial })
  return [choice.value, (value) => setChoice({ userId, value })]
}
