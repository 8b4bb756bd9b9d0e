import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Guides() {
  return <NotBuiltYet name="Guides" />
}
