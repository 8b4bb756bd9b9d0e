import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function GeneralSkillsWindow() {
  return <NotBuiltYet name="GeneralSkillsWindow" />
}
