import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function SystemStatus() {
  return <NotBuiltYet name="SystemStatus" />
}
