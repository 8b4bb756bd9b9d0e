import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function DropSplitNew() {
  return <NotBuiltYet name="DropSplitNew" />
}
