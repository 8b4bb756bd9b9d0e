import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'

/** One linked installation of the companion overlay program. */
export interface OverlayDevice {
  id: number | string
  deviceName: string
  os: string | null
  createdAt: string
  /** Null when the program has never reported. */
  lastSeenAt: string | null
}

export interface OverlayLinkCode {
  code: string
  expiresInMs: number
}

export const overlayLinkApi = {
  createCode: jsonEndpoint<OverlayLinkCode>('post', '/overlay-link/code'),
  getDevices: jsonEndpoint<DataList<OverlayDevice>>('get', '/overlay-link/devices'),
  deleteDevice: jsonEndpoint('delete', '/overlay-link/devices/:id'),
}
