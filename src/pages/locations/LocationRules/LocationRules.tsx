import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function LocationRules() {
  return <NotBuiltYet name="LocationRules" />
}
