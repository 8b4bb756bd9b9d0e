import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function DropSplitting() {
  return <NotBuiltYet name="DropSplitting" />
}
