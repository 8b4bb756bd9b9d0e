import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function KMWindowRoute() {
  return <NotBuiltYet name="KMWindowRoute" />
}
