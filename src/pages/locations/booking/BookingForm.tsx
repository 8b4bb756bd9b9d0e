/*
 * Draws the form for booking a spot, either for one party or as a rotation between two.
 * useBookingForm holds the choices and yields a finished booking or nothing, and without one the
 * submit button stays disabled. Sending hands the booking to the claim or the rotate action given
 * in the props. Below the fields come messages on overlaps, party types, the minimum length and a
 * rule the booking broke.
 */
import { SpotRuleCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { FieldRow } from '@/components/form/FieldRow'
import { NumberField } from '@/components/NumberField/NumberField'
import { SelectField } from '@/components/SelectField/SelectField'
import { Switch } from '@/components/Switch/Switch'
import { TextButton } from '@/components/TextButton/TextButton'
import { TimeField } from '@/components/TimeField/TimeField'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import { useSpotSettings } from '../queries'
import { SWAP_HOURS } from './bookingChecks'
import { partyOptions } from './options'
import { ruleErrorText } from './ruleTexts'
import styles from './SpotCard.module.css'
import { formatSpotRange, formatSpotTime, GRID_MINUTES } from './time'
import type { BookingProps } from './types'
import { useBookingForm } from './useBookingForm'

const PARTY_SELECT = { size: 's', showAvatar: true, avatarShape: 'square' } as const

/**
 * A select speaks in text while parties have numeric ids. An empty or missing choice becomes
 * undefined and not 0, which Number('') would give.
 */
const toId = (value: string | undefined) => (value ? Number(value) : undefined)

export function BookingForm(props: BookingProps) {
  const { spot, now, isPending, canClaimAny, parties, ruleViolation, onOverride, actions } = props
  const { t, i18n } = useTranslation()
  const settings = useSpotSettings()
  // The settings go in because the form's state depends on the spot rules; the same settings fill
  // the rule messages below.
  const form = useBookingForm(props, settings)
  const { isRotation, firstPartyId, secondPartyId, booking, choose } = form

  // The rotation is tested first, so a rotation that starts now is still labelled with its whole
  // range. A single claim starting now names just its end.
  function submitLabel() {
    const time = formatSpotRange(form.start, form.end, now, i18n.language)
    if (isRotation) return t('locations.rotationCreate', { time })
    if (form.isNow) return t('locations.claimUntil', { time: formatSpotTime(form.end, now, i18n.language) })
    return t('locations.bookRange', { time })
  }

  function send() {
    if (!booking) return
    // Only a rotation carries swapMinutes, and its presence tells the two kinds of booking apart.
    // A claim that gained this key would be sent as a rotation.
    if ('swapMinutes' in booking) actions.rotate(booking)
    else actions.claim(booking)
  }

  // Whoever may claim for any party is judged by the party chosen in the form, others by their
  // own. With no party chosen this is undefined, and the note stays neutral.
  const partyTypeId = canClaimAny ? parties.find(({ id }) => id === firstPartyId)?.partyTypeId : props.ownPartyTypeId

  // The row of selects is left out when it would be empty: someone who cannot claim for others
  // sees it only for a rotation, and then just with the second party. An overlap hides the message
  // on minimum length, so the two do not appear together. A rule violation shows only while the
  // form still counts as refused, and its override button only if onOverride is given. A rotation
  // passes null as party type, because two parties may differ in it.
  return (
    <div className={cx(styles.section, styles.form)}>
      <Switch
        size="s"
        label={t('locations.rotationToggle')}
        checked={isRotation}
        onChange={(isOn) => choose({ isRotation: isOn })}
      />
      {(canClaimAny || isRotation) && (
        <FieldRow>
          {canClaimAny && (
            <SelectField
              {...PARTY_SELECT}
              label={t(isRotation ? 'locations.rotationFirst' : 'locations.party')}
              options={partyOptions(parties)}
              value={firstPartyId?.toString()}
              onChange={(id) => choose({ firstPartyId: toId(id) })}
            />
          )}
          {isRotation && (
            <SelectField
              {...PARTY_SELECT}
              label={t('locations.rotationSecond')}
              options={partyOptions(parties, firstPartyId)}
              value={secondPartyId?.toString()}
              onChange={(id) => choose({ secondPartyId: toId(id) })}
            />
          )}
        </FieldRow>
      )}
      <div className={styles.times}>
        {(['from', 'to'] as const).map((field) => (
          <TimeField
            key={field}
            size="s"
            className={styles.timeField}
            label={t(`locations.${field}`)}
            minuteStep={GRID_MINUTES}
            value={form.times[field]}
            onChange={(text) => form.setTime(field, text)}
          />
        ))}
        {isRotation && (
          <NumberField
            size="s"
            className={styles.timeField}
            label={t('locations.rotationEvery')}
            {...SWAP_HOURS}
            step={0.5}
            suffix={` ${t('locations.hoursShort')}`}
            value={form.swapHours}
            onChange={(swapHours) => choose({ swapHours })}
          />
        )}
        <Button size="s" className={styles.submit} disabled={!booking || isPending} onClick={singleClick(send)}>
          {submitLabel()}
        </Button>
      </div>
      {form.overlaps && (
        <p role="alert" className={styles.danger}>
          {t('locations.timeTaken')}
        </p>
      )}
      <PartyTypesNote spot={spot} partyTypes={props.partyTypes} partyTypeId={isRotation ? null : partyTypeId} />
      {form.isHeldByMinimum && !form.overlaps && (
        <p className={styles.danger}>{ruleErrorText(SpotRuleCode.MIN_LENGTH, settings, t)}</p>
      )}
      {ruleViolation && form.isRefused && (
        <div role="alert" className={styles.violation}>
          <p className={styles.danger}>{ruleErrorText(ruleViolation.code, settings, t)}</p>
          {onOverride && (
            <TextButton variant="danger" size="s" disabled={isPending} onClick={singleClick(onOverride)}>
              {t('locations.overrideRules')}
            </TextButton>
          )}
        </div>
      )}
      {isRotation && <p>{t('locations.rotationHint')}</p>}
    </div>
  )
}

/** Only tells: whether a party of another type gets the spot is the server's decision. */
function PartyTypesNote({
  spot,
  partyTypes,
  partyTypeId,
}: Pick<BookingProps, 'spot' | 'partyTypes'> & { partyTypeId?: number | null }) {
  const { t } = useTranslation()
  // A missing list is treated like an empty one: the spot has no restriction and no note is drawn.
  const allowed = spot.allowedPartyTypeIds ?? []
  if (allowed.length === 0) return null
  // Ids without a known type are dropped: if 1 and 2 are allowed and only 2 is found, the text
  // names 2 alone. When none is found, as before the types have loaded, the ellipsis stands in.
  const types = allowed.flatMap((id) => partyTypes.find((type) => type.id === id)?.title ?? []).join(', ') || '…'

  // The loose comparison catches both null and undefined, so an unknown party type gets the plain
  // note and no warning.
  if (partyTypeId == null || allowed.includes(partyTypeId)) return <p>{t('locations.typeFor', { types })}</p>
  // Strictness changes just the wording and colour here; the submit button does not depend on it.
  if (spot.requirementStrict) return <p className={styles.danger}>{t('locations.typeBlocked', { types })}</p>
  return <p className={styles.warning}>{t('locations.typeWarning', { types })}</p>
}
