import { useMutationState, type QueryClient, type QueryKey } from '@tanstack/react-query'
import type { DataList } from '@/api/paging'
import { partySkillsApi } from '@/api/partySkills'
import { personalSkillsApi } from '@/api/personalSkills'
import { queryKeys } from '@/api/queryKeys'
import type { PersonalSkill } from '@/api/records/skill'
import { outcomeOf, sendUsage, underWay, type Outcome, type SkillAction } from './usage'

/** Party or personal skills: what serves them, and where they are cached. */
export interface TimerList {
  api: Pick<typeof partySkillsApi, SkillAction>
  queryKey: QueryKey
}

export const PARTY_SKILLS: TimerList = { api: partySkillsApi, queryKey: queryKeys.partySkills }
export const PERSONAL_SKILLS: TimerList = { api: personalSkillsApi, queryKey: queryKeys.personalSkills }

function withOutcomes<Skill extends PersonalSkill>(
  skills: readonly Skill[],
  outcomes: readonly (Outcome | undefined)[],
) {
  return skills.map((skill) => {
    const latest = outcomes.findLast((outcome) => outcome?.id === skill.id)
    return latest ? { ...skill, ...latest } : skill
  })
}

/** Lays what is under way over the skills as they were read: a read that arrives meanwhile hides none of it. */
export function useSkillsAhead<Skill extends PersonalSkill>({ queryKey }: TimerList, skills: readonly Skill[]) {
  return withOutcomes(skills, useMutationState({ filters: underWay(queryKey), select: outcomeOf }))
}

/** The same for one skill, outside a component. */
export function findSkillAhead<Skill extends PersonalSkill>(client: QueryClient, { queryKey }: TimerList, id: number) {
  const skills = client.getQueryData<DataList<Skill>>(queryKey)?.data.filter((skill) => skill.id === id) ?? []
  return withOutcomes(skills, client.getMutationCache().findAll(underWay(queryKey)).map(outcomeOf))[0]
}

/** Uses or resets a party or personal skill; with `isShownAhead` the cooldown does not wait for the answer. */
export function sendTimerUsage(
  client: QueryClient,
  { api, queryKey }: TimerList,
  { action, id, isShownAhead }: { action: SkillAction; id: number; isShownAhead: boolean },
): Promise<boolean> {
  const outcome = { id, lastUsedAt: action === 'use' ? new Date().toISOString() : null }
  return sendUsage(client, {
    mutationKey: [...queryKey, id],
    action,
    outcome: isShownAhead ? outcome : undefined,
    send: () => api[action]({ params: { id } }),
    onAnswer(isTaken) {
      if (isTaken) {
        client.setQueryData<DataList<PersonalSkill>>(
          queryKey,
          (list) => list && { ...list, data: withOutcomes(list.data, [outcome]) },
        )
      }
      void client.invalidateQueries({ queryKey })
    },
  })
}
