/*
 * Opens the browser's picture-in-picture window and fills it from offers. A single choice goes
 * straight into an iframe; several are drawn as buttons first, and the one picked is loaded. The
 * module remembers the window, so a later offer replaces its content instead of opening another.
 */
import { renderCompactChoices } from './choiceScreen'
import type { CompactOffer, CompactWindowOptions, OfferedChoice } from './compactWindow'
import {
  PIP_MAX_SIDE,
  PIP_MIN_SIZE,
  saveRequestedCompactSize,
  withoutPipChrome,
  withPipChrome,
  type Size,
} from './pipSize'

interface CompactWindow {
  view: Window
  frame?: HTMLIFrameElement
  removeChoices?: () => void
}

let currentCompactWindow: CompactWindow | undefined

export const supportsPictureInPicture = () => window.documentPictureInPicture !== undefined

function loadIntoCompactFrame(compact: CompactWindow, { url, label }: OfferedChoice): void {
  const { document } = compact.view
  // The frame is made once per window and then only gets a new `src`; a second frame would land
  // below the first, out of sight in a body that hides its overflow.
  const frame = (compact.frame ??= document.createElement('iframe'))
  frame.title = label
  frame.src = url
  frame.style.cssText = 'display: block; width: 100vw; height: 100vh; border: 0'
  if (!frame.isConnected) document.body.append(frame)
}

function showOffer(compact: CompactWindow, offer: CompactOffer, onPick?: (choice: OfferedChoice) => void): void {
  // Buttons left from an earlier offer go first, or they would still cover the new content.
  compact.removeChoices?.()
  const [only, ...others] = offer.choices
  if (only && others.length === 0) return loadIntoCompactFrame(compact, only)

  compact.removeChoices = renderCompactChoices(compact.view.document, offer.title, offer.choices, (choice) => {
    onPick?.(choice)
    loadIntoCompactFrame(compact, choice)
  })
}

/** False when this page holds no open picture-in-picture window. */
export function showInCurrentCompactWindow(offer: CompactOffer): boolean {
  // The variable is not cleared when the user closes the window, so `closed` has to be asked as
  // well.
  if (!currentCompactWindow || currentCompactWindow.view.closed) return false
  showOffer(currentCompactWindow, offer)
  return true
}

function growToFit(view: Window, { height }: OfferedChoice, { boundsKind }: CompactWindowOptions): void {
  // Grows the height only and never shrinks it. `innerHeight` measures the content while
  // `resizeTo` takes the outer size, hence the conversion there and back.
  if (view.innerHeight >= height) return
  const outer = withPipChrome({ width: view.innerWidth, height })
  outer.height = Math.min(outer.height, Math.floor(view.screen.height * PIP_MAX_SIDE))
  try {
    view.resizeTo(outer.width, outer.height)
    saveRequestedCompactSize(boundsKind, withoutPipChrome(outer))
  } catch {
    // The content scrolls instead.
  }
}

/** Rejects when the browser refuses the window. Where it appears is the browser's choice. */
export async function openPipWindow(offer: CompactOffer, options: CompactWindowOptions, size: Size): Promise<void> {
  const view = await window.documentPictureInPicture.requestWindow({
    width: Math.max(size.width, PIP_MIN_SIZE.width),
    height: Math.max(size.height, PIP_MIN_SIZE.height),
  })

  view.document.title = options.title
  view.document.documentElement.style.colorScheme = 'dark'
  view.document.body.style.cssText = 'margin: 0; overflow: hidden'
  currentCompactWindow = { view }
  // Only a pick from this first offer can grow the window: a lone choice loads without calling
  // `onPick`, and later offers pass none.
  showOffer(currentCompactWindow, offer, (choice) => growToFit(view, choice, options))
}
