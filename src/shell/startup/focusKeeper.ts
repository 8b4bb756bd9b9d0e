import { canTakeFocus, isReachable } from '@/utils/focus'

/** A control that had the focus, and what stood around it on each level, from the inside out. */
interface Place {
  control: HTMLElement
  /** The child of the body that holds it: the page itself, a dialog, a menu. */
  layer: Element
  levels: { node: Element; next: Element | null; previous: Element | null; parent: Element }[]
}

interface Wait {
  holder: HTMLElement
  stopWatching: () => void
  end: () => void
}

/** Enter on one of these would do something that nobody asked for. */
const PRESSABLE = 'a, button, input, select, summary, textarea, [contenteditable="true"], [role][tabindex="0"]'

/** The last place in each layer, the layer on top last. */
let places: Place[] = []
let wait: Wait | undefined

function describePlace(control: HTMLElement): Place {
  const levels: Place['levels'] = []
  let node: Element = control
  while (node.parentElement && node.parentElement !== document.body) {
    const { nextElementSibling: next, previousElementSibling: previous, parentElement: parent } = node
    levels.push({ node, next, previous, parent })
    node = parent
  }
  return { control, layer: node, levels }
}

function remember(control: HTMLElement) {
  const place = describePlace(control)
  const depth = places.findIndex(({ layer }) => layer === place.layer)
  places = [...(depth < 0 ? places : places.slice(0, depth)), place]
}

function canHold(element: Element | null): element is HTMLElement {
  return (
    element instanceof HTMLElement &&
    element.isConnected &&
    element.offsetHeight > 0 &&
    !element.matches(PRESSABLE) &&
    isReachable(element)
  )
}

/** The neighbour of what was removed, such as the next row, or else the nearest box around the control. */
function findHolder({ levels }: Place): HTMLElement | undefined {
  for (const { node, next, previous, parent } of levels) {
    // Beside or around a dialog is behind its back.
    if (node.matches('[role="dialog"]')) return undefined
    const holder = (node.isConnected ? [parent] : [next, previous, parent]).find(canHold)
    if (holder) return holder
  }
  return undefined
}

function waitFor(control: HTMLElement, holder: HTMLElement) {
  const isBorrowed = !holder.hasAttribute('tabindex')
  if (isBorrowed) {
    holder.tabIndex = -1
    holder.dataset.holdsFocus = ''
  }
  const changes = new MutationObserver(() => {
    if (!canTakeFocus(control)) return
    control.focus({ preventScroll: true })
    // The event that would do this does not come while the window is in the background.
    wait?.end()
  })
  changes.observe(document.body, { subtree: true, childList: true, attributes: true })

  wait = {
    holder,
    stopWatching: () => changes.disconnect(),
    end: () => {
      wait = undefined
      changes.disconnect()
      if (!isBorrowed) return
      holder.removeAttribute('tabindex')
      delete holder.dataset.holdsFocus
    },
  }
  holder.focus({ preventScroll: true })
}

/** Looks through the layers from the top one down: a dialog that closes gives the focus back to its opener. */
function findNewPlace(lost: HTMLElement) {
  for (const place of places.toReversed()) {
    if (canTakeFocus(place.control)) return place.control.focus({ preventScroll: true })
    const holder = findHolder(place)
    if (holder) return waitFor(place.control, holder)
  }
  const main = document.querySelector('main')
  if (canHold(main)) waitFor(lost, main)
}

/** The focus has left `element` and gone to no other. */
function handleLoss(element: HTMLElement) {
  // Not so when only the window has lost it, or when the page has found it a place by itself.
  if (document.activeElement !== document.body) return
  const hasUserLetGo = canTakeFocus(element)
  wait?.end()
  if (hasUserLetGo) places.pop()
  else findNewPlace(element)
}

function handleFocusOut({ target, relatedTarget }: FocusEvent) {
  if (!(target instanceof HTMLElement)) return
  const wasWaiting = target === wait?.holder
  if (!wasWaiting) remember(target)
  if (!relatedTarget) queueMicrotask(() => handleLoss(target))
  else if (wasWaiting) wait?.end()
}

/**
 * Keeps the keyboard's place in the page. When the focused control is disabled or removed, the browser drops the focus
 * on the body, from where it takes dozens of Tabs to get back. Here it waits beside the control instead, and returns if
 * the control wakes up before the user goes elsewhere.
 */
export function installFocusKeeper() {
  document.addEventListener('focusout', handleFocusOut)
  // A control that falls asleep while the player is in the game is missed only on the way back.
  window.addEventListener('focus', () => {
    const last = wait?.holder ?? places.at(-1)?.control
    if (last) handleLoss(last)
  })
  // A press decides for itself where the focus goes.
  document.addEventListener('pointerdown', () => wait?.stopWatching(), true)
}
