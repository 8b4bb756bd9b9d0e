/*
 * Shows the details of one clan user, with buttons for the admin actions on them. The user and the
 * handlers arrive as props, and a local helper builds each button so that a click first calls
 * onLeave and then hands the user to its handler. Presence decides between the online label and
 * the time of the last visit, and the 2FA flag decides whether its reset is offered.
 */
import { UserStatus } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { TenantUser } from '@/api/records/tenant'
import { IconEye } from '@/components/icons/IconEye'
import { IconTrash } from '@/components/icons/IconTrash'
import { IconUnlock } from '@/components/icons/IconUnlock'
import { IconUser } from '@/components/icons/IconUser'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { relativeTime } from '@/utils/dateLabels'
import { formatDate } from '@/utils/dates'
import { OnlineClients } from '../presence/OnlineClients'
import { OnlineDot } from '../presence/OnlineDot'
import { ClassTile } from './ClassTile'
import styles from './person.module.css'

/**
 * Receives the whole record rather than an id, so a handler can use the nickname or the current
 * role without a lookup.
 */
type PersonHandler = (person: TenantUser) => void

/**
 * All four actions share one signature, which lets PersonRow collect them as rest props and spread
 * them here.
 */
export type PersonHandlers = Record<'onViewAs' | 'onChangeRole' | 'onResetTwoFactor' | 'onDelete', PersonHandler>

interface PersonCardProps extends PersonHandlers {
  person: TenantUser
  /** Called before any of the actions. */
  onLeave: () => void
}

export function PersonCard({ person, onLeave, onViewAs, onChangeRole, onResetTwoFactor, onDelete }: PersonCardProps) {
  const { t, i18n } = useTranslation()
  const { isOnline, lastActivity, twoFactorEnabled } = person
  const isActive = person.status === UserStatus.ACTIVE
  // Shown only while the user is offline, as the online label takes its place otherwise. A null
  // lastActivity reads as never visited.
  const lastSeen = lastActivity ? relativeTime(lastActivity, i18n.language) : t('admin.users.never_visited')

  // A plain function that returns an element, not a component, so it must not call hooks. The
  // optional class is added to the base one, as the delete button does with its danger style.
  const action = (icon: ReactNode, label: string, handler: PersonHandler, className?: string) => (
    <button
      type="button"
      className={cx(styles.action, className)}
      onClick={() => {
        // Leaving comes first: PersonRow closes its popover here, so the close is already
        // requested when the handler opens something of its own.
        onLeave()
        handler(person)
      }}
    >
      <IconWrapper icon={icon} aria-hidden />
      {label}
    </button>
  )

  return (
    <div className={styles.card}>
      <div className={styles.identity}>
        <ClassTile characterClass={person.class} size={40} />
        <div className={styles.lines}>
          <div className={styles.line}>
            <Typography type="m-strong" truncate>
              {person.nickname}
            </Typography>
            <Typography type="xs-body" color="tertiary">
              {person.role}
            </Typography>
          </div>
          <div className={styles.line}>
            {isOnline && (
              <>
                <OnlineDot />
                <OnlineClients kinds={person.onlineClients} />
              </>
            )}
            <Typography type="xs-body" color="secondary">
              {person.login} · {isOnline ? t('online.now') : lastSeen}
            </Typography>
          </div>
        </div>
      </div>

      <dl className={styles.facts}>
        <dt>{t('admin.users.columns.created')}</dt>
        <dd>{formatDate(person.createdAt)}</dd>
        <dt>2FA</dt>
        <dd className={cx(twoFactorEnabled && styles.good)}>
          {t(twoFactorEnabled ? 'admin.clan.two_factor_on' : 'admin.clan.two_factor_off')}
        </dd>
        <dt>{t('admin.users.columns.status')}</dt>
        <dd className={isActive ? styles.good : styles.pending}>
          {t(isActive ? 'admin.clan.status_active' : 'admin.clan.pending')}
        </dd>
      </dl>

      <div>
        {action(<IconEye />, t('admin.view_as.action'), onViewAs)}
        {action(<IconUser />, t('admin.users.role.action'), onChangeRole)}
        {twoFactorEnabled && action(<IconUnlock />, t('two_factor.reset.action'), onResetTwoFactor)}
        {action(<IconTrash />, t('common.actions.delete'), onDelete, styles.danger)}
      </div>
    </div>
  )
}
