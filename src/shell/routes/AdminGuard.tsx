import { Navigate, Outlet } from 'react-router'
import { isSystemAdmin } from '@/store/session'
import { ROUTES } from '@/utils/routes'

export function AdminGuard() {
  return isSystemAdmin() ? <Outlet /> : <Navigate to={ROUTES.HOME} replace />
}
