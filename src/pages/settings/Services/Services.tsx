import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function Services() {
  return <NotBuiltYet name="Services" />
}
