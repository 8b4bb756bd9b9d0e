import type { Mutation, QueryClient, QueryKey } from '@tanstack/react-query'
import type { PersonalSkill } from '@/api/records/skill'

export type SkillAction = 'use' | 'reset'

/** What a use or a reset makes of a party or personal skill. */
export type Outcome = Pick<PersonalSkill, 'id' | 'lastUsedAt'>

interface Usage {
  action: SkillAction
  /** Given to be shown ahead of the answer. */
  outcome?: Outcome
}

interface UsageRequest extends Usage {
  /** Names the one skill. */
  mutationKey: QueryKey
  send: () => Promise<unknown>
  /** A promise that it returns keeps the usage under way. */
  onAnswer: (isTaken: boolean) => unknown
}

export const underWay = (mutationKey: QueryKey) => ({ mutationKey, status: 'pending' }) as const
const usageOf = (mutation: Pick<Mutation, 'state'>) => mutation.state.variables as Usage
export const outcomeOf = (mutation: Pick<Mutation, 'state'>) => usageOf(mutation).outcome

/**
 * Sends the uses and resets of one skill one after the other, and says whether the server took this one. The same again
 * is ignored while it is under way: a click that seems to have done nothing is soon repeated, and would cost a charge.
 * A failure shows no message, which would cover the overlay in the middle of a fight.
 */
export async function sendUsage(client: QueryClient, { mutationKey, send, onAnswer, ...usage }: UsageRequest) {
  const cache = client.getMutationCache()
  const last = cache.findAll(underWay(mutationKey)).at(-1)
  if (last && usageOf(last).action === usage.action) return false

  const mutation = cache.build<unknown, Error, Usage, unknown>(client, {
    mutationKey,
    scope: { id: mutationKey.join() },
    mutationFn: send,
    onSettled: (_answer, error) => onAnswer(!error),
  })
  return mutation.execute(usage).then(
    () => true,
    () => false,
  )
}
