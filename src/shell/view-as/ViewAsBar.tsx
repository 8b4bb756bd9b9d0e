/*
 * Shows whom the administrator is viewing the program as and whether changes are allowed, with a
 * button that leaves the view. The user is read from the session store at each render, with no
 * subscription here. When that user has no `viewAs`, nothing is drawn, though the hooks still run.
 * The view also ends by a timer set from `expiresAt`.
 */
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { VIEW_AS_REFUSED_EVENT } from '@/api/authErrors'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconArrow } from '@/components/icons/IconArrow'
import { IconEye } from '@/components/icons/IconEye'
import { IconPencil } from '@/components/icons/IconPencil'
import { useToast } from '@/components/Toast/useToast'
import { Typography } from '@/components/Typography/Typography'
import { leaveViewAs } from '@/store/navigation'
import { getStoredUser } from '@/store/session'
import { getAssetUrl } from '@/utils/assets'
import { cx } from '@/utils/cx'
import { lowerCase } from '@/utils/text'
import { useSessionExpiry } from './useSessionExpiry'
import styles from './ViewAsBar.module.css'

export function ViewAsBar() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const user = getStoredUser()
  // Undefined outside a view-as, which the effect below treats like a view with changes on: it
  // does not listen.
  const isReadOnly = user?.viewAs?.readOnly

  // Called before the early return, as React needs the same hooks at every render. Without an
  // `expiresAt` it sets no timer.
  useSessionExpiry(user?.viewAs?.expiresAt)

  // A refusal arrives as a window event and becomes a toast. The cleanup removes the very function
  // that was added; otherwise a change of `t` would leave the old listener behind and one refusal
  // would show two toasts.
  useEffect(() => {
    if (!isReadOnly) return
    const warn = () => showToast('warning', t('view_as.refused'))
    window.addEventListener(VIEW_AS_REFUSED_EVENT, warn)
    return () => window.removeEventListener(VIEW_AS_REFUSED_EVENT, warn)
  }, [isReadOnly, showToast, t])

  if (!user?.viewAs) return null

  // `party` may be null, and the line is then the role alone. It is also the role alone when the
  // party's title equals the nickname; any other title follows the role after a dot.
  const { nickname, role, party } = user
  const roleName = t(`common.roles.${lowerCase(role)}`)
  // Parties are often named after their leader.
  const roleLine = party && party.title !== nickname ? `${roleName} · ${party.title}` : roleName
  // Past the return above a view-as is certain, so a false value now means that changes are on.
  const ModeIcon = isReadOnly ? IconEye : IconPencil

  return (
    <div role="status" className={styles.bar}>
      <IconButton
        variant="ghost"
        size="s"
        className={styles.back}
        icon={<IconArrow direction="left" />}
        aria-label={t('view_as.back')}
        title={t('view_as.back')}
        onClick={leaveViewAs}
      />
      <span className={styles.divider} aria-hidden />
      <Avatar size="xs" src={user.class ? getAssetUrl('characterClass', user.class) : undefined} text={nickname} />
      <div className={styles.identity}>
        <Typography type="s-strong" truncate>
          {nickname}
        </Typography>
        <Typography type="xs-body" color="secondary" truncate>
          {roleLine}
        </Typography>
      </div>
      <div className={cx(styles.mode, !isReadOnly && styles.changesOn)}>
        <ModeIcon size={14} aria-hidden />
        <Typography type="xs-midi" color="inherit" noWrap>
          {t(isReadOnly ? 'view_as.read_only' : 'view_as.changes_on')}
        </Typography>
      </div>
    </div>
  )
}
