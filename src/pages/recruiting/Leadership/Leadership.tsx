import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Leadership() {
  return <NotBuiltYet name="Leadership" />
}
