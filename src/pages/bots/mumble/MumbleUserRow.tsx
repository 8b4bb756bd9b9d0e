/*
 * Draws one person of a voice channel: a dot, a name that is cut short when space runs out, and a
 * crossed-out mark for being muted or deafened.
 */
import { Typography } from '@/components/Typography/Typography'
import type { ChannelUser } from './channels'
import styles from './ChannelTree.module.css'

/**
 * Paths for a 24 by 24 box. CrossedOut appends its diagonal stroke directly, which works because
 * that stroke starts with an absolute move.
 */
const OUTLINES = {
  muted: 'M9 6a3 3 0 0 1 6 0v5a3 3 0 0 1-6 0zM5 11a7 7 0 0 0 14 0M12 18v3',
  deafened: 'M4 9h4l5-4v14l-5-4H4zM17 8a6 6 0 0 1 0 8',
}

function CrossedOut({ mark }: { mark: keyof typeof OUTLINES }) {
  return (
    <svg viewBox="0 0 24 24" className={styles.mark} data-mark={mark} aria-hidden>
      <path d={`${OUTLINES[mark]}M3 3l18 18`} />
    </svg>
  )
}

/**
 * Someone deafened gets both marks, since usersByChannel also sets isMuted for them.
 */
export function MumbleUserRow({ user }: { user: ChannelUser }) {
  return (
    <div className={styles.user} data-talking={user.isTalking}>
      <span className={styles.dot} />
      <Typography type="s-body" truncate>
        {user.name}
      </Typography>
      {user.isMuted && <CrossedOut mark="muted" />}
      {user.isDeafened && <CrossedOut mark="deafened" />}
    </div>
  )
}
