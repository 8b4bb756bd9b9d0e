/*
 * Keeps the list of picked files and uploads each by itself. `add` screens the files, lists the
 * accepted ones and starts `upload` for each, which writes progress and outcome back into the
 * entry by id. An entry is under way while it has neither `result` nor `failed`. Removing an entry
 * or unmounting aborts its request through the controller in `running`.
 */
import { useEffect, useState } from 'react'
import type { FeedbackAttachment } from '@/api/records/feedback'
import { userFeedbackApi } from '@/api/userFeedback'
import { type AttachmentProblem, FEEDBACK_MAX_ATTACHMENTS, screenFiles } from './attachmentRules'

export interface PickedAttachment {
  id: number
  file: File
  /** From 0 to 1. */
  progress: number
  result?: FeedbackAttachment
  failed: boolean
}

/**
 * Counted outside the hook, so ids stay distinct even when one file is picked twice.
 */
let lastId = 0

/** Files are uploaded the moment they are picked, so that the request itself only carries their references. */
export function useAttachmentUploads() {
  const [entries, setEntries] = useState<PickedAttachment[]>([])
  const [problem, setProblem] = useState<AttachmentProblem>()
  // Created once and then changed in place: controllers are no matter for rendering, and the
  // cleanup below must see the same map.
  const [running] = useState(() => new Map<number, AbortController>())

  useEffect(() => () => running.forEach((controller) => controller.abort()), [running])

  async function upload({ id, file }: PickedAttachment) {
    // Works on the current list, since uploads overlap. For an entry removed meanwhile it changes
    // nothing.
    const update = (fields: Partial<PickedAttachment>) =>
      setEntries((current) => current.map((entry) => (entry.id === id ? { ...entry, ...fields } : entry)))
    const controller = new AbortController()
    running.set(id, controller)
    // Matters for a retry: clearing `failed` makes the entry count as uploading again.
    update({ failed: false, progress: 0 })
    try {
      const result = await userFeedbackApi.uploadAttachment({
        body: {},
        file: { key: 'file', file },
        signal: controller.signal,
        onUploadProgress: (progress) => update({ progress }),
      })
      update({ result, progress: 1 })
    } catch {
      // An aborted upload was removed or left behind, so it is no failure to show.
      if (!controller.signal.aborted) update({ failed: true })
    } finally {
      running.delete(id)
    }
  }

  function add(files: File[]) {
    // Failed entries take room too: with three listed, one of them failed, two more fit.
    const screened = screenFiles(files, FEEDBACK_MAX_ATTACHMENTS - entries.length)
    const added = screened.accepted.map((file) => ({ id: ++lastId, file, progress: 0, failed: false }))
    setProblem(screened.problem)
    setEntries((current) => [...current, ...added])
    added.forEach((entry) => void upload(entry))
  }

  function remove(id: number) {
    running.get(id)?.abort()
    setEntries((current) => current.filter((entry) => entry.id !== id))
  }

  return {
    entries,
    problem,
    attachments: entries.flatMap((entry) => entry.result ?? []),
    isUploading: entries.some((entry) => !entry.result && !entry.failed),
    add,
    retry: upload,
    remove,
  }
}

export type AttachmentUploads = ReturnType<typeof useAttachmentUploads>
