import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Shortcuts() {
  return <NotBuiltYet name="Shortcuts" />
}
