import { SpotRuleCode } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { NumberField } from '@/components/NumberField/NumberField'
import { SelectField } from '@/components/SelectField/SelectField'
import { Switch } from '@/components/Switch/Switch'
import { TextButton } from '@/components/TextButton/TextButton'
import { TimeField } from '@/components/TimeField/TimeField'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import { FieldPair } from '../DraftModal'
import { useSpotSettings } from '../queries'
import { checkBooking, SWAP_HOURS, toSwapMinutes } from './bookingChecks'
import { partyOptions } from './options'
import { ruleErrorText } from './ruleTexts'
import styles from './SpotCard.module.css'
import { formatSpotRange, formatSpotTime, GRID_MINUTES } from './time'
import type { BookingProps } from './types'
import { useBookingTimes } from './useBookingTimes'

const PARTY_SELECT = { size: 's', showAvatar: true, avatarShape: 'square' } as const

export function BookingForm(props: BookingProps) {
  const { spot, now, isPending, canClaimAny, ownPartyId, parties, ruleViolation, onOverride, actions } = props
  const { t, i18n } = useTranslation()
  const settings = useSpotSettings()
  const [isRotation, setRotation] = useState(false)
  const [times, setTime] = useBookingTimes(spot, now, isRotation, settings)
  const [chosenFirst, chooseFirst] = useState<string>()
  const [chosenSecond, chooseSecond] = useState<string>()
  const [swapHours, setSwapHours] = useState<number | undefined>(2)

  const firstPartyId = chosenFirst ? Number(chosenFirst) : (ownPartyId ?? parties[0]?.id)
  const secondPartyId = chosenSecond ? Number(chosenSecond) : parties.find(({ id }) => id !== firstPartyId)?.id
  const swapMinutes = toSwapMinutes(swapHours)
  const { start, end, isNow, hasValidLength, overlaps, isTooShort } = checkBooking(
    spot,
    times,
    now,
    isRotation,
    settings,
  )
  // The leadership's request goes out anyway: the server's refusal is what offers them the override.
  const isHeldByMinimum = isTooShort && !canClaimAny

  /** Nothing while the form cannot be sent. */
  function prepareRequest() {
    if (isPending || !hasValidLength || overlaps || isHeldByMinimum || firstPartyId === undefined) return undefined
    const range = { startsAt: isNow ? undefined : new Date(start).toISOString(), endsAt: new Date(end).toISOString() }
    if (!isRotation) return () => actions.claim({ ...range, partyId: canClaimAny ? firstPartyId : undefined })
    if (!swapMinutes || secondPartyId === undefined || secondPartyId === firstPartyId) return undefined
    return () => actions.rotate({ ...range, firstPartyId, secondPartyId, swapMinutes })
  }

  function submitLabel() {
    const time = formatSpotRange(start, end, now, i18n.language)
    if (isRotation) return t('locations.rotationCreate', { time })
    if (isNow) return t('locations.claimUntil', { time: formatSpotTime(end, now, i18n.language) })
    return t('locations.bookRange', { time })
  }

  const send = prepareRequest()
  const partyTypeId = canClaimAny ? parties.find(({ id }) => id === firstPartyId)?.partyTypeId : props.ownPartyTypeId

  return (
    <div className={cx(styles.section, styles.form)}>
      <Switch size="s" label={t('locations.rotationToggle')} checked={isRotation} onChange={setRotation} />
      {(canClaimAny || isRotation) && (
        <FieldPair>
          {canClaimAny && (
            <SelectField
              {...PARTY_SELECT}
              label={t(isRotation ? 'locations.rotationFirst' : 'locations.party')}
              options={partyOptions(parties)}
              value={firstPartyId?.toString()}
              onChange={chooseFirst}
            />
          )}
          {isRotation && (
            <SelectField
              {...PARTY_SELECT}
              label={t('locations.rotationSecond')}
              options={partyOptions(parties, firstPartyId)}
              value={secondPartyId?.toString()}
              onChange={chooseSecond}
            />
          )}
        </FieldPair>
      )}
      <div className={styles.times}>
        {(['from', 'to'] as const).map((field) => (
          <TimeField
            key={field}
            size="s"
            className={styles.timeField}
            label={t(`locations.${field}`)}
            minuteStep={GRID_MINUTES}
            value={times[field]}
            onChange={(text) => setTime(field, text)}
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
            value={swapHours}
            onChange={setSwapHours}
          />
        )}
        <Button size="s" className={styles.submit} disabled={!send} onClick={singleClick(send)}>
          {submitLabel()}
        </Button>
      </div>
      {overlaps && <p className={styles.danger}>{t('locations.timeTaken')}</p>}
      <PartyTypesNote spot={spot} partyTypes={props.partyTypes} partyTypeId={isRotation ? null : partyTypeId} />
      {isHeldByMinimum && !overlaps && (
        <p className={styles.danger}>{ruleErrorText(SpotRuleCode.MIN_LENGTH, settings, t)}</p>
      )}
      {ruleViolation && (
        <div role="alert" className={styles.violation}>
          <p className={styles.danger}>{ruleErrorText(ruleViolation, settings, t)}</p>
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
  const allowed = spot.allowedPartyTypeIds ?? []
  if (allowed.length === 0) return null
  const types = allowed.flatMap((id) => partyTypes.find((type) => type.id === id)?.title ?? []).join(', ') || '…'

  if (partyTypeId == null || allowed.includes(partyTypeId)) return <p>{t('locations.typeFor', { types })}</p>
  if (spot.requirementStrict) return <p className={styles.danger}>{t('locations.typeBlocked', { types })}</p>
  return <p className={styles.warning}>{t('locations.typeWarning', { types })}</p>
}
