/*
 * Sums up the Mumble bot: a line with its status and server address, then the occupied channels if
 * it is connected or a list of features if not. Label, colour and channels come from the bot
 * state, while the address comes from the separate setting query, so either may arrive first.
 * OccupiedChannels is rendered just for a connected state and does not check that again.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import type { MumbleBotState } from '@/api/records/mumble'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { IconUsers } from '@/components/icons/IconUsers'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { busiestChannels } from './channels'
import styles from './MumbleBotSummary.module.css'
import { mumbleSettingQuery, useMumbleState } from './queries'
import { hasFailed, isConnected, mumbleStateLabel } from './status'
import statusStyles from './status.module.css'

/**
 * These are whole translation keys that also serve as React keys, so they must stay distinct.
 */
const FEATURE_KEYS = ['settings.mumble.feature_who', 'settings.mumble.feature_overlay'] as const

/**
 * Connection is tested first and wins; a state that is neither connected nor failed gets the
 * neutral colour.
 */
function statusColor(state: MumbleBotState) {
  if (isConnected(state)) return 'success'
  return hasFailed(state) ? 'danger' : 'default'
}

export function MumbleBotSummary() {
  const { t } = useTranslation()
  const { state, isLoading } = useMumbleState()
  // The empty object leaves host and port undefined while there is no setting, and the address is
  // then left out. Host "voice" with port 5000 reads "voice:5000"; without a port it reads
  // "voice".
  const { host, port } = useQuery(mumbleSettingQuery).data?.meta ?? {}

  return (
    <div className={styles.summary}>
      <div className={styles.statusLine}>
        {!isLoading && (
          <Status dot live={false} color={statusColor(state)} className={statusStyles.label}>
            {mumbleStateLabel(state, t)}
          </Status>
        )}
        {host && (
          <Typography type="xs-body" color="tertiary" truncate>
            {port ? `${host}:${port}` : host}
          </Typography>
        )}
      </div>
      {isConnected(state) ? (
        <OccupiedChannels state={state} />
      ) : (
        <ul className={styles.summary}>
          {FEATURE_KEYS.map((key) => (
            <li key={key} className={styles.feature}>
              <IconHeadphones size={14} aria-hidden />
              <Typography type="s-body" color="secondary">
                {t(key)}
              </Typography>
            </li>
          ))}
        </ul>
      )}
    </div>
  )
}

function OccupiedChannels({ state }: { state: MumbleBotState }) {
  const { t } = useTranslation()
  // The groups are the channels to list, and the remainder is shown as a count of further ones
  // when it is above zero.
  const { groups, remainder } = busiestChannels(state)

  // Being connected does not mean that anyone is in a channel, so this case gets a text instead of
  // an empty list.
  if (groups.length === 0)
    return (
      <Typography type="s-body" color="tertiary">
        {t('mumble_bot.state.empty')}
      </Typography>
    )

  // A row shows the number of users and keeps their names in the tooltip: ['Ann', 'Bo'] gives 2 in
  // the row and "Ann, Bo" on hover.
  return (
    <>
      <ul className={styles.channels}>
        {groups.map(({ id, name, userNames, isTalking }) => (
          <li key={id} className={styles.channel} title={userNames.join(', ')}>
            <IconHeadphones size={14} className={cx(isTalking && styles.talking)} aria-hidden />
            <Typography type="xs-strong" truncate className={styles.name}>
              {name}
            </Typography>
            <Typography type="xs-body" color="secondary">
              {userNames.length}
            </Typography>
            <IconUsers size={12} aria-hidden />
          </li>
        ))}
      </ul>
      {remainder > 0 && (
        <Typography type="xs-body" color="tertiary">
          {t('settings.mumble.more_channels', { count: remainder })}
        </Typography>
      )}
    </>
  )
}
