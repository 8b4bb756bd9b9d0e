/*
 * Holds the rules for choosing files and the wording of sizes. `screenFiles` passes the incoming
 * files through each limit in turn, narrowing the list as it goes, and returns the survivors with
 * at most one translated error. Nothing here keeps state, and the incoming array is not changed.
 */
import type { TFunction } from 'i18next'

export interface FileLimits {
  /** Extensions and types, separated by commas: ".json,image/*". */
  accept?: string
  /** In bytes. */
  maxSize?: number
  maxFiles?: number
}

const UNITS = ['B', 'KB', 'MB', 'GB']

/**
 * Uses the largest unit that the size reaches: 1536 is at least 1024 but below 1024 squared, so it
 * is divided once and reads 1.5 KB. `Number` drops a trailing zero, turning 10.0 into 10.
 */
export function formatFileSize(bytes: number): string {
  // For 0 bytes no unit matches and the search gives -1, which is raised to 0 to stay in bytes.
  const power = Math.max(
    UNITS.findLastIndex((_, index) => bytes >= 1024 ** index),
    0,
  )
  return `${Number((bytes / 1024 ** power).toFixed(1))} ${UNITS[power]}`
}

export function isAcceptedFile(file: Pick<File, 'name' | 'type'>, accept = ''): boolean {
  const entries = accept
    .split(',')
    .map((entry) => entry.trim().toLowerCase())
    .filter(Boolean)
  const type = file.type.toLowerCase()
  const accepts = (entry: string) => {
    if (entry.startsWith('.')) return file.name.toLowerCase().endsWith(entry)
    return entry.endsWith('/*') ? type.startsWith(entry.slice(0, -1)) : type === entry
  }
  // An empty list, or one of blanks and commas, sets no limit.
  return entries.length === 0 || entries.some(accepts)
}

/** Applies the type, count and size limits in that order; the last one broken gives the error. */
export function screenFiles(
  incoming: File[],
  chosenCount: number,
  { accept, maxFiles, maxSize }: FileLimits,
  t: TFunction,
) {
  let error: string | undefined
  let files = incoming.filter((file) => isAcceptedFile(file, accept))
  if (files.length < incoming.length) error = t('common.file_uploader.type_error', { accept })

  // A limit of 0 counts as none. With 2 chosen, 3 allowed and 2 incoming, one file is kept.
  // `Math.max` matters when the list is already over the limit: a negative end would make `slice`
  // count from the back and let files through.
  if (maxFiles && chosenCount + files.length > maxFiles) {
    error = t('common.file_uploader.max_files_error', { count: maxFiles })
    files = files.slice(0, Math.max(maxFiles - chosenCount, 0))
  }
  // Looks only at files left by the count limit, so an oversized file already cut off does not
  // affect the error.
  if (maxSize && files.some((file) => file.size > maxSize)) {
    error = t('common.file_uploader.max_size_error', { size: formatFileSize(maxSize) })
    files = files.filter((file) => file.size <= maxSize)
  }
  return { files, error }
}
