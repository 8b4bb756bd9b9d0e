/*
 * Holds the state of the drawing tools on a location's map and turns finished gestures into
 * requests that show at once. Each write pairs a request with a function that makes the same
 * change to the list of drawings, and the drawings returned are that list with any unsaved colour
 * laid on top. Selection and recolouring share one timer and one pending colour, so a change of
 * selection has to clear both.
 */
import { AnnotationType, DEFAULT_ANNOTATION_COLOR } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mapLocationsApi } from '@/api/mapLocations'
import type {
  AnnotationInput,
  AnnotationUpdate,
  MapAnnotation,
  MapLocationDetail,
  NormalizedPoint,
} from '@/api/records/location'
import { useToast } from '@/components/Toast/useToast'
import { useOptimisticWrite } from '@/hooks/useOptimisticWrite'
import { useTimer } from '@/hooks/useTimer'
import { areEqual } from '@/utils/records'
import { UNREAD_ANNOTATION_ID } from '../map/constants'
import { locationQuery } from '../queries'
import { useLocationFollowUp } from './useLocationEdits'

/** The picker reports every colour the pointer crosses; only the one it rests on is saved. */
const RECOLOR_DELAY_MS = 500

/**
 * The two halves must agree: send tells the server, change makes the same edit to the list on
 * screen. Change returns a new list and leaves the one it was given alone.
 */
interface DrawingChange {
  send: () => Promise<unknown>
  change: (drawings: MapAnnotation[]) => MapAnnotation[]
}

function useAnnotationRequests(location: MapLocationDetail) {
  const { id } = location
  const { onError, onSettled } = useLocationFollowUp(id)
  const { write, show } = useOptimisticWrite<MapLocationDetail, DrawingChange>({
    writes: ['map-annotations', id],
    queryKey: locationQuery(id).queryKey,
    // Each write brings its own request, so creating, updating and deleting all go through this
    // one hook under the same key.
    send: ({ send }) => send(),
    change: (each, { change }) => ({ ...each, annotations: change(each.annotations) }),
    onError,
    refresh: onSettled,
  })

  return {
    annotations: show(location).annotations,
    create(body: AnnotationInput) {
      // The server has not given an id yet, so every new drawing carries the same placeholder
      // until the list is read again.
      const drawing = { ...body, id: UNREAD_ANNOTATION_ID }
      write({
        send: () => mapLocationsApi.createAnnotation({ params: { id }, body }),
        // A list that already holds this drawing under its real id is left as it is. The ids are
        // levelled before comparing, so a drawing with id 12 and the same type, points and colour
        // counts as the new one and is not drawn twice.
        change: (all) => (all.some((each) => areEqual({ ...each, id: drawing.id }, drawing)) ? all : [...all, drawing]),
      })
    },
    update: (annotationId: number, body: AnnotationUpdate) =>
      write({
        send: () => mapLocationsApi.updateAnnotation({ params: { id, annotationId }, body }),
        change: (all) => all.map((each) => (each.id === annotationId ? { ...each, ...body } : each)),
      }),
    remove: (annotationId: number) =>
      write({
        send: () => mapLocationsApi.deleteAnnotation({ params: { id, annotationId } }),
        change: (all) => all.filter((each) => each.id !== annotationId),
      }),
  }
}

export type Drawing = ReturnType<typeof useDrawing>

export function useDrawing(location: MapLocationDetail) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const requests = useAnnotationRequests(location)
  const recolorTimer = useTimer()
  const [tool, setTool] = useState<AnnotationType | null>(null)
  const [labelText, setLabelText] = useState('1')
  const [color, setColor] = useState<string>(DEFAULT_ANNOTATION_COLOR)
  const [selectedId, setSelectedId] = useState<number | null>(null)
  const [pendingColor, setPendingColor] = useState<string>()

  // Only the selected drawing takes the pending colour, and on a copy, so requests.annotations
  // still holds the saved colour that recolor compares with.
  const annotations = requests.annotations.map((each) =>
    pendingColor && each.id === selectedId ? { ...each, color: pendingColor } : each,
  )

  function select(id: number | null) {
    // Selecting the same drawing again must not cancel a colour that is waiting to be saved.
    if (id === selectedId) return
    recolorTimer.cancel()
    setPendingColor(undefined)
    setSelectedId(id)
  }

  function recolor(next: string) {
    // Looked up now, not when the timer fires, so the colour goes to the drawing that was selected
    // when it was picked.
    const saved = requests.annotations.find(({ id }) => id === selectedId)
    setPendingColor(next)
    recolorTimer.start(() => {
      // Hex case is ignored: going from #FF0000 to #ff0000 sends nothing.
      if (saved && saved.color.toLowerCase() !== next.toLowerCase()) requests.update(saved.id, { color: next })
      setPendingColor(undefined)
    }, RECOLOR_DELAY_MS)
  }

  function complete(type: AnnotationType, points: NormalizedPoint[]) {
    if (type !== AnnotationType.LABEL) return requests.create({ type, points, color })
    const text = labelText.trim()
    // A blank label draws nothing and leaves the chosen tool and text as they were.
    if (!text) return showToast('danger', t('locations.labelRequired'))
    requests.create({ type, points, text, color })
    // Numbered labels count up: "9" becomes "10" and "007" becomes "8", while "A1" stays. BigInt
    // keeps long numbers exact.
    if (/^\d+$/.test(text)) setLabelText(String(BigInt(text) + 1n))
  }

  function removeSelected() {
    if (selectedId !== null) requests.remove(selectedId)
    // Also cancels a waiting recolour, which would otherwise update a drawing that was just
    // removed.
    select(null)
  }

  return {
    annotations,
    selected: annotations.find(({ id }) => id === selectedId),
    tool,
    setTool,
    labelText,
    setLabelText,
    color,
    setColor,
    select,
    recolor,
    complete,
    removeSelected,
    move: (id: number, points: NormalizedPoint[]) => requests.update(id, { points }),
  }
}
