/*
 * Shows the health of the database and of the bot webhooks as a list of status cards, all fed by
 * one query. The helpers badge and botCard turn raw health records into card props. Refreshing by
 * hand and re-registering a webhook both lead to the same refresh function, which invalidates the
 * query, so the cards change through new query data and not through local state.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { ServiceHealth, type SettingType } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { healthApi, type WebhookHealth } from '@/api/health'
import { Page } from '@/components/Page/Page'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import type { MessageKey } from '@/locales/i18n'
import { repeatRender } from '@/utils/repeatRender'
import { systemHealthQuery } from '../queries'
import { RefreshButton, StatusCard, type StatusCardProps, StatusCardSkeleton } from './StatusCard'
import styles from './SystemStatus.module.css'

/**
 * Partial because SettingType has values with no name here; botCard then shows the raw botType.
 */
const BOT_NAME_KEYS: Partial<Record<SettingType, MessageKey>> = {
  TG_TARNWICK_BOT: 'system_status.bots.tarnwick',
  TG_RECRUITMENT_BOT: 'system_status.bots.recruitment',
}

export function SystemStatus() {
  const { t } = useTranslation()
  const client = useQueryClient()
  // isLoading covers only a first load without data and swaps in the placeholders. isFetching is
  // also true for later background fetches, which spin the refresh button while the existing cards
  // stay visible.
  const { data, isLoading, isFetching } = useQuery(systemHealthQuery)
  // Invalidating marks the cached result stale and refetches it, since this page is using the
  // query. The old data stays on screen meanwhile.
  const refresh = () => void client.invalidateQueries({ queryKey: systemHealthQuery.queryKey })

  const reregister = useMutationWithToast({
    mutationFn: (botType: SettingType) => healthApi.reregisterWebhook(botType),
    onDone: refresh,
    success: 'system_status.webhook_reregistered',
    failure: 'system_status.webhook_error',
  })

  // Maps a health value to colour and label. UP gives success, another reported value gives
  // danger, and undefined, as when no data has arrived, gives the neutral colour. The last two
  // share the same label, so colour alone tells them apart.
  function badge(health: ServiceHealth | undefined): Pick<StatusCardProps, 'status' | 'statusLabel'> {
    if (health === ServiceHealth.UP) return { status: 'success', statusLabel: t('system_status.status.up') }
    return { status: health ? 'danger' : 'default', statusLabel: t('system_status.status.down') }
  }

  // An unconfigured bot gets a note in place of its username and no action, so its card has no
  // button. A configured bot without a username simply has no second line.
  function botCard({ botType, configured, botUsername, status }: WebhookHealth): StatusCardProps {
    const nameKey = BOT_NAME_KEYS[botType]
    const card = { name: nameKey ? t(nameKey) : botType, ...badge(status) }
    if (!configured) return { ...card, meta: t('system_status.not_configured') }
    return {
      ...card,
      meta: botUsername && `@${botUsername}`,
      action: {
        label: t('system_status.reregister'),
        // One mutation object serves every bot card. Its variables hold the botType of the latest
        // call, and comparing them with this card's botType makes only that card's button spin.
        onClick: () => reregister.mutate(botType),
        isLoading: reregister.isPending && reregister.variables === botType,
      },
    }
  }

  return (
    <Page narrow>
      <h1 className="visually-hidden">{t('system_status.title')}</h1>
      <div className={styles.toolbar}>
        <RefreshButton label={t('system_status.refresh')} isLoading={isFetching} onClick={refresh} />
        <Typography type="s-body" color="tertiary">
          {t('system_status.auto_refresh')}
        </Typography>
      </div>
      <div role="list" aria-label={t('system_status.title')} aria-busy={isLoading} className={styles.list}>
        {isLoading ? (
          repeatRender(3, () => <StatusCardSkeleton />)
        ) : (
          <StatusCard
            name={t('system_status.database')}
            meta={`${data?.database.latency ?? '-'} ms`}
            {...badge(data?.database.status)}
          />
        )}
        {data?.webhooks.map((webhook) => (
          <StatusCard key={webhook.botType} {...botCard(webhook)} />
        ))}
      </div>
    </Page>
  )
}
