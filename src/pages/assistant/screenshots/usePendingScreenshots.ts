/*
 * Collects pasted pictures as data URLs, at most three. `attach` shrinks as many as there is room
 * for, side by side, and appends those that worked; `notice` tells of the ones left out.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { randomUuid } from '@/utils/randomUuid'
import { downscaleScreenshot } from './downscaleScreenshot'

export const MAX_ASSISTANT_SCREENSHOTS = 3
export const ASSISTANT_IMAGE_TYPES = ['image/png', 'image/jpeg', 'image/webp']

interface PendingScreenshot {
  id: string
  url: string
}

/** The screenshots that wait for the next question. They are never stored. */
export function usePendingScreenshots() {
  const { t } = useTranslation()
  const [list, setList] = useState<PendingScreenshot[]>([])
  const [notice, setNotice] = useState<string>()
  // A count and not a flag, because pastes can overlap: when the first of two ends, 1 is left and
  // `isPreparing` holds.
  const [pastesUnderWay, setPastesUnderWay] = useState(0)

  async function attach(pictures: File[]) {
    // With two in the list and two pasted, room is 1: the first is taken and the notice appears.
    const room = MAX_ASSISTANT_SCREENSHOTS - list.length
    setNotice(
      pictures.length > room ? t('ai_assistant.images.too_many', { count: MAX_ASSISTANT_SCREENSHOTS }) : undefined,
    )

    setPastesUnderWay((count) => count + 1)
    // `downscaleScreenshot` answers undefined instead of rejecting, so this settles and the count
    // comes down again.
    const urls = await Promise.all(pictures.slice(0, room).map(downscaleScreenshot))
    // Takes the place of a "too many" notice from the same paste.
    if (urls.includes(undefined)) setNotice(t('ai_assistant.images.unreadable'))
    const added = urls.flatMap((url) => (url ? [{ id: randomUuid(), url }] : []))
    // Another paste may have taken the room meanwhile.
    setList((current) => [...current, ...added].slice(0, MAX_ASSISTANT_SCREENSHOTS))
    setPastesUnderWay((count) => count - 1)
  }

  function remove(id: string) {
    setList((current) => current.filter((screenshot) => screenshot.id !== id))
  }

  function clear() {
    setList([])
    setNotice(undefined)
  }

  return { list, notice, isPreparing: pastesUnderWay > 0, attach, remove, clear }
}

export type PendingScreenshots = ReturnType<typeof usePendingScreenshots>
