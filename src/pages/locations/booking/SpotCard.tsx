/*
 * Lays out the card of one spot: a notice to confirm a claim, the clan's rules, the running and
 * upcoming claims, the booking form and, when opened, the history. The claim lists and the notice
 * are worked out on each render from the spot and `now`, so a claim moves from upcoming to running
 * as `now` advances, with no state kept here. Confirming and cancelling go out through `actions`,
 * and `isPending` disables both buttons.
 */
import { useTranslation } from 'react-i18next'
import type { SpotClaim } from '@/api/records/spot'
import { Button } from '@/components/Button/Button'
import { useSpotSettings } from '../queries'
import { canManageClaim, pendingConfirmation } from './bookingChecks'
import { BookingForm } from './BookingForm'
import { ClaimRow } from './ClaimRow'
import { endOf, runningClaims, startOf, upcomingClaims } from './claims'
import { ruleSummary } from './ruleTexts'
import styles from './SpotCard.module.css'
import { SpotHistory } from './SpotHistory'
import { formatSpotRange, formatSpotTime } from './time'
import type { BookingProps } from './types'

export function SpotCard({ isHistoryOpen, ...props }: BookingProps & { isHistoryOpen: boolean }) {
  const { spot, now, isPending, canClaimAny, ownPartyId, actions } = props
  const { t, i18n } = useTranslation()
  const settings = useSpotSettings()
  // Undefined when the clan has no no-show limit, or when no unconfirmed farm claim that the user
  // may manage starts soon enough. With `noShowMinutes` at 15, a claim from 10:00 gives a notice
  // that names 10:15.
  const confirmation = pendingConfirmation(spot, now, props, settings)
  const rules = ruleSummary(settings, t)
  // A claim that starts exactly at `now` counts as running, so no claim shows in both lists.
  const running = runningClaims(spot, now)
  const upcoming = upcomingClaims(spot, now)
  const rangeOf = (claim: SpotClaim) => formatSpotRange(startOf(claim), endOf(claim), now, i18n.language)

  // Only upcoming claims can get a cancel callback, and only where `canManageClaim` agrees. It
  // also refuses a claim whose id is still below zero, since `cancelBooking` needs the id that a
  // read brings.
  return (
    <div className={styles.card}>
      {confirmation && (
        <div className={styles.notice}>
          <p>{t('locations.confirmNotice', { time: formatSpotTime(confirmation.dropsAt, now, i18n.language) })}</p>
          <Button
            size="s"
            variant="success"
            disabled={isPending}
            onClick={() => actions.confirm(confirmation.claim.id)}
          >
            {t('locations.confirmOnSpot')}
          </Button>
        </div>
      )}
      {rules && <p>{rules}</p>}
      {running.length > 0 && (
        <ul className={styles.claims}>
          {running.map((claim) => (
            <ClaimRow key={claim.id} claim={claim} time={rangeOf(claim)} />
          ))}
        </ul>
      )}
      {upcoming.length > 0 && (
        <div className={styles.section}>
          <h3 className={styles.heading}>{t('locations.bookings')}</h3>
          <ul className={styles.claims} aria-label={t('locations.bookings')}>
            {upcoming.map((claim) => (
              <ClaimRow
                key={claim.id}
                claim={claim}
                time={rangeOf(claim)}
                cancelLabel={t('locations.cancelBooking')}
                isCancelDisabled={isPending}
                onCancel={canManageClaim(props, claim) ? () => actions.cancelBooking(claim.id) : undefined}
              />
            ))}
          </ul>
        </div>
      )}
      {(canClaimAny || ownPartyId !== undefined) && <BookingForm {...props} />}
      {isHistoryOpen && (
        <div className={styles.section}>
          <h3 className={styles.heading}>{t('locations.history')}</h3>
          <SpotHistory spotId={spot.id} now={now} />
        </div>
      )}
    </div>
  )
}
