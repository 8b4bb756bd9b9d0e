import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function BoostCheckConstructor() {
  return <NotBuiltYet name="BoostCheckConstructor" />
}
