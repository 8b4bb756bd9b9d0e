/*
 * Works out how each connection stands, from the user's record for Telegram and from the device
 * list for the overlay. The result feeds both the headers and the choice of which item to open
 * first.
 */
import { useQuery } from '@tanstack/react-query'
import { Feature } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { StatusColor } from '@/components/Status/Status'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import type { CurrentUser } from '@/store/currentUser'
import { overlayDevicesQuery } from '../queries'

export interface ConnectionStatus {
  isOn: boolean
  color: StatusColor
  value: string
  /**
   * False while the data has not arrived. `isOn` is false then too, so it means "off" only when
   * this is true.
   */
  isKnown: boolean
}

export interface ConnectionStatuses {
  telegram: ConnectionStatus
  /** Absent while the clan has no voice server. */
  overlay?: ConnectionStatus
}

export function useConnectionStatus(user: CurrentUser | undefined): ConnectionStatuses {
  const { t } = useTranslation()
  const hasOverlay = useFeatureEnabled(Feature.MUMBLE)
  // The hook has to run on every render, so a missing feature disables the request and not the
  // call.
  const devices = useQuery({ ...overlayDevicesQuery, enabled: hasOverlay }).data?.data
  const count = devices?.length ?? 0
  const isLinked = user?.isTelegramLinked ?? false

  const telegram: ConnectionStatus = {
    isOn: isLinked,
    color: isLinked ? 'success' : 'warning',
    value: t(isLinked ? 'profile_settings.panel.telegram_on' : 'profile_settings.panel.telegram_off'),
    isKnown: user !== undefined,
  }
  // One device is enough to count as on; an empty list is a known "off", a list not yet loaded is
  // unknown.
  const overlay: ConnectionStatus = {
    isOn: count > 0,
    color: count > 0 ? 'success' : 'default',
    value: count > 0 ? t('profile_settings.panel.overlay_on', { count }) : t('profile_settings.panel.overlay_off'),
    isKnown: devices !== undefined,
  }
  return hasOverlay ? { telegram, overlay } : { telegram }
}
