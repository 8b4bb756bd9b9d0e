import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function PartyDetail() {
  return <NotBuiltYet name="PartyDetail" />
}
