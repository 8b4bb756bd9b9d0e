import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function BoostCheck() {
  return <NotBuiltYet name="BoostCheck" />
}
