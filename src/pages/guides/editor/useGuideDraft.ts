import { useEffect, useMemo, useState } from 'react'
import type { GuideDocument } from '@/api/records/guide'
import { loadGuideDraft, removeGuideDraft, saveGuideDraft } from '@/store/guides'

const GUIDE_DRAFT_SAVE_DELAY_MS = 800

function createDraftKeeper(guideId: string) {
  let unwritten: GuideDocument | undefined
  let timer: number | undefined
  let changeCount = 0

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
    changeCount += 1
    unwritten = document
    timer = window.setTimeout(flush, GUIDE_DRAFT_SAVE_DELAY_MS)
  }

  function discard() {
    stopWaiting()
    removeGuideDraft(guideId)
  }

  /** The draft outlives a failed save, and also a successful one that misses what was typed while it ran. */
  async function keepUntilSaved(save: () => Promise<unknown>) {
    flush()
    const changesSent = changeCount
    try {
      await save()
    } catch {
      return
    }
    if (changeCount === changesSent) discard()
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
