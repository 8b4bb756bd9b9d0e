import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Skills() {
  return <NotBuiltYet name="Skills" />
}
