import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function ItemIconsPage() {
  return <NotBuiltYet name="ItemIconsPage" />
}
