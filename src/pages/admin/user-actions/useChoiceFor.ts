import { useState } from 'react'
import type { TenantUser } from '@/api/records/tenant'

/** A dialog's choice: what is stored, until something else is chosen for this user in this opening. */
export function useChoiceFor<Value>(user: TenantUser | null, stored: Value): [Value, (value: Value) => void] {
  const userId = user?.id
  const [choice, setChoice] = useState<{ userId?: number; value?: Value }>({ userId })
  if (choice.userId !== userId) setChoice({ userId })
  return [choice.value ?? stored, (value) => setChoice({ userId, value })]
}
