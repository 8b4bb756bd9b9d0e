import { captionFromFileName, fileDedupeKey } from './captions'

export interface UploadReviewItem {
  id: string
  file: File
  caption: string
  /** Why the last attempt failed. */
  error?: string
}

let nextItemId = 0

export function toUploadItem(file: File): UploadReviewItem {
  return { id: String(nextItemId++), file, caption: captionFromFileName(file) }
}

/** The grid with those of `added` whose file is not in it yet. */
export function withNewItems(items: UploadReviewItem[], added: UploadReviewItem[]): UploadReviewItem[] {
  const keys = new Set(items.map(({ file }) => fileDedupeKey(file)))
  const fresh = added.filter(({ file }) => {
    const key = fileDedupeKey(file)
    return !keys.has(key) && keys.add(key)
  })
  return fresh.length > 0 ? [...items, ...fresh] : items
}
