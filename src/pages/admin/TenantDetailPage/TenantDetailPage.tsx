import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function TenantDetailPage() {
  return <NotBuiltYet name="TenantDetailPage" />
}
