/*
 * Passes an offer between pages of the same origin, so that one open compact window can serve
 * them. The asking page posts `show` with a new id and waits; a page that holds an open window
 * displays the offer and answers `shown` with that id. Importing the module is what makes a page
 * listen.
 */
import { randomUuid } from '@/utils/randomUuid'
import type { CompactOffer } from './compactWindow'
import { showInCurrentCompactWindow } from './pictureInPicture'

// A browser keeps one picture-in-picture window, so the page that holds it shows what the other pages ask for.

const COMPACT_WINDOW_CHANNEL = 'tarn-compact-window'
/**
 * A click permits opening a window only for a short time, so the wait must not use it up.
 */
const REPLY_TIME_MS = 150

type ChannelMessage = { type: 'show'; id: string; offer: CompactOffer } | { type: 'shown'; id: string }

function openChannel(onMessage: (message: ChannelMessage) => void) {
  const channel = new BroadcastChannel(COMPACT_WINDOW_CHANNEL)
  channel.addEventListener('message', (event: MessageEvent<ChannelMessage>) => onMessage(event.data))
  return { post: (message: ChannelMessage) => channel.postMessage(message), close: () => channel.close() }
}

const hasChannels = typeof BroadcastChannel !== 'undefined'

/** True when another page took the offer in time. */
export function offerToOtherWindows(offer: CompactOffer): Promise<boolean> {
  if (!hasChannels) return Promise.resolve(false)
  return new Promise((resolve) => {
    const id = randomUuid()
    const timer = setTimeout(() => finish(false), REPLY_TIME_MS)
    const channel = openChannel((message) => {
      // Replies reach every listening page, so the id tells this request's answer from another's.
      if (message.type === 'shown' && message.id === id) finish(true)
    })

    function finish(taken: boolean) {
      clearTimeout(timer)
      channel.close()
      resolve(taken)
    }

    channel.post({ type: 'show', id, offer })
  })
}

if (hasChannels) {
  const channel = openChannel((message) => {
    if (message.type === 'show' && showInCurrentCompactWindow(message.offer))
      channel.post({ type: 'shown', id: message.id })
  })
}
