import { useQuery, useQueryClient } from '@tanstack/react-query'
import { Feature } from '@tarnwick/common'
import { useEffect } from 'react'
import type { DataList } from '@/api/paging'
import type { PersonalSkill } from '@/api/records/skill'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { SHORTCUTS_CHANGED_EVENTS } from '@/store/shortcuts'
import { notifySkillUsageChanged } from '@/store/skillUsage'
import { skillRemainingSeconds } from '../cooldown/cooldown'
import { findSkillAhead, sendTimerUsage, type TimerList } from '../timers'

export interface SkillShortcutKind<Skill> {
  name: 'party' | 'personal'
  timers: TimerList
  fetchList: () => Promise<DataList<Skill>>
  register: () => void
  /** Gets no skill when the cached list does not hold it. */
  mayUse: (skill: Skill | undefined) => boolean
}

/** Keeps one kind of binding registered with the host, and uses a skill when its combination is pressed. */
export function useSkillShortcuts<Skill extends PersonalSkill>(kind: SkillShortcutKind<Skill>): void {
  const client = useQueryClient()
  const enabled = useFeatureEnabled(Feature.SKILLS) && isDesktopApp()
  // Only keeps the cache filled for the trigger below; the layout is not drawn again when the list changes.
  useQuery({
    queryKey: kind.timers.queryKey,
    queryFn: kind.fetchList,
    enabled,
    notifyOnChangeProps: [],
    meta: { isOptional: true },
  })

  useEffect(() => {
    if (!isDesktopApp()) return
    const { name, timers, register } = kind

    async function trigger(skillId: number) {
      const skill = findSkillAhead<Skill>(client, timers, skillId)
      if (!kind.mayUse(skill) || (skill && skillRemainingSeconds(skill, Date.now()) > 0)) return
      const isUsed = await sendTimerUsage(client, timers, { action: 'use', id: skillId, isShownAhead: true })
      if (isUsed) notifySkillUsageChanged()
    }

    register()
    window.addEventListener(SHORTCUTS_CHANGED_EVENTS[name], register)
    const stopTriggers = desktopBridge.on(`${name}-skill-shortcut-triggered`, (message) => {
      if (message?.skillId) void trigger(message.skillId)
    })
    return () => {
      window.removeEventListener(SHORTCUTS_CHANGED_EVENTS[name], register)
      stopTriggers()
    }
  }, [client, kind])
}
