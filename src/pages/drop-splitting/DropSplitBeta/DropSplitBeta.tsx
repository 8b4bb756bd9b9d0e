import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function DropSplitBeta() {
  return <NotBuiltYet name="DropSplitBeta" />
}
