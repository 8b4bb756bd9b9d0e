/*
 * Lists linked devices with their player, clan, system, link date and last sign of life. The rows
 * and the moment to judge presence by come from the parent, so the table agrees with figures
 * computed from the same values. The clan column is always defined but dropped before drawing when
 * the caller shows a single clan.
 */
import { useTranslation } from 'react-i18next'
import type { TenantDevice } from '@/api/records/tenant'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconHistory } from '@/components/icons/IconHistory'
import { IconVandrel } from '@/components/icons/IconVandrel'
import { IconWindows } from '@/components/icons/IconWindows'
import { Link } from '@/components/Link/Link'
import { RoleBadge } from '@/components/Member/RoleBadge'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { Typography } from '@/components/Typography/Typography'
import { isOverlayDeviceOnline } from '@/pages/settings/vandrel-account/isOverlayDeviceOnline'
import { relativeTime } from '@/utils/dateLabels'
import { formatDate } from '@/utils/dates'
import { buildPath, ROUTES } from '@/utils/routes'
import { OnlineDot } from '../presence/OnlineDot'
import styles from './devices.module.css'

interface DevicesTableProps {
  devices: TenantDevice[]
  /**
   * The moment in epoch milliseconds against which presence is judged. It is passed in instead of
   * read from the clock, so that all rows use the same one.
   */
  now: number
  /**
   * Decides on the clan column alone. The rows and their keys stay the same either way.
   */
  withClan: boolean
  isLoading: boolean
}

export function DevicesTable({ devices, now, withClan, isLoading }: DevicesTableProps) {
  const { t, i18n } = useTranslation()

  const columns: TableColumn<TenantDevice>[] = [
    {
      key: 'player',
      header: t('admin.overlay.columns.player'),
      // A device can outlive its account, in which case the user is null and a muted text takes
      // the place of role and nickname.
      render: ({ user }) =>
        user ? (
          <span className={styles.cell}>
            <RoleBadge role={user.role} />
            <Typography type="s-strong">{user.nickname}</Typography>
          </span>
        ) : (
          <Typography type="s-body" color="tertiary">
            {t('admin.overlay.deleted_user')}
          </Typography>
        ),
    },
    {
      key: 'clan',
      header: t('admin.overlay.columns.clan'),
      // Relies on each device carrying its clan's slug and name, so no lookup in a list of tenants
      // is needed.
      render: ({ clan }) => <Link href={buildPath(ROUTES.ADMIN_TENANT_DETAIL, { slug: clan.slug })}>{clan.name}</Link>,
    },
    {
      key: 'device',
      header: t('admin.overlay.columns.device'),
      // The system is optional. When it is null, a general platform text fills the second line, so
      // the cell keeps its two lines.
      render: ({ deviceName, os }) => (
        <span className={styles.cell}>
          <IconWindows size={16} aria-hidden />
          <span className={styles.stack}>
            {deviceName}
            <Typography type="xs-body" color="tertiary">
              {os ?? t('tools.overlay.platform')}
            </Typography>
          </span>
        </span>
      ),
    },
    {
      key: 'linked',
      header: t('admin.overlay.columns.linked'),
      width: 140,
      render: ({ createdAt }) => (
        <span className={styles.cell}>
          <IconCalendar size={14} aria-hidden />
          {formatDate(createdAt)}
        </span>
      ),
    },
    {
      key: 'lastSeen',
      header: t('admin.overlay.columns.last_seen'),
      width: 180,
      // Three outcomes: online as of the given moment, last seen some time ago, or never seen. The
      // online check comes first, so a recent device shows the dot and not a relative time. The
      // language is passed along for the wording of that time.
      render: ({ lastSeenAt }) =>
        isOverlayDeviceOnline(lastSeenAt, now) ? (
          <span className={styles.cell}>
            <OnlineDot />
            {t('admin.overlay.online')}
          </span>
        ) : (
          <span className={styles.cell}>
            <IconHistory size={14} aria-hidden />
            {lastSeenAt ? relativeTime(lastSeenAt, i18n.language) : t('admin.overlay.never')}
          </span>
        ),
    },
  ]

  // Filtering by key keeps the order of the remaining columns. A device with id 7 in the clan
  // "demo" gets the row key "demo 7".
  return (
    <Table
      aria-label={t('admin.overlay.stats.devices')}
      className={styles.table}
      columns={columns.filter(({ key }) => withClan || key !== 'clan')}
      data={devices}
      // Every clan counts its devices for itself.
      rowKey={({ clan, id }) => `${clan.slug} ${id}`}
      isLoading={isLoading}
      emptyState={<EmptyState icon={<IconVandrel />} title={t('admin.overlay.empty')} />}
    />
  )
}
