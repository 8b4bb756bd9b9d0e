/*
 * Draws the tenants as rows that lead to their detail page, with a delete button in each. The
 * table keeps no state: it gets the list from its parent and hands the tenant to delete back
 * through a callback. Since the whole row is clickable, the controls inside a row stop their
 * clicks from reaching it. The name and online columns have cells of their own, as they show more
 * than one value.
 */
import { ServiceRequestStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { Tenant, TenantStatus } from '@/api/records/tenant'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconTrash } from '@/components/icons/IconTrash'
import { Link } from '@/components/Link/Link'
import { Status } from '@/components/Status/Status'
import type { Tone } from '@/components/styles/tone'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { Typography } from '@/components/Typography/Typography'
import { formatDate } from '@/utils/dates'
import { buildPath, ROUTES } from '@/utils/routes'
import { ClanLogo } from '../clan/ClanLogo'
import { OnlineClientCounts } from '../presence/OnlineClients'
import { OnlineDot } from '../presence/OnlineDot'
import styles from './TenantsPage.module.css'

/**
 * Partial on purpose of the type: a status without an entry here takes the warning tone where the
 * status column is drawn.
 */
const STATUS_COLORS: Partial<Record<TenantStatus, Tone>> = { ACTIVE: 'success', SUSPENDED: 'danger' }

/**
 * Shared by the row click and the link on the name, so that both lead to the same address.
 */
const tenantPath = ({ slug }: Tenant) => buildPath(ROUTES.ADMIN_TENANT_DETAIL, { slug })

interface TenantsTableProps {
  tenants: Tenant[]
  isLoading: boolean
  onDelete: (tenant: Tenant) => void
}

export function TenantsTable({ tenants, isLoading, onDelete }: TenantsTableProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()

  const columns: TableColumn<Tenant>[] = [
    { key: 'name', header: t('admin.tenants.columns.name'), render: (tenant) => <NameCell tenant={tenant} /> },
    { key: 'slug', header: t('admin.tenants.columns.slug'), className: styles.slug, render: ({ slug }) => slug },
    {
      key: 'status',
      header: t('admin.tenants.columns.status'),
      width: 120,
      align: 'center',
      // The status is shown as the server sends it, without translation. ACTIVE gives the success
      // tone, SUSPENDED the danger tone, and other values fall back to warning.
      render: ({ status }) => (
        <Status dot live={false} color={STATUS_COLORS[status] ?? 'warning'}>
          {status}
        </Status>
      ),
    },
    {
      key: 'members',
      header: t('admin.tenants.columns.members'),
      width: 100,
      align: 'center',
      // Only a missing count becomes 0 here, and a real 0 passes through unchanged.
      render: ({ membersCount }) => membersCount ?? 0,
    },
    {
      key: 'online',
      header: t('online.column'),
      width: 100,
      align: 'center',
      render: (tenant) => <OnlineCell tenant={tenant} />,
    },
    {
      key: 'createdAt',
      header: t('admin.tenants.columns.created'),
      width: 140,
      render: ({ createdAt }) => formatDate(createdAt),
    },
    {
      key: 'actions',
      header: t('admin.tenants.columns.actions'),
      width: 100,
      align: 'center',
      // The button has only an icon, so its name for assistive technology comes from the label.
      render: (tenant) => (
        <IconButton
          variant="ghost"
          size="s"
          icon={<IconTrash />}
          title={t('common.actions.delete')}
          aria-label={t('common.actions.delete')}
          onClick={(event) => {
            // Without this the click would bubble up to the row and open the detail page while the
            // deletion is being asked for.
            event.stopPropagation()
            onDelete(tenant)
          }}
        />
      ),
    },
  ]

  // Rows are keyed by id, so a polled answer in another order keeps each row's identity.
  return (
    <Table
      aria-label={t('admin.tenants.title')}
      className={styles.table}
      columns={columns}
      data={tenants}
      rowKey="id"
      isLoading={isLoading}
      onRowClick={(tenant) => navigate(tenantPath(tenant))}
    />
  )
}

/**
 * Puts the name, the logo and a pending badge in one cell. The badge appears as soon as one
 * service has the requested status, and a tenant without a services list shows none.
 */
function NameCell({ tenant }: { tenant: Tenant }) {
  const { t } = useTranslation()
  return (
    <span className={styles.name}>
      {/* The row leads to the same page, and would add a second history entry. */}
      <span role="presentation" onClick={(event) => event.stopPropagation()}>
        <Link href={tenantPath(tenant)}>{tenant.name}</Link>
      </span>
      <ClanLogo src={tenant.logoUrl} name={tenant.name} size="xs" />
      {tenant.services?.some(({ status }) => status === ServiceRequestStatus.REQUESTED) && (
        <Status pill color="warning">
          {t('services.admin.pending')}
        </Status>
      )}
    </span>
  )
}

/**
 * Draws a plain 0 for nobody online, and otherwise the total with a split by client in a tooltip.
 */
function OnlineCell({ tenant: { onlineCount, onlineDesktopCount, onlineWebCount } }: { tenant: Tenant }) {
  // Null, undefined and 0 all end here, so the dot and the tooltip below appear only with a count
  // to explain.
  if (!onlineCount)
    return (
      <Typography type="s-body" color="tertiary">
        0
      </Typography>
    )
  // The total and the split are separate fields and are not computed from each other. A missing
  // part shows as 0.
  return (
    <Tooltip content={<OnlineClientCounts desktop={onlineDesktopCount ?? 0} web={onlineWebCount ?? 0} />}>
      <span className={styles.online}>
        <OnlineDot />
        {onlineCount}
      </span>
    </Tooltip>
  )
}
