import { getOverlayWindowBounds } from '@/store/overlayBounds'
import { offerToOtherWindows } from './channel'
import { COMPACT_WINDOW_NAME, compactRouteUrl, type CompactOffer, type CompactWindowOptions } from './compactWindow'
import { openPipWindow, showInCurrentCompactWindow, supportsPictureInPicture } from './pictureInPicture'

/** Shows an overlay in a browser: above other windows where picture-in-picture exists, else in a small pop-up. */
export async function openCompactWindow(options: CompactWindowOptions): Promise<void> {
  const offer: CompactOffer = {
    title: options.choiceTitle,
    choices: options.choices.map(({ hashRoute, ...choice }) => ({ ...choice, url: compactRouteUrl(hashRoute) })),
  }
  const [first] = offer.choices
  if (!first) return

  const { x, y, width = options.width, height: storedHeight } = getOverlayWindowBounds(options.boundsKind) ?? {}
  const height = options.fitHeight ? first.height : (storedHeight ?? first.height)

  if (supportsPictureInPicture()) {
    if (showInCurrentCompactWindow(offer) || (await offerToOtherWindows(offer))) return
    try {
      return await openPipWindow(offer, options.title, { width, height })
    } catch {
      // The browser refused; the pop-up serves instead.
    }
  }

  const position = x !== undefined && y !== undefined ? `,left=${x},top=${y}` : ''
  window.open(first.url, COMPACT_WINDOW_NAME, `popup,width=${width},height=${height}${position}`)
}
