import type { Session } from '@/store/currentUser'
import { jsonEndpoint } from './endpoint'

export const adminApi = {
  listOverlayDevices: jsonEndpoint('get', '/admin/overlay-devices'),
  listTenants: jsonEndpoint('get', '/admin/tenants'),
  getTenant: jsonEndpoint('get', '/admin/tenants/:slug'),
  createTenant: jsonEndpoint('post', '/admin/tenants'),
  updateTenant: jsonEndpoint('put', '/admin/tenants/:slug'),
  deleteTenant: jsonEndpoint('delete', '/admin/tenants/:slug'),
  listTenantUsers: jsonEndpoint('get', '/admin/tenants/:slug/users'),
  createTenantUser: jsonEndpoint('post', '/admin/tenants/:slug/users'),
  resetTenantUserTwoFactor: jsonEndpoint('post', '/admin/tenants/:slug/users/:userId/2fa/reset'),
  getTenantAiAssistantUsage: jsonEndpoint('get', '/admin/tenants/:slug/ai-assistant-usage'),
  updateTenantService: jsonEndpoint('put', '/admin/tenants/:slug/services/:feature'),
  updateTenantAiAssistantLimits: jsonEndpoint('put', '/admin/tenants/:slug/ai-assistant-limits'),
  updateTenantFeatures: jsonEndpoint('put', '/admin/tenants/:slug/features'),
  viewTenantUserAs: jsonEndpoint<Session>('post', '/admin/tenants/:slug/users/:userId/view-as'),
  updateTenantUserRole: jsonEndpoint('put', '/admin/tenants/:slug/users/:userId/role'),
  deleteTenantUser: jsonEndpoint('delete', '/admin/tenants/:slug/users/:userId'),
  updateMyPassword: jsonEndpoint('put', '/admin/me/password'),
}
