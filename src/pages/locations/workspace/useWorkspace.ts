import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useToast } from '@/components/Toast/useToast'
import { useOpening } from '@/hooks/useOpening'
import { spotStatus } from '../booking/claims'
import { mirrorOf } from './spotList'
import { useBooker } from './useBooker'
import { useLiveSpots } from './useLiveSpots'
import { useSpotRequests } from './useSpotRequests'

/** What is being done to the selected spot. */
export type SpotTask = 'editing' | 'shape' | 'reassign' | 'delete'

export interface WorkspaceOptions {
  locationId: number
  mirrors: readonly string[]
  /** A spot was selected, so the map should be in view. */
  onMapNeeded: () => void
  /** True while a spot's fields or shape are being edited. */
  onSpotModeChange: (isOn: boolean) => void
}

export type Workspace = ReturnType<typeof useWorkspace>

/** The state that the map, the list and the dialogs of a location share. */
export function useWorkspace({ locationId, mirrors, onMapNeeded, onSpotModeChange }: WorkspaceOptions) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const booker = useBooker()
  const { query, spots, now } = useLiveSpots(locationId)
  const requests = useSpotRequests(locationId, booker, now)

  const [selection, setSelection] = useState<{ id: number | null; task?: SpotTask }>({ id: null })
  const [chosenMirror, chooseMirror] = useState<string | null>(null)
  const [highlightedId, highlight] = useState<number | null>(null)
  const [focusRequest, requestFocus] = useState<{ id: number } | null>(null)

  const { remember } = useOpening(selection)
  const mirror = mirrorOf({ mirror: chosenMirror }, mirrors)
  const shown = spots
    .filter((spot) => mirrorOf(spot, mirrors) === mirror)
    .map((spot) => ({ spot, status: spotStatus(spot, now, booker.memberOfPartyId) }))
  const selected = spots.find(({ id }) => id === selection.id)
  const task = selected && selection.task
  const isViewing = task !== 'editing' && task !== 'shape'

  useEffect(() => onSpotModeChange(!isViewing), [isViewing, onSpotModeChange])

  const vanishedId = query.isSuccess && !query.isFetching && !selected ? selection.id : null
  const dropVanished = useEffectEvent((id: number) => {
    if (id !== requests.deletedByUserId) showToast('info', t('locations.deleted'))
    setSelection({ id: null })
  })
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the selection goes in one step with its toast
    if (vanishedId !== null) dropVanished(vanishedId)
  }, [vanishedId])

  function select(id: number | null, nextTask?: SpotTask) {
    setSelection({ id, task: nextTask })
    if (id !== null) onMapNeeded()
  }

  return {
    locationId,
    booker,
    query,
    now,
    requests,
    spots,
    shown,
    mirrors,
    mirror,
    chooseMirror,
    selected,
    select,
    /** Gives a function that says whether the user has stayed with this selection. */
    rememberSelection: remember,
    task,
    isViewing,
    /** An answer that arrives after the user has moved on to something else ends nothing. */
    endTask: () => setSelection((current) => (current === selection ? { id: current.id } : current)),
    highlightedId,
    highlight,
    focusRequest,
    requestFocus,
  }
}
