import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Division() {
  return <NotBuiltYet name="Division" />
}
