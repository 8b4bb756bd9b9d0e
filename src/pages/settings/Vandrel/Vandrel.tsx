import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Vandrel() {
  return <NotBuiltYet name="Vandrel" />
}
