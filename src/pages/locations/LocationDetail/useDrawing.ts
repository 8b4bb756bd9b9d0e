import { useMutation, useQueryClient } from '@tanstack/react-query'
import { AnnotationType, DEFAULT_ANNOTATION_COLOR } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { mapLocationsApi } from '@/api/mapLocations'
import type { AnnotationInput, AnnotationUpdate, MapLocationDetail, NormalizedPoint } from '@/api/records/location'
import { useToast } from '@/components/Toast/useToast'
import { useTimer } from '@/hooks/useTimer'
import { locationQuery } from '../queries'
import { useLocationFollowUp } from './useLocationEdits'

/** The picker reports every colour the pointer crosses; only the one it rests on is saved. */
const RECOLOR_DELAY_MS = 500

function useAnnotationRequests(id: number) {
  const client = useQueryClient()
  const { queryKey } = locationQuery(id)
  const { onError, onSettled } = useLocationFollowUp(id)
  const mutationKey = ['map-annotations', id]
  const options = {
    mutationKey,
    // One scope keeps quick successive edits in their order.
    scope: { id: mutationKey.join() },
    onError,
    // Only after the last of them: an earlier answer would put a drawing back that the user has already moved again.
    onSettled() {
      if (client.isMutating({ mutationKey }) === 1) onSettled()
    },
  }

  const create = useMutation({
    mutationFn: (body: AnnotationInput) => mapLocationsApi.createAnnotation({ params: { id }, body }),
    ...options,
  })
  const remove = useMutation({
    mutationFn: (annotationId: number) => mapLocationsApi.deleteAnnotation({ params: { id, annotationId } }),
    ...options,
  })
  const update = useMutation({
    mutationFn: ({ annotationId, ...body }: AnnotationUpdate & { annotationId: number }) =>
      mapLocationsApi.updateAnnotation({ params: { id, annotationId }, body }),
    ...options,
  })

  /** The cache follows the map at once, so that the refetch after a refusal puts the drawing back. */
  function change(annotationId: number, fields: AnnotationUpdate) {
    void client.cancelQueries({ queryKey }, { revert: false, silent: true })
    client.setQueryData(
      queryKey,
      (location) =>
        location && {
          ...location,
          annotations: location.annotations.map((each) => (each.id === annotationId ? { ...each, ...fields } : each)),
        },
    )
    update.mutate({ annotationId, ...fields })
  }

  return { create: create.mutate, remove: remove.mutate, change }
}

export type Drawing = ReturnType<typeof useDrawing>

export function useDrawing(location: MapLocationDetail) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const requests = useAnnotationRequests(location.id)
  const recolorTimer = useTimer()
  const [tool, setTool] = useState<AnnotationType | null>(null)
  const [labelText, setLabelText] = useState('1')
  const [color, setColor] = useState<string>(DEFAULT_ANNOTATION_COLOR)
  const [selectedId, setSelectedId] = useState<number | null>(null)
  const [pendingColor, setPendingColor] = useState<string>()

  const annotations = location.annotations.map((each) =>
    pendingColor && each.id === selectedId ? { ...each, color: pendingColor } : each,
  )

  function select(id: number | null) {
    if (id === selectedId) return
    recolorTimer.cancel()
    setPendingColor(undefined)
    setSelectedId(id)
  }

  function recolor(next: string) {
    const saved = location.annotations.find(({ id }) => id === selectedId)
    setPendingColor(next)
    recolorTimer.start(() => {
      if (saved && saved.color.toLowerCase() !== next.toLowerCase()) requests.change(saved.id, { color: next })
      setPendingColor(undefined)
    }, RECOLOR_DELAY_MS)
  }

  function complete(type: AnnotationType, points: NormalizedPoint[]) {
    if (type !== AnnotationType.LABEL) return requests.create({ type, points, color })
    const text = labelText.trim()
    if (!text) return showToast('danger', t('locations.labelRequired'))
    requests.create({ type, points, text, color })
    if (/^\d+$/.test(text)) setLabelText(String(BigInt(text) + 1n))
  }

  function removeSelected() {
    if (selectedId !== null) requests.remove(selectedId)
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
    move: (id: number, points: NormalizedPoint[]) => requests.change(id, { points }),
  }
}
