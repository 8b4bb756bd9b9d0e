import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Activities() {
  return <NotBuiltYet name="Activities" />
}
