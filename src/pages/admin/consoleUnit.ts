// These pages are fetched together, as one loading unit.
export { AdminLayout } from './AdminLayout/AdminLayout'
export { AdminSettingsPage } from './AdminSettingsPage/AdminSettingsPage'
export { FeedbackPage } from './FeedbackPage/FeedbackPage'
export { ItemIconsPage } from './ItemIconsPage/ItemIconsPage'
export { OverlayDevicesPage } from './OverlayDevicesPage/OverlayDevicesPage'
export { TenantDetailPage } from './TenantDetailPage/TenantDetailPage'
export { TenantsPage } from './TenantsPage/TenantsPage'
