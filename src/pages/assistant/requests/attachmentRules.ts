/*
 * Decides which picked files may be attached and words their size for display. `screenFiles` asks
 * `refusalOf` about one file after another and keeps a single problem to report.
 */
import {
  FEEDBACK_IMAGE_MAX_BYTES,
  FEEDBACK_IMAGE_TYPES,
  FEEDBACK_VIDEO_MAX_BYTES,
  FEEDBACK_VIDEO_TYPES,
} from '@tarnwick/common'

export const FEEDBACK_MAX_ATTACHMENTS = 5
export const FEEDBACK_ATTACHMENT_ACCEPT = [...FEEDBACK_IMAGE_TYPES, ...FEEDBACK_VIDEO_TYPES].join(',')

type FileFacts = Pick<File, 'name' | 'type' | 'size'>

export interface AttachmentProblem {
  reason: 'wrong_type' | 'too_large' | 'too_many'
  name: string
}

export const isPicture = (file: FileFacts) => FEEDBACK_IMAGE_TYPES.includes(file.type)

/**
 * The order matters: a file bad in itself is refused for that even when there is no room, so
 * "too_many" means the file would otherwise have fitted.
 */
function refusalOf(file: FileFacts, hasRoom: boolean): AttachmentProblem['reason'] | undefined {
  if (!isPicture(file) && !FEEDBACK_VIDEO_TYPES.includes(file.type)) return 'wrong_type'
  if (file.size > (isPicture(file) ? FEEDBACK_IMAGE_MAX_BYTES : FEEDBACK_VIDEO_MAX_BYTES)) return 'too_large'
  return hasRoom ? undefined : 'too_many'
}

/** The files that may be added, and the last problem met among the others. */
export function screenFiles<Picked extends FileFacts>(files: readonly Picked[], room: number) {
  const accepted: Picked[] = []
  let problem: AttachmentProblem | undefined
  for (const file of files) {
    const reason = refusalOf(file, accepted.length < room)
    if (reason) problem = { reason, name: file.name }
    else accepted.push(file)
    // Nothing after this can be accepted, and going on could replace this problem with a later
    // one.
    if (reason === 'too_many') break
  }
  return { accepted, problem }
}

export function formatFileSize(bytes: number): string {
  const kilobytes = bytes / 1024
  // 300 bytes round to 0 and are lifted to 1 KB; 2560 are 2.5 and read 3 KB. Megabytes begin at
  // exactly 1024 KB.
  return kilobytes >= 1024 ? `${(kilobytes / 1024).toFixed(1)} MB` : `${Math.max(1, Math.round(kilobytes))} KB`
}
