/*
 * Positions a floating layer next to an anchor element and handles its dismissal and the return of
 * focus. While `open`, the anchor and the layer are measured before the first paint and again on
 * resizing, scrolling and finished animations; the result becomes a fixed-position style that
 * stays hidden until it is `ready`. Callers must attach both refs, apply `overlayStyle`, and
 * spread `overlayProps` on the layer, since its marker attribute is how outside presses are told
 * from presses inside a layer. `open` itself belongs to the caller: closing is only requested
 * through `onClose`.
 */
import {
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  type CSSProperties,
  type RefObject,
} from 'react'
import { computeAnchoredPosition, type AnchoredPosition, type PlacementOptions } from '@/utils/anchoredPosition'
import { focusSelfOrChild, hasFocusMovedOn } from '@/utils/focus'

export type { Placement } from '@/utils/anchoredPosition'

type ElementRef = RefObject<HTMLElement | null>

export interface AnchoredOverlayOptions extends Partial<PlacementOptions> {
  open: boolean
  anchorRef: ElementRef
  overlayRef: ElementRef
  /**
   * Without it Escape is left untouched for other listeners, and an outside press does nothing.
   */
  onClose?: () => void
  /** Whether Escape and outside presses are heard; by default while `open`. */
  dismissable?: boolean
  closeOnEscape?: boolean
  closeOnOutsidePress?: boolean
  returnFocusRef?: ElementRef
  returnFocus?: boolean
}

export interface OverlayPosition extends AnchoredPosition {
  /** False until the layer has been measured and placed. */
  ready: boolean
}

const overlayProps = { 'data-anchored-overlay': '' }

export function isInsideAnchoredOverlay(target: EventTarget | null): boolean {
  // Any marked layer counts, not just the caller's own, so a press in a menu opened from a popover
  // does not close the popover, even if the menu is drawn elsewhere in the document.
  return target instanceof Element && target.closest('[data-anchored-overlay]') !== null
}

function measure(anchor: HTMLElement, overlay: HTMLElement, options: PlacementOptions): OverlayPosition {
  // In the browser the app scale is CSS zoom: rectangles come in window pixels, `top` and `left` go in zoomed ones.
  const zoom = overlay.currentCSSZoom || 1
  const { top, left, width, height } = anchor.getBoundingClientRect()
  // All sizes must be in the same zoomed units. At a zoom of 1.5, an anchor 300 window pixels from
  // the top goes in as 200, and a window 1200 wide as 800; the layer's offset sizes are not
  // divided.
  const position = computeAnchoredPosition(
    { top: top / zoom, left: left / zoom, width: width / zoom, height: height / zoom },
    // Unlike the bounding rectangle, these ignore the opening animation's transform.
    { width: overlay.offsetWidth, height: overlay.offsetHeight },
    { width: window.innerWidth / zoom, height: window.innerHeight / zoom },
    options,
  )
  return { ...position, ready: true }
}

/**
 * A field missing from this list would not cause a render when it alone changes, so a new position
 * field has to be added here.
 */
function isSamePosition(a: OverlayPosition, b: OverlayPosition): boolean {
  const fields = ['top', 'left', 'width', 'placement', 'anchorVisible', 'shift', 'ready'] as const
  return fields.every((field) => a[field] === b[field])
}

/** Keeps a floating layer beside its anchor and on screen, and gives it the closing rules all layers share. */
export function useAnchoredOverlay(options: AnchoredOverlayOptions) {
  const { open, anchorRef, overlayRef } = options
  const { placement = 'bottom-start', offset = 4, flip = true, matchAnchorWidth = false } = options
  const [position, setPosition] = useState<OverlayPosition>({
    top: 0,
    left: 0,
    placement,
    ready: false,
    anchorVisible: true,
    shift: 0,
  })
  // Resetting during render hides the layer for its next opening, so it does not flash at its old
  // place before being measured. The `ready` check ends the repeat render, as it is false by then.
  if (!open && position.ready) setPosition({ ...position, ready: false })

  const updatePosition = useCallback(() => {
    // Either element may be unmounted when an observer or a window event fires; the last position
    // is then kept.
    if (!anchorRef.current || !overlayRef.current) return
    const next = measure(anchorRef.current, overlayRef.current, { placement, offset, flip, matchAnchorWidth })
    // Returning the current object makes React skip the update, which matters because scrolling
    // calls this very often.
    setPosition((current) => (isSamePosition(current, next) ? current : next))
  }, [anchorRef, overlayRef, placement, offset, flip, matchAnchorWidth])

  // A layout effect runs before the browser paints, so the layer is measured while hidden and
  // appears already in place.
  useLayoutEffect(() => {
    if (open) updatePosition()
  }, [open, updatePosition])

  useEffect(() => {
    if (!open) return
    const observer = new ResizeObserver(updatePosition)
    for (const element of [overlayRef.current, anchorRef.current]) if (element) observer.observe(element)
    window.addEventListener('resize', updatePosition)
    // Scroll events of inner containers do not bubble to the window, but the capture phase sees
    // them.
    window.addEventListener('scroll', updatePosition, true)
    // The anchor may still be sliding in with its dialog.
    window.addEventListener('animationend', updatePosition, true)
    return () => {
      observer.disconnect()
      window.removeEventListener('resize', updatePosition)
      window.removeEventListener('scroll', updatePosition, true)
      window.removeEventListener('animationend', updatePosition, true)
    }
  }, [open, anchorRef, overlayRef, updatePosition])

  useDismissal(options)
  useFocusReturn(options)

  const overlayStyle: CSSProperties = {
    position: 'fixed',
    top: position.top,
    left: position.left,
    width: position.width,
    visibility: position.ready ? undefined : 'hidden',
  }
  return { position, updatePosition, overlayProps, overlayStyle }
}

function useDismissal(options: AnchoredOverlayOptions) {
  const {
    open,
    anchorRef,
    overlayRef,
    onClose,
    dismissable = open,
    closeOnEscape = true,
    closeOnOutsidePress = true,
  } = options

  // As an effect event it reads the latest options and `onClose`, so the listeners need not be
  // attached again when these change. A press that another listener has already taken is ignored.
  const handleKeyDown = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !closeOnEscape || event.defaultPrevented || !onClose) return
    // Marks the press as taken, so the dialog underneath stays open.
    event.preventDefault()
    onClose()
  })

  const handlePress = useEffectEvent(({ target }: MouseEvent) => {
    if (!closeOnOutsidePress || !(target instanceof Node) || isInsideAnchoredOverlay(target)) return
    // A press on the anchor is not an outside press: closing here would let the anchor's own click
    // handler open the layer again at once.
    if (!anchorRef.current?.contains(target) && !overlayRef.current?.contains(target)) onClose?.()
  })

  useEffect(() => {
    if (!dismissable) return
    const onKeyDown = (event: KeyboardEvent) => handleKeyDown(event)
    const onPress = (event: MouseEvent) => handlePress(event)
    // Capturing on the document hears the event before handlers inside the page, so a component
    // that stops propagation cannot keep the layer open.
    document.addEventListener('keydown', onKeyDown, true)
    document.addEventListener('mousedown', onPress, true)
    return () => {
      document.removeEventListener('keydown', onKeyDown, true)
      document.removeEventListener('mousedown', onPress, true)
    }
  }, [dismissable])
}

function useFocusReturn({ open, anchorRef, overlayRef, returnFocusRef, returnFocus = true }: AnchoredOverlayOptions) {
  const restoreFocus = useEffectEvent(() => {
    // Read at the moment of closing, so a trigger that was replaced while the layer was open is
    // found through its ref.
    const target = returnFocusRef?.current ?? anchorRef.current
    // On the holder itself the focus only waits for a trigger that was drawn anew.
    const hasMovedOn = hasFocusMovedOn(overlayRef.current) && document.activeElement !== target
    if (returnFocus && !hasMovedOn) focusSelfOrChild(target)
  })

  useEffect(() => {
    // The cleanup runs when `open` turns false and also when the component unmounts while open, so
    // both ways of closing give the focus back.
    if (open) return () => restoreFocus()
  }, [open])
}
