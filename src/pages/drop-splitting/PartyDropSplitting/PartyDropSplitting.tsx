import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function PartyDropSplitting() {
  return <NotBuiltYet name="PartyDropSplitting" />
}
