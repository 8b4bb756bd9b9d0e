import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Recruiting() {
  return <NotBuiltYet name="Recruiting" />
}
