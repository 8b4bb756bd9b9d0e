let failed = false
const listeners = new Set<() => void>()

/** Whether the interface language's catalogue failed to load and has not arrived since. */
export const translationLoadState = {
  subscribe(listener: () => void): () => void {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
  getSnapshot: (): boolean => failed,
}

export function reportTranslationLoad(hasFailed: boolean): void {
  failed = hasFailed
  for (const listener of listeners) listener()
}
