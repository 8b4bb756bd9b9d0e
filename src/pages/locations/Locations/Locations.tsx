/*
 * Shows the world map next to a searchable list of locations and lets clan leaders add, move, hide
 * and remove them. One query feeds both halves: the hidden and level filters apply to map and list
 * alike, while the name search narrows only the list. Placing has two forms, a new location kept
 * in local state and a move kept in the address, and both end in a click on the map handled by
 * place. Changes go through useLocationActions, which also updates the cached list.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useSearchParams } from 'react-router'
import type { MapLocation, NormalizedPoint } from '@/api/records/location'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBook } from '@/components/icons/IconBook'
import { IconMap } from '@/components/icons/IconMap'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconSettings } from '@/components/icons/IconSettings'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { NumberField } from '@/components/NumberField/NumberField'
import { PageHeader } from '@/components/Page/PageHeader'
import { SearchField } from '@/components/SearchField/SearchField'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { useOpening } from '@/hooks/useOpening'
import { useScrollReturn } from '@/hooks/useScrollReturn'
import { isClanLeadership } from '@/store/roles'
import type { StyleWithVariables } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import { buildPath, ROUTES } from '@/utils/routes'
import { LocationFormModal } from '../location/LocationFormModal'
import { LEVEL_BOUNDS, suitsLevel } from '../location/locationRules'
import { WORLD_MAP_IMAGE } from '../location/pictures'
import { LocationsMap } from '../map/LocationsMap'
import { MapHint, MapImageError } from '../map/MapOverlays'
import { locationsQuery } from '../queries'
import { useMapRoom } from '../useMapRoom'
import { LocationCard } from './LocationCard'
import styles from './Locations.module.css'
import { useLocationActions } from './useLocationActions'

/**
 * Hands the picture's width divided by its height to the stylesheet, so the map's box can follow
 * the picture's shape.
 */
const MAP_PROPORTIONS: StyleWithVariables = { '--map-ratio': WORLD_MAP_IMAGE.width / WORLD_MAP_IMAGE.height }

export function Locations() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const [params, setParams] = useSearchParams()
  // The function is passed uncalled, so React runs it once for the first render. A role that
  // changes later is not noticed until the page mounts again.
  const [isLeader] = useState(isClanLeadership)
  const isMobile = useIsMobileLayout()
  // Leaders in the mobile layout can still hide and remove locations, but not add or move them.
  const canPlace = isLeader && !isMobile
  useScrollReturn(`.${styles.cards}`)

  const list = useQuery(locationsQuery)
  const { refresh, create, move, toggleHidden, removal } = useLocationActions()
  // Shares the refresh of the actions hook, so updates from outside reload the same query.
  useMapRoom(refresh)

  const [isAdding, setAdding] = useState(false)
  // Holds the clicked point while the form for a new location is open; null means the form is
  // closed.
  const [newPoint, setNewPoint] = useState<NormalizedPoint | null>(null)
  const [search, setSearch] = useState('')
  const [level, setLevel] = useState<number>()
  const [showHidden, setShowHidden] = useState(false)
  // The origin is kept because only a highlight from the map may scroll the list. Hovering a card
  // sets no fromMap, so the list does not move under the pointer.
  const [highlight, setHighlight] = useState<{ id: number | null; fromMap?: boolean }>({ id: null })
  const [hasImageFailed, setImageFailed] = useState(false)

  // Also empty while loading and after a failed read, so the message for having no locations
  // checks list.data as well.
  const all = list.data?.data ?? []
  const hiddenCount = isLeader ? all.filter(({ isHidden }) => isHidden).length : 0
  // An unset level lets everything through. Hidden locations need the toggle, which is drawn only
  // for leaders.
  const onMap = all.filter((each) => (!each.isHidden || showHidden) && (level === undefined || suitsLevel(each, level)))
  // Works on what the map shows, ignoring case and outer spaces. An empty search matches every
  // name.
  const cards = onMap.filter(({ name }) => name.toLowerCase().includes(search.trim().toLowerCase()))
  // The id in the address is text, hence the String. An unknown id, or a viewer who may not place,
  // gives undefined, and the page then behaves as if no move were under way.
  const moving = canPlace ? all.find(({ id }) => String(id) === params.get('move')) : undefined
  const { remember: rememberMove } = useOpening(moving?.id)
  const isPlacing = canPlace && (isAdding || moving !== undefined)

  const open = (id: number) => void navigate(buildPath(ROUTES.LOCATION_DETAIL, { id }))

  // Serves for starting a move, and with null for ending either kind of placing, as the hint's
  // close button does. Adding is switched off so that the two never run together. Replacing the
  // history entry keeps the Back button from stepping through moves.
  function setMoving(id: number | null) {
    setAdding(false)
    setParams(id === null ? {} : { move: String(id) }, { replace: true })
  }

  function place(position: NormalizedPoint) {
    // Adding ends with the first click. Without a move, the point opens the form and nothing is
    // sent until that is submitted.
    setAdding(false)
    if (!moving) return setNewPoint(position)
    // A second click while the first move is on its way is ignored, so two positions cannot race.
    if (move.isPending) return
    // Taken before the request starts and asked again when it succeeds, so that a late answer does
    // not end a different move begun meanwhile.
    const isSameMove = rememberMove()
    // The move stays in the address if the request fails, so the user can click another point
    // right away.
    move.mutate({ id: moving.id, position }, { onSuccess: () => isSameMove() && setMoving(null) })
  }

  // Built per location because the hide entry changes its wording with the current state.
  const menuItems = (location: MapLocation) => [
    ...(canPlace ? [{ label: t('locations.moveLocation'), onClick: () => setMoving(location.id) }] : []),
    {
      label: t(location.isHidden ? 'locations.showLocation' : 'locations.hideLocation'),
      onClick: () => toggleHidden.mutate(location),
    },
    { label: t('locations.removeLocation'), onClick: () => removal.request(location) },
  ]

  // Shared by the header and the empty list. It is false while a point is being chosen or the form
  // is open, which draws nothing.
  const addButton = canPlace && !isPlacing && !newPoint && (
    <Button size="s" startIcon={<IconPlus />} onClick={() => setAdding(true)}>
      {t('locations.addLocation')}
    </Button>
  )

  const actions = (
    <>
      {hiddenCount > 0 && (
        <Button
          size="s"
          variant="secondary"
          className={cx(showHidden && styles.pressed)}
          aria-pressed={showHidden}
          onClick={() => setShowHidden(!showHidden)}
        >
          {t('locations.hiddenToggle', { count: hiddenCount })}
        </Button>
      )}
      <Button
        size="s"
        variant="secondary"
        startIcon={isLeader ? <IconSettings /> : <IconBook />}
        onClick={() => void navigate(ROUTES.LOCATION_RULES)}
      >
        {t(isLeader ? 'locations.rulesPage' : 'locations.rulesViewButton')}
      </Button>
      {addButton}
    </>
  )

  // The error is shown only when there is no data, so a failed reload leaves the earlier list in
  // place. The card list scrolls to a location hovered on the map, except in the mobile layout.
  // The creation form uses mutateAsync, whose promise it gets back and which rejects if the
  // location could not be created.
  return (
    <div className={styles.page}>
      <div className={styles.map} style={MAP_PROPORTIONS}>
        <LocationsMap
          image={WORLD_MAP_IMAGE}
          locations={onMap}
          highlightedLocationId={highlight.id}
          isPlacing={isPlacing}
          onLocationHover={(id) => setHighlight({ id, fromMap: true })}
          onLocationClick={open}
          onPlaced={place}
          onImageError={() => setImageFailed(true)}
        />
        {hasImageFailed && <MapImageError />}
        {isPlacing && (
          <MapHint onClose={() => setMoving(null)}>
            {moving ? t('locations.moveHint', { name: moving.name }) : t('locations.placeHint')}
          </MapHint>
        )}
      </div>

      <div className={styles.panel}>
        <PageHeader title={t('locations.title')} actions={actions} />
        <div className={styles.filters}>
          <SearchField
            placeholder={t('locations.search')}
            aria-label={t('locations.search')}
            value={search}
            onChange={setSearch}
          />
          <NumberField
            placeholder={t('locations.levelFilter')}
            aria-label={t('locations.levelFilter')}
            value={level}
            onChange={setLevel}
            {...LEVEL_BOUNDS}
          />
        </div>
        {!list.isFetched && <LoadingState />}
        {list.isFetched && !list.data && <Alert color="danger">{t('locations.errors.default')}</Alert>}
        {list.data && all.length === 0 && (
          <EmptyState
            icon={<IconMap />}
            title={t('locations.noneYet')}
            description={t(isLeader ? 'locations.noneYetLeader' : 'locations.noneYetMember')}
            action={addButton}
          />
        )}
        {all.length > 0 && cards.length === 0 && <EmptyState title={t('locations.searchEmpty')} />}
        <ul className={styles.cards} aria-label={t('locations.locations')}>
          {cards.map((location) => (
            <LocationCard
              key={location.id}
              location={location}
              isHighlighted={location.id === highlight.id}
              scrollIntoView={location.id === highlight.id && highlight.fromMap === true && !isMobile}
              menuItems={isLeader ? menuItems(location) : undefined}
              onOpen={() => open(location.id)}
              onHighlight={(id) => setHighlight({ id })}
            />
          ))}
        </ul>
      </div>

      <LocationFormModal
        open={newPoint !== null}
        title={t('locations.newLocation')}
        onSubmit={async ({ values }) => newPoint && create.mutateAsync({ values, position: newPoint })}
        onClose={() => setNewPoint(null)}
      />
      <ConfirmModal
        {...removal.modalProps}
        variant="danger"
        title={t('locations.removeLocationTitle')}
        message={t('locations.removeLocationMessage', { name: removal.target?.name })}
        confirmLabel={t('locations.removeLocation')}
      />
    </div>
  )
}
