import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function GuideDetail() {
  return <NotBuiltYet name="GuideDetail" />
}
