/*
 * Turns the options into an offer with full URLs and tries the places for it in order: this page's
 * open compact window, another page's, a new picture-in-picture window, and last a named pop-up.
 * The pop-up has no choice screen and loads the first choice.
 */
import { getOverlayWindowBounds } from '@/store/overlayBounds'
import { offerToOtherWindows } from './channel'
import { COMPACT_WINDOW_NAME, compactRouteUrl, type CompactOffer, type CompactWindowOptions } from './compactWindow'
import { openPipWindow, showInCurrentCompactWindow, supportsPictureInPicture } from './pictureInPicture'
import { readRequestedCompactSize } from './pipSize'

/** Shows an overlay in a browser: above other windows where picture-in-picture exists, else in a small pop-up. */
export async function openCompactWindow(options: CompactWindowOptions): Promise<void> {
  const offer: CompactOffer = {
    title: options.choiceTitle,
    choices: options.choices.map(({ hashRoute, ...choice }) => ({ ...choice, url: compactRouteUrl(hashRoute) })),
  }
  const [first] = offer.choices
  if (!first) return

  const stored = getOverlayWindowBounds(options.boundsKind) ?? {}
  // Each side falls back by itself: a stored width of 500 without a height, and a fallback of 400
  // by 300, give 500 by 300 unless `fitHeight` is set.
  const sizeOr = (fallback = { width: options.width, height: first.height }) => ({
    width: stored.width ?? fallback.width,
    height: options.fitHeight ? first.height : (stored.height ?? fallback.height),
  })

  if (supportsPictureInPicture()) {
    if (showInCurrentCompactWindow(offer) || (await offerToOtherWindows(offer))) return
    try {
      // Without `await` a rejection would leave the `try`, and the pop-up would never open.
      return await openPipWindow(offer, options, sizeOr(readRequestedCompactSize(options.boundsKind)))
    } catch {
      // The browser refused; the pop-up serves instead.
    }
  }

  const { x, y } = stored
  const { width, height } = sizeOr()
  const position = x !== undefined && y !== undefined ? `,left=${x},top=${y}` : ''
  window.open(first.url, COMPACT_WINDOW_NAME, `popup,width=${width},height=${height}${position}`)
}
