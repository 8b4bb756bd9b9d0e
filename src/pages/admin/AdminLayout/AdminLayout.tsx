import { Outlet } from 'react-router'

/** The console has no frame of its own: the private layout draws the menu and the top bar. */
export function AdminLayout() {
  return <Outlet />
}
