/*
 * Draws a timeline of one day, with a row for each spot and a lane in it for each role. Every
 * horizontal position comes from `percentAt`, which turns an instant into a share of the window
 * that starts at the current hour. Claims become bars and `now` a marker, so the caller must pass
 * a fresh `now` for the picture to move on.
 */
import { SpotRole } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { MapSpot, SpotClaim } from '@/api/records/spot'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { DAY_MS, HOUR_MS } from '@/utils/dates'
import { PartyAvatar, RoleIcon } from '../booking/ClaimRow'
import { activeClaims, endOf, startOf } from '../booking/claims'
import { TierBadge } from '../booking/TierBadge'
import { formatClockTime } from '../booking/time'
import styles from './Schedule.module.css'

/**
 * Twelve ticks over a day stand two hours apart. The window's end gets none, since the last tick
 * is two hours before it.
 */
const TICK_COUNT = 12

export function Schedule({ spots, now }: { spots: MapSpot[]; now: number }) {
  const { t } = useTranslation()
  // Rounded down to the hour, so the scale stays still between hours: at 14:35 the window starts
  // at 14:00 and the marker stands about 2.4% in.
  const windowStart = Math.floor(now / HOUR_MS) * HOUR_MS
  // Clamped to 0–100, so a claim that reaches past either edge is cut off there.
  const percentAt = (instant: number) => Math.min(Math.max((instant - windowStart) / DAY_MS, 0), 1) * 100
  const ticks = Array.from({ length: TICK_COUNT }, (_, index) => windowStart + (index * DAY_MS) / TICK_COUNT)

  function bar(claim: SpotClaim) {
    const [start, end] = [startOf(claim), endOf(claim)]
    // Past the right edge both ends would clamp to 100%, leaving a bar of no width.
    if (start >= windowStart + DAY_MS) return null
    const label = `${claim.partyName} (${claim.claimedByNickname}), ${formatClockTime(start)}–${formatClockTime(end)}`
    // The width is the difference of two clamped positions, so it covers just the visible part. In
    // a window from 14:00, a claim from 13:00 to 17:00 gets left 0% and width 12.5%, three hours
    // of 24.
    const place = { left: `${percentAt(start)}%`, width: `${percentAt(end) - percentAt(start)}%` }
    return (
      <div key={claim.id} role="img" aria-label={label} title={label} className={styles.bar} style={place}>
        <PartyAvatar party={claim} />
        <span className={styles.cut}>{claim.partyName}</span>
      </div>
    )
  }

  return (
    <>
      <div role="group" aria-label={t('locations.scheduleTab')} tabIndex={0} className={styles.scroller}>
        <div className={styles.scale}>
          {ticks.map((tick) => (
            <span key={tick}>{formatClockTime(tick)}</span>
          ))}
        </div>
        {spots.map((spot) => (
          <div key={spot.id} role="group" aria-label={spot.name} className={styles.row}>
            <div className={styles.name}>
              {spot.tier && <TierBadge tier={spot.tier} />}
              <span className={styles.cut} title={spot.name}>
                {spot.name}
              </span>
            </div>
            <div className={styles.lanes}>
              {Object.values(SpotRole).map((role) => (
                <div key={role} className={styles.lane} data-lane={role}>
                  <RoleIcon role={role} />
                  <div className={styles.track}>{activeClaims(spot, windowStart, role).map(bar)}</div>
                </div>
              ))}
              <div className={styles.nowTrack}>
                <div className={styles.now} style={{ left: `${percentAt(now)}%` }} />
              </div>
            </div>
          </div>
        ))}
      </div>
      {spots.length === 0 && <EmptyState title={t('locations.scheduleEmpty')} />}
    </>
  )
}
