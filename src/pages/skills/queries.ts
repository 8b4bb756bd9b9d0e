import { useQuery, useQueryClient, type QueryClient, type QueryKey } from '@tanstack/react-query'
import type { ClanSkillType } from '@tarnwick/common'
import { useCallback, useMemo, useReducer } from 'react'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import type { DataList } from '@/api/paging'
import { partySkillsApi } from '@/api/partySkills'
import { personalSkillsApi } from '@/api/personalSkills'
import { clanSkillsQuery } from '@/api/queries/skills'
import { queryKeys } from '@/api/queryKeys'
import type { ClanSkill, PersonalSkill } from '@/api/records/skill'
import { notifySkillUsageChanged } from '@/store/skillUsage'

export type SkillAction = 'use' | 'reset'

export const selectActive = <Skill extends { isActive: boolean }>(list: DataList<Skill>) =>
  list.data.filter((skill) => skill.isActive)

export const selectActiveInEvents = (list: DataList<ClanSkill>) => list.data.filter((skill) => skill.isActiveClanEvent)

const NO_SKILLS: ClanSkill[] = []

/** Empty while the list loads, and when it cannot be loaded. */
export function useActiveClanSkills(): ClanSkill[] {
  return useQuery({ ...clanSkillsQuery(), select: selectActiveInEvents }).data ?? NO_SKILLS
}

/** Shows a use or a reset ahead of the server's answer. The refetch that follows replaces the guess. */
export function guessSkillState(client: QueryClient, queryKey: QueryKey, id: number, action: SkillAction): void {
  // A list already on its way was read before this action and would undo it for a moment.
  void client.cancelQueries({ queryKey })
  const lastUsedAt = action === 'use' ? new Date().toISOString() : null
  client.setQueryData<DataList<PersonalSkill>>(
    queryKey,
    (list) => list && { ...list, data: list.data.map((skill) => (skill.id === id ? { ...skill, lastUsedAt } : skill)) },
  )
}

/** A use or a reset never shows a message: a toast would cover the overlay in the middle of a fight. */
export const succeeds = (request: Promise<unknown>) =>
  request.then(
    () => true,
    () => false,
  )

export function usePartySkillUsage() {
  const client = useQueryClient()
  // The cache tells its readers from a timer, which misses the click's own frame. Drawn now, the caller reads the guess.
  const [, redraw] = useReducer((draws: number) => draws + 1, 0)
  return useCallback(
    async (action: SkillAction, id: number) => {
      guessSkillState(client, queryKeys.partySkills, id, action)
      redraw()
      notifySkillUsageChanged()
      await succeeds(partySkillsApi[action]({ params: { id } }))
      void client.invalidateQueries({ queryKey: queryKeys.partySkills })
      notifySkillUsageChanged()
    },
    [client],
  )
}

export function usePersonalSkillUsage() {
  const client = useQueryClient()
  return async (action: SkillAction, id: number) => {
    if (!(await succeeds(personalSkillsApi[action]({ params: { id } })))) return
    void client.invalidateQueries({ queryKey: queryKeys.personalSkills })
    notifySkillUsageChanged()
  }
}

const CHARGE_REQUESTS = { use: clanEventDivisionsApi.activateSkill, reset: clanEventDivisionsApi.refreshSkill }

export type ClanSkillUsage = (action: SkillAction, partyId: number, type: ClanSkillType) => Promise<void>

/** Other windows are not told; they see the charge at their next poll of the division. */
export function useClanSkillUsage(divisionId: number): ClanSkillUsage {
  const client = useQueryClient()
  return useMemo(
    () => async (action, partyId, type) => {
      if (!(await succeeds(CHARGE_REQUESTS[action]({ params: { id: divisionId, partyId }, body: { type } })))) return
      await client.invalidateQueries({ queryKey: queryKeys.clanEventDivisions.detail(divisionId) })
    },
    [client, divisionId],
  )
}
