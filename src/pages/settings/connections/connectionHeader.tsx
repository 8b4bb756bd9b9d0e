/*
 * Builds the header of one connection: a heading whose button opens or closes the item and shows
 * an icon, two lines of text and a status.
 */
import type { ReactNode } from 'react'
import type { AccordionHeaderState } from '@/components/Accordion/Accordion'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconTile } from '@/components/IconTile/IconTile'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import styles from './connections.module.css'
import type { ConnectionStatus } from './useConnectionStatus'

/**
 * Returns a render function instead of an element, because the expanded state, the toggle and the
 * content id come from the accordion at render time. `id` becomes the heading's element id, so a
 * link ending in `#telegram` points at it, and `useExpandedConnections` opens the item for the
 * same hash. The status is left out until it is known, so a loading connection is not shown as
 * off.
 */
export function connectionHeader(
  id: string,
  icon: ReactNode,
  title: string,
  subtitle: string,
  status: ConnectionStatus,
) {
  return ({ isExpanded, toggle, contentId }: AccordionHeaderState) => (
    <h2 id={id} className={styles.heading}>
      <button
        type="button"
        aria-expanded={isExpanded}
        aria-controls={contentId}
        className={styles.toggle}
        onClick={toggle}
      >
        <IconTile icon={icon} />
        <span className={styles.summary}>
          <span className={styles.text}>
            <Typography type="m-strong" truncate>
              {title}
            </Typography>
            <Typography type="s-body" color="tertiary">
              {subtitle}
            </Typography>
          </span>
          {status.isKnown && (
            <Status dot live={false} color={status.color}>
              {status.value}
            </Status>
          )}
        </span>
        <IconChevron size={14} direction={isExpanded ? 'up' : 'down'} aria-hidden />
      </button>
    </h2>
  )
}
