import { useQuery, useQueryClient } from '@tanstack/react-query'
import type { ClanSkillType } from '@tarnwick/common'
import { useCallback, useMemo, useReducer } from 'react'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import type { DataList } from '@/api/paging'
import { clanSkillsQuery } from '@/api/queries/skills'
import { queryKeys } from '@/api/queryKeys'
import type { ClanSkill } from '@/api/records/skill'
import { notifySkillUsageChanged } from '@/store/skillUsage'
import { PARTY_SKILLS, PERSONAL_SKILLS, sendTimerUsage } from './timers'
import { sendUsage, type SkillAction } from './usage'

export const selectActive = <Skill extends { isActive: boolean }>(list: DataList<Skill>) =>
  list.data.filter((skill) => skill.isActive)

export const selectActiveInEvents = (list: DataList<ClanSkill>) => list.data.filter((skill) => skill.isActiveClanEvent)

const NO_SKILLS: ClanSkill[] = []

/** Empty while the list loads, and when it cannot be loaded. */
export function useActiveClanSkills(): ClanSkill[] {
  return useQuery({ ...clanSkillsQuery(), select: selectActiveInEvents }).data ?? NO_SKILLS
}

export function usePartySkillUsage() {
  const client = useQueryClient()
  // The cache tells its readers from a timer, which misses the click's own frame. Drawn now, the caller reads the guess.
  const [, redraw] = useReducer((draws: number) => draws + 1, 0)
  return useCallback(
    async (action: SkillAction, id: number) => {
      const answer = sendTimerUsage(client, PARTY_SKILLS, { action, id, isShownAhead: true })
      redraw()
      notifySkillUsageChanged()
      await answer
      notifySkillUsageChanged()
    },
    [client],
  )
}

export function usePersonalSkillUsage() {
  const client = useQueryClient()
  return async (action: SkillAction, id: number) => {
    if (await sendTimerUsage(client, PERSONAL_SKILLS, { action, id, isShownAhead: false })) notifySkillUsageChanged()
  }
}

const LONGEST_READ_MS = 2000
const CHARGE_REQUESTS = { use: clanEventDivisionsApi.activateSkill, reset: clanEventDivisionsApi.refreshSkill }

export type ClanSkillUsage = (action: SkillAction, partyId: number, type: ClanSkillType) => Promise<unknown>

/** Other windows are not told; they see the charge at their next poll of the division. */
export function useClanSkillUsage(divisionId: number): ClanSkillUsage {
  const client = useQueryClient()
  return useMemo(
    () => (action, partyId, type) =>
      sendUsage(client, {
        mutationKey: ['clan-skill-usage', divisionId, partyId, type],
        action,
        send: () => CHARGE_REQUESTS[action]({ params: { id: divisionId, partyId }, body: { type } }),
        // Only the charges read next show what has been done, but a read that hangs must not block the skill in a fight.
        onAnswer: () =>
          Promise.race([
            client.invalidateQueries({ queryKey: queryKeys.clanEventDivisions.detail(divisionId) }),
            new Promise((resolve) => setTimeout(resolve, LONGEST_READ_MS)),
          ]),
      }),
    [client, divisionId],
  )
}
