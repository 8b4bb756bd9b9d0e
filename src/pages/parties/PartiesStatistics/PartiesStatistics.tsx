import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function PartiesStatistics() {
  return <NotBuiltYet name="PartiesStatistics" />
}
