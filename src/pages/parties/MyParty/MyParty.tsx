import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function MyParty() {
  return <NotBuiltYet name="MyParty" />
}
