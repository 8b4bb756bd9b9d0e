import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Settings() {
  return <NotBuiltYet name="Settings" />
}
