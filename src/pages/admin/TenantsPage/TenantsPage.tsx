import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function TenantsPage() {
  return <NotBuiltYet name="TenantsPage" />
}
