/*
 * Shows every listed spot in a table grouped by location, where leaders set its class, its allowed
 * party types and whether those are strict. There is no save button: each change is written at
 * once through an optimistic write on the cached spot list. Rows are drawn from that list with the
 * pending changes applied, so the next edit in a row starts from what is on screen, not from the
 * last answer of the server.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { mapSpotsApi } from '@/api/mapSpots'
import type { MapSpot, SpotList, SpotUpdate } from '@/api/records/spot'
import { Alert } from '@/components/Alert/Alert'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { SelectField } from '@/components/SelectField/SelectField'
import { Switch } from '@/components/Switch/Switch'
import { useOptimisticWrite } from '@/hooks/useOptimisticWrite'
import { partyTypeOptions, tierOptions, toTierId, toTierValue } from '../booking/options'
import { allSpotsQuery, locationsQuery, mapKeys, spotPartyTypesQuery, useSpotTiers, useSpotUpdate } from '../queries'
import { useFailureToast } from '../useFailureToast'
import styles from './EditorTable.module.css'
import { compareNaturally, spotLabel } from './spotLabels'

/** In order and shown at once, so that a second party type picked quickly adds to the first. */
function useSaveSpotRules() {
  const client = useQueryClient()
  const updated = useSpotUpdate()

  // All rows share one write key, so edits to different spots belong to the same series.
  return useOptimisticWrite<SpotList, SpotUpdate & { id: number }>({
    writes: ['map-spot-rules'],
    queryKey: allSpotsQuery.queryKey,
    // The id goes into the path and the rest is the body, so only the edited fields are sent: {
    // id: 4, tierId: 2 } updates spot 4 with { tierId: 2 }.
    send: ({ id, ...body }) => mapSpotsApi.update({ params: { id }, body }),
    // An update names a class by tierId while a spot holds the whole tier, so merging the fields
    // by hand is not enough; updated builds the new spot. Other spots keep their identity.
    change: (list, update) => ({
      ...list,
      data: list.data.map((spot) => (spot.id === update.id ? updated(spot, update) : spot)),
    }),
    onError: useFailureToast(),
    refresh: () => void client.invalidateQueries({ queryKey: mapKeys.spots }),
  })
}

export function SpotRulesTable() {
  const { t } = useTranslation()
  const spots = useQuery(allSpotsQuery)
  const locations = useQuery(locationsQuery)
  const partyTypes = useQuery(spotPartyTypesQuery)
  const { tiers } = useSpotTiers()
  const { write: save, show } = useSaveSpotRules()

  // Without the types every chosen one would look deleted.
  const isLoading = [spots, locations, partyTypes].some((read) => !read.isFetched)
  if (isLoading) return <LoadingState title={t('common.states.loading')} />
  // A read that failed also counts as fetched. Spots and locations are needed to build the groups,
  // but without party types the table still works with an empty list of them.
  if (!spots.data || !locations.data) return <Alert color="danger">{t('locations.loadError')}</Alert>

  // toSorted makes a copy, which leaves the cached list in its own order.
  const sorted = show(spots.data).data.toSorted((a, b) => compareNaturally(a.name, b.name))
  // The extra group with a null id collects the spots that belong to no location and comes last,
  // after the locations in the order they were loaded. Groups without spots are dropped, so no
  // heading stands over an empty body.
  const groups = [...locations.data.data, { id: null, name: t('locations.title') }]
    .map(({ id, name }) => ({ id, name, members: sorted.filter(({ locationId }) => locationId === id) }))
    .filter(({ members }) => members.length > 0)
  if (groups.length === 0) return <EmptyState title={t('locations.rulesNoSpots')} />

  function row(spot: MapSpot) {
    const { id } = spot
    // Null means any party type is allowed; the select needs an empty list for that.
    const typeIds = spot.allowedPartyTypeIds ?? []
    // Select values are strings: ["3", "7"] is saved as [3, 7]. Clearing the last one saves null
    // instead of an empty list and turns strict off in the same write, because the switch is
    // disabled without types and a leftover true could not be undone there.
    const saveTypes = (values: string[]) =>
      save(
        values.length > 0
          ? { id, allowedPartyTypeIds: values.map(Number) }
          : { id, allowedPartyTypeIds: null, requirementStrict: false },
      )

    return (
      <tr key={id}>
        <th scope="row" className={styles.name} title={spotLabel(spot)}>
          {spotLabel(spot)}
        </th>
        <td>
          <SelectField
            size="s"
            aria-label={`${spot.name}: ${t('locations.tier')}`}
            options={tierOptions(tiers, t)}
            value={toTierValue(spot.tier)}
            onChange={(value) => save({ id, tierId: toTierId(value) })}
          />
        </td>
        <td>
          <SelectField
            multiple
            size="s"
            aria-label={`${spot.name}: ${t('locations.allowedPartyTypes')}`}
            placeholder={t('locations.anyPartyType')}
            options={partyTypeOptions(partyTypes.data?.data ?? [], typeIds)}
            value={typeIds.map(String)}
            onChange={saveTypes}
          />
        </td>
        <td>
          <Switch
            size="s"
            hideLabel
            label={t('locations.requirementStrict')}
            disabled={typeIds.length === 0}
            checked={spot.requirementStrict}
            onChange={(requirementStrict) => save({ id, requirementStrict })}
          />
        </td>
      </tr>
    )
  }

  // Each group is a tbody of its own, so its heading can be a rowgroup header for the rows below
  // it. The null group needs a key, hence the fixed one.
  return (
    <table className={styles.table} data-kind="spots">
      <thead>
        <tr>
          <th>{t('locations.spotColumn')}</th>
          <th>{t('locations.tier')}</th>
          <th>{t('locations.allowedPartyTypes')}</th>
          <th>{t('locations.requirementStrictShort')}</th>
        </tr>
      </thead>
      {groups.map(({ id, name, members }) => (
        <tbody key={id ?? 'world'}>
          <tr>
            <th scope="rowgroup" colSpan={4} className={styles.group}>
              <h3>{name}</h3>
            </th>
          </tr>
          {members.map(row)}
        </tbody>
      ))}
    </table>
  )
}
