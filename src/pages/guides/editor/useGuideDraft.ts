import { useEffect, useMemo, useState } from 'react'
import type { GuideDocument } from '@/api/records/guide'
import { loadGuideDraft, removeGuideDraft, saveGuideDraft } from '@/store/guides'

const GUIDE_DRAFT_SAVE_DELAY_MS = 800

function createDraftKeeper(guideId: string) {
  /** What an earlier visit left behind, until it is restored or refused. Text typed meanwhile is stored in its place. */
  let unanswered = loadGuideDraft(guideId)
  let latest: GuideDocument | undefined
  let unwritten: GuideDocument | undefined
  let timer: number | undefined

  function stopWaiting() {
    window.clearTimeout(timer)
    unwritten = undefined
  }

  function flush() {
    if (unwritten) saveGuideDraft(guideId, unwritten)
    stopWaiting()
  }

  function keep(document: GuideDocument) {
    stopWaiting()
    // Another tab may have dealt with the offer since.
    if (!latest && unanswered) unanswered = loadGuideDraft(guideId)
    latest = document
    unwritten = document
    timer = window.setTimeout(flush, GUIDE_DRAFT_SAVE_DELAY_MS)
  }

  function discard() {
    stopWaiting()
    // First, since a full storage may refuse the other draft and would then keep this one.
    removeGuideDraft(guideId)
    if (unanswered) saveGuideDraft(guideId, unanswered)
  }

  function endOffer() {
    unanswered = null
    // Whatever has been typed is stored in its place, or is about to be.
    if (!latest) removeGuideDraft(guideId)
  }

  /**
   * Only a draft that has reached the server is removed. Not one typed while the save ran, here or in another editor,
   * nor an earlier visit's that is still on offer.
   */
  async function keepUntilSaved(save: () => Promise<unknown>) {
    flush()
    const sent = latest
    try {
      await save()
    } catch {
      return
    }
    if (latest === sent && JSON.stringify(loadGuideDraft(guideId)) === JSON.stringify(sent)) discard()
  }

  return { keep, flush, discard, endOffer, keepUntilSaved }
}

/** The copy of a guide's unsaved text on this device. `offered` is what an earlier visit left behind. */
export function useGuideDraft(guideId: string) {
  const [offered, setOffered] = useState<GuideDocument | null>(() => loadGuideDraft(guideId))
  const keeper = useMemo(() => createDraftKeeper(guideId), [guideId])

  useEffect(() => {
    window.addEventListener('pagehide', keeper.flush)
    return () => {
      window.removeEventListener('pagehide', keeper.flush)
      keeper.flush()
    }
  }, [keeper])

  return {
    offered,
    keepUntilSaved: keeper.keepUntilSaved,
    keep: keeper.keep,
    discard: keeper.discard,
    /** For a draft that has been restored, or is not wanted. */
    endOffer() {
      setOffered(null)
      keeper.endOffer()
    },
  }
}
