/*
 * Types the requests for administering tenants, their users and their services. An entry ties a
 * verb and a path to the answer's type and, where the request carries them, to the types of its
 * query or body. Placeholders such as :slug and :userId in the path pick the tenant and the user.
 */
import type { Feature, UserRole } from '@tarnwick/common'
import type { Session } from '@/store/currentUser'
import { jsonEndpoint } from './endpoint'
import type { AssistantLimits } from './records/assistant'
import type {
  NewTenant,
  NewTenantUser,
  ServiceDecision,
  Tenant,
  TenantAssistantUsage,
  TenantDevice,
  TenantUser,
} from './records/tenant'
import type { PasswordChange } from './records/user'

/**
 * An answer typed unknown gives the caller no fields to read, so whoever needs the new state has
 * to request it. includeInactive is the text 'true' or left out, so a boolean does not fit.
 * updateTenantFeatures takes the disabled features, not the enabled ones. viewTenantUserAs answers
 * with the store's own Session type.
 */
export const adminApi = {
  listOverlayDevices: jsonEndpoint<TenantDevice[], { query: { slug?: string } }>('get', '/admin/overlay-devices'),
  listTenants: jsonEndpoint<Tenant[], { query: { includeInactive?: 'true' } }>('get', '/admin/tenants'),
  getTenant: jsonEndpoint<Tenant>('get', '/admin/tenants/:slug'),
  createTenant: jsonEndpoint<Tenant, { body: NewTenant }>('post', '/admin/tenants'),
  updateTenant: jsonEndpoint<unknown, { body: Partial<Tenant> }>('put', '/admin/tenants/:slug'),
  deleteTenant: jsonEndpoint('delete', '/admin/tenants/:slug'),
  listTenantUsers: jsonEndpoint<TenantUser[]>('get', '/admin/tenants/:slug/users'),
  createTenantUser: jsonEndpoint<unknown, { body: NewTenantUser }>('post', '/admin/tenants/:slug/users'),
  resetTenantUserTwoFactor: jsonEndpoint('post', '/admin/tenants/:slug/users/:userId/2fa/reset'),
  getTenantAiAssistantUsage: jsonEndpoint<TenantAssistantUsage>('get', '/admin/tenants/:slug/ai-assistant-usage'),
  updateTenantService: jsonEndpoint<Tenant, { body: ServiceDecision }>('put', '/admin/tenants/:slug/services/:feature'),
  updateTenantAiAssistantLimits: jsonEndpoint<Tenant, { body: AssistantLimits }>(
    'put',
    '/admin/tenants/:slug/ai-assistant-limits',
  ),
  updateTenantFeatures: jsonEndpoint<Tenant, { body: { disabledFeatures: Feature[] } }>(
    'put',
    '/admin/tenants/:slug/features',
  ),
  viewTenantUserAs: jsonEndpoint<Session, { body: { allowChanges: boolean } }>(
    'post',
    '/admin/tenants/:slug/users/:userId/view-as',
  ),
  updateTenantUserRole: jsonEndpoint<TenantUser, { body: { role: UserRole } }>(
    'put',
    '/admin/tenants/:slug/users/:userId/role',
  ),
  deleteTenantUser: jsonEndpoint('delete', '/admin/tenants/:slug/users/:userId'),
  updateMyPassword: jsonEndpoint<unknown, { body: PasswordChange }>('put', '/admin/me/password'),
}
