/*
 * Lays out the Mumble section: the setting form and the certificate guide on one side, the
 * channels on the other. The channels card reads the bot state once and derives its label, colour
 * and tree from it, so they agree within a render.
 */
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Status } from '@/components/Status/Status'
import { cx } from '@/utils/cx'
import { CertificateGuideCard } from './CertificateGuideCard'
import { buildChannelTree } from './channels'
import { ChannelTree } from './ChannelTree'
import { ConfigCard } from './ConfigCard'
import styles from './MumbleBotSection.module.css'
import { MumbleCard } from './MumbleCard'
import { useMumbleState } from './queries'
import { isConnected, mumbleStateLabel } from './status'
import statusStyles from './status.module.css'

export function MumbleBotSection() {
  return (
    <div className={styles.columns}>
      <div className={styles.setup}>
        <ConfigCard />
        <CertificateGuideCard />
      </div>
      <ChannelsCard />
    </div>
  )
}

/**
 * The state is read here rather than in the section, so a new state renders this card again
 * without the form and the guide.
 */
function ChannelsCard() {
  const { t } = useTranslation()
  const { state, isLoading } = useMumbleState()
  const connected = isConnected(state)
  // An empty tree can mean two things, and connected picks the text: nothing to show on the
  // server, or no connection. That message waits until loading has ended, so it does not appear
  // beside the skeleton.
  const tree = buildChannelTree(state)

  return (
    <MumbleCard
      title={t('mumble_bot.state.title')}
      description={t('mumble_bot.state.description')}
      status={
        <Status
          pill
          variant="filled"
          color={connected ? 'success' : 'default'}
          className={cx(styles.state, statusStyles.label)}
        >
          {mumbleStateLabel(state, t)}
        </Status>
      }
    >
      {isLoading && <Skeleton width="100%" height={120} />}
      {tree.length > 0 && <ChannelTree nodes={tree} />}
      {!isLoading && tree.length === 0 && (
        <EmptyState
          icon={<IconHeadphones />}
          title={t(connected ? 'mumble_bot.state.empty' : 'mumble_bot.state.not_connected')}
        />
      )}
    </MumbleCard>
  )
}
