import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function ComponentsShowcase() {
  return <NotBuiltYet name="ComponentsShowcase" />
}
