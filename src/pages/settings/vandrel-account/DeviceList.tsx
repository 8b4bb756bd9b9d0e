/*
 * Lists the devices linked to the account and lets the user disconnect one after a confirmation. A
 * single query feeds the count in the heading, the note for an empty list and the rows. A
 * disconnect goes to the server first and is then carried into the cached list, so the count and
 * the rows stay in step. Each row tells when the device was last seen, or when it was linked if
 * there is no such time.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { applyAnswer } from '@/api/invalidation'
import { type OverlayDevice, overlayLinkApi } from '@/api/overlayLink'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { IconInformationCircle } from '@/components/icons/IconInformationCircle'
import { IconWindows } from '@/components/icons/IconWindows'
import { IconTile } from '@/components/IconTile/IconTile'
import { Status } from '@/components/Status/Status'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { relativeTime } from '@/utils/dateLabels'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { overlayDevicesQuery } from '../queries'
import styles from './DeviceList.module.css'
import { isOverlayDeviceOnline } from './isOverlayDeviceOnline'

/**
 * Taken from the query itself, so that the edit after a disconnect and the invalidation below
 * address the same cache entry that the list reads.
 */
const { queryKey } = overlayDevicesQuery

export function DeviceList() {
  const { t, i18n } = useTranslation()
  const client = useQueryClient()
  // Online is judged against the moment the data was last updated, not the running clock. A device
  // seen 50 minutes before that moment therefore keeps its mark until the data is updated again,
  // however long the page stays open.
  const { data, dataUpdatedAt } = useQuery(overlayDevicesQuery)
  // Missing data counts as an empty list here, so the note about having no devices checks data as
  // well. Without that check it would show while the first load is still running.
  const devices = data?.data ?? []
  const disconnect = useConfirmAction({
    async action({ id }: OverlayDevice) {
      // Awaited before the cache is edited: if the request is rejected, the next line does not run
      // and the device stays in the list.
      await overlayLinkApi.deleteDevice({ params: { id } })
      // A list that has not been loaded is handed back as it is. Otherwise a new object is built
      // and the cached one is left unchanged; an id that is already gone simply filters out
      // nothing.
      await applyAnswer(client, queryKey, (list) => list && { data: list.data.filter((device) => device.id !== id) })
    },
    refresh: () => client.invalidateQueries({ queryKey }),
    errorMessage: t('tools.overlay.account.error'),
  })

  const lastNews = ({ lastSeenAt, createdAt }: OverlayDevice) =>
    lastSeenAt
      ? t('tools.overlay.account.last_seen', { time: relativeTime(lastSeenAt, i18n.language) })
      : t('tools.overlay.account.linked', { date: formatDate(createdAt, DATE_FORMATS.DATE) })

  return (
    <div className={styles.block}>
      <Typography tag="h3" type="s-strong" color="secondary">
        {t('tools.overlay.account.devices')}
        {devices.length > 0 && ` · ${devices.length}`}
      </Typography>
      {data && devices.length === 0 && (
        <Typography type="s-body" color="tertiary" className={styles.none}>
          <IconInformationCircle size={16} aria-hidden />
          {t('tools.overlay.account.no_devices')}
        </Typography>
      )}
      {devices.length > 0 && (
        <ul className={styles.block}>
          {devices.map((device) => (
            <li key={device.id} className={styles.device}>
              <IconTile icon={<IconWindows />} />
              <div className={styles.text}>
                <div className={styles.system}>
                  <Typography type="m-midi">{device.os ?? t('tools.overlay.platform')}</Typography>
                  {isOverlayDeviceOnline(device.lastSeenAt, dataUpdatedAt) && (
                    <Status dot color="success" live={false}>
                      {t('tools.overlay.account.online')}
                    </Status>
                  )}
                </div>
                <Typography tag="div" type="s-body" color="tertiary">
                  {device.deviceName} · {lastNews(device)}
                </Typography>
              </div>
              <TextButton size="s" variant="muted" onClick={() => disconnect.request(device)}>
                {t('tools.overlay.account.disconnect')}
              </TextButton>
            </li>
          ))}
        </ul>
      )}
      <ConfirmModal
        {...disconnect.modalProps}
        variant="danger"
        title={t('tools.overlay.account.disconnect')}
        message={t('tools.overlay.account.disconnect_confirm', { name: disconnect.target?.deviceName ?? '' })}
        confirmLabel={t('tools.overlay.account.disconnect')}
      />
    </div>
  )
}
