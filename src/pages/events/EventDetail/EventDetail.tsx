import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function EventDetail() {
  return <NotBuiltYet name="EventDetail" />
}
