import type { TenantUser } from '@/api/records/tenant'

/** A dialog about one user of a tenant: open while it is given one. */
export interface UserModalProps {
  user: TenantUser | null
  slug: string
  onClose: () => void
}
