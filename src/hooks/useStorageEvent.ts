import { useEffect, useEffectEvent } from 'react'

/** Tells of what another window writes to local storage. The key is null when it cleared everything. */
export function useStorageEvent(onChange: (key: string | null) => void): void {
  const notify = useEffectEvent(onChange)

  useEffect(() => {
    const handleStorage = ({ key }: StorageEvent) => notify(key)
    window.addEventListener('storage', handleStorage)
    return () => window.removeEventListener('storage', handleStorage)
  }, [])
}
