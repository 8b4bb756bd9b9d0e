import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Events() {
  return <NotBuiltYet name="Events" />
}
