import type { Feature, ServiceRequestStatus } from '@tarnwick/common'
import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'

/** A feature that a clan asks for and the system administrator turns on. */
export interface ClanService {
  feature: Feature
  status: ServiceRequestStatus
  /** The last day, as "yyyy-MM-dd". Null means no end. */
  activeUntil: string | null
  requestedAt: string | null
  /** The name of the member who asked. */
  requestedBy: string | null
}

export const clanServicesApi = {
  list: jsonEndpoint<DataList<ClanService>>('get', '/clan-services'),
  request: jsonEndpoint('post', '/clan-services/:feature/request'),
}
