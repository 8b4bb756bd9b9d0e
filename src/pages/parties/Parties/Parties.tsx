import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Parties() {
  return <NotBuiltYet name="Parties" />
}
