import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function ClanBudget() {
  return <NotBuiltYet name="ClanBudget" />
}
