let failed = false
const listeners = new Set<() => void>()

/** Whether the interface language's catalogue failed to load. Once raised, the flag stays until the page reloads. */
export const translationLoadState = {
  subscribe(listener: () => void): () => void {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
  getSnapshot: (): boolean => failed,
}

export function reportTranslationLoadFailure(): void {
  failed = true
  for (const listener of listeners) listener()
}
