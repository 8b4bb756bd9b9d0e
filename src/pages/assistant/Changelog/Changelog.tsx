import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Changelog() {
  return <NotBuiltYet name="Changelog" />
}
