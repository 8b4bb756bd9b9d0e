import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { mapSpotsApi } from '@/api/mapSpots'
import type { MapSpot, SpotUpdate } from '@/api/records/spot'
import { Alert } from '@/components/Alert/Alert'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { SelectField } from '@/components/SelectField/SelectField'
import { Switch } from '@/components/Switch/Switch'
import { partyTypeOptions, tierOptions, toTierId, toTierValue } from '../booking/options'
import { allSpotsQuery, locationsQuery, mapKeys, spotPartyTypesQuery, useSpotTiers } from '../queries'
import { useFailureToast } from '../useFailureToast'
import styles from './EditorTable.module.css'
import { compareNaturally, spotLabel } from './spotLabels'

const SAVE_KEY = ['map-spot-rules']

/** Shows a change at once and saves in order, so that a second party type picked quickly adds to the first. */
function useSaveSpotRules() {
  const client = useQueryClient()
  const { getTier } = useSpotTiers()
  const { queryKey } = allSpotsQuery

  return useMutation({
    mutationKey: SAVE_KEY,
    scope: { id: 'map-spot-rules' },
    mutationFn: ({ id, ...body }: SpotUpdate & { id: number }) => mapSpotsApi.update({ params: { id }, body }),
    async onMutate({ tierId, ...fields }) {
      await client.cancelQueries({ queryKey })
      const changed = (spot: MapSpot) => ({
        ...spot,
        ...fields,
        tier: tierId === undefined ? spot.tier : (getTier(tierId) ?? null),
      })
      client.setQueryData(
        queryKey,
        (list) => list && { ...list, data: list.data.map((spot) => (spot.id === fields.id ? changed(spot) : spot)) },
      )
    },
    onError: useFailureToast(),
    onSettled() {
      if (client.isMutating({ mutationKey: SAVE_KEY }) === 1) void client.invalidateQueries({ queryKey: mapKeys.spots })
    },
  }).mutate
}

export function SpotRulesTable() {
  const { t } = useTranslation()
  const spots = useQuery(allSpotsQuery)
  const locations = useQuery(locationsQuery)
  const typeOptions = partyTypeOptions(useQuery(spotPartyTypesQuery).data?.data ?? [])
  const { tiers } = useSpotTiers()
  const save = useSaveSpotRules()

  if (spots.isPending || locations.isPending) return <LoadingState title={t('common.states.loading')} />
  if (!spots.data || !locations.data) return <Alert color="danger">{t('locations.loadError')}</Alert>

  const sorted = spots.data.data.toSorted((a, b) => compareNaturally(a.name, b.name))
  const groups = [...locations.data.data, { id: null, name: t('locations.title') }]
    .map(({ id, name }) => ({ id, name, members: sorted.filter(({ locationId }) => locationId === id) }))
    .filter(({ members }) => members.length > 0)
  if (groups.length === 0) return <EmptyState title={t('locations.rulesNoSpots')} />

  function row(spot: MapSpot) {
    const { id } = spot
    const typeIds = spot.allowedPartyTypeIds ?? []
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
            options={typeOptions}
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
