import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function AdminSettingsPage() {
  return <NotBuiltYet name="AdminSettingsPage" />
}
