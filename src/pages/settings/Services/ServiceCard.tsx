/*
 * Shows one service a clan can ask for, with its description, its current status and, while it is
 * off, a button to request it. A successful request is first written into the cached list, so the
 * card can change at once, and the list is then invalidated so that the server's record can
 * replace that entry. Texts are looked up by feature name, and the icon and the list of points
 * come from a table in the code.
 */
import { useQueryClient } from '@tanstack/react-query'
import { type Feature, ServiceRequestStatus } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { type ClanService, clanServicesApi } from '@/api/clanServices'
import { applyAnswer } from '@/api/invalidation'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { IconAssistant } from '@/components/icons/IconAssistant'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconTile } from '@/components/IconTile/IconTile'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { formatDate } from '@/utils/dates'
import { repeatRender } from '@/utils/repeatRender'
import { singleClick } from '@/utils/singleClick'
import { clanServicesQuery } from '../queries'
import styles from './Services.module.css'
import { ServiceStatusBadge } from './ServiceStatusBadge'

/**
 * A feature without an entry still gets a card, just without an icon and points. `points` is the
 * number of `points.…` texts to draw, so it has to match the translations: with 4, a fifth text
 * would never appear.
 */
const SERVICE_CARD_CONTENT: Partial<Record<Feature, { icon: ReactNode; points: number }>> = {
  AI_ASSISTANT: { icon: <IconAssistant />, points: 4 },
}

/**
 * Picks the line beside the button. A requested service shows its date, or an empty one if none is
 * recorded; an active one has its own note; any other status, including one this code does not
 * know, shows the terms.
 */
function statusNote({ status, requestedAt }: ClanService, t: TFunction): string {
  if (status === ServiceRequestStatus.REQUESTED)
    return t('services.requested_note', { date: requestedAt ? formatDate(requestedAt) : '' })
  return t(status === ServiceRequestStatus.ACTIVE ? 'services.active_note' : 'services.terms')
}

/**
 * A status outside the enum gets neither a badge nor a button. The badge has to be held back here,
 * because it would itself present an unknown status as off.
 */
export function ServiceCard({ service }: { service: ClanService }) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { feature, status } = service
  const content = SERVICE_CARD_CONTENT[feature]

  // The server may offer a service that the catalogues don't know yet. Its card shows the keys themselves.
  function text(name: string) {
    const key = `services.items.${feature}.${name}`
    return t(key, { defaultValue: key })
  }

  // The button is disabled while the request is pending, and its handler is wrapped in
  // `singleClick` as well, so that one intention does not become two requests.
  const request = useMutationWithToast({
    async mutationFn() {
      await clanServicesApi.request({ params: { feature } })
      // Mirrors what the server is expected to record. The time is from this device's clock, so it
      // is provisional and may differ slightly from the stored one.
      const requested = { status: ServiceRequestStatus.REQUESTED, requestedAt: new Date().toISOString() }
      // Reached only if the request succeeded. An empty cache is left empty, and the other
      // services keep their objects; just the entry with this feature gets the new status and
      // date.
      await applyAnswer(
        client,
        clanServicesQuery.queryKey,
        (list) =>
          list && { data: list.data.map((each) => (each.feature === feature ? { ...each, ...requested } : each)) },
      )
    },
    invalidates: [clanServicesQuery.queryKey],
    success: 'services.requested_toast',
    failure: 'services.request_error',
  })

  return (
    <Card className={styles.card}>
      <div className={styles.header}>
        {content && <IconTile icon={content.icon} />}
        <div className={styles.name}>
          <Typography tag="h2" type="xl-strong">
            {text('title')}
          </Typography>
          {Object.values(ServiceRequestStatus).includes(status) && <ServiceStatusBadge service={service} />}
        </div>
      </div>
      <Typography tag="p" type="m-body" color="secondary">
        {text('description')}
      </Typography>
      {content && (
        <ul className={styles.points}>
          {repeatRender(content.points, (index) => (
            <li className={styles.point}>
              <IconCheck size={16} aria-hidden />
              <Typography type="s-body">{text(`points.${index}`)}</Typography>
            </li>
          ))}
        </ul>
      )}
      <div className={styles.footer}>
        <Typography type="s-body" color="tertiary">
          {statusNote(service, t)}
        </Typography>
        {status === ServiceRequestStatus.OFF && (
          <Button disabled={request.isPending} onClick={singleClick(() => request.mutate())}>
            {t('services.connect')}
          </Button>
        )}
      </div>
    </Card>
  )
}
