import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Locations() {
  return <NotBuiltYet name="Locations" />
}
