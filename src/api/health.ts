/*
 * Reads the state of the database and of the bots' webhooks, and asks the server to register one
 * webhook anew.
 */
import type { ServiceHealth, SettingType } from '@tarnwick/common'
import { jsonEndpoint } from './endpoint'

export interface WebhookHealth {
  botType: SettingType
  configured: boolean
  /** Without the at sign. */
  botUsername?: string
  status: ServiceHealth
}

export interface SystemHealth {
  /** The latency is in milliseconds. */
  database: { status: ServiceHealth; latency: number }
  webhooks: WebhookHealth[]
}

const reregisterWebhook = jsonEndpoint('post', '/healthcheck/webhook/:botType/reregister')

export const healthApi = {
  getHealth: jsonEndpoint<SystemHealth>('get', '/healthcheck'),
  // Callers pass the bare type, which fills `:botType` in the path.
  reregisterWebhook: (botType: string) => reregisterWebhook({ params: { botType } }),
}
