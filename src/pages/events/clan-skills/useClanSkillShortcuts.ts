/*
 * Connects the user's stored clan-skill shortcuts to the desktop app and turns a press into an
 * activation for their own party. Bindings go out through the bridge on mount and after each
 * change event, and presses come back as bridge messages. Outside the desktop app the effect does
 * nothing.
 */
import { useQueryClient } from '@tanstack/react-query'
import { ClanSkillType } from '@tarnwick/common'
import { useEffect, useEffectEvent } from 'react'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { queryKeys } from '@/api/queryKeys'
import type { ClanEventDivision } from '@/api/records/event'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { getStoredUser } from '@/store/session'
import { getClanSkillShortcuts, SHORTCUTS_CHANGED_EVENTS } from '@/store/shortcuts'
import { chargesOf } from './skillRows'

function syncClanSkillShortcuts(): void {
  const stored = Object.entries(getClanSkillShortcuts(getStoredUser()?.id))
  const bindings = stored.flatMap(([name, accelerator]) => {
    // Stored names are plain text, so one that matches no known skill type is dropped here and
    // never registered.
    const type = Object.values(ClanSkillType).find((known) => known === name)
    return type ? [{ type, accelerator }] : []
  })
  desktopBridge.registerClanSkillShortcuts(bindings)
}

/**
 * Holds the user's clan-skill shortcuts while the caller is mounted. Every press spends a charge of the own party, also
 * while an earlier one is under way.
 */
export function useClanSkillShortcuts(division: ClanEventDivision | undefined): void {
  const client = useQueryClient()

  // An effect event reads the division of the latest render. A plain closure in the mount-only
  // effect would keep the first one, which may still be undefined.
  const trigger = useEffectEvent((type: ClanSkillType) => {
    const partyId = getStoredUser()?.party?.id
    const own = division?.parties?.find((entry) => entry.partyId === partyId)
    // Judged by the division as last loaded; a press with no ready charge there sends no request.
    if (!division || !own || !chargesOf(own, type)?.available) return
    clanEventDivisionsApi.activateSkill({ params: { id: division.id, partyId: own.partyId }, body: { type } }).then(
      () => client.invalidateQueries({ queryKey: queryKeys.clanEventDivisions.detail(division.id) }),
      // A message would cover the overlay in the middle of a fight.
      () => {},
    )
  })

  useEffect(() => {
    if (!isDesktopApp()) return
    // The listener reports only later changes, so the present bindings must be sent once first.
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
