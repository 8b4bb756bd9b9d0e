/*
 * Renders the nested admin routes for system admins and redirects everyone else home.
 */
import { Outlet } from 'react-router'
import { isSystemAdmin } from '@/store/session'
import { ROUTES } from '@/utils/routes'
import { Redirect } from './Redirect'

export function AdminGuard() {
  return isSystemAdmin() ? <Outlet /> : <Redirect to={ROUTES.HOME} />
}
