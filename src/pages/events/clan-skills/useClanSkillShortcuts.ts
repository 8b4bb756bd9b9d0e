import { ClanSkillType } from '@tarnwick/common'
import { useEffect, useEffectEvent } from 'react'
import type { ClanEventDivision } from '@/api/records/event'
import { useClanSkillUsage } from '@/pages/skills/queries'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { getStoredUser } from '@/store/session'
import { getClanSkillShortcuts, SHORTCUTS_CHANGED_EVENTS } from '@/store/shortcuts'
import { chargesOf } from './skillRows'

function syncClanSkillShortcuts(): void {
  const stored = Object.entries(getClanSkillShortcuts(getStoredUser()?.id))
  const bindings = stored.flatMap(([name, accelerator]) => {
    const type = Object.values(ClanSkillType).find((known) => known === name)
    return type ? [{ type, accelerator }] : []
  })
  desktopBridge.registerClanSkillShortcuts(bindings)
}

/** Holds the user's clan-skill shortcuts while the caller is mounted. A press spends a charge of the own party. */
export function useClanSkillShortcuts(division: ClanEventDivision | undefined): void {
  const sendUsage = useClanSkillUsage(division?.id ?? 0)

  const trigger = useEffectEvent((type: ClanSkillType) => {
    const partyId = getStoredUser()?.party?.id
    const own = division?.parties?.find((entry) => entry.partyId === partyId)
    if (own && chargesOf(own, type)?.available) void sendUsage('use', own.partyId, type)
  })

  useEffect(() => {
    if (!isDesktopApp()) return
    syncClanSkillShortcuts()
    window.addEventListener(SHORTCUTS_CHANGED_EVENTS.clan, syncClanSkillShortcuts)
    const stopTriggers = desktopBridge.on('clan-skill-shortcut-triggered', (message) => {
      if (message?.type) trigger(message.type)
    })
    return () => {
      window.removeEventListener(SHORTCUTS_CHANGED_EVENTS.clan, syncClanSkillShortcuts)
      stopTriggers()
      desktopBridge.registerClanSkillShortcuts([])
    }
  }, [])
}
