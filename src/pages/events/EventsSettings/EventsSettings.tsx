import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function EventsSettings() {
  return <NotBuiltYet name="EventsSettings" />
}
