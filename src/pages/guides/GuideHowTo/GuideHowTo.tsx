import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function GuideHowTo() {
  return <NotBuiltYet name="GuideHowTo" />
}
