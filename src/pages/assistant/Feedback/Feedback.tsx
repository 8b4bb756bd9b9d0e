import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Feedback() {
  return <NotBuiltYet name="Feedback" />
}
