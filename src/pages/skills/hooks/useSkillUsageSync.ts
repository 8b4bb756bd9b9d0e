import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import { desktopBridge } from '@/store/desktopBridge'
import { SKILL_USAGE_STORAGE_KEY } from '@/store/storageKeys'

/** Loads the party and personal skills again when another window has used or reset one. */
export function useSkillUsageSync(): void {
  const client = useQueryClient()

  useEffect(() => {
    const reload = () => void invalidateKeys(client, [queryKeys.partySkills, queryKeys.personalSkills])
    function handleStorage(event: StorageEvent) {
      if (event.key === SKILL_USAGE_STORAGE_KEY) reload()
    }

    window.addEventListener('storage', handleStorage)
    const stopRelay = desktopBridge.on('skill-usage-changed', reload)
    return () => {
      window.removeEventListener('storage', handleStorage)
      stopRelay()
    }
  }, [client])
}
