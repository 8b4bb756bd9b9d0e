/*
 * Draws one row of the spot list: a header button that toggles the row, a menu, a bar for the time
 * left and whatever children the panel passes in. Everything about time is computed from the now
 * prop, so the row moves on when its parent renders with a newer now. The title line and the bar
 * look at the running claim only, while QueueLine also covers bookings that lie ahead.
 */
import { SpotRole } from '@tarnwick/common'
import { type ReactNode, useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import type { MapSpot, SpotClaim } from '@/api/records/spot'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconArrow } from '@/components/icons/IconArrow'
import { IconMore } from '@/components/icons/IconMore'
import { Menu, type MenuItemData } from '@/components/Menu/Menu'
import type { StyleWithVariables } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import { PartyAvatar, RoleIcon } from '../booking/ClaimRow'
import { currentClaim, endOf, SPOT_STATUS_COLORS, spotQueue, type SpotStatus, startOf } from '../booking/claims'
import { TierBadge } from '../booking/TierBadge'
import { formatDuration, formatSpotTime, remainingFraction, remainingMinutes } from '../booking/time'
import styles from './SpotListItem.module.css'

interface SpotListItemProps {
  spot: MapSpot
  status: SpotStatus
  now: number
  isOpen: boolean
  isHighlighted: boolean
  menuItems: MenuItemData[]
  onToggle: () => void
  /**
   * Gets null when the pointer leaves the row, which lets the owner clear the highlight.
   */
  onHover: (spotId: number | null) => void
  children: ReactNode
}

export function SpotListItem({
  spot,
  status,
  now,
  isOpen,
  isHighlighted,
  menuItems,
  onToggle,
  onHover,
  children,
}: SpotListItemProps) {
  const { t } = useTranslation()
  const ref = useRef<HTMLLIElement>(null)
  // Depends on isOpen alone, so clock ticks that render the row again do not pull the list back
  // after the user has scrolled away. With the nearest setting, a row that is already fully in
  // view stays where it is.
  useEffect(() => {
    if (isOpen) ref.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
  }, [isOpen])

  const running = currentClaim(spot, now)
  // The stripe prefers the spot's own colour and falls back to the status colour when there is
  // none; the status colour ignores the spot's own.
  const colors: StyleWithVariables = {
    '--status-color': SPOT_STATUS_COLORS[status],
    '--stripe-color': spot.color ?? SPOT_STATUS_COLORS[status],
  }

  // The highlight attribute is undefined when off, because React would write false out as text and
  // the attribute would still be present. The menu stands beside the header button, since buttons
  // must not be nested and its clicks would also toggle the row. The bar's width is a fraction
  // times 100: 0.25 gives 25%.
  return (
    <li
      ref={ref}
      className={cx(styles.row, isOpen && styles.open)}
      style={colors}
      data-status={status}
      data-highlighted={isHighlighted || undefined}
      onMouseEnter={() => onHover(spot.id)}
      onMouseLeave={() => onHover(null)}
    >
      <button type="button" className={styles.head} aria-expanded={isOpen} onClick={onToggle}>
        <span className={styles.titleLine}>
          {spot.tier && <TierBadge tier={spot.tier} />}
          <span className={styles.name}>{spot.name}</span>
          <span className={styles.status}>
            {running
              ? t('locations.timeLeft', { time: formatDuration(remainingMinutes(endOf(running), now), t) })
              : t('locations.free')}
          </span>
        </span>
        {spot.note && <span className={styles.note}>{spot.note}</span>}
        <QueueLine spot={spot} now={now} />
      </button>
      <div className={styles.menu}>
        <Menu items={menuItems} position="bottom-end">
          <IconButton
            variant="ghost"
            size="xs"
            icon={<IconMore />}
            aria-label={t('locations.spotActions', { name: spot.name })}
          />
        </Menu>
      </div>
      {running && (
        <div
          className={styles.remaining}
          style={{ width: `${remainingFraction(startOf(running), endOf(running), now) * 100}%` }}
        />
      )}
      {children}
    </li>
  )
}

function QueueLine({ spot, now }: { spot: MapSpot; now: number }) {
  const { t, i18n } = useTranslation()
  const { holder, guard, next, moreCount } = spotQueue(spot, now)
  // Guard and next are drawn only beside a holder; without one the whole line is left out.
  if (!holder) return null

  const time = (instant: number) => formatSpotTime(instant, now, i18n.language)
  // The holder may be a booking that has yet to start. With now at 1000, a start of 1500 gives the
  // dimmed text with both times, while a start of 1000 or earlier gives the held text with the end
  // only.
  const isBooked = startOf(holder) > now
  const nickname = holder.claimedByNickname
  const until = time(endOf(holder))

  // Only the next booking is named. Later ones are a count joined to the same string, because
  // QueuedParty takes a single string as its child.
  return (
    <span className={styles.queue}>
      <QueuedParty claim={holder} isDimmed={isBooked}>
        {isBooked
          ? t('locations.bookedBy', { nickname, from: time(startOf(holder)), to: until })
          : t('locations.heldBy', { nickname, time: until })}
      </QueuedParty>
      {guard && (
        <span
          className={cx(styles.entry, isBooked && styles.dimmed)}
          title={t('locations.deffBy', { party: guard.partyName })}
        >
          <RoleIcon role={SpotRole.DEFF} />
          <span className={styles.party}>{guard.partyName}</span>
        </span>
      )}
      {next && (
        <span className={styles.entry}>
          <span role="img" aria-label={t('locations.nextBooking')} className={styles.arrow}>
            <IconArrow size={14} />
          </span>
          <QueuedParty claim={next} isDimmed>
            {t('locations.fromTime', { time: time(startOf(next)) }) +
              (moreCount > 0 ? `, ${t('locations.moreBookings', { count: moreCount })}` : '')}
          </QueuedParty>
        </span>
      )}
    </span>
  )
}

/** The text has an element of its own: a browser that translates the page replaces text nodes, and React loses them. */
function QueuedParty({ claim, isDimmed, children }: { claim: SpotClaim; isDimmed: boolean; children: string }) {
  return (
    <span className={cx(styles.entry, isDimmed && styles.dimmed)}>
      <PartyAvatar party={claim} />
      <span>
        <span className={styles.party}>{claim.partyName}</span> <span>{children}</span>
      </span>
    </span>
  )
}
