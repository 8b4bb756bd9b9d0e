import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function PartySetupList() {
  return <NotBuiltYet name="PartySetupList" />
}
