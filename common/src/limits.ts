/**
 * Upper limits for uploads and texts, the accepted file types, and a default colour. A MiB is
 * 1,048,576 bytes, so the 5 MiB for an image are 5,242,880.
 */
const MIB = 1024 * 1024

export const FEEDBACK_IMAGE_MAX_BYTES = 5 * MIB
export const FEEDBACK_VIDEO_MAX_BYTES = 100 * MIB
export const FEEDBACK_IMAGE_TYPES: readonly string[] = ['image/png', 'image/jpeg', 'image/webp', 'image/gif']
export const FEEDBACK_VIDEO_TYPES: readonly string[] = ['video/mp4', 'video/webm', 'video/quicktime']

export const AI_QUESTION_MAX_LENGTH = 2000
/**
 * Counts characters; base64 spends four on three bytes.
 */
export const AI_IMAGE_MAX_DATA_URL_LENGTH = 1_500_000
/** A rated conversation keeps this many characters, counted from its end. */
export const AI_TRANSCRIPT_MAX_LENGTH = 20_000
export const AI_DAILY_LIMIT_MAX = 10_000

export const PARTY_ROLE_LIMITS = { nameMax: 40 } as const

export const DEFAULT_ANNOTATION_COLOR = '#ff4d5e'
