import { useEffect, useState } from 'react'
import { useTimer } from '@/hooks/useTimer'

const CLOSING_MS = 150
const HOVER_GRACE_MS = 150

interface LayerControl {
  open?: boolean
  onOpenChange?: (open: boolean) => void
}

/** The life of a floating layer that fades out: open, closing, gone. With `open` given, the owner has the last word. */
export function useLayerState({ open: controlledOpen, onOpenChange }: LayerControl = {}) {
  const [ownOpen, setOwnOpen] = useState(false)
  const [isClosing, setClosing] = useState(false)
  const timer = useTimer()
  const isShown = controlledOpen ?? ownOpen
  const isOpen = isShown && !isClosing
  if (!isShown && isClosing) setClosing(false)

  useEffect(() => {
    if (!isShown) timer.cancel()
  }, [isShown, timer])

  function request(next: boolean) {
    setClosing(false)
    if (controlledOpen === undefined) setOwnOpen(next)
    onOpenChange?.(next)
  }

  function open() {
    timer.cancel()
    request(true)
  }

  function close() {
    if (!isOpen) return
    setClosing(true)
    timer.start(() => request(false), CLOSING_MS)
  }

  /** Leaves the pointer time to cross the gap between trigger and layer. */
  function closeSoon() {
    if (isOpen) timer.start(close, HOVER_GRACE_MS)
  }

  return { isShown, isOpen, isClosing, open, close, closeSoon, toggle: isOpen ? close : open }
}
