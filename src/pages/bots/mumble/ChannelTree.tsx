/*
 * Draws channels as nested lists by calling itself for each node's children, with a channel's
 * users above its subchannels.
 */
import { IconPeople } from '@/components/icons/IconPeople'
import { Typography } from '@/components/Typography/Typography'
import type { ChannelNode } from './channels'
import styles from './ChannelTree.module.css'
import { MumbleUserRow } from './MumbleUserRow'

/**
 * The recursion stops at a node without children, which also avoids an empty inner list. The nodes
 * must form a finite tree, since a node that led back to itself would render without end.
 */
export function ChannelTree({ nodes }: { nodes: ChannelNode[] }) {
  return (
    <ul className={styles.tree}>
      {nodes.map(({ id, name, users, children }) => (
        <li key={id}>
          <div className={styles.channel}>
            <IconPeople size={16} aria-hidden />
            <Typography type="xs-strong" color="secondary" truncate>
              {name}
            </Typography>
          </div>
          <div className={styles.inside}>
            {users.map((user) => (
              <MumbleUserRow key={user.session} user={user} />
            ))}
            {children.length > 0 && <ChannelTree nodes={children} />}
          </div>
        </li>
      ))}
    </ul>
  )
}
