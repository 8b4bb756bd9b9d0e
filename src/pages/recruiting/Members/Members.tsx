import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Members() {
  return <NotBuiltYet name="Members" />
}
