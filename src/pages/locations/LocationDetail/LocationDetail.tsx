import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function LocationDetail() {
  return <NotBuiltYet name="LocationDetail" />
}
