import { useQueryClient } from '@tanstack/react-query'
import { useCallback, useEffect } from 'react'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import { useStorageEvent } from '@/hooks/useStorageEvent'
import { desktopBridge } from '@/store/desktopBridge'
import { SKILL_USAGE_STORAGE_KEY } from '@/store/storageKeys'

/** Loads the party and personal skills again when another window has used or reset one. */
export function useSkillUsageSync(): void {
  const client = useQueryClient()

  const reload = useCallback(() => invalidateKeys(client, [queryKeys.partySkills, queryKeys.personalSkills]), [client])

  useStorageEvent((key) => {
    if (key === SKILL_USAGE_STORAGE_KEY) reload()
  })
  useEffect(() => desktopBridge.on('skill-usage-changed', reload), [reload])
}
