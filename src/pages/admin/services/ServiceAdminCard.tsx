/*
 * Shows one service of a clan with its status, end date and, where they apply, assistant usage and
 * limits. The values and requests live in useServiceDraft; the blocks edit that draft through its
 * setters, and nothing is sent until the footer button saves it. Turning the service off is the
 * exception, as it sends its request at once.
 */
import type { Feature } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanService } from '@/api/clanServices'
import type { Tenant } from '@/api/records/tenant'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { IconAssistant } from '@/components/icons/IconAssistant'
import { IconTile } from '@/components/IconTile/IconTile'
import { Typography } from '@/components/Typography/Typography'
import { ServiceStatusBadge } from '@/pages/settings/Services/ServiceStatusBadge'
import { formatDate } from '@/utils/dates'
import { singleClick } from '@/utils/singleClick'
import { AssistantLimitsBlock, AssistantUsageBlock } from './AssistantBlocks'
import { ServicePeriodBlock } from './ServicePeriodBlock'
import styles from './services.module.css'
import { useServiceDraft } from './useServiceDraft'

/**
 * A service without an entry gets no icon tile.
 */
const SERVICE_ICONS: Partial<Record<Feature, ReactNode>> = { AI_ASSISTANT: <IconAssistant /> }

export function ServiceAdminCard({ tenant, service }: { tenant: Tenant; service: ClanService }) {
  const { t } = useTranslation()
  const { feature, requestedAt, requestedBy } = service
  // The one source for the whole card, so the blocks and the footer agree on what has changed and
  // whether a request is running.
  const draft = useServiceDraft(tenant, service)
  const icon = SERVICE_ICONS[feature]

  // An undefined onTurnOff hides the turn-off button, so it appears only while connected. The
  // title falls back to the feature's code where no translation exists.
  return (
    <Card className={styles.card}>
      <div className={styles.header}>
        {icon && <IconTile icon={icon} className={styles.badge} />}
        <div className={styles.name}>
          <Typography tag="h2" type="l-strong">
            {t(`services.items.${feature}.title`, { defaultValue: feature })}
          </Typography>
          {requestedAt && (
            <Typography type="xs-body" color="tertiary">
              {t('services.admin.requested', { who: requestedBy ?? '', date: formatDate(requestedAt) })}
            </Typography>
          )}
        </div>
        <ServiceStatusBadge service={service} />
      </div>
      <div className={styles.body}>
        <ServicePeriodBlock
          until={draft.until}
          onChange={draft.setUntil}
          onTurnOff={draft.isConnected ? draft.disconnect : undefined}
          busy={draft.isBusy}
        />
        {draft.isConnected && <AssistantUsageBlock tenant={tenant} />}
        {draft.hasLimits && <AssistantLimitsBlock limits={draft.limits} onChange={draft.setLimits} />}
      </div>
      <div className={styles.footer}>
        <Button disabled={!draft.canSave} onClick={singleClick(draft.save)}>
          {t(draft.isConnected ? 'common.actions.save' : 'services.admin.turn_on')}
        </Button>
      </div>
    </Card>
  )
}
