import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function BoostCheckSchemas() {
  return <NotBuiltYet name="BoostCheckSchemas" />
}
