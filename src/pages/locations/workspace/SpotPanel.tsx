/*
 * Lists the workspace's shown spots beside the map and lets the user open, add and schedule them.
 * Selection, highlight and requests live in the workspace, which the map uses too; only the chosen
 * history and the schedule dialog are state of this panel. A click on a row goes through toggle to
 * the workspace, the selected spot comes back from it, and the row with that id gets a SpotCard
 * whose actions are bound to its own spot.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { MapSpot } from '@/api/records/spot'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconPlus } from '@/components/icons/IconPlus'
import { Spinner } from '@/components/Spinner/Spinner'
import { Tabs } from '@/components/Tabs/Tabs'
import { singleClick } from '@/utils/singleClick'
import { SpotCard } from '../booking/SpotCard'
import { SpotScheduleModal } from '../schedule/SpotScheduleModal'
import { nextSpotName } from './spotList'
import { SpotListItem } from './SpotListItem'
import { spotMenuItems } from './spotMenuItems'
import styles from './SpotPanel.module.css'
import type { Workspace } from './useWorkspace'

export function SpotPanel({ workspace, canReshape }: { workspace: Workspace; canReshape: boolean }) {
  const { t } = useTranslation()
  const { booker, query, now, requests, spots, shown, mirrors, mirror, selected, select, isViewing } = workspace
  // Holds a spot id and not a flag, so that an opened history belongs to one row.
  const [historyId, setHistoryId] = useState<number | null>(null)
  const [isScheduleOpen, setScheduleOpen] = useState(false)

  function addSpot() {
    // The name is compared with all spots, not just the shown ones. With three spots the search
    // starts at 4, and if that name is taken the new spot gets 5.
    const name = nextSpotName(spots, (number) => t('locations.spotNumbered', { number }))
    // Asked for before the request goes out and called once it has succeeded: the new spot is
    // selected only if isUnchanged still agrees. By then the create mutation's own onSuccess has
    // finished, so the spot is already in the list.
    const isUnchanged = workspace.rememberSelection()
    requests.create.mutate({ name, mirror }, { onSuccess: ({ id }) => isUnchanged() && select(id) })
  }

  // A second click on the open row closes it. Only opening a row from the list requests focus; a
  // selection made on the map calls select alone.
  function toggle({ id }: MapSpot) {
    if (id === selected?.id) return select(null)
    select(id)
    workspace.requestFocus({ id })
  }

  // The selection is cleared because the selected spot need not belong to the mirror switched to.
  function switchMirror(name: string) {
    workspace.chooseMirror(name)
    select(null)
  }

  // The alert also covers a fetch that ended without data. The empty text counts spots and not
  // shown, so it does not appear for an empty tab while another mirror has spots.
  return (
    <section className={styles.section} aria-label={t('locations.spots')}>
      <div className={styles.top}>
        <h2 className={styles.heading}>{t('locations.spots')}</h2>
        {mirror !== null && mirrors.length > 1 && (
          <Tabs
            variant="pill"
            aria-label={t('locations.mirrors')}
            items={mirrors.map((name) => ({ value: name, label: name }))}
            value={mirror}
            onChange={switchMirror}
            className={styles.mirrors}
          />
        )}
      </div>
      {!query.isFetched && <Spinner className={styles.spinner} />}
      {(query.isError || (query.isFetched && !query.data)) && <Alert color="danger">{t('locations.loadError')}</Alert>}
      {query.isSuccess && spots.length === 0 && (
        <p className={styles.empty}>{t(booker.canClaimAny ? 'locations.emptyLeader' : 'locations.emptyMember')}</p>
      )}

      <ul className={styles.list}>
        {shown.map(({ spot, status }) => {
          const isOpen = spot.id === selected?.id
          // The id outlives the selection. If it is 5 and spot 7 gets selected, neither row counts
          // as having its history open; selecting 5 again brings the history back.
          const isHistoryOpen = isOpen && isViewing && spot.id === historyId
          const toggleHistory = () => setHistoryId(isHistoryOpen ? null : spot.id)
          // The violation goes to the card of the spot it arose on, whichever is selected now. The
          // override is handed over only if there is such a violation and the user may claim for
          // any party.
          const violation = requests.violation?.spotId === spot.id ? requests.violation : undefined
          return (
            <SpotListItem
              key={spot.id}
              spot={spot}
              status={status}
              now={now}
              isOpen={isOpen}
              isHighlighted={spot.id === workspace.highlightedId}
              menuItems={spotMenuItems(spot, workspace, { canReshape, isHistoryOpen, toggleHistory }, t)}
              onToggle={() => toggle(spot)}
              onHover={workspace.highlight}
            >
              {isOpen && isViewing && (
                <SpotCard
                  {...booker}
                  spot={spot}
                  now={now}
                  isPending={requests.isBusy}
                  isHistoryOpen={isHistoryOpen}
                  ruleViolation={violation}
                  onOverride={violation && booker.canClaimAny ? requests.override : undefined}
                  actions={requests.actionsFor(spot.id)}
                />
              )}
            </SpotListItem>
          )
        })}
      </ul>
      {/* The button at once offers the next booking: whoever heard nothing of this one would press it again. */}
      <div role="status" className="visually-hidden">
        {requests.isBooked && t('locations.rulesSaved')}
      </div>

      <div className={styles.buttons}>
        {booker.canClaimAny && (
          <Button
            size="s"
            variant="secondary"
            startIcon={<IconPlus />}
            disabled={requests.create.isPending || !isViewing}
            onClick={singleClick(addSpot)}
          >
            {t('locations.addSpot')}
          </Button>
        )}
        {spots.length > 0 && (
          <Button size="s" variant="secondary" startIcon={<IconCalendar />} onClick={() => setScheduleOpen(true)}>
            {t('locations.scheduleOpen')}
          </Button>
        )}
      </div>
      <SpotScheduleModal
        open={isScheduleOpen}
        onClose={() => setScheduleOpen(false)}
        locationId={workspace.locationId}
        spots={shown.map(({ spot }) => spot)}
        now={now}
      />
    </section>
  )
}
