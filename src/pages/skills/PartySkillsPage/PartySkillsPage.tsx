import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function PartySkillsPage() {
  return <NotBuiltYet name="PartySkillsPage" />
}
