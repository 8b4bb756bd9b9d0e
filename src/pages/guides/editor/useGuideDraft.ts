import { useEffect, useMemo, useState } from 'react'
import type { GuideDocument } from '@/api/records/guide'
import { loadGuideDraft, removeGuideDraft, saveGuideDraft } from '@/store/guides'

const GUIDE_DRAFT_SAVE_DELAY_MS = 800

function createDraftKeeper(guideId: string) {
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
    latest = document
    unwritten = document
    timer = window.setTimeout(flush, GUIDE_DRAFT_SAVE_DELAY_MS)
  }

  function discard() {
    stopWaiting()
    removeGuideDraft(guideId)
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

  return { keep, flush, discard, keepUntilSaved }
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
    keep(document: GuideDocument) {
      setOffered(null)
      keeper.keep(document)
    },
    discard() {
      setOffered(null)
      keeper.discard()
    },
  }
}
