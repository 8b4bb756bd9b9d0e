import { useMutation, useQueryClient } from '@tanstack/react-query'
import { type Feature, ServiceRequestStatus } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { type ClanService, clanServicesApi } from '@/api/clanServices'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { IconAssistant } from '@/components/icons/IconAssistant'
import { IconCheck } from '@/components/icons/IconCheck'
import { Status, type StatusColor } from '@/components/Status/Status'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { repeatRender } from '@/utils/repeatRender'
import { IconTile } from '../IconTile'
import { clanServicesQuery } from '../queries'
import styles from './Services.module.css'

const SERVICE_CARD_CONTENT: Partial<Record<Feature, { icon: ReactNode; points: number }>> = {
  AI_ASSISTANT: { icon: <IconAssistant />, points: 4 },
}

function describeStatus(
  { status, activeUntil, requestedAt }: ClanService,
  t: TFunction,
): { badge?: { color: StatusColor; text: string }; note: string } {
  const day = (value: string | null) => (value ? formatDate(value, DATE_FORMATS.DATE) : '')
  switch (status) {
    case ServiceRequestStatus.ACTIVE: {
      const text = activeUntil
        ? t('services.status.active_until', { date: day(activeUntil) })
        : t('services.status.active')
      return { badge: { color: 'success', text }, note: t('services.active_note') }
    }
    case ServiceRequestStatus.REQUESTED:
      return {
        badge: { color: 'warning', text: t('services.status.requested') },
        note: t('services.requested_note', { date: day(requestedAt) }),
      }
    case ServiceRequestStatus.OFF:
      return { badge: { color: 'default', text: t('services.status.off') }, note: t('services.terms') }
    default:
      return { note: t('services.terms') }
  }
}

export function ServiceCard({ service }: { service: ClanService }) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  const { feature, status } = service
  const content = SERVICE_CARD_CONTENT[feature]
  const { badge, note } = describeStatus(service, t)
  // The server may offer a service that the catalogues don't know yet.
  const text = (name: string) => t(`services.items.${feature}.${name}`, { defaultValue: feature })

  const request = useMutation({
    mutationFn: () => clanServicesApi.request({ params: { feature } }),
    onSuccess: () => {
      showToast('success', t('services.requested_toast'))
      return client.invalidateQueries({ queryKey: clanServicesQuery.queryKey })
    },
    onError: () => showToast('danger', t('services.request_error')),
  })

  return (
    <Card className={styles.card}>
      <div className={styles.header}>
        <IconTile icon={content?.icon} />
        <div className={styles.name}>
          <Typography tag="h2" type="xl-strong">
            {text('title')}
          </Typography>
          {badge && (
            <Status dot color={badge.color}>
              {badge.text}
            </Status>
          )}
        </div>
      </div>
      <Typography tag="p" type="m-body" color="secondary">
        {text('description')}
      </Typography>
      <ul className={styles.points}>
        {repeatRender(content?.points ?? 0, (index) => (
          <li className={styles.point}>
            <IconCheck size={16} aria-hidden />
            <Typography type="s-body">{text(`points.${index}`)}</Typography>
          </li>
        ))}
      </ul>
      <div className={styles.footer}>
        <Typography type="s-body" color="tertiary">
          {note}
        </Typography>
        {status === ServiceRequestStatus.OFF && (
          <Button disabled={request.isPending} onClick={() => request.mutate()}>
            {t('services.connect')}
          </Button>
        )}
      </div>
    </Card>
  )
}
