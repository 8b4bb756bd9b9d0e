/*
 * Presents the spot rules for reading: the booking rules as cards, the classes with the spots in
 * each, and the spots that favour or demand certain party types. Spots are first given a label
 * that includes their location and sorted by it, and both lists below are filtered from that one
 * array, so they share its order. Only the spot query holds back the page; names from the other
 * queries fill in when they arrive.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import type { MapSpot } from '@/api/records/spot'
import { Alert } from '@/components/Alert/Alert'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconMap } from '@/components/icons/IconMap'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { currentDate } from '@/utils/dates'
import { buildPath, ROUTES } from '@/utils/routes'
import { PartyAvatar } from '../booking/ClaimRow'
import { TierBadge } from '../booking/TierBadge'
import { allSpotsQuery, locationsQuery, spotPartyTypesQuery, useSpotSettings, useSpotTiers } from '../queries'
import { ruleCards } from './ruleCards'
import { RulesSection } from './RulesSection'
import { compareNaturally, joinLabel, spotLabel } from './spotLabels'
import styles from './SpotRulesView.module.css'

export function SpotRulesView() {
  const { t } = useTranslation()
  const settings = useSpotSettings()
  const { tiers } = useSpotTiers()
  const { data, isFetched } = useQuery(allSpotsQuery)
  // Undefined while loading and after a failure. Labels then do without the location's name.
  const locations = useQuery(locationsQuery).data?.data
  const partyTypes = useQuery(spotPartyTypesQuery).data?.data
  // A failed read also ends the loading state. The page then shows the error above the booking
  // rules and treats the spots as an empty list.
  if (!isFetched) return <LoadingState title={t('common.states.loading')} />

  // The map makes a new array of copied spots, so sorting in place does not touch the query cache.
  // Sorting on the full label keeps spots of the same location together.
  const spots = (data?.data ?? [])
    .map((spot) => ({
      ...spot,
      label: joinLabel(locations?.find(({ id }) => id === spot.locationId)?.name, spotLabel(spot)),
    }))
    .sort((a, b) => compareNaturally(a.label, b.label))
  // Null, a missing list and an empty list all mean no restriction; only a list with at least one
  // type passes.
  const restricted = spots.filter(({ allowedPartyTypeIds }) => allowedPartyTypeIds?.length)

  function typeChip(typeId: number) {
    // A type that has not loaded or no longer exists shows as its number, such as #7, and has no
    // avatar. Dropping it would make the spot look less restricted than it is.
    const type = partyTypes?.find(({ id }) => id === typeId)
    return (
      <span key={typeId} className={styles.type}>
        {type && <PartyAvatar party={{ partyName: type.title, partyIcon: type.icon }} />}
        {type?.title ?? `#${typeId}`}
      </span>
    )
  }

  // The party type section is left out when no spot has a restriction, while the class section
  // stays and says that there are no classes.
  return (
    <>
      {!data && <Alert color="danger">{t('locations.loadError')}</Alert>}
      <RulesSection title={t('locations.rulesBookingTitle')} hint={t('locations.rulesView.rulesHint')}>
        <ul className={styles.cards}>
          {ruleCards(settings, currentDate(), t).map(({ label, value, explanation, example }) => (
            <li key={label} className={styles.card}>
              <h3 className={styles.label}>{label}</h3>
              <p className={styles.value}>{value}</p>
              <p>{explanation}</p>
              {example && <p className={styles.example}>{t('locations.rulesView.example', { text: example })}</p>}
            </li>
          ))}
        </ul>
      </RulesSection>

      <RulesSection title={t('locations.rulesClassesTitle')} hint={t('locations.rulesView.classesHint')}>
        {tiers.length === 0 && <EmptyState title={t('locations.rulesView.noClasses')} />}
        {tiers.map((tier) => {
          // Matched by id, since each spot carries its own copy of the tier. A spot without a
          // class appears under none of them, and a class without spots is still listed with its
          // own wording.
          const members = spots.filter((spot) => spot.tier?.id === tier.id)
          return (
            <div key={tier.id} className={styles.card}>
              <div className={styles.line}>
                <TierBadge tier={tier} />
                <h3 className={styles.label}>{t('locations.tierTitle', { tier: tier.name })}</h3>
                {tier.description && <p>{tier.description}</p>}
              </div>
              <div className={styles.line}>
                {t(members.length > 0 ? 'locations.rulesView.tierSpots' : 'locations.rulesView.tierNoSpots')}
                {members.map((spot) => (
                  <SpotLink key={spot.id} spot={spot} />
                ))}
              </div>
            </div>
          )
        })}
      </RulesSection>

      {restricted.length > 0 && (
        <RulesSection title={t('locations.rulesView.typesTitle')} hint={t('locations.rulesView.typesHint')}>
          {restricted.map((spot) => (
            <div key={spot.id} className={styles.line}>
              <SpotLink spot={spot} />
              {t(spot.requirementStrict ? 'locations.rulesView.typesOnly' : 'locations.rulesView.typesBetter')}
              {spot.allowedPartyTypeIds?.map(typeChip)}
            </div>
          ))}
        </RulesSection>
      )}
    </>
  )
}

/**
 * Takes the spot with the label already joined, so the text is the same wherever the spot is
 * listed.
 */
function SpotLink({ spot: { locationId, label } }: { spot: MapSpot & { label: string } }) {
  // A spot outside any location has no detail page to open, so its label is plain text.
  if (locationId === null) return <span className={styles.spot}>{label}</span>
  return (
    <Link to={buildPath(ROUTES.LOCATION_DETAIL, { id: locationId })} className={styles.spot}>
      <IconMap size={14} />
      {label}
    </Link>
  )
}
