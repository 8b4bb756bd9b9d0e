import { NotBuiltYet } from '@/components/NotBuiltYet/NotBuiltYet'

export function OverlayDevicesPage() {
  return <NotBuiltYet name="OverlayDevicesPage" />
}
