import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function PartySkillsWindowRoute() {
  return <NotBuiltYet name="PartySkillsWindowRoute" />
}
